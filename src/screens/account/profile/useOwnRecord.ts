import { useEffect } from "react";
import { ONCE_IN_DOUBT, plainFieldsOf, request, useLoad } from "@/common";
import { useAppSelector } from "@/store";
import { keepUserInfo } from "./saveProfile";

/** The user as the store knows them. After a failed write the server tells what has come of it. */
export function useOwnRecord() {
  const user = useAppSelector((state) => state.userInfo);
  const { data } = useLoad(() => request("getUserInfoById", { path: [user.user_id] }), ONCE_IN_DOUBT);

  useEffect(() => {
    if (!data) return;
    const { nick_name, head_picture, sex } = data;
    keepUserInfo(plainFieldsOf({ nick_name, head_picture, sex }));
  }, [data]);
  return user;
}
