import { encodeQR } from "qr";
import { useMemo } from "react";
import { StyleSheet, View } from "react-native";
import { rem, space } from "@/common";
import { ShadowBox } from "@/components";
import { Path, Svg } from "@/platform/svg";

const SIDE = rem(200);

/** One path for all dark modules, so that no seams show between them. */
function draw(text: string) {
  const rows = encodeQR(text, "raw", { border: 1 });
  const squares = rows.flatMap((row, y) => row.map((dark, x) => (dark ? `M${x} ${y}h1v1h-1z` : "")));
  return { modules: rows.length, path: squares.join("") };
}

/** A text as a QR code: black on white in both themes, because scanners need that and the quiet rim. */
export function QRSymbol({ text, label }: { text: string; label: string }) {
  const { modules, path } = useMemo(() => draw(text), [text]);
  return (
    <ShadowBox style={styles.box}>
      <View accessible role="img" aria-label={label}>
        <Svg width={SIDE} height={SIDE} viewBox={`0 0 ${modules} ${modules}`}>
          <Path d={path} fill="black" />
        </Svg>
      </View>
    </ShadowBox>
  );
}

const styles = StyleSheet.create({ box: { padding: space.xl, backgroundColor: "white" } });
