import type { WithDevices } from "./devices";
import { tableOf } from "./lists";
import { dateText } from "./time";
import { MAIN_USER } from "./users";

export interface GrowthReport {
  id: string;
  user_id: string;
  name: string;
  start_time: string;
  /** Empty for "until today". */
  end_time: string;
  data_cycle_date_items: { name: string; color: string; day_range: number }[];
  data_cycle_devices: { device_id: string; device_type: number; device_name: string | null }[];
}

export function seedGrowthReports(world: WithDevices) {
  const report: GrowthReport = {
    id: "A1",
    user_id: MAIN_USER,
    name: "示范棚番茄",
    start_time: dateText(world.day(-74)),
    end_time: "",
    data_cycle_date_items: [
      { name: "苗期", color: "#6BBF59", day_range: 20 },
      { name: "开花期", color: "#F5B83D", day_range: 25 },
      { name: "结果期", color: "#F08A5D", day_range: 40 },
    ],
    data_cycle_devices: ["D010001", "D050001", "D110001", "D140001"].map((id) => {
      const { device_id, device_type, name } = world.device(id);
      return { device_id, device_type, device_name: name };
    }),
  };
  return tableOf([report], ({ id }) => id);
}
