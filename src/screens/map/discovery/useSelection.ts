import { useMemo, useRef, useState } from "react";
import { Keyboard } from "react-native";
import { request, rowsOf, silently, useFarmChanges, useLoad } from "@/common";
import type { DevicePointRecord, FarmWithLandsRecord, LandParcelRecord } from "@/records";
import { useDeviceBrief } from "../cards/useDeviceBrief";
import { type Point, pointOf, type Spot } from "./points/points";

interface OwnerFarm {
  farmID: string;
  farmName: string;
}

/** What stands at the bottom of the map. It is one value, so two of them can never be open together. */
type Panel =
  | Spot
  | { kind: "land"; landInfo: LandParcelRecord; ownerFarm: OwnerFarm }
  | { kind: "quickPick"; devices: DevicePointRecord[] };

const NO_LANDS: LandParcelRecord[] = [];

function named(point: Point, name?: string | null): Point {
  const { feature } = point;
  return name && name !== feature.properties.name
    ? { ...point, feature: { ...feature, properties: { ...feature.properties, name } } }
    : point;
}

/** The lands of the last farm whose details brought any. */
function useLastLands(details: FarmWithLandsRecord | undefined) {
  const [last, setLast] = useState<{ details: FarmWithLandsRecord; lands: LandParcelRecord[]; ownerFarm: OwnerFarm }>();
  if (details?.farm && details !== last?.details) {
    const lands = rowsOf(details.land_parcel);
    const ownerFarm = { farmID: details.farm.id, farmName: details.farm.farm_name };
    if (lands.length > 0) setLast({ details, lands, ownerFarm });
  }
  return last;
}

/** What the user has chosen on the map: the open panel, the details of its card, and what the map highlights. */
export function useSelection() {
  const [panel, setPanel] = useState<Panel>();
  const [marked, setMarked] = useState<Point>();
  const [outlinedLandID, setOutlinedLandID] = useState<string>();
  // Outlives its card, so that a farm's lands are drawn also when the card was closed before they came.
  const [opened, setOpened] = useState<Spot & { turn: number }>();
  const turns = useRef(0);

  const farmID = opened?.kind === "farm" ? opened.record.farm_id : undefined;
  const farm = useLoad(() => request("getFarmDetail", { path: [farmID] }), {
    query: opened?.turn,
    enabled: farmID !== undefined,
    onError: silently,
  });
  useFarmChanges(farmID, (patch) =>
    farm.update((details) => ({ ...details, farm: details.farm && { ...details.farm, ...patch } })),
  );
  const device = useDeviceBrief(opened?.kind === "device" ? opened.record : undefined, opened?.turn);
  const farmLands = useLastLands(farm.data);

  // A pick of the search or a notice comes without a name. The card brings it.
  const cardName = marked?.record === opened?.record ? (farm.data?.farm?.farm_name ?? device.data?.name) : undefined;
  const namedMark = useMemo(() => marked && named(marked, cardName), [marked, cardName]);

  const mark = (spot: Spot) => {
    setOutlinedLandID(undefined);
    setMarked((earlier) => pointOf(spot, true) ?? earlier);
  };

  return {
    panel,
    farm,
    device,
    marked: namedMark,
    outlinedLandID,
    lands: farmLands?.lands ?? NO_LANDS,
    mark,

    open(spot: Spot) {
      mark(spot);
      setOpened({ ...spot, turn: ++turns.current });
      setPanel(spot);
    },

    openLand(landInfo: LandParcelRecord) {
      if (!farmLands) return;
      turns.current++;
      setOutlinedLandID(landInfo.land_parcel_id);
      setPanel({ kind: "land", landInfo, ownerFarm: farmLands.ownerFarm });
    },

    closeCard() {
      Keyboard.dismiss();
      setPanel((open) => (open?.kind === "quickPick" ? open : undefined));
    },

    /** Finding the devices in view takes a moment; a card that was opened meanwhile is newer, and stays. */
    prepareQuickPick() {
      const turn = turns.current;
      return (devices: DevicePointRecord[]) => {
        if (turn === turns.current) setPanel({ kind: "quickPick", devices });
      };
    },

    closeQuickPick() {
      setPanel((open) => (open?.kind === "quickPick" ? undefined : open));
    },
  };
}

export type Selection = ReturnType<typeof useSelection>;
