import { StyleSheet, View } from "react-native";
import type { PictureKey } from "@/assets";
import { type CollectedValue, Constants, collectedValues, type Load, rem, space, TOUCH, Utils } from "@/common";
import { Button, Picture, Press, RowArrow, ShadowBox, Spinner, Text } from "@/components";
import type { BarnLayerDataMap, BarnLayerRecord } from "@/records";
import { shortName } from "../texts";

const ICONS: Record<number, PictureKey> = {
  [Constants.DRY_TEM]: "BarnTemp",
  [Constants.WET_TEM]: "BarnTemp",
  [Constants.WEIGHT]: "BarnWeight",
  [Constants.WATER_LOSS_RATE]: "CollectDataTypeWaterLossRate",
  [Constants.WATER_LOSS_SPD]: "CollectDataTypeWaterLossSpd",
};

interface BarnLayerCardProps {
  layer: BarnLayerRecord;
  layerData: Load<BarnLayerDataMap>;
  onPress: () => void;
  onBind: () => void;
}

/** With its day unless that is today: last week's values must not pass for this morning's. */
function updateText(time: number) {
  const day = Utils.parseTime(time, "{m}-{d} ");
  const clock = Utils.parseTime(time, "{h}:{i}更新");
  return clock && (day === Utils.parseTime(new Date(), "{m}-{d} ") ? clock : day + clock);
}

/** The latest values of one layer; the card leads to their charts. */
export function BarnLayerCard({ layer, layerData: { data, loading }, onPress, onBind }: BarnLayerCardProps) {
  const latest = data?.[layer.id];
  const values = collectedValues(latest, 1);
  const canBind = !loading && !layer.device_list?.length;

  return (
    <ShadowBox>
      <Press label={shortName(layer) || "分层"} readsTexts activeOpacity={0.8} onPress={onPress} style={styles.card}>
        <View style={styles.head}>
          <Text size="lead" bold>
            {shortName(layer)}
          </Text>
          <Text size="caption" tone="textSub" style={styles.time}>
            {loading ? "" : updateText(Number(latest?.[Constants.TIME]))}
          </Text>
          {loading ? <Spinner aria-hidden /> : !canBind && <RowArrow />}
        </View>
        {values.length > 0 ? (
          <View style={styles.values}>
            {values.map((value) => (
              <LayerValue key={value.type} {...value} />
            ))}
          </View>
        ) : (
          <View style={styles.empty}>
            {data && !loading && (
              <>
                <Picture name="BarnNoDeviceEmpty" size={[80, 60]} />
                <Text tone="textSub">暂无数据请去绑定设备</Text>
              </>
            )}
          </View>
        )}
      </Press>
      {canBind && <Button title="绑定" kind="quiet" small onPress={onBind} style={styles.bind} />}
    </ShadowBox>
  );
}

function LayerValue({ type, name, text, unit }: CollectedValue) {
  return (
    <View style={styles.value}>
      <View style={styles.name}>
        {ICONS[type] && <Picture name={ICONS[type]} size={14} />}
        <Text size="caption" tone="textSub" numberOfLines={1}>
          {name}
        </Text>
      </View>
      <Text size="title" bold>
        {text}
        <Text size="caption" tone="textSub">
          {unit}
        </Text>
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: space.l, paddingTop: space.xs, paddingBottom: space.m },
  head: { height: TOUCH, flexDirection: "row", alignItems: "center", gap: space.s },
  time: { flex: 1 },
  bind: { position: "absolute", top: space.xs, right: space.m },
  values: { flexDirection: "row", flexWrap: "wrap", rowGap: space.s },
  value: { width: "33.3%", gap: space.xxs },
  name: { flexDirection: "row", alignItems: "center", gap: space.xs },
  empty: { height: rem(84), alignItems: "center", justifyContent: "center" },
});
