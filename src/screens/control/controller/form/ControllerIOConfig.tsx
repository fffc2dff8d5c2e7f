import { Fragment, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { space, touch, useParams } from "@/common";
import { Block, Line, Picture, PopPage, Press, Text, useOverlay } from "@/components";

const PINS = Array.from({ length: 40 }, (_, pin) => pin);

/** Chooses one of a controller's pins. Every way out reports the choice; after "重置" that is null. */
export function ControllerIOConfig() {
  const { initIO, usedIOList, callback } = useParams("ControllerIOConfig");
  const { frame, leave } = useOverlay();
  const [selected, setSelected] = useState(PINS.find((pin) => pin === initIO) ?? null);
  const hide = () => leave(() => callback?.(selected));

  return (
    <PopPage frame={frame} title="选择IO" onBack={hide} onReset={() => setSelected(null)} onConfirm={hide}>
      <ScrollView contentContainerStyle={styles.content}>
        <Block>
          <View role="radiogroup" aria-label="IO">
            {PINS.map((pin) => (
              <Fragment key={pin}>
                {pin > 0 && <Line inset={16} />}
                <IOItem
                  pin={pin}
                  used={usedIOList.includes(pin)}
                  selected={pin === selected}
                  onPress={() => setSelected(pin)}
                />
              </Fragment>
            ))}
          </View>
        </Block>
      </ScrollView>
    </PopPage>
  );
}

function IOItem({
  pin,
  used,
  selected,
  onPress,
}: {
  pin: number;
  used: boolean;
  selected: boolean;
  onPress: () => void;
}) {
  return (
    <Press
      role="radio"
      label={String(pin)}
      aria-checked={selected}
      disabled={used}
      onPress={onPress}
      style={styles.row}
    >
      <Text size="lead" bold tone={used ? "textTip" : "textMain"}>
        {pin}
      </Text>
      {selected && <Picture name="SingleElection" size={20} />}
    </Press>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: space.s },
  row: {
    height: touch(48),
    paddingHorizontal: space.l,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
  },
});
