import { memo } from "react";
import { StyleSheet, View } from "react-native";
import {
  collectedAt,
  collectedPhoto,
  collectedValues,
  rem,
  space,
  Utils,
  useDictionaries,
  windowWidth,
} from "@/common";
import { Photo, Press, ShadowBox, Text } from "@/components";
import type { CollectDataRecord, CollectTarget } from "@/records";
import { MomentLine } from "./MomentLine";
import { goImageViewer, showPhotoActions } from "./photoActions";

interface DataItemProps {
  record: CollectDataRecord;
  target: CollectTarget;
}

/** What was collected at one moment: its time, its photo and its values in two columns. */
export const DataItem = memo(function DataItem({ record, target }: DataItemProps) {
  useDictionaries();
  const moment = collectedAt(record);
  const time = moment ? Utils.formatDate(moment).fullDateWithoutSecond : "--";
  const photo = collectedPhoto(record);
  const values = collectedValues(record);

  return (
    <ShadowBox style={styles.card}>
      <MomentLine text={time} />
      {photo && (
        <Press
          label={`照片 ${time}`}
          accessibilityHint="长按查看更多操作"
          activeOpacity={0.8}
          onPress={() => goImageViewer(target, photo)}
          onLongPress={() => showPhotoActions(target, record, photo)}
        >
          <Photo uri={Utils.resizeAliyunPicture(photo, true, 3 * windowWidth)} radius="s" style={styles.photo} />
        </Press>
      )}
      {values.length > 0 && (
        <View style={styles.values}>
          {values.map(({ type, name, textWithUnit }) => (
            <Text key={type} tone="textSub" style={styles.value}>
              {name}：<Text>{textWithUnit}</Text>
            </Text>
          ))}
        </View>
      )}
    </ShadowBox>
  );
});

const styles = StyleSheet.create({
  card: { padding: space.m, gap: space.m },
  // Under a long press a browser would offer its own menu for the picture.
  photo: { height: rem(127), pointerEvents: "none" },
  values: { flexDirection: "row", flexWrap: "wrap", rowGap: space.s },
  value: { width: "50%", paddingRight: space.s },
});
