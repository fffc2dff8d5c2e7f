import { StyleSheet } from "react-native";
import { type Load, rem, space } from "@/common";
import { Press, Text } from "@/components";
import { Chart, type ChartSpec } from "@/components/chart";
import { CARD_PADDING, CardBody, CHART_WIDTH } from "../CardBody";
import { HomeCardFrame } from "../HomeCardFrame";

export const CHART_HEIGHT = 182;
const TIP_HEIGHT = 28;
/** A ring reaches so far into the card's padding: on a narrow phone its labels need the room. */
const RING_OVERHANG = space.s;

interface ChartCardProps {
  title: string;
  subTitle?: string;
  /** Stands above the chart. */
  tip?: string;
  load: Load;
  /** Missing while there is nothing to show. */
  spec?: ChartSpec;
  height?: number;
  /** A bar or a slice was tapped. */
  onTap?: (index: number) => void;
  /** Makes the whole chart one button instead. */
  onPress?: () => void;
}

/** A card that holds one chart. */
export function ChartCard(props: ChartCardProps) {
  const { title, subTitle, tip, load, spec, height = CHART_HEIGHT, onTap, onPress } = props;
  const overhang = spec && "slices" in spec ? RING_OVERHANG : 0;
  const chart = spec && <Chart spec={spec} width={CHART_WIDTH + 2 * overhang} height={rem(height)} onTap={onTap} />;
  return (
    <HomeCardFrame
      title={title}
      subTitle={subTitle}
      contentContainerStyle={{ paddingHorizontal: CARD_PADDING - overhang, paddingVertical: space.s }}
    >
      <CardBody load={load} isEmpty={!spec} coverHeight={height + (tip ? TIP_HEIGHT : 0)}>
        {spec && tip && <ChartTip text={tip} />}
        {chart && onPress ? (
          <Press label={`查看${title}`} readsTexts activeOpacity={0.8} onPress={onPress}>
            {chart}
          </Press>
        ) : (
          chart
        )}
      </CardBody>
    </HomeCardFrame>
  );
}

/** Says above a chart what it counts. */
export const ChartTip = ({ text }: { text: string }) => (
  <Text size="caption" style={styles.tip}>
    {text}
  </Text>
);

const styles = StyleSheet.create({ tip: { lineHeight: rem(TIP_HEIGHT) } });
