import { useEffect, useRef } from "react";
import { type Get, perSession, request, useLatest, useLoad } from "@/common";
import type { ResultRecord } from "@/records";
import type { CardProps } from "../card";
import { RequestQueue } from "./RequestQueue";

const queue = perSession(() => new RequestQueue());

/** Loads a card's data when it is built and on every pull, through the queue that all cards share. */
export function useCardLoad<Data>(
  { farmID, chartConfig, refreshSN, visible }: CardProps,
  load: (get: Get) => Promise<ResultRecord<Data>>,
  options?: { onError: () => void; live?: "writes" },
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
        queue().ask(JSON.stringify([refreshSN, endpoint, parts]), asker, () => request(endpoint, parts)),
      );
    },
    { query: [farmID, chartConfig], live: false, ...options },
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
    void loaded.reload();
  });

  return loaded;
}
