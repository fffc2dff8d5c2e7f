export { kv as stateStorage } from "./kv";
