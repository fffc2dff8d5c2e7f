import { StyleSheet, View } from "react-native";
import { navigate, refreshCurrentFarm, rem, space, useParams } from "@/common";
import { Button, EmptyTip, LoadFailed, Spinner, ThemeBackgroundContainer } from "@/components";
import type { BoardRecord } from "@/records";
import { useAppSelector } from "@/store";
import { BoardTabs } from "./board/BoardTabs";
import { CardList } from "./board/CardList";
import { chartsOf } from "./board/charts";
import { useBoards } from "./board/useBoards";
import { Header } from "./header/Header";
import { useHomeFocus } from "./useHomeFocus";

export function TabHome() {
  const farmID = useAppSelector((state) => state.defaultFarm.id);
  useHomeFocus();
  return <ThemeBackgroundContainer>{farmID ? <FarmHome farmID={farmID} /> : <NoFarm />}</ThemeBackgroundContainer>;
}

function FarmHome({ farmID }: { farmID: string }) {
  const { boardListSN } = useParams("TabHome");
  const boards = useBoards(farmID, boardListSN);
  const board = boards.selected;

  const addBoard = () => navigate("BoardEditor", { mode: "CREATE", callback: boards.reload });

  const chooseChart = (target: BoardRecord) =>
    navigate("ChartTypeSelect", {
      addedChartSet: new Set(chartsOf(target).map((chart) => chart.type)),
      fromPage: "TabHome",
      callback: (chart) => boards.addChart(target, chart),
    });

  return (
    <>
      <Header>
        <BoardTabs boards={boards.list} selected={board} onSelect={boards.select} onAdd={addBoard} />
      </Header>
      {board ? (
        <CardList
          key={board.id}
          farmID={farmID}
          board={board}
          onPull={refreshCurrentFarm}
          onAddChart={() => chooseChart(board)}
        />
      ) : (
        <View style={styles.placeholder}>
          {boards.loading ? <Spinner size="large" /> : <LoadFailed onRetry={boards.reload} />}
        </View>
      )}
    </>
  );
}

function NoFarm() {
  const createFarm = () => navigate("DigitalFarm", { mode: "createFarm" });
  return (
    <>
      <Header />
      <View style={styles.placeholder}>
        <EmptyTip icon="EmptyNoFarm" iconSize={[240, 180]} mainTip="无农场数据" subTip="请点击下方按钮创建农场">
          <Button title="创建农场" kind="quiet" icon="AddBtn" onPress={createFarm} style={styles.create} />
        </EmptyTip>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  placeholder: { flex: 1, justifyContent: "center", paddingBottom: rem(80) },
  create: { paddingHorizontal: space.xxl },
});
