// The numbers are the server's: the app sends and receives them as they are.
export * from "./barns";
export * from "./build";
export * from "./charts";
export * from "./controls";
export * from "./dataLooks";
export * from "./dataTypes";
export * from "./devices";
export * from "./farms";
export * from "./http";
export * from "./messages";
export * from "./pushCodes";
export * from "./tasks";
export * from "./units";
