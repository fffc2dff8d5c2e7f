import { confirm, emit, useAppEvent, usePagedList, write } from "@/common";
import { AuthorisedUserRow, PagedList, userName } from "@/components";
import type { RelatedUserRecord } from "@/records";
import { fetchUsers, revokeUser } from "./requests";

export function GroupUsersTab({ groupID }: { groupID: string }) {
  const users = usePagedList((page_no) => fetchUsers(groupID, page_no), { keyOf: (user) => user.user_id });
  useAppEvent("refreshGroupAuthList", users.reload);

  const revoke = async (user: RelatedUserRecord) => {
    if (!(await confirm(`是否取消对用户"${userName(user)}"对授权?`, "取消授权"))) return;
    if (!(await write(revokeUser(groupID, user.user_id), { message: "删除成功" }))) return;
    users.remove(user.user_id);
    emit("ControlListRefresh");
  };

  return (
    <PagedList
      list={users}
      cards
      pull={false}
      empty="还没有授权给其他用户"
      endText={null}
      renderItem={(user) => <AuthorisedUserRow card user={user} timeIn="seconds" onRevoke={() => revoke(user)} />}
    />
  );
}
