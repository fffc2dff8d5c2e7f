// The requests that more than one subsystem sends. Those of one subsystem stand in a `requests.ts` beside its screens.

export * from "./comments";
export * from "./devices";
export * from "./farms";
export * from "./units";
export * from "./warnings";
