import { useEffect } from "react";
import { View } from "react-native";
import {
  announceFarmChange,
  Constants,
  navigate,
  request,
  silently,
  systemAlert,
  useNav,
  useParams,
  useRecordForm,
  write,
} from "@/common";
import { ActionRow, Block } from "@/components";
import { ImageUploader, useUploads, VideoUploader } from "@/components/media";
import type { FarmAuditRecord } from "@/records";
import { AreaBlock, FormPage, TextBlock } from "../formParts";
import { fetchFarmBase } from "../requests";
import { useAreaUnits } from "../useAreaUnits";
import { type AuditForm, auditOf, complaintAbout, mediaOver, savedMedia } from "./auditForm";

/** Sends the material, and lets whatever shows the farm know that it waits for its audit. */
async function submit(audit: FarmAuditRecord) {
  const submitted = await write(request("submitReview", { body: audit }), { success: "提交成功" });
  if (submitted) {
    const { id, area, ...material } = audit;
    await announceFarmChange(id, { ...material, area: Number(area), audit_status: Constants.AUDIT_WAIT });
  }
  return submitted;
}

/** The material that is audited before a farm may be shared. Only its owner can change it. */
export function FarmReview() {
  const { farmID, callback } = useParams("FarmReview");
  const { close } = useNav();
  const {
    form: farm,
    load: stored,
    change,
    settle,
  } = useRecordForm<AuditForm>({}, () => fetchFarmBase(farmID), silently);
  const editable = farm.is_owner === 1;
  const { chooseUnit } = useAreaUnits(({ id, name }) => change({ area: farm.area, unit_id: id, unit_name: name }));
  const saved = savedMedia(farm);
  const media = {
    covers: useUploads(saved.covers),
    certificates: useUploads(saved.certificates),
    video: useUploads(saved.video),
  };

  const isForeign = stored.data !== undefined && !editable;
  useEffect(() => {
    if (isForeign) systemAlert("提示", "权限不足，无法修改内容。");
  }, [isForeign]);

  const text = (key: "farm_name" | "principal_name" | "principal_phone" | "area" | "farm_desc") => ({
    editable,
    value: farm[key],
    onChangeText: (typed: string) => change({ [key]: typed }),
  });

  const submitReview = async () => {
    const settled = await settle((newest) => complaintAbout(newest, media));
    if (!settled) return;
    const audit = auditOf(farmID, settled, mediaOver(settled, media));
    if (await submit(audit)) close(() => callback?.(audit));
  };

  return (
    <FormPage title="编辑审核资料" action="提交" onSubmit={submitReview} load={stored}>
      <TextBlock title="农场名称" {...text("farm_name")} />
      <Block title="农场位置">
        <ActionRow
          placeholder="请选择位置"
          value={farm.address}
          onPress={editable ? () => navigate("FarmLocationEdit", { farmInfo: farm, callback: change }) : undefined}
        />
      </Block>
      <TextBlock title="负责人" {...text("principal_name")} />
      <TextBlock title="联系电话" inputMode="numeric" maxLength={11} {...text("principal_phone")} />
      <AreaBlock
        title="农场面积"
        {...text("area")}
        onChangeText={(area) => change({ area, unit_id: farm.unit_id, unit_name: farm.unit_name })}
        unit={farm.unit_name}
        onUnitPress={chooseUnit}
      />
      <Pictures title="农场封面照片" uploads={media.covers} editable={editable} />
      <Pictures title="农场资质证书" uploads={media.certificates} editable={editable} />
      <TextBlock title="农场简介" multiline {...text("farm_desc")} />
      <Block title="农场视频">
        <VideoUploader
          initURL={media.video.field.initList[0]}
          editable={editable}
          onChange={(uri) => media.video.field.onChange([{ uri }])}
        />
      </Block>
    </FormPage>
  );
}

interface PicturesProps {
  title: string;
  uploads: ReturnType<typeof useUploads>;
  editable: boolean;
}

/** Named as a group, since the slots of both fields are called alike. */
function Pictures({ title, uploads, editable }: PicturesProps) {
  return (
    <Block title={title}>
      <View role="group" aria-label={title}>
        <ImageUploader {...uploads.field} editable={editable} />
      </View>
    </Block>
  );
}
