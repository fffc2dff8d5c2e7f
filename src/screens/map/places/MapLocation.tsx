import { useState } from "react";
import { View } from "react-native";
import {
  message,
  openMapNavigation,
  type ParamsOf,
  request,
  space,
  systemAlert,
  TOUCH,
  textSize,
  themed,
  toast,
  toPoint,
  useParams,
  withLoading,
  write,
} from "@/common";
import { Input, NavButton, Page } from "@/components";
import { LocationMap, MapDock, MODE, nearbyButton, usePlacement } from "@/components/map";
import type { LngLat } from "@/records";
import { locateButton, NO_PLACE_CHOSEN } from "../controls";

const TYPING_PAUSE = 1000;

const moveDevice = ({ device_id, device_type }: ParamsOf<"MapLocation">["info"], [longitude, latitude]: LngLat) =>
  request("alterDeviceLocation", { path: [device_id, device_type], query: { longitude, latitude } });

/** Where a device stands. Its owner can move it; everybody can see what is around and be led there. */
export function MapLocation() {
  const { title, editable, latlng, info, callback } = useParams("MapLocation");
  const styles = useStyles();
  const [isMapReady, setMapReady] = useState(false);
  const [editing, setEditing] = useState(false);
  const [showAround, setShowAround] = useState(false);
  const { placement, location, address, map } = usePlacement(
    { location: toPoint(latlng?.lng, latlng?.lat), address: "" },
    { keepsAddress: true, onStartError: toast },
  );

  const whenReady = (action: () => unknown) => () => (isMapReady ? action() : message("地图准备中"));

  const save = async () => {
    const place = await withLoading(placement.located());
    if (!place) return;
    const { location } = place;
    if (!location) return toast(NO_PLACE_CHOSEN);
    if (!(await write(moveDevice(info, location), { success: "保存成功", fallback: "保存失败" }))) return;
    // The map may have glided on while the request was under way.
    if (placement.place.get().location !== location) placement.choose(location);
    setEditing(false);
    callback?.(...location);
  };

  const onMapLoaded = () => {
    setMapReady(true);
    if (editable && !location) placement.beginAtUser();
  };

  const toggleAround = whenReady(() => setShowAround(!showAround));
  const locate = () => isMapReady && placement.goToUser({ chooses: editing });
  const onRight = whenReady(editing ? save : () => setEditing(true));

  return (
    <Page
      title={title || "地理位置"}
      right={
        editable && (
          <NavButton label={editing ? "保存" : "修改"} bold={editing} resting={!isMapReady} onPress={onRight} />
        )
      }
    >
      <Input
        label="地址"
        editable={editing}
        value={address ?? ""}
        onChangeText={(text) => placement.type(text, TYPING_PAUSE)}
        style={styles.address}
      />
      <View style={styles.map}>
        <LocationMap
          {...map}
          mode={editing ? MODE.EDITTING_MODE : MODE.NORMAL}
          iconInfo={{ id: info.device_id, type: Number(info.device_type), version: info.version }}
          showsNearby={showAround}
          onLoaded={onMapLoaded}
        />
        <MapDock
          buttons={[
            { ...nearbyButton(showAround, toggleAround), resting: !isMapReady },
            {
              icon: "IconNavigator",
              label: "导航",
              once: true,
              onPress: () => openMapNavigation(title, location, systemAlert),
            },
            { ...locateButton(locate, "MapLocBtn"), resting: !isMapReady },
          ]}
        />
      </View>
    </Page>
  );
}

const useStyles = themed((color) => ({
  address: { height: TOUCH, paddingHorizontal: space.l, fontSize: textSize.body, backgroundColor: color.nav },
  map: { flex: 1 },
}));
