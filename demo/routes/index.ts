// The API: one folder for each first segment of the path, whose index names its modules.
// Paths are written without "/v1"; those of the back office begin with "/back2Api".
export * from "./auth";
export * from "./common";
export * from "./control";
export * from "./data";
export * from "./device";
export * from "./farm";
export * from "./farmweather";
export * from "./intelligent";
export * from "./message";
export * from "./user";
