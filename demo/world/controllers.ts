import type { ControllerButtonRecord, ControllerGroupRecord, ControllerOperationLogRecord } from "@/records";
import { inTurn, range } from "./lists";
import type { Setting } from "./setting";
import { HOUR, MINUTE } from "./time";

/** What is set up on one controller. */
export interface Controller {
  buttons: ControllerButtonRecord[];
  groups: ControllerGroupRecord[];
  /** Newest first. */
  log: (ControllerOperationLogRecord & { collect_time: number })[];
  /** A number is never given twice, so that the log of a deleted button names no other. */
  lastOutput: number;
  /** The output whose commands are always refused, and the one that takes them and never answers. */
  faults?: { refused: number; silent: number };
}

const COLORS = ["#2B9A4E", "#00A6ED", "#004FED", "#6BBF59", "#26E5C4"];
const NAMES = `一号水泵 东棚卷帘 滴灌阀 北区喷灌 南区喷灌 补光灯 通风机 施肥泵 遮阳网 湿帘泵 西棚卷帘 加温炉 排水泵
  二号大棚东侧循环风机 杀虫灯 故障水泵 失联阀门 蓄水池进水阀`.split(/\s+/);

const EVERY_DAY = [1, 1, 1, 1, 1, 1, 1];
const at = (hour: number, minute = 0) => ({ hour, minute });
const timer = (hour: number) => ({ time: at(hour, 30), duration: 10 * MINUTE, week: [1, 0, 1, 0, 1, 0, 0] });

const SPECIAL: Record<number, Partial<ControllerButtonRecord>> = {
  3: { circle_config: { start_time: at(8), end_time: at(18), interval: HOUR, duration: 5 * MINUTE, week: EVERY_DAY } },
  5: { open_status: 1 },
  6: { open_status: 1, fixed_time_config: [timer(18)] },
  7: { open_status: 1 },
  8: { fixed_time_config: [timer(6), timer(17)] },
  9: { color: undefined },
  11: { open_status: 3 },
  12: { open_status: 1 },
};

/** Single key, double key and switch in turn, on the pins from 0 upwards. */
function button(output: number): ControllerButtonRecord {
  const kind = inTurn(["single", "double", "switch"], output - 1);
  const open_pin = output - 1;
  return {
    id: `O${output}`,
    route: output,
    alias_name: inTurn(NAMES, output - 1),
    control_model: kind === "switch" ? 1 : 0,
    open_pin,
    close_pin: kind === "double" ? open_pin + 20 : open_pin,
    color: inTurn(COLORS, output - 1),
    open_status: 0,
    circle_config: null,
    fixed_time_config: null,
    ...SPECIAL[output],
  };
}

/** By device id; a controller without an entry has nothing set up. */
export function seedControllers({ seededAt }: Setting) {
  const deletedOutput = 19;
  const controller: Controller = {
    buttons: range(1, 18).map(button),
    groups: [
      { id: "E1", name: "喷灌", route_id_list: ["4", "5"] },
      { id: "E2", name: "备用" },
    ],
    log: range(1, 160).map((n) => ({
      id: `X${n}`,
      // The oldest entries are from before a button was deleted.
      route: n > 156 ? deletedOutput : inTurn([1, 3, 6, 2, 4, 8], Math.floor((n - 1) / 2)),
      status: inTurn([0, 1, 0, 1, 0, 1, 3, 2], n - 1),
      collect_time: seededAt - n * 47 * MINUTE,
    })),
    lastOutput: deletedOutput,
    faults: { refused: 16, silent: 17 },
  };
  return new Map([["D150001", controller]]);
}
