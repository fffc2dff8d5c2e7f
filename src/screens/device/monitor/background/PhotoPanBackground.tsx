import { type Ref, useImperativeHandle, useState } from "react";
import { Animated, Platform, StyleSheet } from "react-native";
import { Constants, collectedAt, collectedPhoto, radius, space, Utils, windowWidth } from "@/common";
import { Photo, Spinner, Text } from "@/components";
import type { CollectDataRecord } from "@/records";
import { photoSteering, type Steering } from "./steering";

const WIDTH_FACTORS: Record<number, number> = { [Constants.KV1]: 30 / 11, [Constants.PW1]: 4 / 3 };

interface PhotoPanBackgroundProps {
  deviceType: number;
  record: CollectDataRecord | undefined;
  height: number;
  ref: Ref<Steering>;
}

/** The latest wide photo, which slides sideways under the finger. */
export function PhotoPanBackground({ deviceType, record, height, ref }: PhotoPanBackgroundProps) {
  const width = Math.max(windowWidth, (WIDTH_FACTORS[deviceType] ?? 1) * height);
  const [{ translateX, steering }] = useState(() => {
    const surplus = width - windowWidth;
    const offset = new Animated.Value(-surplus / 2);
    const springTo = (toValue: number) =>
      Animated.spring(offset, { toValue, friction: 9, useNativeDriver: Platform.OS !== "web" }).start();
    return { translateX: offset, steering: photoSteering(surplus, { jumpTo: (to) => offset.setValue(to), springTo }) };
  });
  useImperativeHandle(ref, () => steering);

  const photo = Utils.resizeAliyunPicture(collectedPhoto(record), false, 2 * height);
  const [ended, setEnded] = useState<{ photo?: string; failed?: boolean }>({});
  // The other cameras tell the time beside their latest value.
  const time = deviceType === Constants.PW1 && collectedAt(record);

  return (
    <>
      {photo && photo !== ended.photo && <Spinner size="large" style={StyleSheet.absoluteFill} />}
      <Animated.View style={{ width, height, transform: [{ translateX }] }}>
        {photo && (
          <Photo
            uri={photo}
            label="最新照片"
            fallback="NULL"
            onLoad={() => setEnded({ photo })}
            onFailure={() => setEnded({ photo, failed: true })}
            style={styles.photo}
          />
        )}
      </Animated.View>
      {photo === ended.photo && ended.failed && (
        <Text tone="textSub" center style={styles.failure}>
          照片加载失败
        </Text>
      )}
      {time && (
        <Text size="caption" tone="onColor" style={styles.caption}>
          采集时间: {Utils.formatDate(time).fullDateWithoutSecond}
        </Text>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  photo: { flex: 1 },
  failure: { position: "absolute", top: "50%", left: 0, right: 0 },
  caption: {
    position: "absolute",
    left: space.l,
    bottom: space.xxl,
    paddingHorizontal: space.m,
    paddingVertical: space.xs,
    borderRadius: radius.m,
    overflow: "hidden",
    backgroundColor: "rgba(0, 0, 0, 0.45)",
  },
});
