import { useState } from "react";
import { confirmRemoval, navigate, request, usePagedList, useParams } from "@/common";
import { EmptyTip, PagedList, SwipeRow, ThemeBackgroundContainer } from "@/components";
import type { TaskRecord } from "@/records";
import { useAppSelector } from "@/store";
import { deleteTask } from "../requests";
import { firstRole, firstTab, TABS } from "./filters";
import { TaskListHeader } from "./TaskListHeader";
import { TaskListItem } from "./TaskListItem";

/** The current farm's tasks that the user works on, or is in charge of. */
export function TaskList() {
  const params = useParams("TaskList");
  const farmID = useAppSelector((state) => state.defaultFarm.id);
  const [role, setRole] = useState(firstRole(params));
  const [tab, setTab] = useState(firstTab(params));
  const { statusStr, icon, tip } = TABS[tab] ?? TABS[0];

  const tasks = usePagedList(
    (page_no) =>
      request("getListOfTodayTask", { path: [farmID, role.item_type], query: { page_no, page_size: 30, statusStr } }),
    { keyOf: (task) => task.id, query: [farmID, role, statusStr] },
  );

  const onTaskPress = (task: TaskRecord) =>
    navigate("TaskDetail", {
      taskInfo: task,
      farmID,
      notifyCallback: (start_time, end_time) => tasks.update(task.id, { start_time, end_time, notification_flag: 1 }),
      delayCallback: (start_time, end_time) => tasks.update(task.id, { start_time, end_time }),
      // These change which tabs list the task.
      deleteCallback: tasks.reload,
      cancelCallback: tasks.reload,
      finishCallback: tasks.reload,
      recoveryCallback: tasks.reload,
    });

  const onTaskDelete = async (task: TaskRecord) => {
    if (!(await confirmRemoval("确认删除此任务，删除不可找回", "确认删除此任务？"))) return;
    if (await deleteTask(task)) await tasks.reload();
  };

  return (
    <ThemeBackgroundContainer>
      <TaskListHeader role={role} initTabIndex={tab} onRoleChange={setRole} onTabChange={setTab} />
      <PagedList
        list={tasks}
        cards
        empty={<EmptyTip icon={icon} mainTip="无任务" subTip={tip} />}
        renderItem={(task) => (
          <SwipeRow
            card
            label={task.name ?? "任务"}
            onDelete={task.is_plan_principal ? () => onTaskDelete(task) : undefined}
          >
            <TaskListItem task={task} onPress={() => onTaskPress(task)} />
          </SwipeRow>
        )}
      />
    </ThemeBackgroundContainer>
  );
}
