import { rowsOf, silently, useLoad } from "@/common";
import { fetchSessions } from "./requests";

/** The id of the user's newest session with somebody, if there is one. */
export function useSessionWith(userID: string, { enabled }: { enabled: boolean }): string | undefined {
  const newest = useLoad(() => fetchSessions(0), { enabled, onError: silently });
  const session = rowsOf(newest.data?.data_list).find(({ user_id }) => String(user_id) === String(userID));
  return session && String(session.session_id);
}
