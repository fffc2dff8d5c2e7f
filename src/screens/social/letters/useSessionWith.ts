import { ONCE_IN_DOUBT, rowsOf, useLoad } from "@/common";
import { fetchSessions } from "./requests";

/** The session with somebody to whom the first letter has perhaps been sent: its lost answer would have named it. */
export function useSessionWith(userID: string, { enabled }: { enabled: boolean }): string | undefined {
  const newest = useLoad(() => fetchSessions(0), { ...ONCE_IN_DOUBT, enabled });
  const session = rowsOf(newest.data?.data_list).find(({ user_id }) => String(user_id) === String(userID));
  return session && String(session.session_id);
}
