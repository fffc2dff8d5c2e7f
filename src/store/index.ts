import { useSelector } from "react-redux";
import { legacy_createStore } from "redux";
import { getPreference, setPreference } from "@/platform/preferences";
import { stateStorage } from "@/platform/stateStorage";
import { createPersistor } from "./persist";
import { reducer } from "./reducer";
import type { AppState } from "./state";

export * from "./actions";
export type * from "./state";

export const store = legacy_createStore(reducer);
export const persistor = createPersistor(store, stateStorage, { get: getPreference, set: setPreference });

/** Reads one value of the state and redraws when it changes. */
export const useAppSelector = useSelector.withTypes<AppState>();
