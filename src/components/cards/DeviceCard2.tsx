import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { CONTROLLER } from "@/common/constants/devices";
import { deviceAddress } from "@/common/device/texts";
import { useDictionaries } from "@/common/device/useDictionaries";
import { space } from "@/common/layout";
import { formatDate } from "@/common/utils/dates";
import type { DeviceRecord } from "@/records";
import { Picture } from "../base/Picture";
import { Text } from "../base/Text";
import { StateTag } from "../states/StateTag";
import { ShadowBox } from "../surfaces/ShadowBox";
import { BatteryReading, SignalReading } from "./DeviceReadings";
import { DeviceBadge, type DeviceCardProps, nameOf, showsAddress } from "./deviceFace";

const AUTHORISED = 2;

const configuredAt = ({ config_update_time: seconds }: DeviceRecord) =>
  seconds ? formatDate(new Date(seconds * 1000)).fullDateWithoutSecond : "";

/** A device on a plain card, with its signal and battery, its address, or a controller's climate. `mark` stands at its end. */
export function DeviceCard2({ info, onPress, mark }: DeviceCardProps & { mark?: ReactNode }) {
  useDictionaries();
  return (
    <ShadowBox label={nameOf(info)} readsTexts onPress={onPress} style={styles.card}>
      <DeviceBadge type={info.device_type} version={info.version} online={info.status === "online"} />
      <View style={styles.texts}>
        <View style={styles.title}>
          <Text size="lead" bold numberOfLines={1} style={styles.name}>
            {nameOf(info)}
          </Text>
          {info.owner === AUTHORISED && <Picture name="AuthIcon" size={16} label="授权设备" />}
          <View style={styles.state}>
            <StateTag status={info.status} />
          </View>
        </View>
        <StatusLine info={info} />
        {info.device_type === CONTROLLER && <Detail text={`配置时间(${configuredAt(info)})`} />}
      </View>
      {mark}
    </ShadowBox>
  );
}

function StatusLine({ info }: { info: DeviceRecord }) {
  if (showsAddress(info)) return <Detail text={deviceAddress(info)} />;
  return (
    <View style={styles.status}>
      <SignalReading info={info} carrier={info.service_operator} />
      {info.device_type === CONTROLLER ? (
        <Detail text={`温度：${info.temp ?? "--"}℃  湿度：${info.hum ?? "--"}%`} />
      ) : (
        <BatteryReading info={info} />
      )}
    </View>
  );
}

function Detail({ text }: { text: string }) {
  if (!text) return null;
  return (
    <Text size="caption" tone="textSub" numberOfLines={1}>
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: "row", alignItems: "center", gap: space.m, padding: space.l },
  texts: { flex: 1, gap: space.s },
  title: { flexDirection: "row", alignItems: "center", gap: space.s },
  state: { marginLeft: "auto" },
  name: { flexShrink: 1 },
  status: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: space.s },
});
