import { memo, type Ref } from "react";
import { StyleSheet, View } from "react-native";
import { collectedPhoto, navHeight, PhoneInfo, rem, silently, ThemeModeContext, useColors, useLoad } from "@/common";
import { GradientBGView, ProductPhoto, Text, ThemeBackgroundContainer } from "@/components";
import type { DeviceRef } from "@/records";
import type { Contents } from "../contents";
import { fetchLatest } from "../requests";
import { PanoramaBackground } from "./PanoramaBackground";
import { PhotoPanBackground } from "./PhotoPanBackground";
import type { Steering } from "./steering";

type Kind = Contents["background"];

/** A photo reaches this far under the sheet, to fill its round corners. */
const UNDER_SHEET = rem(22);

/** How much of the background shows between the navigation bar and the sheet at rest. */
export function stripHeight(kind: Kind) {
  // A camera's picture leaves just room for the latest value and today's curve.
  return kind === "product" ? rem(290) : PhoneInfo.getInfo().height - navHeight - rem(100) - 124;
}

interface BackgroundProps {
  device: DeviceRef;
  kind: Kind;
  ref: Ref<Steering>;
}

/** What lies behind the sheet: the camera's latest picture, or a photo of the product. */
export const Background = memo(function Background({ device, kind, ref }: BackgroundProps) {
  const height = navHeight + stripHeight(kind) + UNDER_SHEET;
  return (
    <View style={[styles.background, { height }]}>
      {kind === "product" ? (
        <ProductBanner deviceType={device.device_type} />
      ) : (
        // Dark in both modes: the navigation bar above it is white.
        <ThemeModeContext value="dark">
          <CameraPicture ref={ref} device={device} kind={kind} height={height} />
        </ThemeModeContext>
      )}
    </View>
  );
});

function CameraPicture({ device, kind, height, ref }: BackgroundProps & { height: number }) {
  const latest = useLoad(() => fetchLatest(device), { query: device.device_id, live: true, onError: silently });
  const photo = collectedPhoto(latest.data);
  return (
    <ThemeBackgroundContainer>
      {kind === "panorama" ? (
        <PanoramaBackground ref={ref} deviceID={device.device_id} photo={photo} />
      ) : (
        <PhotoPanBackground ref={ref} deviceType={device.device_type} record={latest.data} height={height} />
      )}
      {!photo && !latest.loading && !latest.error && (
        <Text tone="textSub" center style={styles.noPhoto}>
          暂无照片
        </Text>
      )}
    </ThemeBackgroundContainer>
  );
}

function ProductBanner({ deviceType }: { deviceType: number }) {
  const { backgroundMain, themeTint } = useColors();
  return (
    <GradientBGView colors={[backgroundMain, themeTint]} direction="down" style={styles.banner}>
      <ProductPhoto deviceType={deviceType} size={[205, 218]} />
    </GradientBGView>
  );
}

const styles = StyleSheet.create({
  background: { position: "absolute", top: 0, left: 0, right: 0, overflow: "hidden" },
  noPhoto: { position: "absolute", top: "50%", left: 0, right: 0 },
  banner: { flex: 1, paddingTop: navHeight, paddingBottom: rem(38), alignItems: "center", justifyContent: "center" },
});
