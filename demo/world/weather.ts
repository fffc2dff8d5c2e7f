import type { World } from ".";
import type { Farm } from "./farms";
import { inTurn, range, round } from "./lists";
import { hash } from "./random";
import { dailyWave, drift } from "./samples";
import { daylight, outdoors, yearlyWave } from "./season";
import { DAY, dateText, HOUR, startOfDay, timeText, zoneOffset } from "./time";

const SKIES = [
  { cloudUpTo: 35, cond_code: "100", cond_txt: "晴" },
  { cloudUpTo: 65, cond_code: "101", cond_txt: "多云" },
  { cloudUpTo: 78, cond_code: "104", cond_txt: "阴" },
];
const RAIN = { cond_code: "305", cond_txt: "小雨" };
const SNOW = { cond_code: "400", cond_txt: "小雪" };
const WINDS = ["北风", "东北风", "东风", "东南风", "南风", "西南风", "西风", "西北风"];

/** The weather at a farm, in texts as the feed gives them. */
export function weatherAt(world: World, farm: Farm, moment: number) {
  const key = hash(`${world.options.seed}|${farm.id}`);
  const local = moment + zoneOffset(moment);
  const wave = dailyWave(local);
  const warmth = round(outdoors(farm.gpsy, local) + 4 * wave + 2 * drift(key, moment / DAY));
  const cloud = round(50 + 48 * drift(key + 1, moment / (9 * HOUR)));
  const sky = SKIES.find(({ cloudUpTo }) => cloud <= cloudUpTo);
  const { cond_code, cond_txt } = sky ?? (warmth > 0 ? RAIN : SNOW);
  const degrees = round(180 + 170 * drift(key + 2, moment / DAY));
  const speed = round(11 + 8 * drift(key + 3, moment / (6 * HOUR)));
  return {
    cond_code,
    cond_txt,
    tmp: String(warmth),
    wind_deg: String(degrees),
    wind_dir: inTurn(WINDS, round(degrees / 45)),
    wind_spd: String(speed),
    wind_sc: String(Math.ceil(speed / 6.5)),
    hum: String(round(45 + cloud / 3 - 14 * wave)),
    pres: String(round(1018 - cloud / 10)),
    pcpn: (sky ? 0 : (cloud - 76) / 10).toFixed(1),
    pop: String(Math.max(0, round(cloud * 1.5 - 55))),
    cloud: String(cloud),
    vis: String(round(25 - cloud / 6)),
  };
}

/** Eight forecasts, three hours apart. */
export function hourlyForecast(world: World, farm: Farm, now: number) {
  return range(0, 7).map((index) => {
    const moment = now - (now % HOUR) + (1 + 3 * index) * HOUR;
    return { time: timeText(moment).slice(0, 16), ...weatherAt(world, farm, moment) };
  });
}

/** Today and the six days after it. */
export function dailyForecast(world: World, farm: Farm, now: number) {
  return range(0, 6).map((index) => {
    const day = startOfDay(now, index);
    const clock = (hours: number) => timeText(day + hours * HOUR).slice(11, 16);
    const local = day + zoneOffset(day);
    const sun = daylight(farm.gpsy, local);
    const temperatures = range(0, 24).map((hour) => Number(weatherAt(world, farm, day + hour * HOUR).tmp));
    const { cond_code, cond_txt, tmp: _, cloud, ...noon } = weatherAt(world, farm, day + 12 * HOUR);
    const night = weatherAt(world, farm, day + 22 * HOUR);
    const moonrise = ((day / DAY) * 0.83) % 24;
    return {
      ...noon,
      date: dateText(day),
      sr: clock(sun.rise),
      ss: clock(sun.set),
      mr: clock(moonrise),
      ms: clock(moonrise + 12.4),
      tmp_max: String(Math.max(...temperatures)),
      tmp_min: String(Math.min(...temperatures)),
      cond_code_d: cond_code,
      cond_txt_d: cond_txt,
      cond_code_n: night.cond_code,
      cond_txt_n: night.cond_txt,
      uv_index: String(round((5 + 4 * yearlyWave(local)) * (1 - Number(cloud) / 130))),
    };
  });
}
