import { Fragment } from "react";
import { View } from "react-native";
import { type Load, navigate, rem, themed, Utils } from "@/common";
import { landCounts } from "../../lands/landCounts";
import { CardBody, COUNTS_HEIGHT } from "../CardBody";
import { CountButton } from "../CountButton";
import type { CardProps } from "../card";
import { HomeCardFrame } from "../HomeCardFrame";
import { countOf } from "./charts";
import { useFarmStat } from "./useFarmStat";

export function Production(card: CardProps) {
  const load = useFarmStat(card, "getProductOverview");
  const stat = load.data;
  const open = (type: 0 | 1) => () => stat && navigate("ProductionList", { type, stat });
  const counts = [
    { word: "进行中", count: countOf(stat?.production_un_collected_count), open: open(0) },
    { word: "已收获", count: countOf(stat?.production_collected_count), open: open(1) },
  ];
  return <CountCard title="排产投入" load={load} counts={counts} />;
}

export function LandStat(card: CardProps) {
  const load = useFarmStat(card, "getLandStat");
  const stat = load.data;
  const { inProduction, idle } = landCounts(stat);
  const open = (type: 2 | 3) => () => stat && navigate("LandStatList", { type, stat, farmID: card.farmID });
  const counts = [
    { word: "排产中", count: inProduction, open: open(2) },
    { word: "闲置中", count: idle, open: open(3) },
  ];
  return <CountCard title="地块统计" load={load} counts={counts} />;
}

interface CountCardProps {
  title: string;
  load: Load;
  counts: { word: string; count: number; open: () => unknown }[];
}

/** Counts side by side, each of which opens its list. */
function CountCard({ title, load, counts }: CountCardProps) {
  const styles = useStyles();
  const isEmpty = Utils.isEmpty(load.data);
  return (
    <HomeCardFrame title={title}>
      <CardBody load={load} size="line" coverHeight={COUNTS_HEIGHT}>
        {!isEmpty && (
          <View style={styles.row}>
            {counts.map(({ word, count, open }, index) => (
              <Fragment key={word}>
                {index > 0 && <View style={styles.line} />}
                <CountButton count={count} word={word} onPress={open} />
              </Fragment>
            ))}
          </View>
        )}
      </CardBody>
    </HomeCardFrame>
  );
}

const useStyles = themed((color) => ({
  row: { minHeight: rem(COUNTS_HEIGHT), flexDirection: "row" },
  line: { alignSelf: "center", width: 1, height: rem(40), backgroundColor: color.hairline },
}));
