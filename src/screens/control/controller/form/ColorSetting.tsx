import { StyleSheet, View } from "react-native";
import { Constants, radius, rem, space } from "@/common";
import { Block, Press } from "@/components";

const SWATCHES = [
  { name: "深蓝", color: "#004FED" },
  { name: "天蓝", color: "#00A6ED" },
  { name: "青色", color: "#26E5C4" },
  { name: "绿色", color: Constants.themeColor },
  { name: "草绿", color: "#6BBF59" },
];

/** The five colours that a button can be given. */
export function ColorSetting({ value, onChange }: { value: string; onChange: (color: string) => void }) {
  return (
    <Block title="自定义控制颜色">
      <View role="radiogroup" aria-label="颜色" style={styles.row}>
        {SWATCHES.map(({ name, color }) => {
          const active = color === value.toUpperCase();
          return (
            <Press
              key={color}
              role="radio"
              label={name}
              aria-checked={active}
              onPress={() => onChange(color)}
              style={styles.centred}
            >
              <View
                style={[
                  styles.ring,
                  styles.centred,
                  active && { borderColor: color, boxShadow: `0 1px 8px ${color}3D` },
                ]}
              >
                <View style={[styles.dot, { backgroundColor: color }]} />
              </View>
            </Press>
          );
        })}
      </View>
    </Block>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", justifyContent: "space-evenly", paddingVertical: space.s },
  centred: { alignItems: "center", justifyContent: "center" },
  ring: { width: rem(34), height: rem(34), borderRadius: radius.full, borderWidth: 2, borderColor: "transparent" },
  dot: { width: rem(24), height: rem(24), borderRadius: radius.full },
});
