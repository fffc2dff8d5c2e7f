// Utils: the door to the helpers. This folder holds the pure ones; those of a subject lie with that subject.
// What the door of `common` names directly, such as `alert`, `toast` and `pixel`, is not repeated here.

export * from "../collected/collectedData";
export * from "../device/bakePhase";
export * from "../device/dictionaries";
export * from "../device/looks";
export * from "../device/readings";
export * from "../device/texts";
export { convertLatLng } from "../geo/convertLatLng";
export * from "../geo/geocoding";
export { getLocation, toSettingsPage } from "../geo/location";
export * from "../media/download";
export * from "../media/objectStorage";
export * from "../media/picker";
export * from "../rights";
export * from "./addresses";
export * from "./calls";
export * from "./dates";
export * from "./numbers";
export * from "./values";
export * from "./version";
