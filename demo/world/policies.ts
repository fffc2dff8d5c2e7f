import { inTurn, range, tableOf } from "./lists";
import { regionsUnder } from "./regions";
import type { Setting } from "./setting";
import { MAIN_USER } from "./users";

interface Policy {
  id: string;
  title: string;
  come_from: string;
  province_code: string;
  read_amount: number;
  published_at: number;
}

export const PROVINCES = regionsUnder(1, "").map(({ region_id, region_name }) => ({
  level: "province",
  regionId: region_id,
  regionName: region_name,
}));

const SUBJECTS = [
  "关于做好耕地地力保护补贴发放工作的通知",
  "农机购置与应用补贴实施方案",
  "关于加快推进高标准农田建设、提升粮食综合生产能力的若干措施",
  "设施农业贷款贴息申报指南",
  "关于开展家庭农场示范创建的通知",
  "农作物病虫害绿色防控工作方案",
  "关于扩大特色农产品保险覆盖面的意见",
];
const OFFICES = ["农业农村厅", "财政厅", "乡村振兴局"];

/** Q1 is the newest; every third one comes from the first province. All of them are made up. */
export function seedPolicies(world: Setting): Map<string, Policy> {
  const policies = range(1, 120).map((n): Policy => {
    const { regionId, regionName } = inTurn(PROVINCES, n % 3 === 1 ? 0 : n);
    return {
      id: `Q${n}`,
      title: regionName + inTurn(SUBJECTS, n - 1),
      come_from: regionName + inTurn(OFFICES, n >> 1),
      province_code: regionId,
      read_amount: Math.floor(world.chance("policy", n) * 3000),
      published_at: world.day(2 - 2 * n),
    };
  });
  return tableOf(policies, (policy) => policy.id);
}

/** The ids of the subscribed provinces, by user. */
export const seedPolicySubscriptions = (): Map<string, string[]> => new Map([[MAIN_USER, ["11", "12"]]]);
