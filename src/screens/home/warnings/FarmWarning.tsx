import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { usePagedList, useParams } from "@/common";
import { EmptyTip, Page, PagedList, TabBar } from "@/components";
import { FARM_LOGS } from "./logs";
import { useGestureEnd } from "./useGestureEnd";
import { WarnLogCard } from "./WarnLogCard";

const TABS = FARM_LOGS.map(({ title }) => title);

/** All warnings of one farm: of its devices, its lands and its stock of inputs. */
export function FarmWarning() {
  const { farmID } = useParams("FarmWarning");
  const [tab, setTab] = useState(0);
  const log = FARM_LOGS[tab] ?? FARM_LOGS[0];
  const entries = usePagedList(log.of(farmID), { query: tab, keyOf: (entry) => entry.id });
  // Every touch fetches the next page, so it is there long before the end comes into view.
  const gestureEnd = useGestureEnd(() => entries.rows.length > 0 && entries.loadMore());

  return (
    <Page title="农场预警">
      <TabBar tabs={TABS} onChange={setTab} />
      <View style={styles.list} {...gestureEnd}>
        <PagedList
          list={entries}
          cards
          pull={false}
          empty={<EmptyTip icon="WarningEmpty" mainTip="无预警消息" />}
          renderItem={(entry) => <WarnLogCard {...log.textsOf(entry)} />}
        />
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({ list: { flex: 1 } });
