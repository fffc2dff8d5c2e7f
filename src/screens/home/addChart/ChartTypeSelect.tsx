import { useState } from "react";
import { StyleSheet } from "react-native";
import { navigate, space, systemAlert, useNav, useParams } from "@/common";
import { Button, NavButton, Page } from "@/components";
import { HomeCardFrame } from "../cards/HomeCardFrame";
import { ChartTypeTile } from "./ChartTypeTile";
import { CATALOGUE, showsOneDevice } from "./catalogue";

export function ChartTypeSelect() {
  const { addedChartSet, fromPage, callback } = useParams("ChartTypeSelect");
  const { close } = useNav();
  const [type, setType] = useState<number>();

  const add = () => {
    if (type === undefined) return;
    if (showsOneDevice(type)) return navigate("ChartConfig", { fromPage, callback, type });
    if (addedChartSet.has(type)) return systemAlert("提示", "看板中已有此图表");
    close(() => callback({ type, config: {} }));
  };

  return (
    <Page
      title="添加图表"
      left={<NavButton label="取消" tone="textSub" onPress={close} />}
      scroll
      footer={<Button title="确定" disabled={type === undefined} onPress={add} />}
    >
      {CATALOGUE.map(({ title, entries }) => (
        <HomeCardFrame key={title} title={title} withoutShadow contentContainerStyle={styles.tiles}>
          {entries.map((entry) => (
            <ChartTypeTile
              key={entry.type}
              entry={entry}
              selected={entry.type === type}
              onPress={() => setType(entry.type)}
            />
          ))}
        </HomeCardFrame>
      ))}
    </Page>
  );
}

const styles = StyleSheet.create({
  tiles: {
    flexDirection: "row",
    flexWrap: "wrap",
    paddingHorizontal: space.l - space.m / 2,
    marginVertical: -space.xxs,
  },
});
