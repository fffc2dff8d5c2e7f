import type { StsRecord } from "@/records";
import type { AppState, CollectionFilter, CommonState, GuideTipFlags, TabName, ThemeConfig, ThemeMode } from "./state";

/** Every action type with its payload. */
interface Payloads {
  RESTORE: AppState;
  SIGN_IN: undefined;
  SIGN_OUT: undefined;
  SET_USERINFO: AppState["userInfo"];
  UPDATE_USERINFO: AppState["userInfo"];
  REMEMBER_USER_ACCOUNT: string;
  REMEMBER_USER_PASSWORD: string;
  TOGGLE_REMEMBER_USER_ACCOUNT: undefined;
  SET_COLLECT_DATA_TYPE: AppState["collectDataType"];
  SET_DEVICE_TYPE_MAP: AppState["deviceTypeMap"];
  SET_COMMON: CommonState;
  UPDATE_COMMON: Partial<CommonState>;
  RESET_COMMON: undefined;
  SAVE_ALIYUNOSS_STS: StsRecord | null;
  SET_NEW_MESSAGE_FLAG: boolean;
  UPDATE_MODAL_TIP_SHOWED_STATUS: Partial<GuideTipFlags>;
  SET_MAP_FILTER_TIP_SHOWED_FLAG: boolean;
  UPDATE_COLLECTION_FILTER: Partial<CollectionFilter>;
  SET_DEFAULT_FARM: AppState["defaultFarm"];
  UPDATE_DEFAULT_FARM: AppState["defaultFarm"];
  SET_THEME_MODE: ThemeMode;
  SAVE_THEME_CONFIG: ThemeConfig;
}

export type Action = { [Type in keyof Payloads]: { type: Type; payload: Payloads[Type] } }[keyof Payloads];

const creator =
  <Type extends keyof Payloads>(type: Type) =>
  (payload: Payloads[Type]) => ({ type, payload });

export const signIn = () => creator("SIGN_IN")(undefined);
export const signOut = () => creator("SIGN_OUT")(undefined);
export const setUserInfo = creator("SET_USERINFO");
export const updateUserInfo = creator("UPDATE_USERINFO");
export const resetUserInfo = () => setUserInfo({});

export const setUserAccountRemembered = creator("REMEMBER_USER_ACCOUNT");
export const toggleUserAccountRememberd = () => creator("TOGGLE_REMEMBER_USER_ACCOUNT")(undefined);

export const setCollectDataType = creator("SET_COLLECT_DATA_TYPE");
export const setDeviceTypeMap = creator("SET_DEVICE_TYPE_MAP");

export const setCommon = creator("SET_COMMON");
export const updateCommon = creator("UPDATE_COMMON");
export const resetCommon = () => creator("RESET_COMMON")(undefined);
export const setInitTab = (initTabKey: TabName) => updateCommon({ initTabKey });
export const setStorageCredentials = creator("SAVE_ALIYUNOSS_STS");
export const setMessageFlag = creator("SET_NEW_MESSAGE_FLAG");
export const updateGuideTips = creator("UPDATE_MODAL_TIP_SHOWED_STATUS");
export const setMapFilterTipShowed = creator("SET_MAP_FILTER_TIP_SHOWED_FLAG");
export const updateCollectionFilter = creator("UPDATE_COLLECTION_FILTER");

export const setDefaultFarm = creator("SET_DEFAULT_FARM");
export const updateDefaultFarm = creator("UPDATE_DEFAULT_FARM");

export const setThemeType = creator("SET_THEME_MODE");
export const saveThemeConfig = creator("SAVE_THEME_CONFIG");
