import { StyleSheet, View } from "react-native";
import { MapMarkerIcons } from "@/assets";
import { confirmRemoval, space, touch, Utils } from "@/common";
import { deviceName, IconButton, Line, Marquee, Picture, Press, ShadowBox, Text } from "@/components";
import type { BarnDeviceRef } from "@/records";

interface BarnLayerDeviceBlockProps {
  name: string;
  devices: BarnDeviceRef[];
  onAdd: () => void;
  onDelete: (device: BarnDeviceRef) => void;
}

/** The devices of one layer in the barn's form. */
export function BarnLayerDeviceBlock({ name, devices, onAdd, onDelete }: BarnLayerDeviceBlockProps) {
  const isEmpty = devices.length === 0;
  const heading = isEmpty ? `请添加烤房${name}` : name;
  return (
    <ShadowBox>
      <Press label={isEmpty ? heading : `添加${name}`} onPress={onAdd} style={styles.head}>
        <Text size="lead" bold={!isEmpty} tone={isEmpty ? "textSub" : "textMain"}>
          {heading}
        </Text>
        <Picture name="InputAdd" size={24} tint="themeColor" />
      </Press>
      {!isEmpty && (
        <>
          <Line inset={16} />
          <View style={styles.grid}>
            {devices.map((device) => (
              <DeviceCell key={device.device_id} device={device} onDelete={() => onDelete(device)} />
            ))}
          </View>
        </>
      )}
    </ShadowBox>
  );
}

function DeviceCell({ device, onDelete }: { device: BarnDeviceRef; onDelete: () => void }) {
  const name = deviceName({ name: device.device_name, device_type: device.device_type });
  const askFirst = async () => (await confirmRemoval(`是否删除设备 ${name} ?`, "删除")) && onDelete();
  return (
    <View style={styles.cell}>
      <Picture source={MapMarkerIcons[Utils.getDeviceIcon2(device.device_type)]} size={48} />
      <Marquee text={name} size="caption" duration={5000} />
      <IconButton label={`删除设备${name}`} icon="IconDel4" size={18} onPress={askFirst} style={styles.badge} />
    </View>
  );
}

const styles = StyleSheet.create({
  head: {
    height: touch(52),
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: space.l,
  },
  grid: { flexDirection: "row", flexWrap: "wrap", paddingHorizontal: space.s, paddingBottom: space.m },
  cell: { width: "33.3%", alignItems: "center", gap: space.xs, paddingTop: space.l, paddingHorizontal: space.xs },
  badge: { position: "absolute", top: 0, left: "50%" },
});
