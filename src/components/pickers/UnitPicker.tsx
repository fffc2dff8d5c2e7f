import { Pressable, ScrollView, StyleSheet } from "react-native";
import { fetchUnits } from "@/common/api";
import { pixel, radius, rem, space } from "@/common/layout";
import { useLoad } from "@/common/loading/useLoad";
import { useParams } from "@/common/navigation";
import { palettes } from "@/common/theme";
import { rowsOf } from "@/common/utils/values";
import { Press } from "../base/Press";
import { Text } from "../base/Text";
import { Dialog } from "../dialogs/Dialog";
import { useOverlay } from "../overlays/useOverlay";
import { EmptyTip } from "../states/EmptyTip";
import { LoadState } from "../states/LoadState";

export function UnitPicker() {
  const { unit_type, callback } = useParams("UnitPicker").opts;
  const { frame, leave, answer } = useOverlay();
  const load = useLoad(() => fetchUnits(unit_type));
  const units = rowsOf(load.data);
  const none = (
    <Press label="暂无单位信息" onPress={() => leave()}>
      <EmptyTip subTip="暂无单位信息" />
    </Press>
  );

  return (
    <Dialog {...frame} label="选择单位" light closeOnMask>
      <ScrollView style={styles.box} contentContainerStyle={styles.rest}>
        <LoadState load={load} isEmpty={units.length === 0} empty={none} size="card" />
        {units.map((unit) => (
          <UnitRow key={unit.id} name={unit.name} onPress={() => answer(() => callback?.(unit))} />
        ))}
        {units.length > 0 && <Pressable aria-hidden tabIndex={-1} style={styles.rest} onPress={() => leave()} />}
      </ScrollView>
    </Dialog>
  );
}

function UnitRow({ name, onPress }: { name: string; onPress: () => void }) {
  return (
    <Press label={name} style={styles.row} onPress={onPress}>
      <Text size="lead" center>
        {name}
      </Text>
    </Press>
  );
}

const styles = StyleSheet.create({
  box: {
    width: rem(250),
    height: rem(250),
    flexGrow: 0,
    borderRadius: radius.l,
    backgroundColor: palettes.light.modal,
  },
  rest: { flexGrow: 1 },
  row: { padding: space.m, justifyContent: "center", borderBottomWidth: pixel, borderColor: palettes.light.hairline },
});
