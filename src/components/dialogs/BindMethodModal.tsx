import { Fragment, type Ref, useImperativeHandle } from "react";
import { StyleSheet, View } from "react-native";
import { pixel, rem, space, touch } from "@/common/layout";
import { palettes } from "@/common/theme";
import { Picture } from "../base/Picture";
import { Press } from "../base/Press";
import { Text } from "../base/Text";
import { PopView } from "../overlays/PopView";
import { SheetHead } from "../overlays/SheetHead";
import { useDialog } from "../overlays/useOverlay";

const TITLE = "选择设备绑定方式";
const METHODS = [
  { name: "扫码二维码", picture: "BarnQR" },
  { name: "选择设备", picture: "BarnDevice" },
] as const;

/** Is given 0 for scanning a code, 1 for choosing from a list. */
type OnMethod = (index: number) => void;

export interface BindMethodModalHandle {
  show(callback?: OnMethod): void;
  hide(): void;
}

/** A sheet that asks how a device is to be bound. It answers at once: first `onSelect`, then the callback of `show`. */
export function BindMethodModal({ ref, onSelect }: { ref: Ref<BindMethodModalHandle>; onSelect?: OnMethod }) {
  const { frame, subject: callback, show, leave, answer } = useDialog<OnMethod | undefined>();
  useImperativeHandle(ref, () => ({ show, hide: () => leave() }));

  const choose = (index: number) =>
    answer(() => {
      onSelect?.(index);
      callback?.(index);
    });

  return (
    <PopView {...frame} label={TITLE} light>
      <SheetHead title={TITLE} />
      <View style={styles.methods}>
        {METHODS.map(({ name, picture }, index) => (
          <Fragment key={name}>
            {index > 0 && <View style={styles.divider} />}
            <Press label={name} style={styles.method} onPress={() => choose(index)}>
              <Picture name={picture} size={34} />
              <Text size="lead" bold>
                {name}
              </Text>
            </Press>
          </Fragment>
        ))}
      </View>
      <Press label="取消" style={styles.cancel} onPress={() => leave()}>
        <Text size="lead" tone="textSub" center>
          取消
        </Text>
      </Press>
    </PopView>
  );
}

const { hairline } = palettes.light;

const styles = StyleSheet.create({
  methods: { flexDirection: "row", alignItems: "center" },
  method: { flex: 1, paddingVertical: space.xl, gap: space.s, alignItems: "center" },
  divider: { width: pixel, height: rem(32), backgroundColor: hairline },
  cancel: { height: touch(50), justifyContent: "center", borderTopWidth: pixel, borderColor: hairline },
});
