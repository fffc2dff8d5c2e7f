// The state as it lies in storage, and the way back from every earlier version.
import { type AppState, initialState } from "./state";

type Tree = Record<string, unknown>;

const VERSION = 6;

const isTree = (value: unknown): value is Tree => typeof value === "object" && value !== null && !Array.isArray(value);

const without = (tree: unknown, field: string): Tree =>
  Object.fromEntries(Object.entries(isTree(tree) ? tree : {}).filter(([name]) => name !== field));

/** The steps in ascending order, each with the version it leads to. */
const MIGRATIONS: [version: number, step: (tree: Tree) => Tree][] = [
  [2, (tree) => ({ ...tree, userInfo: without(tree.userInfo, "hasSignedIn") })],
  [3, (tree) => ({ ...without(tree, "biometrics"), userInfo: {} })],
  [4, (tree) => without(tree, "auth")],
  [6, (tree) => ({ ...tree, collectionFilter: {} })],
];

/** The text to store: everything but the secrets. */
export function serialize(state: AppState): string {
  const userInfo = without(state.userInfo, "token");
  const common = without(state.common, "aliyunSTS");
  const accountRemember = without(state.accountRemember, "password");
  return JSON.stringify({ version: VERSION, state: { ...state, userInfo, common, accountRemember } });
}

/** The stored slices over the initial ones, one level deep. Throws when the text is no stored state. */
export function deserialize(text: string): AppState {
  const stored: { version: number; state: Tree } = JSON.parse(text);
  const due = MIGRATIONS.filter(([version]) => version > stored.version);
  const tree = due.reduce((migrated, [, step]) => step(migrated), stored.state);

  const state = { ...initialState };
  for (const [name, initial] of Object.entries(initialState)) {
    // Every reader expects an object: a slice that is none would break each start from now on.
    if (isTree(tree[name])) Object.assign(state, { [name]: { ...initial, ...tree[name] } });
  }
  return { ...state, common: { ...state.common, aliyunSTS: null } };
}
