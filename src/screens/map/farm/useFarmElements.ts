import { request, Utils, useLoad, withLoading } from "@/common";
import type { FarmDevicePointRecord, FarmElementsRecord, FarmRecord, LandParcelRecord, ResultRecord } from "@/records";

interface FarmElements {
  /** Missing until it is loaded or created. */
  farm?: FarmRecord;
  lands: readonly LandParcelRecord[];
  devices: readonly FarmDevicePointRecord[];
}

const NOTHING: FarmElements = { lands: [], devices: [] };

async function getDigitalFarmData(farmID: string | undefined): Promise<ResultRecord<FarmElements>> {
  if (!farmID) return { code: 200, data: NOTHING };
  const { code, msg, data } = await withLoading(
    request<FarmElementsRecord>("GET", "getAllElementOfFarm", { path: [farmID] }),
  );
  if (code !== 200) return { code, msg };
  if (!data?.farm) return { code: 404, msg: "未找到该农场" };
  return { code, data: { farm: data.farm, lands: Utils.rowsOf(data.land_parcel), devices: Utils.rowsOf(data.device) } };
}

/** What stands on a farm: loaded once, then changed as the server accepts changes. Without an id it starts empty. */
export function useFarmElements(farmID: string | undefined) {
  const { data = NOTHING, error, reload, update } = useLoad(() => getDigitalFarmData(farmID), { query: farmID });
  const changeLands = (change: (lands: FarmElements["lands"]) => FarmElements["lands"]) =>
    update((elements) => ({ ...elements, lands: change(elements.lands) }));

  return {
    ...data,
    failed: error !== undefined,
    reload,
    setFarm: (farm: FarmRecord) => update((elements) => ({ ...elements, farm })),
    addLand: (land: LandParcelRecord) => changeLands((lands) => [...lands, land]),
    /** Lays the saved fields over the land, which so keeps its warnings. */
    updateLand: (id: string, saved: LandParcelRecord) =>
      changeLands((lands) => lands.map((land) => (land.land_parcel_id === id ? { ...land, ...saved } : land))),
    removeLand: (id: string) => changeLands((lands) => lands.filter((land) => land.land_parcel_id !== id)),
  };
}
