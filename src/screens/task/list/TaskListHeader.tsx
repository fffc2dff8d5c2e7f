import { StyleSheet } from "react-native";
import { showActionSheet, space } from "@/common";
import { Picture, Press, Text } from "@/components";
import { ListHead } from "../ListHead";
import { ROLES, type Role, TABS } from "./filters";

interface TaskListHeaderProps {
  role: Role;
  initTabIndex: number;
  onRoleChange: (role: Role) => void;
  onTabChange: (index: number) => void;
}

/** The title chooses whose tasks are listed, the tabs in which status. */
export function TaskListHeader({ role, initTabIndex, onRoleChange, onTabChange }: TaskListHeaderProps) {
  const chooseRole = () => showActionSheet(ROLES, { title: "取消" }, (_, chosen) => onRoleChange(chosen));
  const title = (
    <Press label={`${role.title}，切换`} onPress={chooseRole} style={styles.title}>
      <Text size="title" bold>
        {role.title}
      </Text>
      <Picture name="TabActiveIcon" size={[12, 6]} style={styles.arrow} />
    </Press>
  );
  return <ListHead title={title} tabs={TABS} initTabIndex={initTabIndex} onChange={onTabChange} />;
}

const styles = StyleSheet.create({
  title: { flexDirection: "row", alignItems: "center", gap: space.s, paddingHorizontal: space.s },
  arrow: { transform: [{ rotate: "180deg" }] },
});
