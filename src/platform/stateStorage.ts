import { openStore } from "./kv";

export const stateStorage = openStore("state");
