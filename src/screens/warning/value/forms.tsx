import { useRef, useState } from "react";
import { navigate, rowsOf, silently, useLoad, useParams } from "@/common";
import { ActionRow, Block, Line, Text } from "@/components";
import type { ReferenceDeviceRecord } from "@/records";
import { differenceComplaint, limitsComplaint } from "./checks";
import { fetchAroundValue, fetchAverageValue, fetchLatestValue } from "./requests";
import { ConditionRow, CurrentValue, useValueType, ValuePage } from "./ValuePage";

const useText = (start?: number | string | null) => useState(String(start ?? ""));
const oneDecimal = (value: unknown) => (typeof value === "number" ? value.toFixed(1) : null);

function useTarget() {
  const { device_id = "", device_type = 0 } = useParams("WarningValSetting");
  return { device_id, device_type, type_represent: useValueType().type_represent };
}

/** An upper and a lower limit; as form 1 under the device's latest value. */
export function LimitsForm() {
  const params = useParams("WarningValSetting");
  const target = useTarget();
  const ofDevice = params.form_type === 1;
  const latest = useLoad(() => fetchLatestValue(target), { onError: silently, enabled: ofDevice });
  const [max, setMax] = useText(params.max_value);
  const [min, setMin] = useText(params.min_value);
  const sent = (typed: string) => (typed || ofDevice ? typed.trim() : null);

  return (
    <ValuePage
      complaint={limitsComplaint(max.trim(), min.trim())}
      values={{ current_Value: latest.data ?? null, min_value: sent(min), max_value: sent(max) }}
    >
      {ofDevice && <CurrentValue name="当前采集值：" value={latest.data} />}
      <Block title="触发条件" titleTip="(至少填写一条)">
        <ConditionRow title="1. 大于等于" value={max} onChange={setMax} />
        <Line inset={16} />
        <ConditionRow title="2. 小于等于" value={min} onChange={setMin} />
      </Block>
    </ValuePage>
  );
}

/** A difference to what reference devices read. */
export function AroundForm() {
  const params = useParams("WarningValSetting");
  const target = useTarget();
  const [difference, setDifference] = useText(params.check_value);
  const [devices, setDevices] = useState(rowsOf(params.target_device_list));
  const measured = useRef(devices);
  const around = useLoad<unknown>(
    async () => (measured.current.length ? fetchAroundValue(target.type_represent, measured.current) : { code: 200 }),
    { onError: silently },
  );
  const current_Value = oneDecimal(around.data);
  const check_value = difference.trim();

  const takeOver = (chosen: ReferenceDeviceRecord[]) => {
    setDevices(chosen);
    if (chosen.length === 0) return;
    measured.current = chosen;
    void around.reload();
  };
  const choose = () =>
    navigate("ReferenceDevice", { ...target, selIds: devices.map(({ device_id }) => device_id), callback: takeOver });

  const names = devices.map(({ device_id, device_name }) => (
    <Text key={device_id} tone="textSub" numberOfLines={1}>
      {device_name}
    </Text>
  ));

  return (
    <ValuePage
      complaint={differenceComplaint(check_value) ?? (devices.length ? undefined : "请选择对比设备")}
      values={{ current_Value, check_value, target_device_list: devices }}
    >
      <CurrentValue name="当前环境值：" value={current_Value} />
      <Block>
        <ConditionRow title="相差大于" value={difference} onChange={setDifference} />
      </Block>
      <Block title="设定提供数据参照的设备">
        <ActionRow
          title="参考设备"
          label={`参考设备 ${devices.map(({ device_name }) => device_name).join(" ") || "请选择"}`}
          placeholder="请选择"
          value={names.length > 0 && <>{names}</>}
          onPress={choose}
        />
      </Block>
    </ValuePage>
  );
}

/** A difference to the device's own average over the rule's days. */
export function AverageForm() {
  const { check_value, startTime, endTime } = useParams("WarningValSetting");
  const target = useTarget();
  const [difference, setDifference] = useText(check_value);
  const average = useLoad(() => fetchAverageValue(target, startTime, endTime), { onError: silently });
  const avg_value = average.loading || average.error ? "" : oneDecimal(average.data);

  return (
    <ValuePage
      complaint={differenceComplaint(difference.trim())}
      values={{ avg_value, check_value: difference.trim() }}
    >
      <CurrentValue name="当前平均值：" value={avg_value} />
      <Block>
        <ConditionRow title="相差大于" value={difference} onChange={setDifference} />
      </Block>
    </ValuePage>
  );
}
