import { useState } from "react";
import { View } from "react-native";
import { chooseOne, copy, radius, rem, space, themed } from "@/common";
import { Button, IconButton, Text } from "@/components";
import { inUnit, type Unit, units } from "./measurements";

/** A measured area in a unit of the user's choice. */
export function ResultBox({ squareMetres, onClose }: { squareMetres: number; onClose: () => void }) {
  const styles = useStyles();
  const [unit, setUnit] = useState<Unit>(units[0]);
  const value = inUnit(squareMetres, unit);

  const chooseUnit = () => chooseOne(units, ({ name }) => name, unit, setUnit);

  const copyResult = () => copy(`${value}${unit.name}`, "已复制结果");

  return (
    <View style={styles.box}>
      <Text role="heading" size="lead" tone="textSub">
        计算结果：
      </Text>
      <View style={styles.result}>
        <Text size="headline" bold aria-live="polite" style={styles.value}>
          {value}
          <Text tone="textSub" style={styles.unit}>
            {` ${unit.name}`}
          </Text>
        </Text>
        <IconButton icon="CopyIcon" label="复制结果" size={20} tint="textSub" onPress={copyResult} />
      </View>
      <Button title="切换单位" icon="Transform" onPress={chooseUnit} />
      <IconButton icon="IconX" label="关闭" size={18} tint="textSub" onPress={onClose} style={styles.close} />
    </View>
  );
}

const useStyles = themed((color) => ({
  box: { width: rem(300), padding: space.xl, borderRadius: radius.l, backgroundColor: color.modal },
  result: { flexDirection: "row", alignItems: "center", justifyContent: "center", paddingVertical: space.xl },
  value: { flexShrink: 1 },
  unit: { fontWeight: "normal" },
  close: { position: "absolute", top: space.s, right: space.s },
}));
