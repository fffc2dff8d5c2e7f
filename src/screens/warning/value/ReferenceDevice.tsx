import { View } from "react-native";
import {
  radius,
  rem,
  space,
  themed,
  Utils,
  useDictionaries,
  useNav,
  usePagedList,
  useParams,
  useTicks,
} from "@/common";
import { DeviceCardList, FixedTheme, NavButton, Page, Picture, Press, ShadowBox, Text } from "@/components";
import type { ReferenceDeviceRecord } from "@/records";
import { fetchReferenceDevices } from "./requests";

/** Ticks the devices nearby with which a device is compared. */
export function ReferenceDevice() {
  const { selIds, callback, ...target } = useParams("ReferenceDevice");
  const { close } = useNav();
  const devices = usePagedList(() => fetchReferenceDevices(target), { keyOf: (device) => device.device_id });
  const ticks = useTicks(devices, { initial: selIds });
  useDictionaries();
  const unit = Utils.getDataTypeInfo(target.type_represent).unit ?? "";

  const confirm = () => close(() => callback?.(ticks.listed()));

  return (
    <FixedTheme mode="light">
      <Page
        title={ticks.count ? `对比设备(${ticks.count})` : "对比设备"}
        right={<NavButton label="确定" bold disabled={!devices.ended} onPress={confirm} />}
      >
        <DeviceCardList
          list={devices}
          empty="附近没有可对比的设备"
          renderItem={(device) => (
            <DeviceItem device={device} unit={unit} ticked={ticks.has(device)} onPress={() => ticks.toggle(device)} />
          )}
        />
      </Page>
    </FixedTheme>
  );
}

interface DeviceItemProps {
  device: ReferenceDeviceRecord;
  unit: string;
  ticked: boolean;
  onPress: () => void;
}

function DeviceItem({ device, unit, ticked, onPress }: DeviceItemProps) {
  const styles = useStyles();
  const { device_id, device_type, version, device_name, distance, current_value } = device;
  const online = device.status === "online";
  const icon = Utils.getDeviceIcon(device_type, version);

  // The device's colour lies under its picture only: texts on it could not be read in the sun.
  return (
    <Press role="checkbox" aria-checked={ticked} label={device_name} readsTexts activeOpacity={0.8} onPress={onPress}>
      <ShadowBox style={[styles.card, ticked && styles.ticked]}>
        <View
          style={[styles.tile, { backgroundColor: online ? Utils.getDeviceTheme(device_type, version) : "#C0C0C0" }]}
        >
          {icon && <Picture name={icon} size={50} tint="onColor" />}
        </View>
        <View style={styles.texts}>
          <Text size="lead" bold numberOfLines={1}>
            {device_name}
          </Text>
          <Text size="caption" tone="textSub" numberOfLines={1}>
            {device_id}
          </Text>
          <Text size="caption" tone="textSub" numberOfLines={1}>{`距离${distance ?? "--"}千米`}</Text>
        </View>
        <Text size="headline" bold tone={online ? "textMain" : "textSub"}>
          {current_value ?? "--"}
          <Text tone="textSub">{unit}</Text>
        </Text>
        {ticked && <Picture name="BtnSel2" size={20} style={styles.tick} />}
      </ShadowBox>
    </Press>
  );
}

const useStyles = themed((color) => ({
  card: {
    flexDirection: "row",
    alignItems: "center",
    gap: space.m,
    padding: space.m,
    borderWidth: 1.5,
    borderColor: color.card,
  },
  ticked: { borderColor: color.themeColor },
  tile: { width: rem(64), height: rem(64), alignItems: "center", justifyContent: "center", borderRadius: radius.s },
  texts: { flex: 1, gap: space.xxs },
  tick: { position: "absolute", top: space.xs, right: space.xs },
}));
