import { fieldsOf, listOf, passes } from "../../input";
import { page, refuse } from "../../reply";
import { route } from "../../route";
import { report } from "../device/report";
import { raisedWithin } from "../intelligent/shared";
import { buttonOf, tendedController } from "./shared";

const OPENING = 2;
const CLOSING = 3;

export const controllerCommandRoutes = [
  route("POST /control/control/remote/control/:device_id", (call) => {
    const { demo, world, params, body } = call;
    const controller = tendedController(call, params.device_id);
    const { status, ...command } = fieldsOf<{ route: number; status: number }>(listOf(body)[0]);
    const button = buttonOf(controller, command.route);
    if (status !== 0 && status !== 1) refuse(400, "开关状态错误");
    if (button.route === controller.faults?.refused) refuse(500, "控制器拒绝了该命令");
    if (button.route === controller.faults?.silent) return;

    button.open_status = status === 1 ? OPENING : CLOSING;
    demo.later(() => {
      button.open_status = status;
      const collect_time = Math.floor(demo.now() / 1000);
      controller.log.unshift({ id: world.newId("X"), route: button.route, status, collect_time });

      const { device_id } = params;
      report(call, world.device(device_id), { code: 51, device_id, route: String(button.route), status });
    });
  }),

  route("GET /control/data/log/:device_id", (call) => {
    const { query, params } = call;
    const inPeriod = tendedController(call, params.device_id).log.filter(raisedWithin(query));
    return page(
      inPeriod.filter((entry) => passes(query, "route", entry.route)),
      query,
    );
  }),
];
