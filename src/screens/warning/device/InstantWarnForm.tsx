import { formOfRow, navigate, rowsOf, useLoad, useRecordForm } from "@/common";
import type { DeviceRef, WarnRuleRecord, WarnTemplateRecord } from "@/records";
import { Audience } from "../rows/Audience";
import { InstantThresholds } from "../rows/InstantThresholds";
import { AlarmRow, NameRow, TimeRow } from "../rows/settings";
import { type Draft, hoursOf, ruleFormOf, withHours } from "../rule";
import type { AskDataTypes } from "../useDataTypes";
import { fetchLatestValues } from "./collected";
import { DeviceRulePage } from "./DeviceRulePage";
import { alarmModes, complaintAbout, newInstantRule } from "./deviceRule";
import { fetchDeviceRules, fetchWarnedUsers } from "./requests";

interface InstantWarnFormProps {
  device: DeviceRef;
  stored?: WarnRuleRecord;
  template?: WarnTemplateRecord | null;
  askDataTypes: AskDataTypes;
}

/** A rule that warns when a device's latest values lie in the intervals of one of its thresholds. */
export function InstantWarnForm({ device, stored, template, askDataTypes }: InstantWarnFormProps) {
  const start: Draft<WarnRuleRecord> = stored ? ruleFormOf(stored) : newInstantRule(device, template);
  const fetchNewest = stored && (() => formOfRow(fetchDeviceRules(device), stored.id, ruleFormOf));
  const { form: rule, change, settle } = useRecordForm(start, fetchNewest);
  const thresholds = rowsOf(rule.value_setting);
  const latest = useLoad(() => fetchLatestValues(device));
  const audience = useLoad(() => fetchWarnedUsers(device.device_id));

  const settleTrimmed = async () => {
    const settled = await settle(({ name, value_setting }) => complaintAbout(name?.trim(), rowsOf(value_setting)));
    return settled && { ...settled, name: settled.name.trim() };
  };

  const showAudience = () => {
    if (audience.error) void audience.reload();
    navigate("DeviceWarnAudienceSelector", { deviceID: device.device_id, deviceType: device.device_type });
  };

  return (
    <DeviceRulePage settle={settleTrimmed}>
      <NameRow value={rule.name} onChange={(name) => change({ name })} />
      <Audience users={rowsOf(audience.data)} placeholder={audience.error && "加载失败"} onPress={showAudience} />
      <TimeRow
        hours={hoursOf(rule.time_setting)}
        onChange={(hours) => change({ time_setting: withHours(rule.time_setting, hours) })}
      />
      <AlarmRow sms={rule.message_tips === 1} onChange={(sms) => change(alarmModes(sms))} />
      <InstantThresholds
        list={thresholds}
        fromPage="AddDeviceForewarning"
        askDataTypes={askDataTypes}
        latestCollectData={latest.data}
        onChange={(value_setting) => change({ value_setting })}
      />
    </DeviceRulePage>
  );
}
