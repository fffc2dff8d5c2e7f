import { StyleSheet, View } from "react-native";
import { request, showWheelSheet, space, touch, Utils, useLoad } from "@/common";
import { FilterBarItem } from "@/components";
import type { FarmLandTreeRecord } from "@/records";

/** An empty id means all. */
export type FarmLandFilter = { farm_id: string; land_id: string };

export const EVERYWHERE: FarmLandFilter = { farm_id: "", land_id: "" };

interface FarmLandFilterBarProps {
  filter: FarmLandFilter;
  /** Called for every choice, also for what was chosen already. */
  onFilterChange: (filter: FarmLandFilter) => void;
}

/** Chooses one of the user's farms, and one land of that farm. */
export function FarmLandFilterBar({ filter: { farm_id, land_id }, onFilterChange }: FarmLandFilterBarProps) {
  const { data } = useLoad(() => request<FarmLandTreeRecord[]>("GET", "getUsersFarmAndLand"));
  const tree = Utils.rowsOf(data);
  const farms = tree.flatMap(({ farm }) => (farm ? { id: farm.id, name: farm.farm_name } : []));
  const lands = Utils.rowsOf(tree.find(({ farm }) => farm?.id === farm_id)?.land_parcel);

  return (
    <View style={styles.bar}>
      <PlaceChoice
        all="全部农场"
        places={farms}
        id={farm_id}
        onChoose={(id) => onFilterChange({ farm_id: id, land_id: "" })}
      />
      <PlaceChoice
        all="全部地块"
        places={lands.map(({ id, land_parcel_name }) => ({ id, name: land_parcel_name }))}
        id={land_id}
        onChoose={(id) => onFilterChange({ farm_id, land_id: id })}
      />
    </View>
  );
}

interface PlaceChoiceProps {
  /** The name of the first choice, which narrows nothing. */
  all: string;
  places: { id: string; name: string }[];
  id: string;
  onChoose: (id: string) => void;
}

function PlaceChoice({ all, places, id, onChoose }: PlaceChoiceProps) {
  const choices = [{ id: "", name: all }, ...places];
  const index = choices.findIndex((choice) => choice.id === id);
  const choose = () =>
    showWheelSheet([choices.map(({ name }) => name)], [index], ([chosen]) => onChoose(choices[chosen]?.id ?? ""));
  return <FilterBarItem title={choices[index]?.name ?? all} active={index > 0} onPress={choose} style={styles.item} />;
}

const styles = StyleSheet.create({
  bar: { height: touch(50), flexDirection: "row", paddingHorizontal: space.s },
  item: { flex: 1, justifyContent: "center", paddingHorizontal: space.s },
});
