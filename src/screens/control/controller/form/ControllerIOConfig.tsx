import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { space, useParams } from "@/common";
import { PopPage, RowGroup, TickRow, useOverlay } from "@/components";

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
        <View role="radiogroup" aria-label="IO">
          <RowGroup>
            {PINS.map((pin) => (
              <TickRow
                key={pin}
                role="radio"
                label={String(pin)}
                checked={pin === selected}
                disabled={usedIOList.includes(pin)}
                onPress={() => setSelected(pin)}
              />
            ))}
          </RowGroup>
        </View>
      </ScrollView>
    </PopPage>
  );
}

const styles = StyleSheet.create({ content: { padding: space.l, paddingBottom: space.s } });
