import { useEffect, useRef } from "react";
import { Keyboard } from "react-native";
import { findPlace, locate, toast } from "@/common";
import { frameFarm, type MapHandle, PLACE_ZOOM } from "@/components/map";
import type { FarmRecord, LandParcelRecord, LngLat } from "@/records";
import { headerHeight } from "../MapHeader";

/** Where the map looks: first at the farm that was loaded, then wherever the user sends it. */
export function useFarmCamera(loaded: FarmRecord | undefined, lands: readonly LandParcelRecord[]) {
  const map = useRef<MapHandle>(null);
  const newestWish = useRef(0);

  // biome-ignore lint/correctness/useExhaustiveDependencies: later changes to the farm and its lands leave the view alone
  useEffect(() => {
    if (loaded && map.current) void frameFarm(map.current, loaded, lands, headerHeight(Boolean(loaded.is_owner)));
  }, [loaded === undefined]);

  // A position can take seconds to come; by then the user may have asked for another.
  const goTo = async (finding: Promise<LngLat | undefined>) => {
    const wish = ++newestWish.current;
    const center = await finding;
    if (center && wish === newestWish.current) await map.current?.moveCamera({ center, zoom: PLACE_ZOOM });
  };

  const placeOf = async (address: string) => {
    const { data, msg } = await findPlace(address);
    if (!data) toast(msg);
    return data;
  };

  return {
    map,
    locate: () => goTo(locate()),
    search(text: string) {
      Keyboard.dismiss();
      if (text.trim()) void goTo(placeOf(text.trim()));
    },
    /** Drops a position that is still on its way. */
    stay() {
      newestWish.current++;
    },
  };
}
