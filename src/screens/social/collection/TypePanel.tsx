import { useState } from "react";
import { type NativeScrollEvent, ScrollView, StyleSheet, View } from "react-native";
import { rem, space, useDictionaries } from "@/common";
import { Picture } from "@/components";
import { useAppSelector } from "@/store";
import { Chip } from "./Chip";
import { ANY, DEVICES, deviceTypesOf, FARMS, listsDevices, type PanelProps } from "./filter";

const NEAR_END = 20;

/** Farms, or devices of one type or all. "设备" alone only uncovers the types. */
export function TypePanel({ filter, onApply }: PanelProps) {
  const { type } = filter;
  const [showsDevices, setShowsDevices] = useState(listsDevices(filter));
  const [moreBelow, setMoreBelow] = useState(true);
  const dictionary = useAppSelector((state) => state.deviceTypeMap);
  useDictionaries();

  const onScroll = ({ contentOffset: { y }, contentSize, layoutMeasurement }: NativeScrollEvent) => {
    if (y <= NEAR_END) setMoreBelow(true);
    else if (y + layoutMeasurement.height >= contentSize.height - NEAR_END) setMoreBelow(false);
  };

  return (
    <View style={styles.panel}>
      <View role="radiogroup" aria-label="类别">
        <Chip title="设备" chosen={showsDevices} onPress={() => setShowsDevices(true)} />
        <Chip
          title="农场"
          chosen={!showsDevices}
          onPress={() => onApply({ type: { ...type, mainTypeIndex: FARMS, title: "农场" } })}
        />
      </View>
      {showsDevices && (
        <View style={styles.types}>
          <ScrollView
            role="radiogroup"
            aria-label="设备类型"
            onScroll={(event) => onScroll(event.nativeEvent)}
            scrollEventThrottle={16}
            showsVerticalScrollIndicator={false}
            contentContainerStyle={styles.chips}
          >
            {deviceTypesOf(dictionary).map(({ device_type: deviceType, device_name }, subTypeIndex) => {
              const title = deviceType === ANY ? "设备" : device_name;
              return (
                <Chip
                  key={deviceType}
                  title={device_name}
                  chosen={deviceType === type.deviceType}
                  onPress={() => onApply({ type: { mainTypeIndex: DEVICES, subTypeIndex, deviceType, title } })}
                />
              );
            })}
          </ScrollView>
          <View style={styles.foot}>{moreBelow && <Picture name="MoreBelow" size={20} tint="themeColor" />}</View>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { flex: 1, flexDirection: "row", gap: space.l, paddingHorizontal: space.l, paddingTop: space.s },
  types: { flex: 1 },
  chips: { flexDirection: "row", flexWrap: "wrap", justifyContent: "space-between", paddingBottom: space.l },
  foot: { height: rem(24), alignItems: "center" },
});
