// What grows in the open at which time of the year. What stands under glass is planted in every month.
import { inTurn } from "./lists";
import { startOfDay, startOfMonth } from "./time";

const [MAY, OCTOBER] = [4, 9];

/** All is sown in the two weeks before the season begins. */
const SUMMER = { begins: MAY, crops: ["玉米", "西瓜", "大豆"], days: 140 };
const WINTER = { begins: OCTOBER, crops: ["小麦", "油菜"], days: 250 };
/** Vines are planted in spring as well as in autumn, and no other crop takes turns with them. */
const VINES = "葡萄";

export const isFieldCrop = (name: string) => [...SUMMER.crops, ...WINTER.crops, VINES].includes(name);

/** What a field carries at a moment: its own crop or, out of that one's season, another. `n` tells fields apart. */
export function fieldCrop(own: string, n: number, moment: number) {
  const month = new Date(moment * 1000).getMonth();
  const { begins, crops, days } = month >= MAY && month < OCTOBER ? SUMMER : WINTER;
  const sown = startOfDay(startOfMonth(moment, -((month - begins + 12) % 12)), -(n % 14));
  return {
    brand_name: own === VINES || crops.includes(own) ? own : inTurn(crops, n),
    planting_time: sown,
    harvest_time: startOfDay(sown, days),
  };
}
