export type * from "./device";
export type * from "./dictionaries";
export type * from "./farm";
export type * from "./result";
export type * from "./user";
