import { useLayoutEffect, useState } from "react";
import { emit, navigate, useOnceInDoubt, useParams, write } from "@/common";
import { EmptyTip, NavButton, Page, SwitchArea } from "@/components";
import type { ControllerButtonRecord, ControllerGroupRecord } from "@/records";
import { memberOf, outputOf, pinsInUse } from "./buttons";
import { CellGrid } from "./CellGrid";
import { EditBar } from "./EditBar";
import { OutputCell } from "./OutputCell";
import { loadPanel, type Panel } from "./panel/loadPanel";
import { addToGroup, noteRefusal, removeFromGroup } from "./requests";
import { useEditMode } from "./useEditMode";
import { useSwitching } from "./useSwitching";

type Buttons = ControllerButtonRecord[];

const without = (buttons: Buttons, gone: Buttons) =>
  buttons.filter(({ route }) => !gone.some((one) => one.route === route));

const listsOf = (panel: Pick<Panel, "rawConfig" | "buttonsNotInGroup">, group: ControllerGroupRecord) => ({
  all: panel.rawConfig,
  members: panel.rawConfig.filter(memberOf([group])),
  ungrouped: panel.buttonsNotInGroup,
});

/** The buttons of one group. It works on the panel's lists, and tells the panel of every change. */
export function ControllerGroupDetail() {
  const { group, rawConfig, deviceInfo, buttonsNotInGroup } = useParams("ControllerGroupDetail");
  const { device_id } = deviceInfo;
  const [lists, setLists] = useState(() => listsOf({ rawConfig, buttonsNotInGroup }, group));
  const { all, members, ungrouped } = lists;
  useOnceInDoubt(
    () => loadPanel(device_id),
    (panel) => {
      const newest = panel.groups.find(({ id }) => id === group.id);
      if (newest) setLists(listsOf(panel, newest));
    },
  );
  const editMode = useEditMode(members);
  const switching = useSwitching(device_id, members);
  const { states } = switching;
  useLayoutEffect(() => states.assume(rawConfig), [states, rawConfig]);

  const change = (changed: Partial<typeof lists>) => {
    setLists((before) => ({ ...before, ...changed }));
    emit("refreshControllerDetail");
  };

  const onAdd = () => {
    editMode.end();
    navigate("ControllerButtonSelectPage", {
      title: "添加控制到分组",
      list: ungrouped,
      asyncTask: (added) => addToGroup(device_id, group.id, added),
      callback: (added) => change({ members: [...members, ...added], ungrouped: without(ungrouped, added) }),
    });
  };

  const onRemove = async () => {
    const chosen = editMode.ticks.inTickOrder();
    if (chosen.length === 0 || !(await write(removeFromGroup(device_id, group.id, chosen), noteRefusal))) return;
    change({ members: without(members, chosen), ungrouped: [...ungrouped, ...editMode.ticks.listed()] });
    editMode.end();
  };

  const toEditButtonConfig = (button: ControllerButtonRecord) =>
    navigate("ControllerButtonConfig", {
      deviceInfo,
      usedIOList: pinsInUse(all),
      config: switching.asShown(button),
      callback(sent) {
        const saved = (old: ControllerButtonRecord) => (old.route === button.route ? { ...old, ...sent } : old);
        change({ all: all.map(saved), members: members.map(saved) });
      },
    });

  return (
    <Page
      title={group.name}
      right={
        <>
          <NavButton label="添加控制" icon="AddBtn" onPress={onAdd} />
          <NavButton
            label={editMode.on ? "结束编辑" : "编辑"}
            icon="IconAlter4"
            tone={editMode.on ? "themeColor" : undefined}
            onPress={editMode.toggle}
          />
        </>
      }
    >
      {members.length === 0 && <EmptyTip subTip="分组里还没有按钮，点右上角的 + 添加" />}
      <SwitchArea places={editMode.on ? [] : members.map(outputOf)}>
        <CellGrid>
          {members.map((button) => (
            <OutputCell
              key={button.route}
              button={button}
              switching={switching}
              editMode={editMode}
              onTitlePress={() => toEditButtonConfig(button)}
            />
          ))}
        </CellGrid>
      </SwitchArea>
      <EditBar shown={editMode.on} title="移出分组" onPress={onRemove} />
    </Page>
  );
}
