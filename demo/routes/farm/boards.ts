import { fieldsOf } from "../../input";
import { refuse } from "../../reply";
import { type Call, route } from "../../route";
import type { Board } from "../../world/boards";

function managedFarm({ world, user, params }: Call<"farm_id">) {
  const { id } = world.farm(params.farm_id);
  return world.mayManage(user, id) ? id : refuse(403, "权限不足");
}

function contentOf(body: unknown) {
  const { name, remark, chart_config } = fieldsOf<Board>(body);
  if (typeof name !== "string" || !name.trim()) refuse(400, "请填写看板名称");
  if (typeof chart_config !== "string") refuse(400, "图表配置错误");
  return { name, remark, chart_config };
}

export const boardRoutes = [
  route("GET /farm/board/list/:farm_id", (call) => {
    const farmId = managedFarm(call);
    return [...call.world.boards.values()]
      .filter((board) => board.farm_id === farmId)
      .map(({ farm_id: _, creator_id, ...board }) => ({ ...board, owner: Number(creator_id === call.user.user_id) }));
  }),

  route("POST /farm/board/:farm_id", (call) => {
    const { world, user, body } = call;
    const board = { farm_id: managedFarm(call), ...contentOf(body), id: world.newId("B"), creator_id: user.user_id };
    world.boards.set(board.id, board);
  }),

  route("PUT /farm/board/:farm_id", (call) => {
    const { world, user, body } = call;
    const board = world.boards.get(fieldsOf<{ board_id: string }>(body).board_id ?? "");
    if (board?.farm_id !== managedFarm(call)) refuse(404, "看板不存在");
    if (board.creator_id !== user.user_id) refuse(403, "权限不足");
    Object.assign(board, contentOf(body));
  }),
];
