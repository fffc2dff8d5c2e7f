import { ScrollView, View } from "react-native";
import { radius, rem, space, TOUCH } from "@/common/layout";
import { parseList } from "@/common/loading/parseList";
import { silently } from "@/common/loading/useKeyedLoader";
import { useLoad } from "@/common/loading/useLoad";
import { request } from "@/common/request";
import { themed } from "@/common/theme";
import type { RegionRecord } from "@/records";
import { Press } from "../base/Press";
import { Text } from "../base/Text";
import { LoadState } from "../states/LoadState";
import { isUsableRegion } from "./regions";

const ROW_HEIGHT = TOUCH;

interface RegionListProps {
  label: string;
  /** 1 province, 2 city, 3 district. */
  level: number;
  parent?: RegionRecord;
  /** Nothing stands for "全部". */
  chosen?: RegionRecord;
  onChoose: (region?: RegionRecord) => void;
}

/** The regions under a parent, headed by "全部". That row can always be chosen: again, and when the level has failed. */
export function RegionList({ label, level, parent, chosen, onChoose }: RegionListProps) {
  const styles = useStyles();
  const query = { parent_id: parent?.region_id ?? "" };
  const regions = useLoad(() => request("getValidRegion", { path: [level], query }), { query, onError: silently });
  if (regions.loading) return <LoadState load={regions} isEmpty size="card" />;

  return (
    <ScrollView role="radiogroup" aria-label={label} snapToInterval={ROW_HEIGHT} showsVerticalScrollIndicator={false}>
      {[undefined, ...parseList(regions.data, isUsableRegion)].map((region) => {
        const name = region?.region_name ?? "全部";
        const active = region?.region_id === chosen?.region_id;
        return (
          <Press
            key={region?.region_id ?? name}
            label={name}
            role="radio"
            aria-checked={active}
            style={styles.row}
            onPress={() => (active && region) || onChoose(region)}
          >
            <View style={[styles.name, active && styles.active]}>
              <Text
                size="lead"
                tone={active ? "textMain" : "textSub"}
                bold={active}
                center
                numberOfLines={2}
                style={styles.text}
              >
                {name}
              </Text>
            </View>
          </Press>
        );
      })}
      <LoadState load={regions} isEmpty={Boolean(regions.error)} size="card" />
    </ScrollView>
  );
}

const useStyles = themed((color) => ({
  row: { height: ROW_HEIGHT, padding: space.xxs },
  name: { flex: 1, justifyContent: "center", borderRadius: radius.s },
  active: { backgroundColor: color.fill },
  // Two lines fit in a row.
  text: { lineHeight: rem(20) },
}));
