import type { DemoOptions } from "../../demo/demo";
import { startDemo } from "../../demo/server";
import { range } from "../../demo/world/lists";

const followedFarms = range(7, 31).map((n) => [`F${n}`, { farm_name: `共享农场${n}` }]);

/** Records as no farm has them, but as a server may send them: odd, equal, long and missing names, broken texts. */
const CHANGES = {
  F3: {
    farm_name: "长风里东侧果蔬粮油综合种植与休闲采摘基地",
    address: "北京市丰台区南苑街道长风里东侧一千二百米果蔬产业园北门",
  },
  F4: { image_url: "[oops" },
  ...Object.fromEntries(followedFarms),

  L102: { color: undefined },
  L103: { open_status: undefined },
  L107: { land_parcel_name: "南坡地" },
  L108: { land_parcel_name: "南坡地" },
  L109: { land_parcel_name: 'A/B地 &#1 "东"50%' },
  L110: { coordinates: "[[39.841,116.476],[39.841,116.477]]" },
  L111: { coordinates: "[[39.84," },

  D010004: { name: '棚&lat=1#2/"甲"50%' },
  D010007: { status: "maintain" },
  D010008: { config_status: 7, rssi: undefined },
  D010009: { name: "气象监测点" },
  D010010: { name: "气象监测点" },

  B7: { chart_config: "[oops" },

  // Exactly at a limit of 0, and without limits.
  WL2: { current_value: 0 },
  WL3: { current_value: 28.5, setting_max_value: null, setting_min_value: null },
};

/** The demo service with a world for tests: what a newcomer sees, and what only a test looks for. */
export const startTestDemo = (options?: DemoOptions) =>
  startDemo({ changes: CHANGES, unexplained: { dataTypes: [45], deviceTypes: [3] }, ...options });
