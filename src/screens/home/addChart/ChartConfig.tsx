import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Constants, chooseOne, navigate, space, toast, useNav, useParams } from "@/common";
import { ActionRow, Button, NavButton, Page, RowGroup, Text } from "@/components";
import type { DevicePickRecord } from "@/records";
import { deviceConfigOf, PERIODS } from "./catalogue";

export function ChartConfig() {
  const { type, fromPage, callback } = useParams("ChartConfig");
  const { close, returnTo } = useNav();
  const [pick, setPick] = useState<DevicePickRecord>({});
  const [period, setPeriod] = useState<number>();
  const { device } = pick;
  const hasPeriod = type !== Constants.CHART_TYPE.DEVICE_LATEST_DATA;

  const chooseDevice = () => navigate("DeviceFilter", { initSelDeviceInfo: pick, callback: setPick });
  const choosePeriod = () => chooseOne(PERIODS, String, null, (_, index) => setPeriod(index));

  const save = () => {
    if (!device || (hasPeriod && period === undefined)) return toast("尚未完成配置");
    callback({ type, config: { ...deviceConfigOf(device), ...(hasPeriod && { period }) } });
    returnTo(fromPage);
  };

  return (
    <Page
      title="图表配置"
      left={<NavButton label="取消" tone="textSub" onPress={close} />}
      padded
      footer={<Button title="保存" onPress={save} />}
    >
      <View style={styles.chosen}>
        <Text tone="textSub">已选择图表</Text>
        <Text size="lead" tone="textActive" bold>
          {Constants.CHART_NAME_ZN[type]}
        </Text>
      </View>
      <RowGroup>
        <ActionRow
          title="设备"
          value={device?.name || device?.device_id}
          placeholder="请选择设备"
          onPress={chooseDevice}
        />
        {hasPeriod && (
          <ActionRow
            title="周期"
            value={period !== undefined && PERIODS[period]}
            placeholder="请选择周期"
            onPress={choosePeriod}
          />
        )}
      </RowGroup>
    </Page>
  );
}

const styles = StyleSheet.create({
  chosen: { flexDirection: "row", alignItems: "baseline", gap: space.s, paddingTop: space.xs, paddingBottom: space.l },
});
