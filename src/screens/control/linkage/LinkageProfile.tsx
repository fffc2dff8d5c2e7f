import { emit, formOfRow, navigate, request, useNav, useParams, useRecordForm, write, writeOrAsk } from "@/common";
import { ActionRow, NavButton, Page, RowGroup, Switch, useDialog } from "@/components";
import { LinkageDeviceConfig } from "./LinkageDeviceConfig";
import { LinkageDurationPicker } from "./LinkageDurationPicker";
import { bodyOf, complaintAbout, draftOf, missingPart } from "./linkageDraft";
import { RuleBlock } from "./parts";
import { ThresholdConfig } from "./ThresholdConfig";

/** Makes or changes a linkage rule: which devices are switched, on whose data, and for how long. */
export function LinkageProfile() {
  const params = useParams("LinkageProfile");
  const stored = params.mode === "alter" ? params.initData : undefined;
  const { close } = useNav();
  const fetchNewest = stored && (() => formOfRow(request("getLinkageList"), stored.id, draftOf));
  const { form: draft, isChanged, change, settle } = useRecordForm(draftOf(stored), fetchNewest);
  const isModified = !stored || isChanged;
  const durationSheet = useDialog();

  const editName = () =>
    navigate("SingleInputPage", {
      data: {
        title: "编辑名称",
        placeHolder: "请输入联动名称",
        oldValue: draft.name,
        async networkRequest(name) {
          change({ name });
          return { code: 200 };
        },
      },
    });

  const save = async () => {
    if (!isModified) return;
    const settled = await settle(complaintAbout);
    if (!settled) return;

    const body = bodyOf(settled);
    const saved = await (stored
      ? write(request("alterLinkage", { path: [stored.id], body }))
      : writeOrAsk(() => request("makeNewLinkage", { body })));
    if (!saved) return;
    const { name, status, threshold_voList: threshold_list } = body;
    emit("LinkageListRefresh", stored && { id: stored.id, patch: { name, status, threshold_list } });
    close();
  };

  const ready = isModified && !missingPart(draft);
  return (
    <Page
      scroll
      padded
      title={stored ? "联动详情" : "新建联动"}
      right={
        <NavButton
          label={stored ? "保存" : "完成"}
          tone={ready ? "textActive" : "textSub"}
          bold={ready}
          onPress={save}
        />
      }
    >
      <RowGroup>
        <ActionRow title="名称" placeholder="未设置" value={draft.name} onPress={editName} />
        <ActionRow
          title="开启此联动"
          value={<Switch label="开启此联动" checked={draft.on} onChange={(on) => change({ on })} />}
        />
      </RowGroup>
      <LinkageDeviceConfig draft={draft} onChange={change} />
      <ThresholdConfig draft={draft} onChange={change} />
      <RuleBlock title="执行联动时间" icons={["IconTimeStroke"]}>
        <ActionRow
          title="持续时间"
          placeholder="请选择"
          value={draft.duration > 0 && `${draft.duration}秒`}
          onPress={() => durationSheet.show()}
        />
      </RuleBlock>
      {stored && (
        <RuleBlock title="联动触发记录" icons={["History"]}>
          <ActionRow
            title="历史记录"
            onPress={() => navigate("LinkageLog", { id: stored.id, name: stored.name ?? "" })}
          />
        </RuleBlock>
      )}
      <LinkageDurationPicker
        sheet={durationSheet}
        duration={draft.duration}
        onConfirm={(duration) => change({ duration })}
      />
    </Page>
  );
}
