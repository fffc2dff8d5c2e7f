import { useState } from "react";
import { emit, useAppEvent, useLatest, useLoad, writeOrAsk } from "@/common";
import type { BarnDeviceRef, BarnLayerRecord, BarnRecord } from "@/records";
import { beginBake, bindDevices, fetchBarn, fetchLayerData, stopBake } from "../requests";
import { useAutoRefresh } from "./useAutoRefresh";

/** One barn with its layers' latest values, and what can be done to it. Its row of the list stands in for the detail. */
export function useBarn(baseInfo: BarnRecord) {
  const id = baseInfo.room_id;
  const [row, setRow] = useState(baseInfo);
  const detail = useLoad(() => fetchBarn(id), { query: id });
  const layerData = useLoad(() => fetchLayerData(id), { query: id });
  // A question may stand open for minutes before its stop is sent.
  const heldData = useLatest(layerData.data);

  const reload = () => Promise.all([detail.reload(), layerData.reload()]);
  useAppEvent("refresh_barn_monitor", reload);
  useAutoRefresh(layerData.reload);

  const changed = (fields: Partial<BarnRecord>) => {
    setRow((held) => ({ ...held, ...fields }));
    detail.update((held) => ({ ...held, ...fields }));
    void reload();
    emit("barnRunChanged");
  };

  return {
    barn: { ...(detail.data ?? row), id },
    detail,
    layerData,
    reload,

    async start(start_drying_time: number) {
      if (await writeOrAsk(() => beginBake(id, start_drying_time))) changed({ status: 1, start_drying_time });
    },

    async stop(time: number) {
      if (await writeOrAsk(() => stopBake(id, time, heldData.current))) changed({ status: 0 });
    },

    async bind(layer: BarnLayerRecord, devices: BarnDeviceRef[]) {
      if (await writeOrAsk(() => bindDevices(layer.id, devices))) void reload();
    },
  };
}
