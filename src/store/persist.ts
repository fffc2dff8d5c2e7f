import type { Store } from "redux";
import { type Action, updateUserInfo } from "./actions";
import type { AppState } from "./state";
import { deserialize, serialize } from "./storedState";

const KEY = "root";
const TOKEN_KEY = "socket_token";
const WRITE_INTERVAL = 60_000;

interface Storage {
  get(key: string): Promise<string | null>;
  set(key: string, value: string): Promise<void>;
}

interface Persistor {
  /** Brings the stored state back, once; later calls wait for the same restore. */
  restore(): Promise<void>;
  /** Writes what has changed now, instead of at the end of the interval. */
  flush(): Promise<void>;
}

/** Keeps the state in `storage`, but the token with which the user's socket logs in among the `secrets`. */
export function createPersistor(store: Store<AppState, Action>, storage: Storage, secrets: Storage): Persistor {
  let written: string | undefined;
  let writtenToken: string | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let restoring: Promise<void> | undefined;
  let writing = Promise.resolve();

  async function read() {
    try {
      const text = await storage.get(KEY);
      if (text) store.dispatch({ type: "RESTORE", payload: deserialize(text) });
      written = text ?? undefined;
      const token = store.getState().common.hasSignedIn && (await secrets.get(TOKEN_KEY));
      if (token) store.dispatch(updateUserInfo({ token }));
    } catch (error) {
      console.warn("The stored state could not be read; starting afresh.", error);
    }
    store.subscribe(() => {
      timer ??= setTimeout(flush, WRITE_INTERVAL);
    });
  }

  async function write() {
    // A write before the restore has ended would put the initial state over the stored one.
    await restoring;
    const text = serialize(store.getState());
    const token = store.getState().userInfo.token ?? "";
    try {
      if (text !== written) await storage.set(KEY, text);
      written = text;
      if (token !== writtenToken) await secrets.set(TOKEN_KEY, token);
      writtenToken = token;
    } catch (error) {
      console.warn("The state could not be stored; the next write tries again.", error);
    }
  }

  function flush() {
    clearTimeout(timer);
    timer = undefined;
    writing = writing.then(write);
    return writing;
  }

  return { restore: () => (restoring ??= read()), flush };
}
