import { useState } from "react";
import { navigate, Utils, useLoad } from "@/common";
import type { DeviceRef, WarnRuleRecord, WarnTemplateRecord } from "@/records";
import { Audience } from "../rows/Audience";
import { InstantThresholds } from "../rows/InstantThresholds";
import { AlarmRow, NameRow, TimeRow } from "../rows/settings";
import { hoursOf, withHours } from "../rule";
import type { AskDataTypes } from "../useDataTypes";
import { fetchLatestValues } from "./collected";
import { DeviceRulePage } from "./DeviceRulePage";
import { alarmModes, complaintAbout, newInstantRule } from "./deviceRule";
import { fetchWarnedUsers } from "./requests";

interface InstantWarnFormProps {
  device: DeviceRef;
  stored?: WarnRuleRecord;
  template?: WarnTemplateRecord | null;
  askDataTypes: AskDataTypes;
}

/** A rule that warns when a device's latest values lie in the intervals of one of its thresholds. */
export function InstantWarnForm({ device, stored, template, askDataTypes }: InstantWarnFormProps) {
  const start = stored ? { ...stored, time_setting: withHours(stored.time_setting) } : newInstantRule(device, template);
  const [rule, setRule] = useState(start);
  const change = (patch: Partial<WarnRuleRecord>) => setRule((held) => ({ ...held, ...patch }));
  const thresholds = Utils.rowsOf(rule.value_setting);
  const latest = useLoad(() => fetchLatestValues(device));
  const audience = useLoad(() => fetchWarnedUsers(device.device_id));

  const showAudience = () =>
    navigate("DeviceWarnAudienceSelector", { deviceID: device.device_id, deviceType: device.device_type });

  return (
    <DeviceRulePage rule={rule} complaint={complaintAbout(rule.name?.trim(), thresholds)}>
      <NameRow defaultValue={start.name} onChange={(name) => change({ name: name.trim() })} />
      <Audience users={Utils.rowsOf(audience.data)} onPress={showAudience} />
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
