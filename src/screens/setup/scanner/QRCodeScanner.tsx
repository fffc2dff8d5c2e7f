import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { holdStatusBar, useIsFocused, useNav, useParams } from "@/common";
import { Nav, useDialog } from "@/components";
import { QrCamera } from "@/components/media";
import type { ScannedDeviceRecord } from "@/records";
import { DeviceInfoModal } from "./DeviceInfoModal";
import { MapModal } from "./MapModal";
import { readFromAlbum } from "./readFromAlbum";
import { ScanGate } from "./ScanGate";
import { scanFlow } from "./scanFlow";
import { useCameraAccess } from "./useCameraAccess";
import { Viewfinder } from "./Viewfinder";

/** Reads a device's label, a user's card or the web console's sign-in code, with the camera or from a picture. */
export function QRCodeScanner() {
  const mode = useParams("QRCodeScanner");
  const { close } = useNav();
  const onTop = useIsFocused();
  const { access, onFailure } = useCameraAccess();
  const [isCameraReady, setCameraReady] = useState(false);
  const [torch, setTorch] = useState(false);
  const [gate] = useState(() => new ScanGate());
  const infoDialog = useDialog<ScannedDeviceRecord>();
  const mapDialog = useDialog<ScannedDeviceRecord>();

  useEffect(() => () => gate.cancel(), [gate]);
  useEffect(() => (onTop ? holdStatusBar("dark") : undefined), [onTop]);

  const flow = scanFlow(mode, { gate, close, showDevice: infoDialog.show, showMap: mapDialog.show });

  const openCameraRoll = async () => {
    const text = await readFromAlbum();
    if (text !== undefined) await flow.onBarCodeRead(text);
  };

  // Under another screen the camera rests, or it would read the label again that is still in front of it.
  const isFilming = access === "granted" && onTop;

  return (
    <View style={styles.screen}>
      {isFilming && (
        <QrCamera
          torch={torch}
          onReady={() => setCameraReady(true)}
          onText={flow.onBarCodeRead}
          onFailure={onFailure}
        />
      )}
      <Nav title="二维码扫描" look="over" />
      {access !== "asking" && (
        <Viewfinder
          scanning={isFilming && isCameraReady}
          hint={access === "unavailable" ? "无法使用摄像头，请从相册选择二维码" : undefined}
          torch={torch}
          onAlbumPress={openCameraRoll}
          onTorchPress={() => setTorch(!torch)}
        />
      )}
      <DeviceInfoModal
        dialog={infoDialog}
        onClose={flow.closeDeviceInfoModal}
        onSave={flow.onSaveButtonPress}
        onNext={flow.onNextButtonPress}
      />
      <MapModal dialog={mapDialog} onClose={flow.closeMapModal} onLocationConfirm={flow.onLocationConfirm} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: "black" } });
