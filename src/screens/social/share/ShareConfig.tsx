import { useState } from "react";
import {
  alert,
  Collected,
  Constants,
  rowsOf,
  showActionSheet,
  showDatePicker,
  Utils,
  useDictionaries,
  useLoad,
  useParams,
} from "@/common";
import { ActionRow, Block, Button, Page } from "@/components";
import type { CollectDataRecord, SensorLatestRecord } from "@/records";
import { formatDateToShow, limitsOf } from "./period";
import { DATA, PANORAMA, type ShareChoice, shareDevice, sharesBySensor } from "./shareDevice";

type Latest = CollectDataRecord | SensorLatestRecord[];

const CANCEL = { title: "取消" };

const tellOfNoSensor = () => alert("提示", "此节点下尚未绑定传感器，无法提供采集数据");

function photoOf(deviceType: number, latest?: Latest) {
  const photo = Utils.isDeviceHasCamera(deviceType) && !Array.isArray(latest) && latest?.[Constants.PHOTO];
  return typeof photo === "string" ? photo : undefined;
}

export function ShareConfig() {
  const params = useParams("ShareConfig");
  const { deviceID, deviceType } = params;
  const contents: ShareChoice["content"][] = deviceType === Constants.RX1 ? [PANORAMA, DATA] : [DATA];
  const bySensor = sharesBySensor(deviceType);
  const latest = useLoad(() => Collected.latest<Latest>({ device_id: deviceID, device_type: deviceType }));
  const sensors = bySensor && Array.isArray(latest.data) ? rowsOf(latest.data) : undefined;
  useDictionaries();

  const [limits] = useState(() => limitsOf(params));
  const [content, setContent] = useState(contents[0] ?? DATA);
  const [period, setPeriod] = useState({ begin: limits.minDate ?? limits.maxDate, end: limits.maxDate });
  const [sensorIndex, setSensorIndex] = useState(0);
  const sensor = sensors?.[sensorIndex];

  const onShareContentSelect = () =>
    showActionSheet(
      contents.map((title) => ({ title })),
      CANCEL,
      (_, { title }) => setContent(title),
    );

  const onSensorSelect = () => {
    if (!sensors?.length) return tellOfNoSensor();
    showActionSheet(
      sensors.map(({ sensor_name }) => ({ title: sensor_name })),
      CANCEL,
      setSensorIndex,
    );
  };

  const openCalendar = () =>
    showDatePicker({ type: "range", ...limits, start: period.begin, end: period.end }, (first, last) =>
      setPeriod({ begin: first.dateString, end: last.dateString }),
    );

  const onShareBtnPress = () =>
    sensors?.length === 0
      ? tellOfNoSensor()
      : shareDevice(params, { content, period, sensor, photo: photoOf(deviceType, latest.data) });

  return (
    <Page title="分享设置" scroll footer={<Button title="分享" onPress={onShareBtnPress} />}>
      <Choice title="分享内容" value={content} onPress={onShareContentSelect} />
      {bySensor && <Choice title="分享设备" value={sensor?.sensor_name} onPress={onSensorSelect} />}
      {content === DATA && <Choice title="分享时段" value={formatDateToShow(period)} onPress={openCalendar} />}
    </Page>
  );
}

const Choice = ({ title, value, onPress }: { title: string; value?: string; onPress: () => void }) => (
  <Block title={title}>
    <ActionRow label={`${title} ${value || "请选择"}`} value={value} placeholder="请选择" onPress={onPress} />
  </Block>
);
