import { toast, toPoint, useNav, useParams, withLoading } from "@/common";
import { NavButton, ThemeBackgroundContainer } from "@/components";
import { LocationMap, MapDock, MODE, usePlacement } from "@/components/map";
import { locateButton, NO_PLACE_CHOSEN } from "../controls";
import { MapHeader } from "../MapHeader";

/** Places a farm on the map, and hands the point and its address back to the form that asked. */
export function FarmLocationEdit() {
  const { farmInfo, callback } = useParams("FarmLocationEdit");
  const { close } = useNav();
  const { placement, location, address, map } = usePlacement({
    location: toPoint(farmInfo.gpsx, farmInfo.gpsy),
    address: farmInfo.address ?? null,
  });

  const save = async () => {
    // Or a new point would leave with the address of the one before.
    const place = await withLoading(placement.settled());
    if (!place) return;
    if (!place.location) return toast(NO_PLACE_CHOSEN);
    const [gpsx, gpsy] = place.location;
    callback?.({ address: place.address, gpsx, gpsy });
    close();
  };

  return (
    <ThemeBackgroundContainer>
      <MapHeader
        title={farmInfo.farm_name}
        right={<NavButton label="保存" bold onPress={save} />}
        search={{
          label: "地址",
          value: address ?? "",
          onChangeText: (text) => placement.type(text),
          onSubmit: (text) => placement.search(text),
        }}
      />
      <LocationMap
        {...map}
        mode={MODE.EDITTING_MODE}
        iconInfo={{ type: "farm" }}
        onLoaded={() => !location && placement.beginAtUser()}
      />
      <MapDock buttons={[locateButton(() => placement.goToUser({ chooses: true }), "MapLocBtn")]} />
    </ThemeBackgroundContainer>
  );
}
