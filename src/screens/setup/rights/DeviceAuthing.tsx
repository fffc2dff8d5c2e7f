import { toast, useParams, write } from "@/common";
import { UserSearchPage } from "@/components";
import { store } from "@/store";
import { grantRight } from "./requests";

/** Authorises users on a device; it stays open for the next one. */
export function DeviceAuthing() {
  const device = useParams("DeviceAuthing");

  const grant = async (user_id: string) => {
    if (user_id === String(store.getState().userInfo.user_id)) return toast("无法授权给自己");
    await write(grantRight(device, user_id), { message: "授权成功" });
  };

  return <UserSearchPage cardInSystemAlert onGrant={grant} />;
}
