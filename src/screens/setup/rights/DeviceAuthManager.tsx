import { useRef } from "react";
import { StyleSheet } from "react-native";
import {
  confirmRemoval,
  fetchDeviceRelation,
  message,
  navigate,
  space,
  useLoad,
  usePagedList,
  useParams,
  useReturn,
  useWhenLoaded,
  write,
} from "@/common";
import { AuthorisedUserRow, Button, Page, PagedList, Text, userName } from "@/components";
import type { RelatedUserRecord } from "@/records";
import { fetchAuthorisedUsers, revokeRight } from "./requests";

/** Who is authorised on a device. Only its owner adds and revokes. */
export function DeviceAuthManager() {
  const { device_id, device_type, name } = useParams("DeviceAuthManager");
  const device = { device_id, device_type };
  const relation = useLoad(() => fetchDeviceRelation(device), { query: device });
  const users = useAuthorisedUsers(device_id);

  const asOwner = (action: () => unknown) => (relation.data?.owner === 1 ? action() : message("权限不足"));

  const revoke = async (user: RelatedUserRecord) => {
    if (!(await confirmRemoval(`是否撤回对用户${userName(user)}的授权`))) return;
    if (await write(revokeRight(device, user.user_id), { message: "删除成功" })) users.remove(user.user_id);
  };

  const gotoDeviceAuthing = useWhenLoaded(relation, () => asOwner(() => navigate("DeviceAuthing", device)));

  return (
    <Page title="授权管理" footer={<Button icon="IconAuth" title="授权给新用户" onPress={gotoDeviceAuthing} />}>
      <PagedList
        list={users}
        pull={false}
        header={<Text tone="textSub" style={styles.heading}>{`${name} 授权了以下用户:`}</Text>}
        empty="-- 空 --"
        endText={null}
        renderItem={(user) => (
          <AuthorisedUserRow user={user} timeIn="milliseconds" onRevoke={() => asOwner(() => revoke(user))} />
        )}
      />
    </Page>
  );
}

/** Loads again on every return to the screen; an answer without a list leaves the one that is shown. */
function useAuthorisedUsers(device_id: string) {
  const shown = useRef<RelatedUserRecord[]>([]);
  const fetchUsers = async () => {
    const answer = await fetchAuthorisedUsers(device_id);
    return { ...answer, data: answer.data ?? shown.current };
  };
  const users = usePagedList(fetchUsers, { query: device_id, keyOf: (user) => user.user_id });
  useReturn(() => {
    shown.current = users.rows;
    void users.reload();
  });
  return users;
}

const styles = StyleSheet.create({
  heading: { paddingHorizontal: space.l, paddingTop: space.l, paddingBottom: space.s },
});
