import { ScrollView, StyleSheet, View } from "react-native";
import { navigate, palettes, radius, rem, rowsOf, safePaddingBottom, silently, space, useLoad } from "@/common";
import { Button, Line, LoadState, Picture, Spinner, Text } from "@/components";
import type { ModelValueRecord } from "@/records";
import { DateRangeSelector, useDayRange } from "./DateRangeSelector";
import { QUANTITIES, type StatRow, statRows } from "./modelRows";
import { fetchModelValues, type Planting } from "./requests";

const UNKNOWN_VALUES = Object.entries(QUANTITIES).map(([key, { name }]) => ({ key, name }));

/** The page "模型查询": what the model reckons for the last of the chosen days, and the weather that led there. */
export function ModelBlock({ planting }: { planting: Planting }) {
  const range = useDayRange(planting);
  // The page itself tells of a failure.
  const model = useLoad(() => fetchModelValues(planting, range.value), {
    query: [planting, range],
    live: false,
    onError: silently,
  });
  const values = rowsOf(model.data?.accumulated_model_info);
  const rows = statRows(model.data);

  return (
    <>
      <ScrollView contentContainerStyle={styles.content}>
        <DateRangeSelector range={range} />
        {model.loading ? (
          <View style={[styles.values, styles.querying]}>
            <Spinner />
            <Text tone="textSub">查询中...</Text>
          </View>
        ) : (
          <>
            <View style={styles.values}>
              {(values.length > 0 ? values : UNKNOWN_VALUES).map((value) => (
                <ModelValueCell key={value.key} info={value} />
              ))}
            </View>
            <Line />
            <LoadState load={model} isEmpty={rows.length === 0} size="card" empty="未查询到统计数据">
              {rows.map((row) => (
                <ModelStatRow key={row.name} {...row} />
              ))}
            </LoadState>
          </>
        )}
      </ScrollView>
      {!model.loading && (
        <Button
          title="视觉校验"
          onPress={() => navigate("TobaccoLandPhoto", { landID: planting.landID })}
          style={styles.check}
        />
      )}
    </>
  );
}

function ModelValueCell({ info: { name, value, unit } }: { info: ModelValueRecord }) {
  return (
    <View style={styles.cell}>
      <Text size="caption" tone="textSub">
        {name}
      </Text>
      <Text size="headline" bold>
        {value ?? "--"}
        <Text size="caption" style={styles.unit}>
          {unit}
        </Text>
      </Text>
    </View>
  );
}

function ModelStatRow({ icon, name, time, value, unit }: StatRow) {
  return (
    <View style={styles.row}>
      <View style={styles.icon}>{icon ? <Picture name={icon} size={24} /> : <View style={styles.bullet} />}</View>
      <View style={styles.name}>
        <Text>{name}</Text>
        {time ? <Text size="caption" tone="textSub">{`(${time})`}</Text> : null}
      </View>
      <Text size="lead" bold>
        {value ?? "--"}
        <Text size="caption" style={styles.unit}>
          {unit}
        </Text>
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { padding: space.l },
  values: { height: rem(147), flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  querying: { flexDirection: "column", justifyContent: "center", gap: space.s },
  cell: { flexShrink: 1, gap: space.xs },
  row: { minHeight: rem(56), flexDirection: "row", alignItems: "center", gap: space.s },
  icon: { width: rem(24), alignItems: "center" },
  bullet: { width: rem(8), height: rem(8), borderRadius: radius.full, backgroundColor: palettes.light.track },
  name: { flex: 1, flexDirection: "row", flexWrap: "wrap", alignItems: "baseline", columnGap: space.xs },
  unit: { fontWeight: "400" },
  check: { marginHorizontal: space.l, marginBottom: safePaddingBottom || space.l },
});
