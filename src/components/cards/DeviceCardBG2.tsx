import { StyleSheet, View } from "react-native";
import { getDeviceGradientColor } from "@/common/device/looks";
import { deviceAddress } from "@/common/device/texts";
import { useDictionaries } from "@/common/device/useDictionaries";
import { radius, rem, space } from "@/common/layout";
import { themed } from "@/common/theme";
import { Picture } from "../base/Picture";
import { Press } from "../base/Press";
import { Text } from "../base/Text";
import { StateTag } from "../states/StateTag";
import { GradientBGView } from "../surfaces/GradientBGView";
import { VEIL } from "./Banner";
import { BatteryReading, SignalReading } from "./DeviceReadings";
import { type DeviceCardProps, DeviceSymbol, nameOf, showsAddress } from "./deviceFace";

interface DeviceCardBG2Props extends DeviceCardProps {
  /** Given, true or false, only while devices are being chosen: the card is then a check box. */
  selected?: boolean;
}

/** Darker than the grey of a silent device's badge: white text must show on it. */
const GREY = { color1: "#A0A0A0", color2: "#A0A0A0" };

/** A device on its type's gradient, with status, signal and battery. */
export function DeviceCardBG2({ info, selected, onPress }: DeviceCardBG2Props) {
  useDictionaries();
  const styles = useStyles();
  const { color1, color2 } = info.status === "online" ? getDeviceGradientColor(info.device_type, info.version) : GREY;
  const choosing = selected !== undefined;

  return (
    <Press
      label={nameOf(info)}
      readsTexts
      role={choosing ? "checkbox" : "button"}
      aria-checked={selected}
      activeOpacity={0.8}
      onPress={() => onPress?.()}
      style={styles.card}
    >
      <GradientBGView colors={[color1, color2]} direction="downLeft" style={StyleSheet.absoluteFill} />
      <GradientBGView colors={VEIL} direction="right" style={styles.content}>
        <DeviceSymbol info={info} />
        <View style={styles.texts}>
          <View style={styles.line}>
            <Text size="lead" tone="onColor" bold numberOfLines={1} style={styles.name}>
              {nameOf(info)}
            </Text>
            <StateTag status={info.status} onColor />
          </View>
          {showsAddress(info) ? (
            <Text size="caption" tone="onColor" numberOfLines={1}>
              {deviceAddress(info)}
            </Text>
          ) : (
            <View style={styles.line}>
              <SignalReading info={info} carrier={info.network} onColor />
              <BatteryReading info={info} onColor />
            </View>
          )}
        </View>
        {choosing && (
          <View style={[styles.ring, selected && styles.ticked]}>
            {selected && <Picture name="SingleElection" size={14} tint="onColor" />}
          </View>
        )}
      </GradientBGView>
    </Press>
  );
}

const useStyles = themed((color) => ({
  card: { overflow: "hidden", borderRadius: radius.m },
  content: { minHeight: rem(80), flexDirection: "row", alignItems: "center", gap: space.m, padding: space.l },
  texts: { flex: 1, gap: space.s },
  line: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: space.m },
  name: { flex: 1 },
  ring: {
    width: rem(24),
    height: rem(24),
    alignItems: "center",
    justifyContent: "center",
    borderRadius: radius.full,
    borderWidth: 1.5,
    borderColor: color.onColor,
  },
  ticked: { backgroundColor: color.themeColor },
}));
