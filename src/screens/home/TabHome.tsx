import type { ReactNode } from "react";
import { navigate, refreshCurrentFarm, useParams } from "@/common";
import { LoadState, ThemeBackgroundContainer } from "@/components";
import type { BoardRecord } from "@/records";
import { store, useAppSelector } from "@/store";
import { BoardTabs } from "./board/BoardTabs";
import { CardList } from "./board/CardList";
import { chartsOf } from "./board/charts";
import { askForBoardsAhead } from "./board/loadBoards";
import { useBoards } from "./board/useBoards";
import { Header } from "./header/Header";
import { LazyMessageBar } from "./messages/LazyMessageBar";
import { askForMessagesAhead, useHomeMessages } from "./messages/useHomeMessages";
import { NoFarm } from "./NoFarm";
import { useHomeFocus } from "./useHomeFocus";

export function TabHome() {
  const farmID = useAppSelector((state) => state.defaultFarm.id);
  useHomeFocus();
  const { list, serial, awaited, reload } = useHomeMessages();
  const messageBar = list.length > 0 && <LazyMessageBar list={list} serial={serial} />;
  const onPull = () => Promise.all([refreshCurrentFarm(), reload()]);

  return (
    <ThemeBackgroundContainer>
      {farmID ? (
        <FarmHome farmID={farmID} messageBar={messageBar} waitsForBar={awaited} onPull={onPull} />
      ) : (
        <NoFarm messageBar={messageBar} waitsForBar={awaited} />
      )}
    </ThemeBackgroundContainer>
  );
}

/** When the app starts with this tab, its boards and messages travel while the navigator is being rendered. */
TabHome.prepareStart = () => {
  const farmID = store.getState().defaultFarm.id;
  if (farmID) askForBoardsAhead(farmID);
  askForMessagesAhead();
};

interface FarmHomeProps {
  farmID: string;
  messageBar: ReactNode;
  /** Nothing to press is shown yet: the bar would push it away from under the finger. */
  waitsForBar: boolean;
  onPull: () => void;
}

function FarmHome({ farmID, messageBar, waitsForBar, onPull }: FarmHomeProps) {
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
        <BoardTabs
          boards={boards.list}
          loaded={boards.load.data !== undefined}
          selected={board}
          onSelect={boards.select}
          onAdd={addBoard}
        />
      </Header>
      {messageBar}
      {board && !waitsForBar ? (
        <CardList key={board.id} farmID={farmID} board={board} onPull={onPull} onAddChart={() => chooseChart(board)} />
      ) : (
        <LoadState load={{ ...boards.load, loading: boards.load.loading || waitsForBar }} isEmpty empty="暂无看板" />
      )}
    </>
  );
}
