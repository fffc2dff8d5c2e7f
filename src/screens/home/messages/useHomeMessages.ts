import { useRef, useState } from "react";
import { request, Utils, useLoad, useReturn } from "@/common";
import type { HomeMessageRecord } from "@/records";

/** The last messages that the server offered; an empty answer or a failure leaves them. `serial` counts the lists. */
export function useHomeMessages() {
  const askedAt = useRef(0);
  const { data, reload } = useLoad(() => {
    askedAt.current = Date.now();
    return request<HomeMessageRecord[]>("GET", "getHomeMessageList");
  });
  useReturn(() => Date.now() - askedAt.current >= Utils.HOUR && reload());

  const [held, setHeld] = useState({ answer: data, serial: 0 });
  if (data !== held.answer && Utils.rowsOf(data).length > 0) setHeld({ answer: data, serial: held.serial + 1 });

  return { list: Utils.rowsOf(held.answer), serial: held.serial, reload };
}
