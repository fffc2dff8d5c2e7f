import { type Call, route } from "../../route";
import { readableDevice } from "./readable";

const functionsOf = (call: Call<"node_id">) =>
  call.world.functions.get(readableDevice(call, call.params.node_id).device_id) ?? [];

export const functionRoutes = [
  route("GET /device/config/node/function/config/list/:node_id", functionsOf),
  route("GET /device/config/node/function/config/list/:gate_id/:node_id", functionsOf),
];
