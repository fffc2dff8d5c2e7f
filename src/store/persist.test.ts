import { legacy_createStore } from "redux";
import { afterEach, expect, test, vi } from "vitest";
import {
  setDefaultFarm,
  setMessageFlag,
  setStorageCredentials,
  setUserInfo,
  signIn,
  signOut,
  updateDefaultFarm,
} from "./actions";
import { createPersistor } from "./persist";
import { reducer } from "./reducer";
import { initialState } from "./state";

const credentials = { security_token: "t", access_key_id: "i", access_key_secret: "SECRET", expiration: "2030" };

function launch(stored?: unknown, secrets = new Map<string, string>()) {
  const writes: string[] = [];
  const storage = {
    get: async () => (typeof stored === "string" ? stored : JSON.stringify(stored)) ?? null,
    set: vi.fn(async (_key: string, text: string) => void writes.push(text)),
  };
  const store = legacy_createStore(reducer);
  const persistor = createPersistor(store, storage, {
    get: async (key) => secrets.get(key) ?? null,
    set: async (key, value) => void secrets.set(key, value),
  });
  return { store, persistor, storage, writes, restored: persistor.restore() };
}

afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

test.each([
  { version: 1, userInfo: {}, sort: -1 },
  { version: 5, userInfo: { user_id: "1" }, sort: -1 },
  { version: 6, userInfo: { user_id: "1" }, sort: 2 },
])("a state of version $version runs only the later migrations", async ({ version, userInfo, sort }) => {
  const state = {
    userInfo: { user_id: "1" },
    common: { hasSignedIn: true },
    collectionFilter: { sort: { checked: 2 } },
  };
  const { store, restored } = launch({ version, state });
  await restored;
  expect(store.getState()).toMatchObject({ common: { hasSignedIn: true, initTabKey: "Discovery" } });
  expect(store.getState().userInfo).toEqual(userInfo);
  expect(store.getState().collectionFilter).toMatchObject({ sort: { checked: sort }, type: { title: "农场" } });
});

test.each(["{broken", { version: 6, state: { common: null, theme: 3 } }])("%j starts afresh", async (stored) => {
  vi.spyOn(console, "warn").mockImplementation(() => {});
  const { store, restored } = launch(stored);
  await restored;
  expect(store.getState()).toEqual(initialState);
});

test("a record in the place of the farm's name is neither restored nor taken", async () => {
  const odd = { id: "F1", farm_name: { zh: "青禾" } as never };
  const { store, restored } = launch({ version: 6, state: { defaultFarm: odd } });
  await restored;
  expect(store.getState().defaultFarm).toEqual({ id: "F1" });
  store.dispatch(setDefaultFarm(odd));
  expect(store.getState().defaultFarm).toEqual({ id: "F1" });
  store.dispatch(updateDefaultFarm({ farm_name: "河湾" }));
  store.dispatch(updateDefaultFarm(odd));
  expect(store.getState().defaultFarm).toEqual({ id: "F1", farm_name: "河湾" });
});

test("the changes of a minute make one write, without the storage credentials or a password", async () => {
  vi.useFakeTimers();
  const { store, persistor, writes, restored } = launch();
  await restored;
  store.dispatch(setMessageFlag(true));
  store.dispatch(setStorageCredentials(credentials));
  store.dispatch({ type: "REMEMBER_USER_PASSWORD", payload: "SECRET" });
  await vi.advanceTimersByTimeAsync(59_999);
  store.dispatch(setDefaultFarm({ id: "F1" }));
  expect(writes).toEqual([]);

  await vi.advanceTimersByTimeAsync(1);
  await persistor.flush();
  expect(writes).toHaveLength(1);
  expect(writes[0]).toContain("F1");
  expect(writes[0]).not.toContain("SECRET");
});

test("a flush during the restore keeps what was stored, and a failed write is repeated", async () => {
  vi.spyOn(console, "warn").mockImplementation(() => {});
  const { persistor, storage, writes } = launch({ version: 6, state: { userInfo: { user_id: "7" } } });
  storage.set.mockRejectedValueOnce(new Error("disk full"));
  await persistor.flush();
  await persistor.flush();
  expect(writes.map((text) => JSON.parse(text).state.userInfo)).toEqual([{ user_id: "7" }]);
});

test("the socket's token survives a restart among the secrets only, and leaves with its user", async () => {
  const secrets = new Map<string, string>();
  const first = launch(undefined, secrets);
  await first.restored;
  first.store.dispatch(setUserInfo({ user_id: "1", token: "SECRET" }));
  first.store.dispatch(signIn());
  await first.persistor.flush();
  expect(first.writes[0]).not.toContain("SECRET");

  const second = launch(first.writes[0], secrets);
  await second.restored;
  expect(second.store.getState().userInfo).toEqual({ user_id: "1", token: "SECRET" });
  second.store.dispatch(signOut());
  await second.persistor.flush();
  expect([...secrets.values()]).toEqual([""]);
});

test("signing out leaves nothing of the user, but keeps the flags", () => {
  const session = [setUserInfo({ user_id: "1" }), setDefaultFarm({ id: "F1" }), setStorageCredentials(credentials)];
  const state = [...session, signIn(), setMessageFlag(true), signOut()].reduce(reducer, initialState);
  expect(state).toEqual({ ...initialState, common: { ...initialState.common, hasNewMessage: true } });
});
