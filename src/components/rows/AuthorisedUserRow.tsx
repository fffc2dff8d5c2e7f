import { formatDate } from "@/common/utils/dates";
import type { RelatedUserRecord } from "@/records";
import { SwipeRow } from "../list/SwipeRow";
import { UserRow, userName } from "./UserRow";

interface AuthorisedUserRowProps {
  user: RelatedUserRecord;
  /** What `create_at` counts: milliseconds for the users of a device, seconds for those of a control group. */
  timeIn: "milliseconds" | "seconds";
  /** On a card of its own; the swipe then uncovers a bin in place of the word. */
  card?: boolean;
  onRevoke: () => unknown;
}

/** Somebody who has been authorised, and since when. A swipe uncovers "取消授权". */
export function AuthorisedUserRow({ user, timeIn, card, onRevoke }: AuthorisedUserRowProps) {
  const { create_at } = user;
  const unit = timeIn === "seconds" ? 1000 : 1;
  const day = typeof create_at === "number" ? formatDate(new Date(create_at * unit)).fullDateStr : "--/--";
  const icon = card ? "GarbageDelete" : undefined;
  return (
    <SwipeRow label={userName(user)} action="取消授权" icon={icon} card={card} onDelete={onRevoke}>
      <UserRow user={user} detail={`授权时间： ${day}`} fallback="AuthUserDefaultHead" card={card} />
    </SwipeRow>
  );
}
