import { range } from "./lists";
import { MAIN_USER } from "./users";

/** An entry of a user's message centre. */
interface Message {
  user_id: string;
  /** The category. */
  log_type: number;
  read: boolean;
}

const MESSAGES_OF_CATEGORY = { 0: 3, 1: 5, 2: 8, 3: 120, 4: 4, 5: 6, 7: 7, 8: 8, 11: 3, 12: 5, 13: 6 };

/** Newest first; the two newest of each category are unread. */
export function seedMessages(): Message[] {
  return Object.entries(MESSAGES_OF_CATEGORY).flatMap(([category, count]) =>
    range(1, count).map((n) => ({ user_id: MAIN_USER, log_type: Number(category), read: n > 2 })),
  );
}
