import { fieldsOf, listOf, numberIn, textIn } from "../../input";
import { page, refuse } from "../../reply";
import { type Call, route } from "../../route";
import type { Barn, Layer } from "../../world/barns";
import { tendedFarm } from "../intelligent/shared";

/** A barn on a farm that the asking user manages. */
export function tendedBarn(call: Call, id: string | undefined) {
  const barn = call.world.barns.get(id ?? "") ?? refuse(404, "烤房不存在");
  tendedFarm(call, barn.farm_id);
  return barn;
}

const sharedFields = ({ room_name, farm_id, creator_id, baking }: Barn) => ({
  room_name,
  farm_id,
  creator_id,
  farmer_id: creator_id,
  status: baking ? 1 : 0,
  start_drying_time: baking?.start_drying_time ?? null,
});

function devicesIn({ world }: Call, list: unknown): Layer["device_list"] {
  return listOf<Layer["device_list"][number]>(list).map(({ device_id, device_name }) => ({
    device_id,
    device_type: world.device(device_id).device_type,
    device_name,
  }));
}

function newBarn(call: Call, farm_id: string | undefined): Barn {
  const { world, user, now } = call;
  const farm = tendedFarm(call, farm_id ?? null);
  const made = { id: world.newId("H"), creator_id: user.user_id, create_at: now };
  return { ...made, farm_id: farm.id, room_name: "", room_desc: "", layer_list: [], runs: [] };
}

export const barnRoutes = [
  route("GET /farm/drying/room/list", ({ world, user, query }) => {
    const found = [...world.barns.values()].filter(
      ({ farm_id, room_name }) =>
        farm_id === query.get("farm_id") &&
        world.mayManage(user, farm_id) &&
        room_name.includes(query.get("room_name") ?? ""),
    );
    const rows = found.map((barn) => ({ room_id: barn.id, ...sharedFields(barn) }));
    return page(rows, query);
  }),

  route("GET /farm/drying/room/detail", (call) => {
    const barn = tendedBarn(call, textIn(call.query, "room_id"));
    const { id, room_desc, create_at, layer_list, runs } = barn;
    return {
      id,
      ...sharedFields(barn),
      room_desc,
      create_at,
      // It stays while the next run is on.
      stop_drying_time: runs[0]?.stop_drying_time ?? null,
      layer_list: layer_list.map((layer) => ({ ...layer, room_id: id })),
    };
  }),

  route("POST /farm/drying/room/saveOrUpdate", (call) => {
    const { room_id, farm_id, room_name, room_desc = "", layer_list } = fieldsOf<Barn & { room_id: string }>(call.body);
    if (!room_name) refuse(400, "烤房名称不能为空");
    const barn = room_id ? tendedBarn(call, room_id) : newBarn(call, farm_id);
    // The log names layers by id, so a layer keeps its own for as long as it keeps its place.
    const layers = listOf<Layer>(layer_list).map(({ layer_name, order_value, device_list }) => ({
      id: `${barn.id}-${order_value}`,
      layer_name,
      order_value,
      device_list: devicesIn(call, device_list),
    }));
    call.world.barns.set(barn.id, { ...barn, room_name, room_desc, layer_list: layers });
  }),

  route("DELETE /farm/drying/room/:room_id", (call) => {
    const barn = tendedBarn(call, call.params.room_id);
    if (barn.baking) refuse(400, "烤房正在烘烤，不能删除");
    call.world.barns.delete(barn.id);
  }),

  route("POST /farm/drying/room/device/bind", (call) => {
    const { layer_id, device_list } = fieldsOf<{ layer_id: string; device_list: unknown }>(call.body);
    const isAsked = ({ id }: Layer) => id === layer_id;
    const barn = [...call.world.barns.values()].find(({ layer_list }) => layer_list.some(isAsked));
    for (const layer of tendedBarn(call, barn?.id).layer_list.filter(isAsked)) {
      const isNew = ({ device_id }: { device_id: string }) => layer.device_list.every((d) => d.device_id !== device_id);
      layer.device_list.push(...devicesIn(call, device_list).filter(isNew));
    }
  }),

  route("PUT /farm/drying/room/start", (call) => {
    const barn = tendedBarn(call, textIn(call.query, "room_id"));
    if (barn.baking) refuse(400, "烤房已在烘烤中");
    if (barn.layer_list.every(({ device_list }) => device_list.length === 0)) refuse(400, "请先为烤房绑定设备");
    barn.baking = { start_drying_time: numberIn(call.query, "start_drying_time"), starter_id: call.user.user_id };
  }),

  route("PUT /farm/drying/room/stop", (call) => {
    type Stop = { room_id: string; stop_drying_time: number; history_data: string };
    const { room_id, stop_drying_time, history_data } = fieldsOf<Stop>(call.body);
    const barn = tendedBarn(call, room_id);
    const baking = barn.baking ?? refuse(400, "烤房未在烘烤");
    if (typeof stop_drying_time !== "number" || typeof history_data !== "string") refuse(400, "请求内容错误");
    const id = `${barn.id}-run${barn.runs.length + 1}`;
    // A run whose start was set too late must still be stoppable: it then has no length.
    const end = Math.max(stop_drying_time, baking.start_drying_time);
    barn.runs.unshift({ id, ...baking, stop_drying_time: end, stopper_id: call.user.user_id, history_data });
    barn.baking = undefined;
  }),

  route("GET /farm/drying/room/history/list", (call) => {
    const { id, runs } = tendedBarn(call, textIn(call.query, "room_id"));
    const rows = runs.map((run) => ({ ...run, room_id: id }));
    return page(rows, call.query);
  }),
];
