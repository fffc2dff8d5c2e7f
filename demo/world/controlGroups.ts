import { inTurn, range, tableOf, userIds } from "./lists";
import type { Setting } from "./setting";
import { DAY } from "./time";
import { MAIN_USER } from "./users";

/** Powered nodes that are switched from one page. */
export interface ControlGroup {
  id: string;
  group_name: string;
  owner_id: string;
  create_at: number;
  authorised: string[];
  /** For those who were not authorised from the group's beginning. */
  authorised_at?: Record<string, number>;
  device_ids: string[];
  /** Its row in the list has no `device_count`. */
  uncounted?: boolean;
}

const SPECIAL: Partial<ControlGroup>[] = [
  { group_name: "东棚灌溉", device_ids: ["D060051", "D060052", "D060053"], authorised: ["2", ...userIds(10, 60)] },
  { group_name: "西棚补光" },
  { group_name: "泵房", device_ids: ["D060054", "D060055", "D060056"], authorised: userIds(10, 14) },
  { group_name: "育苗棚通风", device_ids: ["D060057", "D060058"], authorised: userIds(10, 15) },
  { group_name: "备用", uncounted: true },
];

export function seedControlGroups(world: Setting) {
  const groups = range(1, 56).map(
    (n): ControlGroup => ({
      id: `G${n}`,
      group_name: `${n}号棚${inTurn(["滴灌", "风机", "卷帘"], n)}`,
      owner_id: MAIN_USER,
      create_at: world.seededAt - n * DAY,
      authorised: [],
      device_ids: n > SPECIAL.length ? [inTurn(["D060059", "D060060"], n)] : [],
      // Copied, or a removed member would also be missing in the next world.
      ...structuredClone(SPECIAL[n - 1]),
    }),
  );
  return tableOf(groups, (group) => group.id);
}
