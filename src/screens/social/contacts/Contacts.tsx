import { askForText, message, navigate, type PagedRows, usePagedList, useParams, writeOrAsk } from "@/common";
import { NavButton, Page, PagedList, UserRow } from "@/components";
import type { DeviceRef, RelatedUserRecord } from "@/records";
import { fetchContacts, inviteToFollow } from "./requests";

const renderContact = (user: RelatedUserRecord) => (
  <UserRow user={user} fallback="DefaultImg2" onPress={() => navigate("PersonalInfo", { user_id: user.user_id })} />
);

function askWhomToInvite(device: DeviceRef, onInvited: () => unknown) {
  const onPhoneConfirm = async (phone?: string) => {
    if (!phone) return;
    const invited = await writeOrAsk(() => inviteToFollow(phone, device), {
      message: "邀请成功!",
      onRefused: ({ msg }) => message(msg || "已经在关注了"),
    });
    return invited && onInvited();
  };
  const field = { placeholder: "请输入手机号码", inputMode: "numeric" } as const;
  askForText("邀请", "输入对方手机号码，邀请其关注本设备", field, onPhoneConfirm);
}

/** The followers of a farm or a device, the viewers of a live room, or the members of a channel. */
export function Contacts() {
  const { title = "联系", ...source } = useParams("Contacts");
  const contacts: PagedRows<RelatedUserRecord> = usePagedList(() => fetchContacts(source, contacts.rows), {
    keyOf: (user) => user.user_id,
  });
  const total = `共${contacts.rows.length}位`;

  const invite = source.type === "device_fans" && (
    <NavButton label="邀请关注" onPress={() => askWhomToInvite(source, contacts.reload)} />
  );

  return (
    <Page title={title} right={invite}>
      <PagedList list={contacts} pull={false} empty={total} endText={total} renderItem={renderContact} />
    </Page>
  );
}
