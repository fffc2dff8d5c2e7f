import { type Filter, farmName, request, rowsOf, toast, useLoad, useReturn } from "@/common";
import { FilterBar, FilterChoice } from "@/components";

/** An empty id means all. */
type FarmLandFilter = { farm_id: string; land_id: string };

export const EVERYWHERE: FarmLandFilter = { farm_id: "", land_id: "" };

/** Chooses one of the user's farms, and one land of that farm. */
export function FarmLandFilterBar({ filter: { value, choose } }: { filter: Filter<FarmLandFilter> }) {
  const places = useLoad(() => request("getUsersFarmAndLand"), {
    onError: (error): unknown => places.data || toast(error),
  });
  // Farms and lands are made, renamed and deleted on other tabs. Should this load fail, the known ones still serve.
  useReturn(places.reload);
  const tree = rowsOf(places.data);
  const farms = tree.flatMap(({ farm }) => (farm ? { title: farmName(farm), value: farm.id } : []));
  const parcels = rowsOf(tree.find(({ farm }) => farm?.id === value.farm_id)?.land_parcel);
  const lands = parcels.map((land) => ({ title: land.land_parcel_name, value: land.id }));

  return (
    <FilterBar>
      <FilterChoice
        load={places.data ? undefined : places}
        options={[{ title: "全部农场", value: "" }, ...farms]}
        value={value.farm_id}
        onChoose={(farm_id) => choose({ farm_id, land_id: "" })}
      />
      <FilterChoice
        options={[{ title: "全部地块", value: "" }, ...lands]}
        value={value.land_id}
        onChoose={(land_id) => choose({ land_id })}
      />
    </FilterBar>
  );
}
