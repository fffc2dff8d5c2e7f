import NetInfo, { type NetInfoState } from "@react-native-community/netinfo";
import { requestForegroundPermissionsAsync } from "expo-location";
import { type Connection, provision } from "./provision";
import { OUTCOME, type Provisioning } from "./types";
import { openSocket } from "./udp";

const connectionOf = (state: NetInfoState): Connection =>
  state.type === "wifi" ? { isWifi: true, ...state.details } : { isWifi: false };

let session: AbortController | undefined;

export const RNEsptouch: Provisioning = {
  watchNetwork(listener) {
    let isWanted = true;
    // Both systems name the network only with the location permission, and NetInfo never asks for it.
    const watching = requestForegroundPermissionsAsync()
      .then(() => NetInfo.refresh())
      .catch(() => {})
      .then(() => (isWanted ? NetInfo.addEventListener((state) => listener(connectionOf(state))) : undefined));
    return () => {
      isWanted = false;
      void watching.then((stop) => stop?.());
    };
  },

  initESPTouch() {
    session = new AbortController();
  },

  async startSmartConfig(password, cast) {
    if (!session) return { code: OUTCOME.notReady };
    const attempt = { password, cast, open: openSocket, signal: session.signal };
    try {
      return { code: await provision(connectionOf(await NetInfo.refresh()), attempt) };
    } catch {
      return { code: OUTCOME.failed };
    }
  },

  finish() {
    session?.abort();
    session = undefined;
  },
};
