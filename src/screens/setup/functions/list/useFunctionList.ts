import { useRef } from "react";
import { confirmRemoval, useLatest, useLoad, withLoading, write } from "@/common";
import type { ResultRecord, SensorConfigRecord } from "@/records";
import { fetchFunctions } from "../requests";

type Functions = SensorConfigRecord[];

interface Source {
  gatewayID: string;
  deviceID: string;
  save: (functions: Functions) => Promise<ResultRecord>;
  /** The note after a save. */
  saved: string;
}

/**
 * The functions of a device. A save replaces them all, so a change is only ever made to what the newest load has
 * brought: made to an older list, or to the emptiness after a failure, it would delete the functions that are missing.
 */
export function useFunctionList({ gatewayID, deviceID, save, saved }: Source) {
  const newest = useRef<Promise<ResultRecord<Functions>>>(undefined);
  const order = useRef<Promise<unknown>>(undefined);
  const load = useLoad(
    () => {
      newest.current = fetchFunctions(gatewayID, deviceID);
      return newest.current;
    },
    { query: [gatewayID, deviceID], live: true },
  );
  const isInDoubt = useLatest(load.loading || load.error !== undefined);

  /** A push may start another load at any time, and then that one is waited for. */
  const newestAnswer = async (): Promise<ResultRecord<Functions> | undefined> => {
    const asked = newest.current;
    const answer = await asked;
    return asked === newest.current ? answer : newestAnswer();
  };

  const catchUp = async () => {
    await order.current;
    void load.reload();
    return newestAnswer();
  };

  /** Hands the device's functions to `goOn`. False when they can't be loaded, or when `goOn` answers false. */
  const withFunctions = async (goOn: (functions: Functions) => unknown, { anew = false } = {}) => {
    const isOld = anew || isInDoubt.current || order.current;
    const answer = await (isOld ? withLoading(catchUp()) : newestAnswer());
    return answer?.code === 200 && (await goOn(answer.data ?? [])) !== false;
  };

  /**
   * Saves what `edit` makes of them, unless that is nothing. False when it has to be tried again.
   * They are loaded first: another phone may have changed them, and no push tells of it.
   */
  const change = (edit: (functions: Functions) => Functions | undefined) =>
    withFunctions(
      async (functions) => {
        const edited = edit(functions);
        if (!edited) return;
        const accepted = await write(save(edited), { message: saved });
        void load.reload();
        return accepted;
      },
      { anew: true },
    );

  /** Changes wait for an order to an output: a save carries the output's state, and would put the old one back. */
  const holdChangesFor = <Answer>(sending: Promise<Answer>) => {
    order.current = sending;
    return sending.finally(() => {
      order.current = undefined;
    });
  };

  return { load, withFunctions, change, holdChangesFor };
}

export const confirmDeletion = ({ config_name }: SensorConfigRecord) =>
  confirmRemoval(`是否删除功能"${config_name ?? ""}"`, "删除");
