import { View } from "react-native";
import { navigate, rem, silently, space, themed, useAppEvent } from "@/common";
import { LoadState, Text } from "@/components";
import { CountButton } from "./CountButton";
import type { CardProps } from "./card";
import { HomeCardFrame } from "./HomeCardFrame";
import { useCardLoad } from "./loading/useCardLoad";

const HALVES = [
  { heading: "我负责的", type: "incharge", role: "principal" },
  { heading: "指派给我", type: "assigned", role: "worker" },
] as const;

const COUNTS = [
  { word: "待办", status: "pending", stage: "backlog" },
  { word: "已完成", status: "finish", stage: "finished" },
] as const;

/** The user's tasks on the farm in four counts, each of which opens its list. */
export function TodayTask(card: CardProps) {
  const styles = useStyles();
  const overview = useCardLoad(card, (get) => get("getTaskOverviewOfFarm", { path: [card.farmID] }), {
    live: "writes",
    onError: silently,
  });
  useAppEvent("taskChanged", overview.reload);

  return (
    <HomeCardFrame title="今日任务">
      <LoadState load={overview} isEmpty={Boolean(overview.error)} coverHeight={0}>
        <View style={styles.card}>
          {HALVES.map(({ heading, type, role }, half) => (
            <View key={type} style={styles.half}>
              {half > 0 && <View style={styles.line} />}
              <Text bold center>
                {heading}
              </Text>
              <View style={styles.counts}>
                {COUNTS.map(({ word, status, stage }) => (
                  <CountButton
                    key={status}
                    heading={heading}
                    count={overview.data?.[`${stage}_count_as_${role}`] ?? 0}
                    word={word}
                    onPress={() => navigate("TaskList", { type, status })}
                  />
                ))}
              </View>
            </View>
          ))}
        </View>
      </LoadState>
    </HomeCardFrame>
  );
}

const useStyles = themed((color) => ({
  card: { flexDirection: "row", paddingVertical: space.m },
  half: { flex: 1, gap: space.s, justifyContent: "center", paddingHorizontal: space.m },
  line: { position: "absolute", left: 0, width: 1, height: rem(40), backgroundColor: color.hairline },
  counts: { flexDirection: "row" },
}));
