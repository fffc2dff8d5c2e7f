import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { rem, space } from "@/common";
import { ShadowBox } from "@/components";
import { Chart, type PlotSpec } from "@/components/chart";
import { CHART_PADDING, CHART_WIDTH } from "../LoadedChart";

export type ScrollLock = (locked: boolean) => void;

interface ChartCardProps {
  spec: PlotSpec;
  onScrollLock: ScrollLock;
  /** The heading. */
  children: ReactNode;
}

export function ChartCard({ spec, onScrollLock, children }: ChartCardProps) {
  return (
    <ShadowBox style={styles.card}>
      {children}
      <Chart spec={spec} width={CHART_WIDTH} height={rem(183)} onScrollLock={onScrollLock} />
    </ShadowBox>
  );
}

const styles = StyleSheet.create({ card: { marginTop: space.m, padding: CHART_PADDING, gap: space.xs } });
