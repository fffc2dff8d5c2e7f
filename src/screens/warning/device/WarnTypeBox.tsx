import { useState } from "react";
import { View } from "react-native";
import { radius, rem, space, themed } from "@/common";
import { Button, Dialog, IconButton, Press, Text, type useDialog } from "@/components";
import type { WarnType } from "../rule";

const KINDS = [
  {
    warnType: 1,
    name: "瞬时值预警",
    icon: "DeviceWarnInstance",
    meaning: "当设备最新采集的数据值大于或小于设定的阈值时，设备将进行报警",
  },
  {
    warnType: 2,
    name: "周围环境预警",
    icon: "DeviceWarnAround",
    meaning: "当设备的当前值与周围环境的平均值相差大于阈值时，设备将进行报警",
  },
  {
    warnType: 3,
    name: "平均值预警",
    icon: "DeviceWarnAvg",
    meaning: "当设备当前值与设定时间内的平均值相差大于阈值时，设备将进行报警",
  },
] as const;

interface WarnTypeBoxProps {
  dialog: Pick<ReturnType<typeof useDialog>, "frame" | "answer">;
  onWarnTypeSelect: (warnType: WarnType) => void;
}

/** Asks for the kind of a new rule. The list of rules does not place it, since it shows instant rules only. */
export function WarnTypeBox({ dialog, onWarnTypeSelect }: WarnTypeBoxProps) {
  const styles = useStyles();
  const [explained, setExplained] = useState(false);
  return (
    <Dialog {...dialog.frame} label="选择预警类型" closeOnMask>
      <View style={styles.box}>
        <View style={styles.heading}>
          <Text role="heading" size="title" bold>
            选择预警类型
          </Text>
          <IconButton
            icon="Help"
            label="说明"
            size={18}
            aria-expanded={explained}
            onPress={() => setExplained(!explained)}
          />
        </View>
        {explained && <WarnTypeTip onPress={() => setExplained(false)} />}
        {KINDS.map(({ warnType, name, icon }) => (
          <Button
            key={warnType}
            kind="quiet"
            icon={icon}
            title={name}
            onPress={() => dialog.answer(() => onWarnTypeSelect(warnType))}
          />
        ))}
      </View>
    </Dialog>
  );
}

function WarnTypeTip({ onPress }: { onPress: () => void }) {
  const styles = useStyles();
  return (
    <Press label="收起说明" readsTexts onPress={onPress} style={styles.tip}>
      {KINDS.map(({ warnType, name, meaning }) => (
        <View key={warnType}>
          <Text bold>{`${warnType}、${name}`}</Text>
          <Text size="caption" tone="textSub">
            {meaning}
          </Text>
        </View>
      ))}
    </Press>
  );
}

const useStyles = themed((color) => ({
  box: { width: rem(304), gap: space.m, padding: space.l, borderRadius: radius.l, backgroundColor: color.modal },
  heading: { flexDirection: "row", alignItems: "center", justifyContent: "center" },
  tip: { gap: space.s, padding: space.m, borderRadius: radius.m, backgroundColor: color.fill },
}));
