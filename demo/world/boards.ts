import type { WithDevices } from "./devices";
import { range, tableOf } from "./lists";
import { MAIN_USER } from "./users";

export interface Board {
  id: string;
  farm_id: string;
  creator_id: string;
  name: string;
  remark?: string;
  /** The JSON text of the charts, kept as the app sent it. */
  chart_config: string;
}

const LATEST_DATA = 4;
const STATISTICS = 5;

const farmCharts = (types: number[], seqs = range(0, types.length)) =>
  JSON.stringify(types.map((type, index) => ({ type, config: {}, seq: seqs[index] })));

/** For each device its latest data, then its statistics of a week, a month or a year in turn. */
function deviceCharts(world: WithDevices, ids: string[]) {
  const charts = ids.flatMap((id, index) => {
    const { device_id, device_type, name } = world.device(id);
    const config = { device_id, device_type, device_name: name };
    return [
      { type: LATEST_DATA, config },
      { type: STATISTICS, config: { ...config, period: index % 3 } },
    ];
  });
  return JSON.stringify(charts.map((chart, seq) => ({ ...chart, seq })));
}

export function seedBoards(world: WithDevices): Map<string, Board> {
  const devices = deviceCharts(world, ["D060001", "D010001", "D110001", "D140001", "D020001"]);
  const boards = [
    { farm_id: "F1", name: "综合", remark: "任务、排产和天气", chart_config: farmCharts([3, 8, 1, 0], [0, 5, 2, 9]) },
    { farm_id: "F1", name: "设备", remark: "重点设备的数据", chart_config: devices },
    { farm_id: "F1", name: "统计", remark: "经营情况", chart_config: farmCharts([6, 7, ...range(9, 17)]) },
    { farm_id: "F1", name: "天气", creator_id: "2", chart_config: farmCharts([1, 2, 3]) },
    { farm_id: "F3", name: "日常", remark: "每天都看的", chart_config: farmCharts([0, 1, 2]) },
    { farm_id: "F4", name: "北坡概况", remark: "任务和天气", chart_config: farmCharts([0, 1, 3]) },
    { farm_id: "F4", name: "旧看板", remark: "早先建的", chart_config: farmCharts([12, 13]) },
  ];
  return tableOf(
    boards.map((board, index) => ({ id: `B${index + 1}`, creator_id: MAIN_USER, ...board })),
    (board) => board.id,
  );
}
