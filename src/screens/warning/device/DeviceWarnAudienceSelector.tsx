import { usePagedList, useParams } from "@/common";
import { Page, PagedList, UserRow } from "@/components";
import { fetchWarnedUsers } from "./requests";

/** Shows who gets a device's warnings; nothing is chosen here. */
export function DeviceWarnAudienceSelector() {
  const { deviceID } = useParams("DeviceWarnAudienceSelector");
  const users = usePagedList(() => fetchWarnedUsers(deviceID), { query: deviceID, keyOf: (user) => user.user_id });
  return (
    <Page title="预警推送用户">
      <PagedList
        list={users}
        pull={false}
        empty="暂无推送用户"
        endText={null}
        renderItem={(user) => <UserRow user={user} fallback="DefaultImg2" />}
      />
    </Page>
  );
}
