import { useState } from "react";
import { askForText, emit, navigate, useNav, useOnceInDoubt, useParams, writeOrAsk } from "@/common";
import { Button, Line, NavButton, PANE_SLIDE, Page, SlidingPanes, TabBar, useGlide } from "@/components";
import { GroupDevicesTab, useMembers } from "./GroupDevicesTab";
import { GroupUsersTab } from "./GroupUsersTab";
import { fetchGroup, renameGroup } from "./requests";

const TABS = ["组设备", "授权人"];
const MEMBERS = 0;
const USERS = 1;

/** One control group: its members with their switches, and the users who may switch them too. */
export function ControlGroup() {
  const { group, tab } = useParams("ControlGroup");
  const groupID = group.id;
  const { setParams } = useNav<"ControlGroup">();
  useOnceInDoubt(
    () => fetchGroup(groupID),
    (newest) => setParams({ group: newest }),
  );
  const [shown, setShown] = useState(tab === "users" ? USERS : MEMBERS);
  // A tab loads when it is first shown.
  const [seen, setSeen] = useState({ [shown]: true });
  const members = useMembers(groupID, seen[MEMBERS] === true);
  const position = useGlide(shown, PANE_SLIDE);

  const show = (index: number) => {
    setShown(index);
    setSeen({ ...seen, [index]: true });
  };

  const rename = async (group_name = "") => {
    if (!(await writeOrAsk(() => renameGroup(groupID, group_name), { message: "修改成功" }))) return false;
    setParams({ group: { ...group, group_name } });
    emit("ControlListRefresh");
  };
  const askForName = () => askForText("重命名", "修改分组名称", { defaultValue: group.group_name }, rename);

  const toSelector = () =>
    navigate("ControlGroupDeviceSelector", { groupID, addedIDList: members.rows.map(({ device_id }) => device_id) });
  const toAuthing = () => navigate("ControlGroupAuthing", { groupID });

  return (
    <Page
      title={group.group_name}
      right={<NavButton label="重命名" onPress={askForName} />}
      footer={
        shown === MEMBERS ? (
          <Button key={MEMBERS} title="添加设备到分组" icon="BtnAddStroke" onPress={toSelector} />
        ) : (
          <Button key={USERS} title="授权给新用户" icon="AuthIcon2" onPress={toAuthing} />
        )
      }
    >
      <TabBar tabs={TABS} initTabIndex={shown} onChange={show} />
      <Line />
      <SlidingPanes shown={shown} position={position}>
        {seen[MEMBERS] && <GroupDevicesTab groupID={groupID} members={members} />}
        {seen[USERS] && <GroupUsersTab groupID={groupID} />}
      </SlidingPanes>
    </Page>
  );
}
