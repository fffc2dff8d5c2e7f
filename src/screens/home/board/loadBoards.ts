import { Constants, perSession, toast } from "@/common";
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
const creations = perSession(() => new Map<string, Promise<ResultRecord>>());

/** Not by `write`: its failure would load the boards again, and that would create another one. */
async function createDefaultBoard(farmID: string): Promise<ResultRecord> {
  const answer = await addBoard(farmID, DEFAULT_BOARD);
  if (answer.code > 0 && answer.code !== 200) toast(answer.msg || "操作失败，请重试");
  return answer;
}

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
  const { code = 0, msg } = (await creations().get(farmID)) ?? {};
  // Cut off, it may be there all the same: this load has failed, and the next one looks.
  if (code < 0) return { code, msg };
  return code === 200 ? listBoards(farmID) : list;
}
