import { useEffect, useRef } from "react";
import { type Get, request, useLatest, useLoad } from "@/common";
import type { ResultRecord } from "@/records";
import type { CardProps } from "../card";
import { RequestQueue } from "./RequestQueue";

const queue = new RequestQueue();

interface CardLoadOptions {
  /** Tells the user of a failure; a toast unless given. */
  onError?: (text: string) => void;
  /** Whether a pull reloads the card; it does unless told otherwise. */
  reloadsOnPull?: boolean;
}

/** Loads a card's data when it is built and on every pull, through the queue that all cards share. */
export function useCardLoad<Data>(
  { farmID, chartConfig, refreshSN, visible }: CardProps,
  load: (get: Get) => Promise<ResultRecord<Data>>,
  { onError, reloadsOnPull = true }: CardLoadOptions = {},
) {
  const inView = useLatest(visible);
  const newestLoad = useRef<object>(undefined);

  const loaded = useLoad(
    () => {
      const asker = {
        get urgent() {
          return inView.current;
        },
        get gone() {
          return newestLoad.current !== this;
        },
      };
      newestLoad.current = asker;
      return load((endpoint, parts) =>
        queue.ask(JSON.stringify([refreshSN, endpoint, parts]), asker, () => request("GET", endpoint, parts)),
      );
    },
    { query: [farmID, chartConfig], onError },
  );

  useEffect(
    () => () => {
      newestLoad.current = undefined;
    },
    [],
  );

  const pulled = useRef(refreshSN);
  useEffect(() => {
    if (pulled.current === refreshSN) return;
    pulled.current = refreshSN;
    if (reloadsOnPull) void loaded.reload();
  });

  return loaded;
}
