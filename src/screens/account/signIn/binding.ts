// What follows the first sign-in with a WeChat or Apple identity.
import { type ParamsOf, request, toast, write } from "@/common";
import { setUserInfo, store } from "@/store";
import { completeSignIn } from "./completeSignIn";

type Identity = ParamsOf<"BindExistAccount">;

/** Lets the stored user in: the bound account's, or else that of the account which the identity has just made. */
export const completeBinding = () => completeSignIn({ testerTab: false });

function send(identity: Identity, account: { phone: string; password: string }) {
  switch (identity.authType) {
    case "wechat":
      return request("bindAccountToWechat", { body: { ...account, open_id: identity.openID } });
    case "apple":
      return request("bindAccountToApple", { body: { ...account, apple_user_id: identity.appleUserId } });
  }
}

/** Ties the identity to a phone account and goes on as its user, with the tokens that the identity got. */
export async function bindIdentity(identity: Identity, phone: string, password: string): Promise<void> {
  const sending = send(identity, { phone, password });
  const answer = sending && (await write(sending));
  if (!answer) return;
  if (!answer.data?.user_id) return toast("绑定失败，请重试");
  store.dispatch(setUserInfo(answer.data));
  await completeBinding();
}
