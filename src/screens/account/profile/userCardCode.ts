import type { UserCardRecord } from "@/records";

/** The text of a user's QR card. Scanners rely on the prefix and the blank; nothing else of the user may get in. */
export const userCardCode = ({ nick_name, user_id }: Partial<UserCardRecord>) =>
  `kolmira://owner_info ${JSON.stringify({ nick_name, user_id })}`;
