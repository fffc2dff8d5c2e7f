import { MU } from "./dictionaries";
import { moved, type Point } from "./geo";
import { inTurn, range, round, tableOf, userIds } from "./lists";
import { addressOf, COUNTIES, nearestCounty } from "./regions";
import type { Setting } from "./setting";
import { DAY } from "./time";
import { MAIN_USER, NEIGHBOUR, phoneOf } from "./users";

export interface Farm {
  id: string;
  farm_name: string;
  owner_id: string;
  /** The ids of the staff. */
  authorised: string[];
  followers: string[];
  liked_by: string[];
  address: string;
  /** The county, by its six-digit area code. */
  region_id: string;
  /** Longitude and latitude in WGS-84. */
  gpsx: number;
  gpsy: number;
  area: number;
  unit_id: string;
  audit_status: number;
  share: number;
  /** One address, or a JSON text of several. */
  image_url?: string;
  /** A JSON text of picture addresses. */
  certificate?: string;
  video_url?: string;
  farm_desc?: string;
  principal_name?: string;
  principal_phone?: string;
  /** Whether the weather feed covers it. */
  has_weather: boolean;
  create_at: number;
}

/** The world, as far as its farms. */
export interface WithFarms extends Setting {
  farm(id: string): Farm;
}

export const pointOfFarm = ({ gpsx, gpsy }: Farm): Point => ({ lat: gpsy, lon: gpsx });

/** Where F1 lies and the maps begin. */
export const HOME: Point = { lat: 39.84, lon: 116.47 };

/** A point within 200 km of F1, for the crowds of the large world. */
export const nearHome = (world: Setting, id: string) =>
  moved(HOME, (world.chance(id, "x") - 0.5) * 280_000, (world.chance(id, "y") - 0.5) * 280_000);

/** A farm as it is right after its owner made it. */
export function newFarm(id: string, owner_id: string, fields: Partial<Farm>): Farm {
  return {
    id,
    owner_id,
    farm_name: "",
    authorised: [],
    followers: [],
    liked_by: [],
    address: "",
    region_id: "110105",
    gpsx: HOME.lon,
    gpsy: HOME.lat,
    area: 0,
    unit_id: MU,
    audit_status: 0,
    share: 0,
    has_weather: true,
    create_at: 0,
    ...fields,
  };
}

function mainUsersFarms(world: Setting) {
  const pictures = (...names: string[]) => JSON.stringify(names.map((name) => world.media(`${name}.jpg`)));
  const principal = { principal_name: "何小禾", principal_phone: phoneOf(1) };
  return [
    newFarm("F1", MAIN_USER, {
      ...principal,
      farm_name: "青禾示范农场",
      authorised: ["2", "5", "7", "10", "11", "12", "13"],
      followers: userIds(14, 58),
      liked_by: userIds(14, 45),
      address: "北京市朝阳区小红门乡青禾路8号",
      area: 620,
      audit_status: 2,
      image_url: pictures("farm-F1", "farm-F1b"),
      certificate: pictures("certificate-1", "certificate-2"),
      video_url: world.media("farm-F1.mp4"),
      farm_desc: "以设施番茄、草莓和露地蔬菜为主，水肥一体化灌溉，田间数据全程记录。春秋两季开放采摘。",
    }),
    newFarm("F2", MAIN_USER, {
      farm_name: "河湾新农场",
      address: "北京市通州区马驹桥镇河湾村",
      region_id: "110112",
      gpsx: 116.58,
      gpsy: 39.77,
      area: 36,
      image_url: "[]",
      has_weather: false,
    }),
    newFarm("F3", MAIN_USER, {
      ...principal,
      farm_name: "长风里采摘园",
      address: "北京市丰台区南苑街道长风里16号",
      region_id: "110106",
      gpsx: 116.39,
      gpsy: 39.8,
      area: 48,
      audit_status: 1,
    }),
    newFarm("F4", MAIN_USER, {
      ...principal,
      farm_name: "北坡农场",
      address: "北京市昌平区兴寿镇北坡村",
      region_id: "110114",
      gpsx: 116.41,
      gpsy: 40.22,
      area: 150,
      audit_status: 3,
      image_url: pictures("farm-F4"),
    }),
  ];
}

const PLACES =
  `白杨 柳溪 石桥 望山 槐湾 红土坡 双井 长岭 青石 月牙湾 竹园 杏花 沙河 金穗 云台 梨树沟 南湖 稻香 枫林 清泉
  桃源 东岭 麦浪 芦花 松坡`.split(/\s+/);

function publicFarm(world: Setting, n: number, fields: Partial<Farm>) {
  return newFarm(`F${n}`, NEIGHBOUR, {
    farm_name: `${inTurn(PLACES, n - 7)}农场`,
    area: 40 + ((n * 37) % 400),
    audit_status: 2,
    share: 1,
    image_url: world.media(`farm-F${n}.jpg`),
    farm_desc: "应季种植，欢迎农友交流参观。",
    principal_name: "云朵",
    principal_phone: phoneOf(8),
    ...fields,
  });
}

function placedAt(point: Point): Partial<Farm> {
  const county = nearestCounty(point);
  return {
    gpsx: round(point.lon, 6),
    gpsy: round(point.lat, 6),
    region_id: county.region_id,
    address: addressOf(county),
  };
}

function followedFarm(world: Setting, n: number) {
  const county = inTurn(COUNTIES, n - 3);
  const point = moved(county, world.chance("F", n, "x") * 2000, world.chance("F", n, "y") * 2000);
  return publicFarm(world, n, { ...placedAt(point), owner_id: n % 5 ? NEIGHBOUR : "12", followers: [MAIN_USER] });
}

export function seedFarms(world: Setting): Map<string, Farm> {
  const farms = [
    // Stands first, so that a sign-in has to look further for the user's own farm.
    publicFarm(world, 5, {
      farm_name: "溪口农场",
      authorised: [MAIN_USER, "2"],
      address: "云南省昆明市晋宁区晋城街道溪口村",
      region_id: "530115",
      gpsx: 102.75,
      gpsy: 24.71,
    }),
    ...mainUsersFarms(world),
    publicFarm(world, 6, {
      farm_name: "云岭示范农场",
      followers: userIds(14, 25),
      liked_by: userIds(14, 31),
      address: "云南省昆明市呈贡区斗南街道云岭路16号",
      region_id: "530114",
      gpsx: 102.8,
      gpsy: 24.9,
      farm_desc: "高原鲜切花与蓝莓基地，四季有花，五月起可采摘。",
    }),
    ...range(7, 31).map((n) => followedFarm(world, n)),
    ...range(1001, world.large ? 3500 : 0).map((n) => publicFarm(world, n, placedAt(nearHome(world, `F${n}`)))),
  ];
  for (const farm of farms) farm.create_at = world.day(-600) + (Number(farm.id.slice(1)) % 50) * 9 * DAY;
  return tableOf(farms, (farm) => farm.id);
}
