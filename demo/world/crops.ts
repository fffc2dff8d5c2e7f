import { tableOf } from "./lists";
import type { Setting } from "./setting";

/** A crop product: something that a farm grows and sells. */
export interface Crop {
  id: string;
  farm_id: string;
  brand_name: string;
  /** Addresses joined by commas. */
  brand_pictures: string;
  brand_desc?: string;
  price?: number;
  price_unit?: string;
  crop_sub_classify_id?: string;
  land_ids: string[];
}

const FRUITS = "苹果 芒果 火龙果 百香果 无花果 人参果 奇异果 牛油果 圣女果 罗汉果 蛇果 沙果".split(" ");
const STRAINS = ["", "早熟", "中熟", "晚熟", "高山", "矮化", "红皮", "黄皮", "脆甜", "迷你"];

const CLASSES: [main: string, title: string, names: string[]][] = [
  ["蔬菜", "茄瓜类", ["番茄", "黄瓜", "甜椒"]],
  ["蔬菜", "叶菜类", ["生菜", "油菜"]],
  ["水果", "瓜莓类", ["草莓", "葡萄", "西瓜", "蓝莓"]],
  ["粮食", "谷类", ["玉米", "小麦", "水稻"]],
  ["油料", "豆类", ["大豆"]],
  ["水果", "鲜果类", FRUITS.flatMap((fruit) => STRAINS.map((strain) => strain + fruit))],
];

/** The catalogue of sub-types. */
export const CROP_TYPES = CLASSES.flatMap(([main, title, names]) =>
  names.map((crop_name) => ({
    crop_name,
    crop_main_classify_id: `CM${CLASSES.findIndex(([name]) => name === main) + 1}`,
    crop_main_classify_name: main,
    crop_main_title_classify_name: title,
  })),
).map((type, index) => ({ id: `CS${index + 1}`, ...type }));

const cropTypeNamed = (name: string) => CROP_TYPES.find(({ crop_name }) => crop_name === name);
export const typeOfCrop = (crop: Partial<Crop>) => CROP_TYPES.find(({ id }) => id === crop.crop_sub_classify_id);

export const HOT_CROP_TYPES = "番茄 草莓 黄瓜 水稻 小麦 玉米 葡萄 苹果".split(" ").map(cropTypeNamed);

const RANGE = "番茄 草莓 黄瓜 甜椒 生菜 玉米 小麦 葡萄 西瓜 大豆 油菜 苹果 农家礼盒".split(" ");
const GROWN: Record<string, string[]> = { F1: RANGE, F4: RANGE, F6: ["蓝莓", "草莓", "生菜"] };

const SPECIAL: Record<string, Partial<Crop>> = {
  甜椒: { price: undefined, price_unit: undefined },
  生菜: { brand_pictures: "" },
};

function crop(world: Setting, farm_id: string, brand_name: string, n: number): Crop {
  const id = `R${farm_id.slice(1)}${String(n).padStart(2, "0")}`;
  return {
    id,
    farm_id,
    brand_name,
    brand_pictures: [world.media(`crop-${id}.jpg`), world.media(`crop-${id}b.jpg`)].join(),
    brand_desc: `当季${brand_name}，现采现发。`,
    price: 4 + ((n * 9) % 20) / 2,
    price_unit: n % 3 ? "千克" : "斤",
    crop_sub_classify_id: cropTypeNamed(brand_name)?.id,
    land_ids: n <= 3 ? [`L${farm_id.slice(1)}01`] : [],
    ...SPECIAL[brand_name],
  };
}

export function seedCrops(world: Setting): Map<string, Crop> {
  const crops = Object.entries(GROWN).flatMap(([farm_id, names]) =>
    names.map((name, index) => crop(world, farm_id, name, index + 1)),
  );
  return tableOf(crops, ({ id }) => id);
}

export const cropsOf = (world: { crops: Map<string, Crop> }, farmId: string) =>
  [...world.crops.values()].filter(({ farm_id }) => farm_id === farmId);
