import { useSelector } from "react-redux";
import { legacy_createStore } from "redux";
import { getPreference, setPreference } from "@/platform/preferences";
import { stateStorage } from "@/platform/stateStorage";
import type { Action } from "./actions";
import { createPersistor } from "./persist";
import { reducer } from "./reducer";
import type { AppState } from "./state";

export * from "./actions";
export type * from "./state";

export const store = legacy_createStore(reducer);
export const persistor = createPersistor(store, stateStorage, { get: getPreference, set: setPreference });

/** Changes the state and writes it at once, for what must not be lost should the app end within the minute. */
export function dispatchAndSave(...actions: Action[]): Promise<void> {
  for (const action of actions) store.dispatch(action);
  return persistor.flush();
}

/** Whose session this is, at this moment. */
export const currentUserId = () => store.getState().userInfo.user_id;

/** Reads one value of the state and re-renders when it changes. */
export const useAppSelector = useSelector.withTypes<AppState>();
