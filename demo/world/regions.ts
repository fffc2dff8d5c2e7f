import { distance, type Point } from "./geo";

/** A county with one of its towns. The first 2 and 4 digits of its id are the ids of its province and city. */
interface County extends Point {
  region_id: string;
  province_name: string;
  city_name: string;
  county_name: string;
  town_name: string;
}

const ROWS: [id: string, province: string, city: string, county: string, town: string, lon: number, lat: number][] = [
  ["110105", "北京市", "北京市", "朝阳区", "小红门乡", 116.47, 39.84],
  ["110106", "北京市", "北京市", "丰台区", "南苑街道", 116.39, 39.8],
  ["110112", "北京市", "北京市", "通州区", "马驹桥镇", 116.58, 39.77],
  ["110114", "北京市", "北京市", "昌平区", "兴寿镇", 116.41, 40.22],
  ["110115", "北京市", "北京市", "大兴区", "庞各庄镇", 116.31, 39.62],
  ["120114", "天津市", "天津市", "武清区", "大良镇", 117.08, 39.55],
  ["130123", "河北省", "石家庄市", "正定县", "新安镇", 114.6, 38.23],
  ["130681", "河北省", "保定市", "涿州市", "松林店镇", 115.92, 39.42],
  ["140121", "山西省", "太原市", "清徐县", "徐沟镇", 112.5, 37.56],
  ["150121", "内蒙古自治区", "呼和浩特市", "土默特左旗", "毕克齐镇", 111.28, 40.72],
  ["210181", "辽宁省", "沈阳市", "新民市", "大民屯镇", 122.93, 41.87],
  ["220122", "吉林省", "长春市", "农安县", "合隆镇", 125.18, 44.08],
  ["230184", "黑龙江省", "哈尔滨市", "五常市", "安家镇", 127.1, 45.03],
  ["310151", "上海市", "上海市", "崇明区", "竖新镇", 121.6, 31.59],
  ["320117", "江苏省", "南京市", "溧水区", "白马镇", 119.18, 31.58],
  ["330110", "浙江省", "杭州市", "余杭区", "径山镇", 119.86, 30.38],
  ["340121", "安徽省", "合肥市", "长丰县", "水湖镇", 117.16, 32.47],
  ["350121", "福建省", "福州市", "闽侯县", "白沙镇", 119.07, 26.21],
  ["360121", "江西省", "南昌市", "南昌县", "蒋巷镇", 116.02, 28.76],
  ["370115", "山东省", "济南市", "济阳区", "曲堤街道", 117.27, 37.08],
  ["370783", "山东省", "潍坊市", "寿光市", "稻田镇", 118.9, 36.83],
  ["410122", "河南省", "郑州市", "中牟县", "官渡镇", 114.12, 34.73],
  ["420117", "湖北省", "武汉市", "新洲区", "双柳街道", 114.65, 30.6],
  ["430121", "湖南省", "长沙市", "长沙县", "春华镇", 113.27, 28.3],
  ["440117", "广东省", "广州市", "从化区", "吕田镇", 113.95, 23.81],
  ["450110", "广西壮族自治区", "南宁市", "武鸣区", "双桥镇", 108.3, 23.09],
  ["460107", "海南省", "海口市", "琼山区", "三门坡镇", 110.56, 19.72],
  ["500152", "重庆市", "重庆市", "潼南区", "太安镇", 105.8, 30.11],
  ["510182", "四川省", "成都市", "彭州市", "濛阳街道", 104.08, 30.96],
  ["520123", "贵州省", "贵阳市", "修文县", "谷堡镇", 106.5, 26.84],
  ["530114", "云南省", "昆明市", "呈贡区", "斗南街道", 102.8, 24.9],
  ["530115", "云南省", "昆明市", "晋宁区", "晋城街道", 102.75, 24.71],
  ["530402", "云南省", "玉溪市", "红塔区", "研和街道", 102.51, 24.24],
  ["540124", "西藏自治区", "拉萨市", "曲水县", "才纳乡", 90.98, 29.44],
  ["610124", "陕西省", "西安市", "周至县", "楼观镇", 108.32, 34.08],
  ["620123", "甘肃省", "兰州市", "榆中县", "定远镇", 104.01, 35.96],
  ["630121", "青海省", "西宁市", "大通县", "长宁镇", 101.75, 36.81],
  ["640122", "宁夏回族自治区", "银川市", "贺兰县", "常信乡", 106.35, 38.63],
  ["650121", "新疆维吾尔自治区", "乌鲁木齐市", "乌鲁木齐县", "永丰镇", 87.32, 43.58],
  ["710101", "台湾省", "台北市", "北投区", "关渡里", 121.48, 25.12],
  ["810101", "香港特别行政区", "新界", "元朗区", "锦田乡", 114.06, 22.44],
  ["820101", "澳门特别行政区", "离岛", "路环", "黑沙村", 113.57, 22.12],
];

export const COUNTIES = ROWS.map(
  ([region_id, province_name, city_name, county_name, town_name, lon, lat]): County => ({
    region_id,
    province_name,
    city_name,
    county_name,
    town_name,
    lon,
    lat,
  }),
);

export const countyOf = (regionId: string | null) => COUNTIES.find((county) => county.region_id === regionId);

export const nearestCounty = (point: Point) =>
  COUNTIES.reduce((best, county) => (distance(county, point) < distance(best, point) ? county : best));

/** Whether a county lies in a province, city or county; an empty region id stands for everywhere. */
export const liesIn = (countyId: string | null, regionId: string | null) => (countyId ?? "").startsWith(regionId ?? "");

/** A county's full address; a city that is its own province is named once. */
export const addressOf = ({ province_name, city_name, county_name, town_name }: County) =>
  [...new Set([province_name, city_name, county_name, town_name])].join("");

const NAME_FIELDS = ["province_name", "city_name", "county_name"] as const;

/** The provinces (level 1), or the cities (2) or counties (3) under a parent. */
export function regionsUnder(level: number, parentId: string) {
  const field = NAME_FIELDS[level - 1];
  if (!field) return [];
  const inside = COUNTIES.filter((county) => liesIn(county.region_id, parentId));
  const names = new Map(inside.map((county) => [county.region_id.slice(0, level * 2), county[field]]));
  return [...names].map(([region_id, region_name]) => ({ region_id, region_name }));
}
