import { StyleSheet, View } from "react-native";
import { getDataTypeName, message, OS, rem, space, Utils, useDictionaries } from "@/common";
import { ActionRow, Input, Spinner, Text } from "@/components";
import { FeatureFormBlock, OptionRow, offer } from "../rows";
import { COMPARISONS, collectionsAmong, functionsBehind, type Threshold, withSensor } from "./threshold";
import type { useThreshold } from "./useThreshold";

/** The numeric keys of iOS have no minus. */
const SIGNED_NUMBER = OS === "ios" ? "numbers-and-punctuation" : "numeric";

/** Sensor, data type, comparison and value: each row appears once the one above it is chosen. */
export function ThresholdSection({ threshold, lookup, functions, onChange }: ReturnType<typeof useThreshold>) {
  const { sensor, dataType, control, value } = threshold ?? {};
  const isRemoved = sensor && functionsBehind(sensor, functions).length === 0;
  const change = (patch: Partial<Threshold>) => onChange(threshold && { ...threshold, ...patch });
  useDictionaries();

  const chooseSensor = () => {
    const sensors = collectionsAmong(functions);
    if (sensors.length === 0) return message("此节点下没有安装传感器");
    const names = sensors.map(({ config_name }) => config_name);
    offer(names, (index) => sensors[index] && onChange(withSensor(threshold, sensors[index])));
  };

  const chooseDataType = () => {
    const { dataTypes = [] } = lookup;
    if (dataTypes.length === 0) return message("未能获取到采集数据类型");
    offer(dataTypes.map(getDataTypeName), (position) => change({ dataType: dataTypes[position], position }));
  };

  return (
    <FeatureFormBlock title="阈值" optional onDelete={threshold && (() => onChange(undefined))}>
      <ActionRow
        title="传感器"
        placeholder="请选择"
        value={isRemoved ? `${sensor.name}(已移除)` : sensor?.name}
        onPress={chooseSensor}
      />
      {sensor && (
        <ActionRow
          title="数据类型"
          placeholder="请选择"
          value={dataType !== undefined && getDataTypeName(dataType)}
          accessory={lookup.loading ? <Spinner size="small" /> : undefined}
          onPress={chooseDataType}
        />
      )}
      {dataType !== undefined && (
        <OptionRow title="比较关系" options={COMPARISONS} value={control} onChange={(control) => change({ control })} />
      )}
      {dataType !== undefined && (
        <InputRow
          title="阈值大小"
          unit={Utils.getDataTypeInfo(dataType).unit}
          value={value}
          onChangeText={(value) => change({ value })}
        />
      )}
    </FeatureFormBlock>
  );
}

interface InputRowProps {
  title: string;
  unit?: string;
  value?: string;
  onChangeText: (text: string) => void;
}

function InputRow({ title, unit, ...field }: InputRowProps) {
  return (
    <View style={styles.row}>
      <Text size="lead">{title}</Text>
      {unit ? <Text tone="textSub">{`(${unit})`}</Text> : null}
      <Input label={title} keyboardType={SIGNED_NUMBER} style={styles.input} {...field} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: rem(52), paddingHorizontal: space.l, flexDirection: "row", alignItems: "center", gap: space.xs },
  input: { flex: 1, textAlign: "right" },
});
