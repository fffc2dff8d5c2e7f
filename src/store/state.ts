import type { DataTypeRecord, DeviceTypeRecord, FarmRecord, StsRecord, UserInfoRecord } from "@/records";

export type ThemeMode = "light" | "dark";
/** 0 follows the system, 1 is dark, 2 is light. */
export type ThemeConfig = 0 | 1 | 2;
export type TabName = "TabHome" | "Discovery" | "TabDevice" | "Tools" | "HardwareTest";
export type GuideTipFlags = Record<`tip${1 | 2 | 3 | 4 | 5}Showed`, boolean>;

interface Remembered {
  remembered: boolean;
  value?: string | null;
}

export interface CommonState {
  hasSignedIn: boolean;
  /** Lives in memory only. */
  aliyunSTS: StsRecord | null;
  hasNewMessage: boolean;
  modalTipShowedStatus: GuideTipFlags;
  mapFilterTipShowed: boolean;
  tabHomeTipShowed: boolean;
  initTabKey: TabName;
}

export interface CollectionFilter {
  type: { mainTypeIndex: number; subTypeIndex: number; deviceType: number; title: string };
  region: { id: string; title: string };
  category: { checkedList: number[]; title: string };
  sort: { checked: number; title: string };
}

/** The little that outlives a screen. */
export interface AppState {
  /** Empty while signed out; closing screens and open overlays are still rendered then. */
  userInfo: Partial<UserInfoRecord>;
  accountRemember: { account: Remembered; password: Remembered };
  collectDataType: Record<string, DataTypeRecord>;
  deviceTypeMap: Record<string, DeviceTypeRecord>;
  common: CommonState;
  collectionFilter: CollectionFilter;
  /** The current farm; empty when there is none. */
  defaultFarm: Partial<FarmRecord>;
  theme: { mode: ThemeMode; userConfig: ThemeConfig };
}

export const initialState: AppState = {
  userInfo: {},
  accountRemember: { account: { remembered: false, value: null }, password: { remembered: false, value: null } },
  collectDataType: {},
  deviceTypeMap: {},
  common: {
    hasSignedIn: false,
    aliyunSTS: null,
    hasNewMessage: false,
    modalTipShowedStatus: {
      tip1Showed: false,
      tip2Showed: false,
      tip3Showed: false,
      tip4Showed: false,
      tip5Showed: false,
    },
    mapFilterTipShowed: false,
    tabHomeTipShowed: false,
    initTabKey: "Discovery",
  },
  collectionFilter: {
    type: { mainTypeIndex: 1, subTypeIndex: 0, deviceType: -1, title: "农场" },
    region: { id: "", title: "区域" },
    category: { checkedList: [1, -1], title: "筛选" },
    sort: { checked: -1, title: "排序" },
  },
  defaultFarm: {},
  theme: { mode: "light", userConfig: 0 },
};
