import { OTHER_FAILURE, request, rowsOf } from "@/common";
import type { BoardRecord } from "@/records";

type BoardContent = Pick<BoardRecord, "name" | "remark" | "chart_config">;

/** The boards of a farm, or those that a key word finds. */
export async function listBoards(farmID: string, key_word?: string) {
  const result = await request("getBoardList", { path: [farmID], query: key_word ? { key_word } : undefined });
  // No `data` means no boards. Whatever else is no list says nothing of them, and must not bring a default board.
  if (result.code === 200 && !Array.isArray(result.data ?? []))
    return { code: OTHER_FAILURE, msg: "看板加载失败", data: [] };
  return { ...result, data: rowsOf(result.data) };
}

export const addBoard = (farmID: string, body: BoardContent) => request("addBoard", { path: [farmID], body });

/** Replaces the whole board. */
export const editBoard = (farmID: string, board_id: string, { name, remark, chart_config }: BoardContent) =>
  request("editBoard", { path: [farmID], body: { board_id, name, remark, chart_config } });

export const delBoard = (farmID: string, boardID: string) => request("delBoard", { path: [farmID, boardID] });
