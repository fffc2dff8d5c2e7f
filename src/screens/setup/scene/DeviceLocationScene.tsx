import { message, request, useNav, useParams, write } from "@/common";
import { Block, NavButton, Page } from "@/components";
import { ImageUploader, useUploads } from "@/components/media";

/** The photos of the place where a device is installed. */
export function DeviceLocationScene() {
  const { imgList, deviceID, deviceType, callback } = useParams("DeviceLocationScene");
  const { close } = useNav();
  const photos = useUploads(imgList);

  const onSave = async () => {
    if (!photos.ended) return message("图片上传中，请稍后操作");
    const environment_location_image = JSON.stringify(photos.addresses);
    const body = { device_id: deviceID, device_type: deviceType, environment_location_image };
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
