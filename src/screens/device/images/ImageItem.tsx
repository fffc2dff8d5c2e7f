import { StyleSheet, View } from "react-native";
import { collectedAt, collectedPhoto, radius, rem, space, themed, Utils } from "@/common";
import { Photo, Picture, Press, Text } from "@/components";
import type { CollectDataRecord, CollectTarget } from "@/records";
import { goImageViewer } from "../history/photoActions";

const PHOTO_PIXELS = 720;

/** The photo of one moment under its time. */
export function ImageItem({ record, target }: { record: CollectDataRecord; target: CollectTarget }) {
  const styles = useStyles();
  const moment = collectedAt(record);
  const time = moment ? Utils.formatDate(moment).mmdd_hhmm : "";
  const photo = collectedPhoto(record) ?? "";

  return (
    <Press
      label={photo ? `照片 ${time}` : `${time} 无照片`}
      activeOpacity={0.8}
      onPress={() => goImageViewer(target, photo)}
      style={styles.frame}
    >
      {photo !== "" && (
        <Photo uri={Utils.resizeAliyunPicture(photo, true, PHOTO_PIXELS)} radius="m" style={StyleSheet.absoluteFill} />
      )}
      <View style={styles.time}>
        <Picture name="IconTimeGray" size={14} tint="onColor" />
        <Text size="caption" tone="onColor">
          {time}
        </Text>
      </View>
      {!photo && <Text tone="textSub">无照片</Text>}
    </Press>
  );
}

const useStyles = themed((color) => ({
  frame: {
    height: rem(120),
    alignItems: "center",
    justifyContent: "center",
    borderRadius: radius.m,
    backgroundColor: color.fill,
  },
  time: {
    position: "absolute",
    top: space.s,
    left: space.s,
    flexDirection: "row",
    alignItems: "center",
    gap: space.xs,
    paddingHorizontal: space.s,
    paddingVertical: space.xs,
    borderRadius: radius.full,
    backgroundColor: color.tipGround,
  },
}));
