import { Fragment } from "react";
import { Keyboard, StyleSheet } from "react-native";
import { navigate, space } from "@/common";
import { ActionRow, Block, BlockLink, deviceName, IconButton, Line } from "@/components";
import type { NamedDeviceRef } from "@/records";

interface MonitorDeviceBlockProps {
  devices: NamedDeviceRef[];
  onChange: (devices: NamedDeviceRef[]) => void;
  /** The device picker opens over the page, or has closed. */
  onPicking: (open: boolean) => void;
}

/** The devices that watch a report's crop. */
export function MonitorDeviceBlock({ devices, onChange, onPicking }: MonitorDeviceBlockProps) {
  const add = () => {
    Keyboard.dismiss();
    onPicking(true);
    navigate("DeviceFilter", {
      callback({ device }) {
        onPicking(false);
        if (!device) return;
        const { device_id, device_type } = device;
        onChange([...devices, { device_id, device_type, device_name: deviceName(device) }]);
      },
    });
  };

  return (
    <Block title="监控设备" subTitle={<BlockLink title="添加设备" icon="BtnAddSquare" onPress={add} />}>
      {devices.length === 0 && <ActionRow placeholder="尚未设置数据采集设备" />}
      {devices.map(({ device_name }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: one device may be listed twice
        <Fragment key={index}>
          {index > 0 && <Line inset={16} />}
          <ActionRow
            value={device_name}
            style={styles.row}
            accessory={
              <IconButton
                label={`移除${device_name ?? ""}`}
                icon="IconCloseFill"
                size={18}
                tint="textTip"
                once
                onPress={() => onChange(devices.filter((_, at) => at !== index))}
              />
            }
          />
        </Fragment>
      ))}
    </Block>
  );
}

const styles = StyleSheet.create({ row: { paddingRight: space.xs } });
