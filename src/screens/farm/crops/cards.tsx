import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { space, TOUCH } from "@/common";
import { Photo, RowArrow, ShadowBox, Text } from "@/components";
import type { BrandRecord } from "@/records";
import { classOf, picturesOf } from "./crop";

/** A product in its farm's list. */
export function FarmCropCard({ crop, onPress }: { crop: BrandRecord; onPress?: () => void }) {
  const price = `${Number(crop.price) ? crop.price : ""}${crop.price_unit ? `/${crop.price_unit}` : ""}`;
  return (
    <ShadowBox label={crop.brand_name} readsTexts onPress={onPress} style={styles.card}>
      <Photo uri={picturesOf(crop)[0]} size={[107, 73]} resize={107} radius="s" />
      <Texts name={crop.brand_name} kind={classOf(crop) || "未分类"}>
        <Text tone="textActive" bold numberOfLines={1}>
          {price}
        </Text>
      </Texts>
      {onPress && <RowArrow />}
    </ShadowBox>
  );
}

/** A product as a crop of a land. Its right end stays free for a tick. */
export function CropItem({ crop }: { crop: BrandRecord }) {
  return (
    <ShadowBox style={[styles.card, styles.tickable]}>
      <Photo uri={picturesOf(crop)[0]} size={[100, 65]} resize={100} radius="s" />
      <Texts name={crop.brand_name} kind={kindOf(crop)} />
    </ShadowBox>
  );
}

export const kindOf = (crop: BrandRecord) =>
  `${crop.crop_main_classify_name || "分类"}-${crop.crop_sub_classify_name || "分类"}`;

function Texts({ name, kind, children }: { name: string; kind: string; children?: ReactNode }) {
  return (
    <View style={styles.texts}>
      <Text size="lead" bold numberOfLines={1}>
        {name}
      </Text>
      <Text size="caption" tone="textSub" numberOfLines={1}>
        {kind}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: "row", alignItems: "center", gap: space.m, padding: space.m },
  tickable: { paddingRight: TOUCH },
  texts: { flex: 1, gap: space.xs },
});
