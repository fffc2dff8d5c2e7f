import type { Call } from "../../route";
import type { Device } from "../../world/devices";

/** Pushes what a device reports to the user who gave the order, to its owner and to those authorised on it. */
export function report({ demo, user }: Call, { owner_id, authorised }: Device, payload: object) {
  for (const receiver of new Set([user.user_id, owner_id, ...authorised]))
    if (receiver) demo.sockets.push(receiver, payload);
}
