import { pushKit } from "@/platform/push";
import type { PushPayloadRecord } from "@/records";
import { observable } from "../observable";
import { handlePushTap } from "./taps";

export interface Notice {
  id: string;
  text: string;
  payload: PushPayloadRecord;
}

const MOST_SHOWN = 3;

/** Where there is no push kit, `Host` renders these in place of the system's notifications; the newest comes first. */
export const shownNotices = observable<Notice[]>([]);

/**
 * A notice replaces the one with its number, also one from before the last start: so the numbers go on with the seconds.
 * Android wants them below 2^31.
 */
let lastId = Math.floor(Date.now() / 1000) % 2 ** 30;

/** Tells the user of a push that came over the socket. A tap on it counts like a tap on any notification. */
export function showNotice(text: string, payload: PushPayloadRecord): void {
  lastId += 1;
  const id = String(lastId);
  if (pushKit) pushKit.notify(id, text, payload);
  else shownNotices.set([{ id, text, payload }, ...shownNotices.get()].slice(0, MOST_SHOWN));
}

export function dismissNotice(notice: Notice): void {
  shownNotices.set(shownNotices.get().filter((other) => other !== notice));
}

export function openNotice(notice: Notice): void {
  dismissNotice(notice);
  void handlePushTap(notice.payload);
}
