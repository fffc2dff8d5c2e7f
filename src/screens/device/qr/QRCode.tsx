import { StyleSheet, View } from "react-native";
import { copy, navHeight, space, TOUCH, useParams, windowWidth } from "@/common";
import { IconButton, Page, Photo, Text } from "@/components";

/** A device's label as the server has drawn it, and its id to copy. */
export function QRCode() {
  const { qrcodePath, deviceId } = useParams("QRCode").data;
  const copyDeviceID = () => copy(deviceId || " ", "已复制到粘贴板");

  return (
    <Page title="二维码">
      <View style={styles.middle}>
        {qrcodePath ? (
          <Photo uri={qrcodePath} label="设备二维码" contentFit="contain" radius="m" style={styles.code} />
        ) : null}
        <View style={styles.id}>
          <Text size="lead" style={styles.text}>
            {deviceId}
          </Text>
          <IconButton icon="CopyIcon" label="复制设备编号" size={18} tint="textSub" onPress={copyDeviceID} />
        </View>
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: "center", justifyContent: "center", gap: space.s, paddingBottom: navHeight },
  code: { width: windowWidth / 2, height: windowWidth / 2 },
  // As much room on the left as the button takes on the right keeps the id under the middle of the code.
  id: { maxWidth: "100%", flexDirection: "row", alignItems: "center", paddingLeft: TOUCH },
  text: { flexShrink: 1 },
});
