import {
  alert,
  confirmRemoval,
  formOfRow,
  navigate,
  rowsOf,
  sendOnce,
  useNav,
  useParams,
  useRecordForm,
  write,
  writeOrAsk,
} from "@/common";
import type { RelatedUserRecord, WarnTemplateRecord } from "@/records";
import { RulePage } from "../RulePage";
import { Audience } from "../rows/Audience";
import { InstantThresholds } from "../rows/InstantThresholds";
import { AlarmRow, NameRow, TimeRow } from "../rows/settings";
import { EVERY_DAY, hoursOf, missingTypeNames, ruleFormOf, withHours } from "../rule";
import { useDataTypes } from "../useDataTypes";
import { complaintAbout, SOUND_ON, startingRule } from "./landRule";
import { addLandRule, alterLandRule, deleteLandRule, fetchLandDataTypes, fetchLandRules } from "./requests";

const tellNoDevices = () => alert("提示", "此地块下暂无采集数据的设备，请先绑定设备到地块");

function checkTemplate(template: WarnTemplateRecord, types: number[]) {
  if (types.length === 0) return tellNoDevices();
  const missing = missingTypeNames(template, types);
  if (missing) alert("模板不适用", `此地块下没有设备提供以下数据类型: ${missing}`);
}

const asNotified = ({ user_id, nick_name, head_picture, phone }: RelatedUserRecord) => ({
  user_id,
  nick_name,
  head_picture,
  phone,
});

/** Creates, alters and deletes the one forewarning rule of a land. */
export function AddLandForewarning() {
  const params = useParams("AddLandForewarning");
  const { landID, farmID, template, warnInfo } = params;
  const isNew = params.mode !== "alter";
  const { close } = useNav();
  const fetchNewest = isNew || !warnInfo ? undefined : () => formOfRow(fetchLandRules(landID), warnInfo.id, ruleFormOf);
  const { form: rule, isChanged, change, settle } = useRecordForm(startingRule(params), fetchNewest);
  const audience = rowsOf(rule.notification_user_setting);

  const askDataTypes = useDataTypes(
    () => fetchLandDataTypes(landID),
    template && ((types) => checkTemplate(template, types)),
  );

  const offeredTypes = async () => {
    const types = await askDataTypes();
    if (types?.length !== 0) return types;
    tellNoDevices();
  };

  const chooseAudience = () =>
    navigate("LandForewarnAudienceSelector", {
      farmID,
      initAudience: audience,
      callback: (staff) => change({ notification_user_setting: staff.map(asNotified) }),
    });

  const finish = () => {
    params.callback?.();
    close();
  };

  const add = async () => {
    const settled = await settle(complaintAbout);
    if (!settled) return;
    // A land takes no second rule.
    const isAdded = async () => rowsOf((await fetchLandRules(landID)).data).some(({ name }) => name === settled.name);
    if (await writeOrAsk(() => sendOnce(`land rule ${landID}`, settled, addLandRule(settled), isAdded))) finish();
  };

  const alter = async () => {
    if (!isChanged) return close();
    const settled = await settle(() => undefined);
    if (settled && (await write(alterLandRule(settled), { message: "修改成功" }))) finish();
  };

  const remove = async () => {
    if (!(await confirmRemoval(`是否删除地块预警"${rule.name ?? ""}"`, "删除预警"))) return;
    if (await write(deleteLandRule(rule.id), { message: "删除成功" })) finish();
  };

  return (
    <RulePage title="地块预警" onDelete={isNew ? undefined : remove} onConfirm={isNew ? add : alter}>
      <NameRow value={rule.name} onChange={(name) => change({ name })} />
      <Audience users={audience} placeholder="请选择" onPress={chooseAudience} />
      <TimeRow
        hours={hoursOf(rule.time_setting)}
        onChange={(hours) => change({ time_setting: withHours({ effect_day_setting: EVERY_DAY }, hours) })}
      />
      <AlarmRow
        sms={rule.message_tips === 1}
        onChange={(sms) => change({ warning_tips: SOUND_ON, message_tips: Number(sms) })}
      />
      <InstantThresholds
        list={rowsOf(rule.value_setting)}
        fromPage="AddLandForewarning"
        askDataTypes={offeredTypes}
        onChange={(value_setting) => change({ value_setting })}
      />
    </RulePage>
  );
}
