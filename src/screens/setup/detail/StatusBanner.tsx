import { View } from "react-native";
import { navigate, radius, rem, space, TOUCH, textSize, themed, Utils } from "@/common";
import { BatteryIcon, Picture, Press, ProductPhoto, SignalIcon, Text } from "@/components";
import type { DeviceBasePropertyRecord } from "@/records";
import { type StatusRowRecord, statusRowsOf } from "./statusRows";

const ANALYSIS_TITLES = { battery_level: "电量", photovoltaic_voltage: "光伏板电压" };
const DOT = rem(6);

interface StatusBannerProps {
  deviceType: number;
  deviceInfo?: DeviceBasePropertyRecord;
}

/** The product's photo, and beside it how the device is doing. */
export function StatusBanner({ deviceType, deviceInfo }: StatusBannerProps) {
  const styles = useStyles();
  return (
    <View style={styles.banner}>
      <View style={styles.photo}>
        <ProductPhoto deviceType={deviceType} size={[165, 218]} />
      </View>
      <View style={styles.rows}>
        {deviceInfo && (
          <>
            <View style={styles.thread} />
            {statusRowsOf(deviceInfo).map((row) => (
              <StatusRow key={row.key} row={row} deviceInfo={deviceInfo} />
            ))}
          </>
        )}
      </View>
    </View>
  );
}

function StatusRow({ row, deviceInfo }: { row: StatusRowRecord; deviceInfo: DeviceBasePropertyRecord }) {
  const styles = useStyles();
  const { key, title, detail, muted } = row;
  const face = (
    <>
      <View style={styles.dot} />
      <Text style={styles.title}>{title}</Text>
      <LevelOf reading={key} deviceInfo={deviceInfo} />
      <Text bold tone={muted ? "textSub" : "textGreen"} numberOfLines={1}>
        {detail}
      </Text>
    </>
  );
  if (key !== "battery_level" && key !== "photovoltaic_voltage") {
    return (
      <View accessible style={styles.row}>
        {face}
      </View>
    );
  }

  const device = { device_id: deviceInfo.device_id, device_type: deviceInfo.device_type };
  const analyse = () =>
    navigate("DeviceBatteryAndSignalAnalyse", { title: ANALYSIS_TITLES[key], dataType: key, unit: "v", device });
  return (
    <Press label={`${title} ${detail}`} onPress={analyse} style={styles.row}>
      {face}
      <Picture name="ArrowRightSmall" size={[6, 11]} tint="textGreen" />
    </Press>
  );
}

function LevelOf({ reading, deviceInfo }: { reading: StatusRowRecord["key"]; deviceInfo: DeviceBasePropertyRecord }) {
  const { battery_level, rssi, device_type } = deviceInfo;
  if (reading === "battery_level") return <BatteryIcon level={Utils.calcBattery(battery_level, device_type).level} />;
  if (reading === "rssi") return <SignalIcon level={Utils.calcSignal(rssi, Utils.getSignalType(device_type)).level} />;
  return null;
}

const useStyles = themed((color) => ({
  banner: {
    // Room for all seven rows, so that the sheet does not jump when the record arrives.
    height: 7 * TOUCH + space.s,
    flexDirection: "row",
    alignItems: "center",
    paddingRight: space.l,
    paddingBottom: space.s,
  },
  photo: { flex: 1, alignItems: "center" },
  rows: { minWidth: rem(184) },
  // From the first dot to the last.
  thread: {
    position: "absolute",
    top: TOUCH / 2,
    bottom: TOUCH / 2,
    left: (DOT - 1) / 2,
    width: 1,
    backgroundColor: color.hairline,
  },
  row: { height: TOUCH, flexDirection: "row", alignItems: "center", gap: space.xs },
  dot: { width: DOT, height: DOT, marginRight: space.xs, borderRadius: radius.full, backgroundColor: color.themeColor },
  title: { minWidth: 5.5 * textSize.body },
}));
