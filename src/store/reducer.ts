import type { Action } from "./actions";
import { type AppState, initialState } from "./state";

const FARM_TEXTS = ["farm_name", "address"];

/** Leaves out a record or list in the place of a text: it cannot be rendered, and would be back at every start. */
function drawable(farm: AppState["defaultFarm"]): AppState["defaultFarm"] {
  const isSound = ([field, value]: [string, unknown]) => !(FARM_TEXTS.includes(field) && value instanceof Object);
  return Object.fromEntries(Object.entries(farm).filter(isSound));
}

export function reducer(state: AppState = initialState, { type, payload }: Action): AppState {
  const overlay = <Slice extends keyof AppState>(slice: Slice, fields: Partial<AppState[Slice]>): AppState => ({
    ...state,
    [slice]: { ...state[slice], ...fields },
  });

  switch (type) {
    case "RESTORE":
      return { ...payload, defaultFarm: drawable(payload.defaultFarm) };
    case "SIGN_IN":
      return overlay("common", { hasSignedIn: true });
    case "SIGN_OUT":
      // The storage credentials open one user's folder: they leave with that user.
      return { ...overlay("common", { hasSignedIn: false, aliyunSTS: null }), userInfo: {}, defaultFarm: {} };
    case "SET_USERINFO":
      return { ...state, userInfo: { ...payload } };
    case "UPDATE_USERINFO":
      return overlay("userInfo", payload);
    case "REMEMBER_USER_ACCOUNT":
      return overlay("accountRemember", { account: { remembered: true, value: payload } });
    case "REMEMBER_USER_PASSWORD":
      // In memory only: `serialize` leaves it out.
      return overlay("accountRemember", { password: { remembered: true, value: payload } });
    case "TOGGLE_REMEMBER_USER_ACCOUNT":
      return overlay("accountRemember", { account: { remembered: !state.accountRemember.account.remembered } });
    case "SET_COLLECT_DATA_TYPE":
      return { ...state, collectDataType: payload };
    case "SET_DEVICE_TYPE_MAP":
      return { ...state, deviceTypeMap: payload };
    case "SET_COMMON":
      return { ...state, common: { ...payload } };
    case "UPDATE_COMMON":
      return overlay("common", payload);
    case "RESET_COMMON":
      return { ...state, common: { ...initialState.common } };
    case "SAVE_ALIYUNOSS_STS":
      return overlay("common", { aliyunSTS: payload });
    case "SET_NEW_MESSAGE_FLAG":
      return overlay("common", { hasNewMessage: payload });
    case "UPDATE_MODAL_TIP_SHOWED_STATUS":
      return overlay("common", { modalTipShowedStatus: { ...state.common.modalTipShowedStatus, ...payload } });
    case "SET_MAP_FILTER_TIP_SHOWED_FLAG":
      return overlay("common", { mapFilterTipShowed: payload });
    case "UPDATE_COLLECTION_FILTER":
      return overlay("collectionFilter", payload);
    case "SET_DEFAULT_FARM":
      return { ...state, defaultFarm: drawable(payload) };
    case "UPDATE_DEFAULT_FARM":
      return overlay("defaultFarm", drawable(payload));
    case "SET_THEME_MODE":
      return overlay("theme", { mode: payload });
    case "SAVE_THEME_CONFIG":
      return overlay("theme", { userConfig: payload });
    default:
      return state;
  }
}
