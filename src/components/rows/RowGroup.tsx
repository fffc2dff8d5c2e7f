import { Children, Fragment, isValidElement, type ReactNode } from "react";
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { Line } from "../surfaces/Line";
import { ShadowBox } from "../surfaces/ShadowBox";

/** Rows on one card, with a line between each two. */
export function RowGroup({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) {
  const rows = Children.toArray(children).filter(isValidElement);
  return (
    <ShadowBox style={[styles.group, style]}>
      {rows.map((row, index) => (
        <Fragment key={row.key}>
          {index > 0 && <Line inset={16} />}
          {row}
        </Fragment>
      ))}
    </ShadowBox>
  );
}

const styles = StyleSheet.create({ group: { overflow: "hidden" } });
