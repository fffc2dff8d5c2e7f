import { Fragment, useState } from "react";
import { ScrollView, View } from "react-native";
import { radius, space, themed, Utils, useDictionaries } from "@/common";
import { Button, DeviceBadge, Dialog, Input, Line, Picture, Row, Text, type useDialog } from "@/components";
import type { ScannedDeviceRecord } from "@/records";
import { needsPlace } from "./binding";
import { DialogCard } from "./DialogCard";

interface DeviceInfoModalProps {
  dialog: ReturnType<typeof useDialog<ScannedDeviceRecord>>;
  onClose: () => void;
  /** Both are given the device with the name that the user has typed, once the dialog has gone. */
  onSave: (device: ScannedDeviceRecord) => unknown;
  onNext: (device: ScannedDeviceRecord) => unknown;
}

/** Shows what is known of a scanned device, and lets the user name it. */
export function DeviceInfoModal({ dialog, onClose, onSave, onNext }: DeviceInfoModalProps) {
  useDictionaries();
  // A refused device is scanned once more, and then has the name that was typed for it.
  const [named, setNamed] = useState<ScannedDeviceRecord>();
  const device = dialog.subject;
  if (!device) return null;

  const title = `${Utils.getDeviceTypeName(device.device_type)}基本信息`;
  const close = () => dialog.answer(onClose);
  const goOn = (device_name: string) => {
    const answer = { ...device, device_name };
    setNamed(answer);
    dialog.leave(() => (needsPlace(device) ? onNext : onSave)(answer));
  };
  const typedName = named?.device_id === device.device_id ? named.device_name : undefined;
  const emblem = <DeviceBadge type={device.device_type} version={device.version} online />;

  return (
    <Dialog {...dialog.frame} label={title} onCloseRequest={close}>
      <DialogCard title={title} emblem={emblem} onClose={close}>
        <DeviceForm key={dialog.turn} device={device} typedName={typedName} onDone={goOn} />
      </DialogCard>
    </Dialog>
  );
}

interface DeviceFormProps {
  device: ScannedDeviceRecord;
  typedName?: string;
  onDone: (name: string) => void;
}

function DeviceForm({ device, typedName, onDone }: DeviceFormProps) {
  const styles = useStyles();
  const [name, setName] = useState(typedName ?? String(device.name || device.device_id || ""));
  const identity = filled({ 编号: device.device_id, 序列号: device.sn });
  const make = filled({ 型号: device.model_id, 软件版本: device.software_version, 硬件版本: device.hardware_version });

  return (
    <>
      <ScrollView contentContainerStyle={styles.groups} keyboardShouldPersistTaps="handled" bounces={false}>
        <View style={styles.group}>
          <View style={styles.nameRow}>
            <Text>设备名称</Text>
            <Input label="设备名称" value={name} onChangeText={setName} enterKeyHint="done" style={styles.name} />
            <Picture name="MoreMenuEditIcon" size={16} tint="textSub" />
          </View>
          <Line />
          <Facts facts={identity} />
        </View>
        {make.length > 0 && (
          <View style={styles.group}>
            <Facts facts={make} />
          </View>
        )}
      </ScrollView>
      <View style={styles.footer}>
        {needsPlace(device) && (
          <Text size="caption" tone="textSub" center>
            点击下一步，设置设备位置
          </Text>
        )}
        <Button title={needsPlace(device) ? "下一步" : "确认"} onPress={() => onDone(name)} />
      </View>
    </>
  );
}

const filled = (facts: Record<string, unknown>) => Object.entries(facts).filter(([, value]) => !Utils.isEmpty(value));

function Facts({ facts }: { facts: [title: string, value: unknown][] }) {
  const styles = useStyles();
  return facts.map(([title, value], index) => (
    <Fragment key={title}>
      {index > 0 && <Line />}
      <Row title={title} value={String(value)} style={styles.fact} />
    </Fragment>
  ));
}

const useStyles = themed((color) => ({
  groups: { paddingHorizontal: space.l, gap: space.m },
  group: { paddingHorizontal: space.m, borderRadius: radius.m, backgroundColor: color.fill },
  nameRow: { flexDirection: "row", alignItems: "center", gap: space.s, paddingVertical: space.xxs },
  name: { flex: 1, textAlign: "right" },
  fact: { paddingVertical: space.m },
  footer: { padding: space.l, gap: space.s },
}));
