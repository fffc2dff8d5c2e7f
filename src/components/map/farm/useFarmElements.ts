import { useRef } from "react";
import { useFarmChanges } from "@/common/farm/changes";
import { useLoad } from "@/common/loading/useLoad";
import { request } from "@/common/request";
import { rowsOf } from "@/common/utils/values";
import type { FarmDevicePointRecord, FarmRecord, LandParcelRecord, ResultRecord } from "@/records";

interface FarmElements {
  /** Missing until it is loaded or created. */
  farm?: FarmRecord;
  lands: readonly LandParcelRecord[];
  devices: readonly FarmDevicePointRecord[];
}

const isOther = (id: string) => (land: LandParcelRecord) => land.land_parcel_id !== id;

const NOTHING: FarmElements = { lands: [], devices: [] };

async function getDigitalFarmData(farmID: string | undefined): Promise<ResultRecord<FarmElements>> {
  if (!farmID) return { code: 200, data: NOTHING };
  const { code, msg, data } = await request("getAllElementOfFarm", { path: [farmID] });
  if (code !== 200) return { code, msg };
  if (!data?.farm) return { code: 404, msg: "未找到该农场" };
  return { code, data: { farm: data.farm, lands: rowsOf(data.land_parcel), devices: rowsOf(data.device) } };
}

/** What stands on a farm: loaded once, then changed as the server accepts changes. Without an id it starts empty. */
export function useFarmElements(farmID: string | undefined) {
  /** Of the farm that was made here, or a load that catches up after a failed write would take it off the map. */
  const createdID = useRef<string>(undefined);
  const {
    data = NOTHING,
    error,
    reload,
    update,
  } = useLoad(() => getDigitalFarmData(farmID ?? createdID.current), {
    query: farmID,
    cover: farmID !== undefined,
  });
  const changeLands = (change: (lands: FarmElements["lands"]) => FarmElements["lands"]) =>
    update((elements) => ({ ...elements, lands: change(elements.lands) }));
  useFarmChanges(data.farm?.id, (patch) =>
    update((elements) => ({ ...elements, farm: elements.farm && { ...elements.farm, ...patch } })),
  );

  return {
    ...data,
    failed: error !== undefined,
    reload,
    setFarm(farm: FarmRecord) {
      createdID.current = farm.id;
      update((elements) => ({ ...elements, farm }));
    },
    /**
     * Where nothing is loaded there is no list to add to: the server's is asked for, which has the land. So may a list
     * that has caught up after a lost answer.
     */
    addLand: (land: LandParcelRecord) =>
      data.farm ? changeLands((lands) => [...lands.filter(isOther(land.land_parcel_id)), land]) : void reload(),
    /** Lays the saved fields over the land, which so keeps its warnings. */
    updateLand: (id: string, saved: LandParcelRecord) =>
      changeLands((lands) => lands.map((land) => (land.land_parcel_id === id ? { ...land, ...saved } : land))),
    removeLand: (id: string) => changeLands((lands) => lands.filter(isOther(id))),
  };
}
