import { Fragment } from "react";
import { StyleSheet, View } from "react-native";
import { bakedHours, collectedValues, navigate, parseJson, space } from "@/common";
import { Line, Picture, Press, RowArrow, ShadowBox, Text } from "@/components";
import type { BarnHistoryRecord, BarnLayerDataMap, BarnLayerRecord } from "@/records";
import { minuteText, shortName } from "../texts";

/** One run, with what each of the barn's present layers measured when it was stopped. */
export function BarnLogItem({ run, layers }: { run: BarnHistoryRecord; layers: BarnLayerRecord[] }) {
  const { room_id, start_drying_time, stop_drying_time } = run;
  const hours = start_drying_time && stop_drying_time ? bakedHours(start_drying_time, stop_drying_time) : "";
  const snapshot = parseJson(run.history_data) as BarnLayerDataMap | null | undefined;

  const onLogPress = ({ id: layer_id, layer_name }: BarnLayerRecord) =>
    navigate("BarnChart", { room_id, start_drying_time, stop_drying_time, layer_id, layer_name });

  return (
    <View>
      <View style={styles.end}>
        <Picture name="SingleKeyIcon" size={14} tint="textMain" />
        <Text bold>{`结束时间：${minuteText(stop_drying_time)}`}</Text>
      </View>
      <ShadowBox>
        <View style={styles.times}>
          <Text size="caption" tone="textSub">{`开始烘烤：${minuteText(start_drying_time)}`}</Text>
          <Text size="caption" tone="textSub">{`烘烤时长：${hours}h`}</Text>
        </View>
        {layers.map((layer) => (
          <Fragment key={layer.id ?? layer.order_value}>
            <Line inset={16} />
            <Press label={shortName(layer)} readsTexts onPress={() => onLogPress(layer)} style={styles.layer}>
              <View style={styles.name}>
                <Text bold>{shortName(layer)}</Text>
                <RowArrow />
              </View>
              <View style={styles.values}>
                {collectedValues(snapshot?.[layer.id]).map(({ type, name, textWithUnit }) => (
                  <Text key={type} size="caption" tone="textSub" style={styles.value}>
                    {`${name}：`}
                    <Text size="caption">{textWithUnit}</Text>
                  </Text>
                ))}
              </View>
            </Press>
          </Fragment>
        ))}
      </ShadowBox>
    </View>
  );
}

const styles = StyleSheet.create({
  end: { flexDirection: "row", alignItems: "center", gap: space.xs, paddingVertical: space.s },
  times: {
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "space-between",
    paddingHorizontal: space.l,
    paddingVertical: space.m,
  },
  layer: { gap: space.xs, paddingHorizontal: space.l, paddingVertical: space.m },
  name: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  values: { flexDirection: "row", flexWrap: "wrap", rowGap: space.xs },
  value: { minWidth: "50%" },
});
