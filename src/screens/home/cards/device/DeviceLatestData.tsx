import { StyleSheet } from "react-native";
import { Constants, collectedPhoto, navigate, rem, space, Utils } from "@/common";
import { DeviceStatus, Photo, Press } from "@/components";
import { CARD_PADDING, CardBody, DEVICE_PHOTO_HEIGHT, latestHeight } from "../CardBody";
import { HomeCardFrame } from "../HomeCardFrame";
import { useCardLoad } from "../loading/useCardLoad";
import type { DeviceCardProps } from "./chartDevice";
import { DeviceHeading, useBrief } from "./DeviceHeading";
import { collectionTime, loadLatest } from "./latest";
import { ValueChips } from "./ValueChips";

const PHOTO_PIXELS = 700;

/** What a device collected last: its photo, if it takes any, and its values. */
export function DeviceLatestData(card: DeviceCardProps) {
  const { chartConfig } = card;
  const brief = useBrief(card);
  const load = useCardLoad(card, (get) => loadLatest(get, chartConfig));
  const latest = load.data;
  const photo = collectedPhoto(latest);
  const time = collectionTime(latest);

  const openDetail = () => {
    if (chartConfig.device_type === Constants.PW1) navigate("DeviceImageList", { deviceInfo: { ...chartConfig } });
    else navigate("DeviceLatestChartDetail", { chartConfig });
  };
  const openPhoto = (address: string) => {
    if (chartConfig.device_type === Constants.RX1) navigate("PanoramaViewerModal", { photo_url: address });
    else navigate("ImageViewerModal", { img: address });
  };

  return (
    <HomeCardFrame title="设备最新数据" contentContainerStyle={styles.body}>
      <Press
        label={`查看${chartConfig.device_name || "设备"}的最新数据`}
        readsTexts
        activeOpacity={1}
        onPress={openDetail}
      >
        <DeviceHeading card={card} brief={brief} note={time && `${time} 更新`} />
      </Press>
      <CardBody load={load} size="line" coverHeight={latestHeight(chartConfig.device_type)}>
        {photo && (
          <Press label="查看照片" activeOpacity={0.8} onPress={() => openPhoto(photo)} style={styles.photoArea}>
            <Photo uri={Utils.resizeAliyunPicture(photo, true, PHOTO_PIXELS)} radius="s" style={styles.photo} />
          </Press>
        )}
        <DeviceStatus value={brief?.status}>
          {latest && <ValueChips latest={latest} onPress={openDetail} />}
        </DeviceStatus>
      </CardBody>
    </HomeCardFrame>
  );
}

const styles = StyleSheet.create({
  body: { paddingBottom: space.s },
  photoArea: { marginHorizontal: CARD_PADDING, marginBottom: space.s },
  photo: { height: rem(DEVICE_PHOTO_HEIGHT) },
});
