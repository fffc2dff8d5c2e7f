import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { locate, message, rem, space, useInFlight, useWhenOnTop, withLoading } from "@/common";
import { Button, Dialog, SearchBar, type useDialog } from "@/components";
import { DEFAULT_VIEW, LocationMap, MapDock, MODE, nearbyButton, usePlacement } from "@/components/map";
import type { LngLat, ScannedDeviceRecord } from "@/records";
import { DialogCard } from "./DialogCard";

const TITLE = "设置设备安装位置";
const TYPING_PAUSE = 1000;

interface MapModalProps {
  dialog: ReturnType<typeof useDialog<ScannedDeviceRecord>>;
  onClose: () => void;
  /** Runs once the dialog has gone. */
  onLocationConfirm: (device: ScannedDeviceRecord, place: LngLat) => unknown;
}

/** Where the phone is; what it cannot tell is taken from the maps' default view. */
async function phoneOrDefault(): Promise<LngLat> {
  const [longitude, latitude] = (await locate()) ?? [];
  return [longitude || DEFAULT_VIEW.center[0], latitude || DEFAULT_VIEW.center[1]];
}

/** Confirms the phone's place. An alert about a refused position is answered first, or the next page would bury it. */
function useSkip(confirm: (place: LngLat) => void) {
  const take = useWhenOnTop(confirm);
  const [skip] = useInFlight(async () => take(await withLoading(phoneOrDefault())));
  return skip;
}

/** Asks where a device is installed. The point and the eye are kept for the next device, which mostly stands nearby. */
export function MapModal({ dialog, onClose, onLocationConfirm }: MapModalProps) {
  const [isMapReady, setMapReady] = useState(false);
  const [showAround, setShowAround] = useState(false);
  const { placement, address, map } = usePlacement({ address: "" }, { keepsAddress: true });
  const device = dialog.subject;

  const leave = (then: () => void) => {
    placement.stop();
    dialog.leave(() => {
      placement.type("");
      then();
    });
  };
  const confirm = (place: LngLat) => leave(() => device && onLocationConfirm(device, place));
  const skip = useSkip(confirm);
  const next = async () => {
    const place = await withLoading(placement.located());
    if (place?.location) confirm(place.location);
    else if (place) await skip();
  };

  const onMapLoaded = () => {
    setMapReady(true);
    placement.beginAtUser({ chooses: true });
  };
  const onAroundPress = () => (isMapReady ? setShowAround(!showAround) : message("地图准备中"));

  if (!device) return null;
  return (
    // The back key does nothing here.
    <Dialog {...dialog.frame} label={TITLE} onCloseRequest={undefined}>
      <DialogCard title={TITLE} onClose={() => leave(onClose)}>
        <View style={styles.map}>
          <LocationMap
            {...map}
            mode={MODE.EDITTING_MODE}
            iconInfo={{ id: device.device_id, type: device.device_type, version: device.version }}
            showsNearby={showAround}
            onLoaded={onMapLoaded}
          />
          <MapDock aboveBar buttons={[{ ...nearbyButton(showAround, onAroundPress), resting: !isMapReady }]} />
        </View>
        <View style={styles.footer}>
          <SearchBar
            placeholder="请输入查找地址"
            value={address ?? ""}
            onChangeText={(text) => placement.type(text, TYPING_PAUSE)}
          />
          <View style={styles.buttons}>
            <Button title="跳过" kind="plain" onPress={() => void skip()} style={styles.button} />
            <Button title="下一步" onPress={next} style={styles.button} />
          </View>
        </View>
      </DialogCard>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  // The map gives way when the keyboard takes room.
  map: { height: rem(340), flexShrink: 1 },
  footer: { padding: space.l, gap: space.l },
  buttons: { flexDirection: "row", gap: space.m },
  button: { flex: 1 },
});
