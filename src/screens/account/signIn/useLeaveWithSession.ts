import { useEffect } from "react";
import { navigate } from "@/common";
import { useAppSelector } from "@/store";

/**
 * For the screens between a grant and the sign-in, which have no way back of their own: when the server ends the
 * session, nothing on them can succeed any more, so the user returns to the sign-in screen.
 */
export function useLeaveWithSession() {
  const ended = useAppSelector((state) => !state.userInfo.user_id);
  useEffect(() => {
    if (ended) navigate("SignIn");
  }, [ended]);
}
