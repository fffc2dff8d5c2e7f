import { useState } from "react";
import { navigate, showActionSheet, useParams, useWhenLoaded, write } from "@/common";
import { LoadState, NavButton, Page, PopMenu, SwitchArea } from "@/components";
import type { ControllerButtonRecord } from "@/records";
import { outputOf, pinsInUse } from "../buttons";
import { ControllerGroupBox } from "../cells/ControllerGroupBox";
import { EditBar } from "../EditBar";
import { OutputCell } from "../OutputCell";
import { deleteButtons, noteRefusal } from "../requests";
import { useEditMode } from "../useEditMode";
import { useSwitching } from "../useSwitching";
import { ContentView } from "./ContentView";
import { DraggableCell } from "./DraggableCell";
import { groupActions } from "./groupActions";
import type { Panel } from "./loadPanel";
import { usePanel } from "./usePanel";

const NOTHING: Panel = { groups: [], rawConfig: [], buttonsNotInGroup: [] };

/** The panel of one controller: its groups, then the buttons that are in none. */
export function ControllerDetail() {
  const { deviceID } = useParams("ControllerDetail");
  const deviceInfo = { device_id: deviceID };
  const { panel, shown, changeButtons } = usePanel(deviceID);
  const { name, groups, rawConfig, buttonsNotInGroup } = shown ?? NOTHING;
  const count = groups.length + buttonsNotInGroup.length;
  const switching = useSwitching(deviceID, buttonsNotInGroup);
  const editMode = useEditMode(buttonsNotInGroup);
  const [menuShown, setMenuShown] = useState(false);

  const grouping = groupActions(deviceID, panel.reload);

  const openForm = (config?: ControllerButtonRecord) =>
    navigate("ControllerButtonConfig", {
      deviceInfo,
      usedIOList: pinsInUse(rawConfig),
      config,
      callback(sent) {
        const saved = (old: ControllerButtonRecord) => (old.route === sent.route ? { ...old, ...sent } : old);
        void changeButtons((buttons) => buttons.map(saved));
      },
    });

  // Opened without the buttons, the log could name none of its rows.
  const awaitsNames = panel.loading && !shown;
  const device = { deviceID, deviceName: name ?? "" };
  const openLog = useWhenLoaded(shown ? undefined : panel, () =>
    navigate("ControllerOperationLog", { ...device, buttons: rawConfig }),
  );
  const onMorePress = () => {
    const rows = [
      // Folders that come late would move another pump under the finger that ticks.
      ...(panel.data ? [{ title: "管理控制开关", run: editMode.toggle }] : []),
      { title: "设备日志", run: () => navigate("DeviceLog", device) },
      { title: "操作记录", run: openLog },
    ];
    showActionSheet(rows, { title: "取消" }, (_, { run }) => run());
  };

  const onDeletePress = async () => {
    const chosen = editMode.ticks.listed();
    if (chosen.length === 0) return editMode.end();
    if (!(await write(deleteButtons(deviceID, chosen), noteRefusal))) return;
    const gone = new Set(chosen.map(outputOf));
    editMode.end();
    await changeButtons((buttons) => buttons.filter(({ route }) => !gone.has(route)));
  };

  const onDragEnd = (dragged: ControllerButtonRecord, tile: number) => {
    const group = groups[tile];
    const target = buttonsNotInGroup[tile - groups.length];
    if (group) void grouping.add(group, dragged);
    else if (target) grouping.createOf([target, dragged]);
  };

  return (
    <Page
      title={name}
      right={
        <>
          <NavButton label="添加" icon="AddBtn" disabled={!panel.data} onPress={() => setMenuShown(true)} />
          <NavButton label="更多" icon="NavMoreIcon2" disabled={awaitsNames} onPress={onMorePress} />
        </>
      }
    >
      <LoadState load={panel} isEmpty={count === 0} empty="还没有按钮，点右上角的 + 创建">
        <SwitchArea places={editMode.on ? [] : [...groups.map(() => null), ...buttonsNotInGroup.map(outputOf)]}>
          <ContentView count={count}>
            {(drag) => (
              <>
                {groups.map((group) => (
                  <ControllerGroupBox
                    key={group.id}
                    groupInfo={group}
                    disable={editMode.on}
                    onPress={() =>
                      navigate("ControllerGroupDetail", { group, rawConfig, deviceInfo, buttonsNotInGroup })
                    }
                    onLongPress={() => grouping.delete(group)}
                    onTitlePress={() => grouping.rename(group)}
                  />
                ))}
                {buttonsNotInGroup.map((button, index) => (
                  <DraggableCell
                    key={button.route}
                    drag={drag}
                    tile={groups.length + index}
                    disabled={editMode.on || !panel.data}
                    onDrop={(tile) => onDragEnd(button, tile)}
                  >
                    {(lift) => (
                      <OutputCell
                        button={button}
                        switching={switching}
                        editMode={editMode}
                        onTitlePress={() => openForm(switching.asShown(button))}
                        onLongPress={lift}
                      />
                    )}
                  </DraggableCell>
                ))}
              </>
            )}
          </ContentView>
        </SwitchArea>
      </LoadState>
      <EditBar shown={editMode.on} kind="danger" title="删除" onPress={onDeletePress} />
      {menuShown && (
        <PopMenu
          buttonsAfter={1}
          label="添加"
          entries={[
            { title: "创建分组", icon: "ControllerMenuOptGroup", onPress: () => grouping.create(buttonsNotInGroup) },
            { title: "创建按钮", icon: "ControllerMenuOptBtn", onPress: () => openForm() },
          ]}
          onHide={() => setMenuShown(false)}
        />
      )}
    </Page>
  );
}
