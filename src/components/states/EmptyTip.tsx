import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import type { PictureKey } from "@/assets";
import { rem, space } from "@/common/layout";
import { Picture, type PictureProps } from "../base/Picture";
import { Text } from "../base/Text";

interface Tip {
  /** Null leaves the picture out, which is for failures only. */
  icon?: PictureKey | null;
  iconSize?: PictureProps["size"];
  mainTip?: string;
  subTip?: string;
  style?: StyleProp<ViewStyle>;
  /** What the user can do about it: mostly one `Button`. */
  children?: ReactNode;
}

type EmptyTipProps = Tip & ({ mainTip: string } | { subTip: string });

/** Says that there is nothing to show, with a picture and at least one sentence. */
export function EmptyTip(props: EmptyTipProps) {
  const { icon = "SearchNoResult", iconSize = [160, 120], mainTip, subTip, style, children } = props;
  return (
    <View style={[styles.tip, style]}>
      {icon && <Picture name={icon} size={iconSize} style={styles.icon} />}
      {mainTip ? (
        <Text size="lead" bold center>
          {mainTip}
        </Text>
      ) : null}
      {subTip ? (
        <Text tone="textSub" center style={styles.subTip}>
          {subTip}
        </Text>
      ) : null}
      {children ? <View style={styles.action}>{children}</View> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  tip: { alignItems: "center", gap: space.s, paddingHorizontal: space.xxl, paddingVertical: space.xl },
  icon: { marginBottom: space.xs },
  subTip: { lineHeight: rem(20) },
  action: { marginTop: space.m },
});
