import { StyleSheet, View } from "react-native";
import { type ColorName, Constants, farmName, navigate, parseList, radius, rem, space, useColors } from "@/common";
import { Marquee, Photo, Picture, Press, Text } from "@/components";
import type { FarmRecord } from "@/records";

const PHOTO = 48;

/** By `audit_status`. */
const AUDIT_COLORS: readonly ColorName[] = ["textTip", "warning", "textActive", "danger"];

/** The farm's picture, name and audit state; a tap leads to the choice of another farm. */
export function FarmTitle({ farm }: { farm: Partial<FarmRecord> }) {
  const color = useColors();
  const [picture] = parseList(farm.image_url);
  const name = farmName(farm);
  const status = farm.audit_status ?? -1;
  const audit = Constants.AUDIT_STATUS_STR[status];
  const label = [name, audit, "切换农场"].filter(Boolean).join("，");

  return (
    <Press label={label} onPress={() => navigate("FarmSwitchPage")} style={styles.area}>
      {picture ? (
        <Photo uri={picture} size={PHOTO} resize={2 * PHOTO} radius="m" fallback="FarmProfileEntry" />
      ) : (
        <Picture name="FarmProfileEntry" size={PHOTO} />
      )}
      <View style={styles.texts}>
        <View style={styles.line}>
          <Marquee key={name} text={name} duration={4000} size="title" bold />
          <Picture name="ArrowRightSmall" size={[9, 16]} tint="textSub" />
        </View>
        {audit ? (
          <View style={styles.line}>
            <View style={[styles.dot, { backgroundColor: color[AUDIT_COLORS[status] ?? "textTip"] }]} />
            <Text size="caption" tone="textSub">
              {audit}
            </Text>
          </View>
        ) : null}
      </View>
    </Press>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, flexDirection: "row", alignItems: "center", gap: space.m },
  texts: { flex: 1, gap: space.xs },
  line: { flexDirection: "row", alignItems: "center", gap: space.s },
  dot: { width: rem(6), height: rem(6), borderRadius: radius.full },
});
