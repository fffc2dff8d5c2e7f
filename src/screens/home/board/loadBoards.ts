import { Constants, perSession, write } from "@/common";
import type { BoardRecord, ResultRecord } from "@/records";
import { addBoard, listBoards } from "./requests";

const DEFAULT_BOARD = {
  name: "默认看板",
  remark: "系统创建",
  chart_config: JSON.stringify([
    { type: Constants.CHART_TYPE.TODAY_TASK, config: {}, seq: 0 },
    { type: Constants.CHART_TYPE.CURRENT_WEATHER, config: {}, seq: 1 },
  ]),
};

/** By farm, the latest attempt to create its default board. */
const creations = perSession(() => new Map<string, Promise<unknown>>());

const createDefaultBoard = (farmID: string) => write(addBoard(farmID, DEFAULT_BOARD), { cover: false });

const askedAhead = perSession(() => new Map<string, ReturnType<typeof listBoards>>());

/** Asks now for what the next `loadBoards` will need. */
export function askForBoardsAhead(farmID: string) {
  askedAhead().set(farmID, listBoards(farmID));
}

function takeList(farmID: string) {
  const ahead = askedAhead().get(farmID);
  askedAhead().clear();
  return ahead ?? listBoards(farmID);
}

/** The boards of a farm. A farm without any gets the default board: once, however many loads overlap. */
export async function loadBoards(farmID: string): Promise<ResultRecord<BoardRecord[]>> {
  const earlier = creations().get(farmID);
  await earlier;
  const list = await takeList(farmID);
  if (list.code !== 200 || list.data.length > 0) return list;

  // If another load has begun a creation since this one asked, the empty list is merely out of date.
  if (creations().get(farmID) === earlier) creations().set(farmID, createDefaultBoard(farmID));
  return (await creations().get(farmID)) ? listBoards(farmID) : list;
}
