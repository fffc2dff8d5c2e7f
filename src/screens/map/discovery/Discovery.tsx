import { useCallback, useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { navigate, useFocusEffect, useIsFocused, useLatest, useNav, useParams } from "@/common";
import { IosPopView } from "@/components";
import { MapDock, type MapFilter } from "@/components/map";
import type { DiscoveryFilterRecord, SearchPickRecord } from "@/records";
import { store } from "@/store";
import { locateButton } from "../controls";
import { useCamera } from "../useCamera";
import { DiscoveryMap } from "./DiscoveryMap";
import { FilterTip } from "./filter/FilterTip";
import { DEFAULT_FILTER, hasKind, predicateOf } from "./filter/filter";
import { panelOf } from "./panels";
import { positionOf, type Spot } from "./points/points";
import type { ChosenRegion } from "./points/useRegionPoints";
import { useSelection } from "./useSelection";

const REGION_ZOOM = 6;
const MOVES_BEFORE_TIP = 3;

const tipsAreSeen = () => store.getState().common.modalTipShowedStatus.tip1Showed;

/** Newcomers read the guide's tips first: an alert about their location would cover those. */
const afterTips = () =>
  new Promise<void>((resolve) => {
    if (tipsAreSeen()) return resolve();
    const stop = store.subscribe(() => {
      if (!tipsAreSeen()) return;
      stop();
      resolve();
    });
  });

export function Discovery() {
  const camera = useCamera();
  const selection = useSelection();
  const [filter, setFilter] = useState(DEFAULT_FILTER);
  const [predicate, setPredicate] = useState<MapFilter>();
  const [region, setRegion] = useState<ChosenRegion>();
  const [blur, setBlur] = useState(false);
  const [moves, setMoves] = useState(0);

  const show = (spot: Spot) => {
    selection.open(spot);
    void camera.goTo(positionOf(spot));
  };

  const showPick = (record: SearchPickRecord) =>
    show("device_id" in record ? { kind: "device", record } : { kind: "farm", record });

  const applyFilter = (chosen: DiscoveryFilterRecord) => {
    const { regionID: id, address } = chosen.selRegion;
    setFilter(chosen);
    if (hasKind(chosen)) setPredicate(predicateOf(chosen));
    setRegion((last) => (id === null ? undefined : { id, turn: (last?.turn ?? 0) + 1 }));
    if (address) void camera.goToAddress(address, { zoom: REGION_ZOOM });
  };

  const openSearch = () => navigate("DiscoverySearch", { callback: (_kind, pick) => showPick(pick) });

  const openFilter = () => {
    setBlur(true);
    navigate("DiscoveryFilter", { initFilter: filter, callback: applyFilter });
  };

  useHandOver(show);
  useFocusEffect(useCallback(() => setBlur(false), []));
  useEffect(() => {
    if (!tipsAreSeen()) navigate("GuideTipModal");
  }, []);

  return (
    <IosPopView.Container blur={blur}>
      <View style={styles.screen}>
        <DiscoveryMap
          map={camera.map}
          region={region}
          filter={predicate}
          selection={selection}
          onMapLoaded={() => camera.start(afterTips())}
          onUserMove={camera.stay}
          onMoved={() => setMoves((count) => Math.min(count + 1, MOVES_BEFORE_TIP))}
        />
        <MapDock
          aboveBar
          buttons={[
            { icon: "MapSearchBtn", label: "搜索", onPress: openSearch },
            { icon: "MapFilterBtn2", label: "筛选", onPress: openFilter },
            locateButton(camera.goToUser),
          ]}
          tip={<FilterTip due={moves === MOVES_BEFORE_TIP} />}
        >
          {panelOf(selection)}
        </MapDock>
      </View>
    </IosPopView.Container>
  );
}

/** Shows the farm or the device that another screen has sent along, once. */
function useHandOver(show: (spot: Spot) => void) {
  const { moveToFarm, moveToDevice } = useParams("Discovery");
  const { setParams } = useNav<"Discovery">();
  const isFocused = useIsFocused();
  const latestShow = useLatest(show);

  useEffect(() => {
    if (!isFocused || !(moveToFarm || moveToDevice)) return;
    if (moveToFarm) latestShow.current({ kind: "farm", record: placed(moveToFarm) });
    if (moveToDevice) latestShow.current({ kind: "device", record: placed(moveToDevice) });
    setParams({ moveToFarm: undefined, moveToDevice: undefined });
  }, [isFocused, moveToFarm, moveToDevice, setParams, latestShow]);
}

function placed<Sent extends Record<"lat" | "lng", number | string>>({ lat, lng, ...record }: Sent) {
  return { ...record, gps_x: lng, gps_y: lat };
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
