import { useEffect } from "react";
import { SocketServices, useLatest } from "@/common";

/** Hears every message on the app's socket for as long as the component is mounted. */
export function useServerMessages(listener: Parameters<typeof SocketServices.addListener>[0]): void {
  const latest = useLatest(listener);
  useEffect(() => SocketServices.addListener((...heard) => latest.current(...heard)), [latest]);
}
