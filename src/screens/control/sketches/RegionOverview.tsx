import { ScrollView, StyleSheet, View } from "react-native";
import { Constants, space, windowWidth } from "@/common";
import { ActionRow, DataTypeIcon, RowGroup, ShadowBox, Text } from "@/components";
import { doNothing } from "./parts";

const CARDS = [1, 2, 3];
const READINGS = [
  { type: Constants.TEMPERATURE, name: "温度", value: "24.5℃" },
  { type: Constants.WETNESS, name: "湿度", value: "62%" },
  { type: Constants.LIGHT, name: "光照", value: "32000lx" },
  { type: Constants.PRESSURE, name: "大气压强", value: "101kPa" },
  { type: Constants.RAIN, name: "降雨量", value: "0mm" },
];

/** What every region of the sketch shows: the way to its linkages, and sample data. */
export function RegionOverview() {
  const count = (
    <Text tone="textSub">
      当前创建联动：<Text tone="textActive">3</Text>
    </Text>
  );
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <RowGroup>
        <ActionRow
          icon="LinkageBtnIcon"
          iconTint="themeColor"
          title="联动控制"
          label="联动控制 当前创建联动：3"
          value={count}
          onPress={doNothing}
        />
      </RowGroup>
      <View style={styles.cards}>
        {CARDS.map((card) => (
          <DataCard key={card} />
        ))}
      </View>
    </ScrollView>
  );
}

function DataCard() {
  return (
    <ShadowBox style={styles.card}>
      <Text bold numberOfLines={1}>
        一号大棚监测...
      </Text>
      {READINGS.map(({ type, name, value }) => (
        <View key={name} style={styles.reading}>
          <DataTypeIcon type={type} size={14} />
          <Text size="caption" tone="textSub" numberOfLines={1} style={styles.name}>
            {name}
          </Text>
          <Text size="caption">{value}</Text>
        </View>
      ))}
      <Text size="caption" tone="textSub">
        15:00 更新
      </Text>
    </ShadowBox>
  );
}

const styles = StyleSheet.create({
  page: { gap: space.l, padding: space.l },
  cards: { flexDirection: "row", flexWrap: "wrap", justifyContent: "space-between", rowGap: space.l },
  card: { width: (windowWidth - 3 * space.l) / 2, gap: space.s, padding: space.m },
  reading: { flexDirection: "row", alignItems: "center", gap: space.xs },
  name: { flex: 1 },
});
