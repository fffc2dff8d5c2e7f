import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { radius, rem, space, windowWidth } from "@/common/layout";
import { resizeAliyunPicture } from "@/common/utils/addresses";
import { RemoteImage } from "@/platform/remoteImage";
import { Press } from "../base/Press";
import { Text } from "../base/Text";
import { GradientBGView } from "../surfaces/GradientBGView";

export interface BannerProps {
  title: string;
  /** Small lines under the title; empty ones are left out. */
  details: (string | null | undefined)[];
  /** Large, at the right. */
  figure?: string;
  /** Shows where there is no photo, or it does not load. */
  ground: string;
  photo?: string;
  /** In pixels; three window widths unless given. */
  photoWidth?: number;
  left?: ReactNode;
  /** Stands before the figure. */
  right?: ReactNode;
  onPress?: () => unknown;
}

/** A figure of more characters is set smaller, so that its unit is not cut off. */
const LONG_FIGURE = 8;

/** Keeps white text readable on a bright colour; a photo may be white anywhere, and needs more. */
export const VEIL = ["rgba(0, 0, 0, 0.42)", "rgba(0, 0, 0, 0.22)"] as const;
const PHOTO_VEIL = ["rgba(0, 0, 0, 0.68)", "rgba(0, 0, 0, 0.42)"] as const;

/** The leaf-shaped card of a farm or a device: white text on a photo or a colour. */
export function Banner(props: BannerProps) {
  const { title, details, figure, ground, photo, photoWidth = 3 * windowWidth, left, right, onPress } = props;
  const uri = resizeAliyunPicture(photo, true, photoWidth);
  return (
    <Press
      label={title}
      readsTexts
      activeOpacity={0.8}
      onPress={() => onPress?.()}
      style={[styles.leaf, { backgroundColor: ground }]}
    >
      {uri ? (
        <RemoteImage
          source={{ uri }}
          recyclingKey={uri}
          contentFit="cover"
          accessibilityLabel=""
          draggable={false}
          style={StyleSheet.absoluteFill}
        />
      ) : null}
      <GradientBGView colors={uri ? PHOTO_VEIL : VEIL} direction="right" style={styles.content}>
        {left}
        <View style={styles.texts}>
          <Text size="lead" tone="onColor" bold numberOfLines={1}>
            {title}
          </Text>
          {[...new Set(details)].filter(Boolean).map((detail) => (
            <Text key={detail} size="caption" tone="onColor" numberOfLines={1}>
              {detail}
            </Text>
          ))}
        </View>
        {right}
        {figure ? (
          <Text
            size={figure.length > LONG_FIGURE ? "lead" : "headline"}
            tone="onColor"
            bold
            numberOfLines={1}
            style={styles.figure}
          >
            {figure}
          </Text>
        ) : null}
      </GradientBGView>
    </Press>
  );
}

const styles = StyleSheet.create({
  leaf: {
    overflow: "hidden",
    borderRadius: radius.xs,
    borderTopRightRadius: radius.l,
    borderBottomLeftRadius: radius.l,
  },
  content: {
    minHeight: rem(88),
    flexDirection: "row",
    alignItems: "center",
    gap: space.m,
    paddingHorizontal: space.l,
    paddingVertical: space.m,
  },
  texts: { flex: 1, gap: space.xs },
  figure: { maxWidth: "45%" },
});
