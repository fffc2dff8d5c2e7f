import { useRef } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { confirm, navigate, palettes, rowsOf, safePaddingBottom, space, useDictionaries, useParams } from "@/common";
import {
  BindMethodModal,
  type BindMethodModalHandle,
  Button,
  LoadFailed,
  LoadState,
  WheelTimePicker,
  type WheelTimePickerHandle,
} from "@/components";
import type { BarnLayerRecord } from "@/records";
import { BarnPage } from "../BarnPage";
import { askForDevices } from "../devices/askForDevices";
import { MenuButton } from "../MenuButton";
import { ASK_START, ASK_STOP } from "../texts";
import { BarnBanner } from "./BarnBanner";
import { BarnLayerCard } from "./BarnLayerCard";
import { useBarn } from "./useBarn";

export function BarnMonitor() {
  const { baseInfo } = useParams("BarnMonitor");
  const { barn, detail, layerData, reload, start, stop, bind } = useBarn(baseInfo);
  const timeSheet = useRef<WheelTimePickerHandle>(null);
  const bindSheet = useRef<BindMethodModalHandle>(null);
  const layers = rowsOf(barn.layer_list);
  const hasDevices = layers.some(({ device_list }) => device_list?.length);
  useDictionaries();

  const onBeginBake = () => timeSheet.current?.show(ASK_START, (moment) => start(moment.getTime()));
  const stopBakeWithTimeSetting = () => timeSheet.current?.show(ASK_STOP, (moment) => stop(moment.getTime()));
  const stopBakeNow = async () => {
    const pressedAt = Date.now();
    if (await confirm("是否现在结束烘烤？", "结束烘烤")) await stop(pressedAt);
  };

  const onLayerBindDevice = (layer: BarnLayerRecord) =>
    bindSheet.current?.show((method) => askForDevices(method, barn.farm_id, (devices) => bind(layer, devices)));

  const onLayerPress = ({ id: layer_id, layer_name }: BarnLayerRecord) => {
    const { id = "", start_drying_time, stop_drying_time } = barn;
    // A stop before the start is that of the run before.
    const isOwnStop = (stop_drying_time ?? 0) >= (start_drying_time ?? 0);
    const period = { start_drying_time, stop_drying_time: isOwnStop ? stop_drying_time : undefined };
    navigate("BarnChart", { room_id: id, layer_id, layer_name, ...period });
  };

  const menu = [
    { title: "修改烤房", onPress: () => navigate("BarnEditor", { id: barn.id }) },
    { title: "烘烤记录", onPress: () => navigate("BarnLog", { barnInfo: barn }) },
  ];

  return (
    <BarnPage title={barn.room_name} right={<MenuButton icon="NavMenuBtn3" entries={menu} />}>
      <BarnBanner barn={barn} />
      <ScrollView contentContainerStyle={styles.column}>
        <LoadState load={{ ...detail, reload }} isEmpty={layers.length === 0} size="card" empty="暂无分层">
          {layerData.error && !layerData.data && <LoadFailed inLine onRetry={layerData.reload} />}
          {layers.map((layer) => (
            <BarnLayerCard
              key={layer.id ?? layer.order_value}
              layer={layer}
              layerData={layerData}
              onPress={() => onLayerPress(layer)}
              onBind={() => onLayerBindDevice(layer)}
            />
          ))}
        </LoadState>
        {!detail.loading && barn.status === 0 && (
          <Button title="开始烘烤" disabled={!hasDevices} onPress={onBeginBake} />
        )}
        {!detail.loading && barn.status === 1 && (
          <>
            <Button title="选择结束烘烤时间" kind="quiet" onPress={stopBakeWithTimeSetting} style={styles.outlined} />
            <Button title="结束烘烤" icon="SingleKeyIcon" onPress={stopBakeNow} />
          </>
        )}
      </ScrollView>
      <WheelTimePicker ref={timeSheet} />
      <BindMethodModal ref={bindSheet} />
    </BarnPage>
  );
}

const styles = StyleSheet.create({
  column: { gap: space.m, padding: space.l, paddingBottom: space.l + safePaddingBottom },
  outlined: { borderWidth: 1, borderColor: palettes.light.themeColor, backgroundColor: palettes.light.card },
});
