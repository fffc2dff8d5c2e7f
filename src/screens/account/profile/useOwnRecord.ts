import { plainFieldsOf, request, useOnceInDoubt } from "@/common";
import { useAppSelector } from "@/store";
import { keepUserInfo } from "./saveProfile";

/** The user as the store knows them. */
export function useOwnRecord() {
  const user = useAppSelector((state) => state.userInfo);
  useOnceInDoubt(
    () => request("getUserInfoById", { path: [user.user_id] }),
    ({ nick_name, head_picture, sex }) => keepUserInfo(plainFieldsOf({ nick_name, head_picture, sex })),
  );
  return user;
}
