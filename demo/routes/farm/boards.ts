import { fieldsOf } from "../../input";
import { refuse } from "../../reply";
import { type Call, route } from "../../route";
import type { Board } from "../../world/boards";
import { managedFarm } from "./managed";

function boardsOf(call: Call<"farm_id">) {
  const { id } = managedFarm(call);
  return [...call.world.boards.values()].filter((board) => board.farm_id === id);
}

/** A board may be changed by whoever made it and by the farm's owner. */
function changeableBoard(call: Call<"farm_id">, boardId: string | undefined) {
  const board = boardsOf(call).find(({ id }) => id === boardId) ?? refuse(404, "看板不存在");
  const entitled = [board.creator_id, managedFarm(call).owner_id];
  return entitled.includes(call.user.user_id) ? board : refuse(403, "权限不足");
}

function contentOf(body: unknown) {
  const { name, remark, chart_config } = fieldsOf<Board>(body);
  if (typeof name !== "string" || !name.trim()) refuse(400, "请填写看板名称");
  if (typeof chart_config !== "string") refuse(400, "图表配置错误");
  return { name, remark, chart_config };
}

export const boardRoutes = [
  route("GET /farm/board/list/:farm_id", (call) =>
    boardsOf(call)
      .filter((board) => board.name.includes(call.query.get("key_word") ?? ""))
      .map(({ farm_id: _, creator_id, ...board }) => ({ ...board, owner: Number(creator_id === call.user.user_id) })),
  ),

  route("POST /farm/board/:farm_id", (call) => {
    const { world, user, body } = call;
    const board = { farm_id: managedFarm(call).id, ...contentOf(body), id: world.newId("B"), creator_id: user.user_id };
    world.boards.set(board.id, board);
  }),

  route("PUT /farm/board/:farm_id", (call) => {
    const { board_id } = fieldsOf<{ board_id: string }>(call.body);
    Object.assign(changeableBoard(call, board_id), contentOf(call.body));
  }),

  route("DELETE /farm/board/:farm_id/:board_id", (call) => {
    const { id } = changeableBoard(call, call.params.board_id);
    if (boardsOf(call).length === 1) refuse(400, "至少得保留一个看板");
    call.world.boards.delete(id);
  }),
];
