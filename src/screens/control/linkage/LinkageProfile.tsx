import { useState } from "react";
import { emit, navigate, request, toast, useNav, useParams, write } from "@/common";
import { ActionRow, NavButton, Page, RowGroup, Switch, useDialog } from "@/components";
import { LinkageDeviceConfig } from "./LinkageDeviceConfig";
import { LinkageDurationPicker } from "./LinkageDurationPicker";
import { bodyOf, complaintAbout, draftOf, type LinkageDraft, missingPart } from "./linkageDraft";
import { RuleBlock } from "./parts";
import { ThresholdConfig } from "./ThresholdConfig";

/** Makes or changes a linkage rule: which devices are switched, on whose data, and for how long. */
export function LinkageProfile() {
  const params = useParams("LinkageProfile");
  const stored = params.mode === "alter" ? params.initData : undefined;
  const { close } = useNav();
  const [draft, setDraft] = useState(() => draftOf(stored));
  // Also a change that was undone counts.
  const [isModified, setModified] = useState(!stored);
  const durationSheet = useDialog();

  const change = (changed: Partial<LinkageDraft>) => {
    setDraft((before) => ({ ...before, ...changed }));
    setModified(true);
  };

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
    const complaint = complaintAbout(draft);
    if (complaint) return toast(complaint);

    const body = bodyOf(draft);
    const sending = stored ? request("alterLinkage", { path: [stored.id], body }) : request("makeNewLinkage", { body });
    if (!(await write(sending))) return;
    emit("LinkageListRefresh");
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
