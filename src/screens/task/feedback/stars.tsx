import { StyleSheet, View } from "react-native";
import { space } from "@/common";
import { Picture, Press } from "@/components";

const MARKS = [1, 2, 3, 4, 5];

const Star = ({ lit, size }: { lit: boolean; size: number }) => (
  <Picture name={lit ? "StarActive" : "StarInActive"} size={size} />
);

/** A mark to look at. */
export function Stars({ mark }: { mark: number }) {
  return (
    <View accessible role="img" aria-label={`${mark || 0}星`} style={styles.stars}>
      {MARKS.map((star) => (
        <Star key={star} lit={star <= mark} size={16} />
      ))}
    </View>
  );
}

/** A mark to choose. */
export function StarRow({ label, mark, onChange }: { label: string; mark: number; onChange: (mark: number) => void }) {
  return (
    <View role="radiogroup" aria-label={label} style={styles.row}>
      {MARKS.map((star) => (
        <Press
          key={star}
          role="radio"
          label={`${star}星`}
          aria-checked={star === mark}
          onPress={() => onChange(star)}
          style={styles.button}
        >
          <Star lit={star <= mark} size={26} />
        </Press>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  stars: { flexDirection: "row", gap: space.xxs },
  row: { flexDirection: "row", paddingHorizontal: space.s, paddingVertical: space.xxs },
  button: { alignItems: "center", justifyContent: "center" },
});
