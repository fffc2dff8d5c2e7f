import { Fragment } from "react";
import { StyleSheet, View } from "react-native";
import { Constants, collectedAt, collectedValues, navigate, sensorTarget, space, Utils } from "@/common";
import { Line, Text } from "@/components";
import type { DeviceRef, SensorLatestRecord } from "@/records";
import { DataEntries, DataEntryButton } from "../DataEntryButton";
import { LatestValueGrid } from "../LatestValueGrid";

const WITHOUT_STATISTICS = [Constants.WIND_DIRECTION, Constants.SWITCH_STATUS];

/** One card for each sensor of a node, a Z1 unit or a weather station. */
export function SensorLatestCards({ device, sensors }: { device: DeviceRef; sensors: readonly SensorLatestRecord[] }) {
  return sensors.map((sensor, index) => (
    <Fragment key={sensor.sensor_id}>
      {index > 0 && <Line style={styles.line} />}
      <SensorLatestCard device={device} sensor={sensor} />
    </Fragment>
  ));
}

function SensorLatestCard({ device, sensor }: { device: DeviceRef; sensor: SensorLatestRecord }) {
  const values = collectedValues(sensor.collect_data);
  const time = collectedAt(sensor.collect_data);
  const deviceInfo = sensorTarget(device, sensor);

  return (
    <View role="group" aria-label={sensor.sensor_name} style={styles.card}>
      <View style={styles.head}>
        <Text size="lead" bold>
          {sensor.sensor_name}
        </Text>
        <View style={styles.facts}>
          <Text size="caption" tone="textSub">
            编号:{sensor.sensor_id}
          </Text>
          <Text size="caption" tone="textSub">
            采集时间:{time && Utils.formatDate(time).mmdd_hhmm}
          </Text>
        </View>
      </View>
      <LatestValueGrid values={values} />
      <DataEntries>
        {values.some(({ type }) => !WITHOUT_STATISTICS.includes(type)) && (
          <DataEntryButton title="统计分析" onPress={() => navigate("Statistics2", { deviceInfo })} />
        )}
        <DataEntryButton title="历史数据" onPress={() => navigate("History", { deviceInfo })} />
      </DataEntries>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { marginVertical: space.l },
  card: { gap: space.s },
  head: { gap: space.xs },
  facts: { flexDirection: "row", flexWrap: "wrap", justifyContent: "space-between", columnGap: space.m },
});
