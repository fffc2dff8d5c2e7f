import { Pressable, ScrollView, StyleSheet } from "react-native";
import { fetchUnits } from "@/common/api";
import { blue } from "@/common/constants";
import { pixel, radius, rem, space } from "@/common/layout";
import { useLoad } from "@/common/loading/useLoad";
import { useParams } from "@/common/navigation";
import { palettes } from "@/common/theme";
import { rowsOf } from "@/common/utils/values";
import { Press } from "../base/Press";
import { Text } from "../base/Text";
import { Dialog } from "../dialogs/Dialog";
import { useOverlay } from "../overlays/useOverlay";
import { Spinner } from "../states/Spinner";

export function UnitPicker() {
  const { unit_type, callback } = useParams("UnitPicker").opts;
  const { frame, leave, answer } = useOverlay();
  const { data, loading } = useLoad(() => fetchUnits(unit_type));
  const units = rowsOf(data);

  return (
    <Dialog {...frame} label="选择单位" light closeOnMask>
      <ScrollView style={styles.box} contentContainerStyle={styles.rest}>
        {loading && <Spinner size="large" color={blue} style={styles.spinner} />}
        {!loading && units.length === 0 && <UnitRow name="暂无单位信息" onPress={leave} />}
        {units.map((unit) => (
          <UnitRow key={unit.id} name={unit.name} onPress={() => answer(() => callback?.(unit))} />
        ))}
        <Pressable aria-hidden tabIndex={-1} style={styles.rest} onPress={() => leave()} />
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
  spinner: { marginTop: rem(100) },
  row: { padding: space.m, justifyContent: "center", borderBottomWidth: pixel, borderColor: palettes.light.hairline },
});
