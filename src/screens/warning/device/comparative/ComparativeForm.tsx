import { navigate, rowsOf, showActionSheet, toast, useRecordForm } from "@/common";
import type { ComparativeForewarningRecord, DeviceRef, ValueThresholdRecord } from "@/records";
import { AlarmRow, NameRow, TimeRow } from "../../rows/settings";
import { ThresholdList } from "../../rows/ThresholdList";
import { type Draft, hoursOf, replacedAt, ruleFormOf, withHours, withoutAt } from "../../rule";
import type { AskDataTypes } from "../../useDataTypes";
import { DeviceRulePage } from "../DeviceRulePage";
import { alarmModes, complaintAbout, newComparativeRule } from "../deviceRule";
import { DateRow, DescriptionRow } from "./rows";
import { ValueThresholdCard } from "./ValueThresholdCard";

const fromPage = "AddDeviceForewarning";

interface ComparativeFormProps {
  device: DeviceRef;
  /** 2 compares the device with its surroundings, 3 with its own average over the rule's days. */
  warnType: 2 | 3;
  stored?: ComparativeForewarningRecord;
  askDataTypes: AskDataTypes;
}

/** A rule that warns when a device's value differs too much from a reference. */
export function ComparativeForm({ device, warnType, stored, askDataTypes }: ComparativeFormProps) {
  const start: Draft<ComparativeForewarningRecord> = stored ? ruleFormOf(stored) : newComparativeRule(device);
  // No endpoint tells what has become of a stored one.
  const { form: rule, change, settle } = useRecordForm(start);

  const byAverage = warnType === 3;
  const listName = byAverage ? "threshold_trend_list" : "threshold_target_list";
  const thresholds = rowsOf(rule[listName]);
  const setThresholds = (list: ValueThresholdRecord[]) => change({ [listName]: list });
  const days = rule.time_setting?.effect_day_setting;
  const period = byAverage ? { startTime: days?.effect_start_day, endTime: days?.effect_end_day } : undefined;

  const add = async () => {
    const types = await askDataTypes();
    if (!types) return;
    if (types.length === 0) return toast("该设备无采集数据");
    if (period && !(period.startTime && period.endTime)) return toast("请先设定生效时段");
    const threshold_type_list = types.filter((type) => thresholds.every((used) => used.type_represent !== type));
    const callback = (added: ValueThresholdRecord) => setThresholds([...thresholds, added]);
    navigate("ThresholdType", { warnType, ...device, ...period, threshold_type_list, fromPage, callback });
  };

  const edit = ({ type_represent, check_value, target_device_list }: ValueThresholdRecord, index: number) =>
    navigate("WarningValSetting", {
      form_type: warnType,
      ...device,
      ...period,
      type_represent,
      check_value,
      target_device_list,
      callback: (edited) => setThresholds(replacedAt(thresholds, index, edited)),
    });

  const remove = (index: number) =>
    showActionSheet([{ title: "删除", kind: "danger" }], { title: "取消" }, () =>
      setThresholds(withoutAt(thresholds, index)),
    );

  return (
    <DeviceRulePage settle={() => settle(() => complaintAbout(rule.warn_name, thresholds))}>
      <NameRow value={rule.warn_name} onChange={(warn_name) => change({ warn_name })} />
      <DateRow
        stored={stored && (stored.time_setting ?? {})}
        offersEveryDay={!byAverage}
        onChange={(effect_day_setting) => change({ time_setting: { ...rule.time_setting, effect_day_setting } })}
      />
      <TimeRow
        hours={hoursOf(rule.time_setting)}
        onChange={(hours) => change({ time_setting: withHours(rule.time_setting, hours) })}
      />
      <AlarmRow sms={rule.message_tips === 1} onChange={(sms) => change(alarmModes(sms))} />
      <DescriptionRow value={rule.operation ?? ""} onChange={(operation) => change({ operation })} />
      <ThresholdList
        list={thresholds}
        paired
        labelOf={({ type_name }) => type_name}
        renderCard={(threshold) => (
          <ValueThresholdCard
            threshold={threshold}
            latest={byAverage ? threshold.avg_value : threshold.current_Value}
          />
        )}
        onAdd={add}
        onPress={edit}
        onLongPress={remove}
      />
    </DeviceRulePage>
  );
}
