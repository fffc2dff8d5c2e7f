// The stored filter holds positions in these lists; -1 is no choice.
import { Constants, compareTexts } from "@/common";
import type { DeviceTypeRecord } from "@/records";
import type { CollectionFilter } from "@/store";

export const ANY = -1;
export const DEVICES = 0;
export const FARMS = 1;

export const RELATIONS = [
  { title: "我的", owner: 1 },
  { title: "关注的", owner: 0 },
  { title: "授权的", owner: 2 },
];

export const STATUSES = [
  { title: "在线", status: 1 },
  { title: "离线", status: 0 },
  { title: "未使用", status: 2 },
];

export const SORTS = [
  { title: "时间顺序", order_file: 0, order_direct: 0 },
  { title: "时间倒序", order_file: 0, order_direct: 1 },
  { title: "名称顺序", order_file: 1, order_direct: 0 },
  { title: "名称倒序", order_file: 1, order_direct: 1 },
];

export const listsDevices = ({ type }: CollectionFilter) => type.mainTypeIndex === DEVICES;

/** "全部", then the types by the character codes of their names. */
export function deviceTypesOf(dictionary: Record<string, DeviceTypeRecord>): DeviceTypeRecord[] {
  const types = Object.values(dictionary)
    .filter(({ device_type }) => device_type !== Constants.SOILD)
    .sort((a, b) => compareTexts(a.device_name, b.device_name));
  return [{ device_type: ANY, device_name: "全部" }, ...types];
}

/** The filter in the server's words and order; what is not chosen is sent empty. */
export function conditionOf(filter: CollectionFilter) {
  const [relation = ANY, status = ANY] = filter.category.checkedList;
  const { order_file = "", order_direct = "" } = SORTS[filter.sort.checked] ?? {};
  const scope = { region_id: filter.region.id, owner: RELATIONS[relation]?.owner ?? "" };
  if (!listsDevices(filter)) return { ...scope, order_file, order_direct };

  const { deviceType } = filter.type;
  const kind = { status: STATUSES[status]?.status ?? "", device_type: deviceType === ANY ? "" : deviceType };
  return { ...scope, ...kind, order_file, order_direct, include_is_set_warn: 1 };
}

/** What each panel is given. */
export interface PanelProps {
  filter: CollectionFilter;
  /** Stores the changed entries and closes the panel. */
  onApply: (change: Partial<CollectionFilter>) => void;
}
