import { fetchDeviceProperty, message, request, useNav, useParams, write } from "@/common";
import { Block, NavButton, Page } from "@/components";
import { ImageUploader, useUploads } from "@/components/media";
import { photosOf } from "../detail/menu";

/** The photos of the place where a device is installed. */
export function DeviceLocationScene() {
  const { imgList, deviceID, deviceType, callback } = useParams("DeviceLocationScene");
  const { close } = useNav();
  const photos = useUploads(imgList);

  const onSave = async () => {
    if (!photos.ended) return message("图片上传中，请稍后操作");
    const device = { device_id: deviceID, device_type: deviceType };
    // The list is saved whole, and another phone may have added to it.
    const newest = await write(fetchDeviceProperty(device), { fallback: "加载失败" });
    if (!newest) return;
    const stored = photosOf(newest.data?.environment_location_image);
    const environment_location_image = JSON.stringify(photos.over(stored));
    const body = { ...device, environment_location_image };
    if (!(await write(request("uploadEnvironmentPicture", { body }), { success: "保存成功!" }))) return;
    callback?.(environment_location_image);
    close();
  };

  return (
    <Page title="安装位置相片" right={<NavButton label="保存" bold onPress={onSave} />}>
      <Block title="上传设备安装图片">
        <ImageUploader {...photos.field} compressImageQuality={0.4} />
      </Block>
    </Page>
  );
}
