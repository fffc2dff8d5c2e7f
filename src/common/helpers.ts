// What screens call `Utils`. Newer helpers are exported from `@/common` by their own names: each has one spelling.

export { getBakePhase } from "./device/bakePhase";
export { getDataTypeInfo, getDeviceTypeName, syncBaseDataFromServer } from "./device/dictionaries";
export {
  getDeviceGradientColor,
  getDeviceIcon,
  getDeviceIcon2,
  getDeviceTheme,
  getProductPhoto,
  isDeviceHasCamera,
} from "./device/looks";
export { calcBattery, calcSignal, getSignalType } from "./device/readings";
export { convertLatLng } from "./geo/convertLatLng";
export { parseAddress, parseCoord } from "./geo/geocoding";
export { getLocation } from "./geo/location";
export { downloadFile } from "./media/download";
export { getImageInfo, uploadToAliyunOSS } from "./media/objectStorage";
export { cleanTempFile, openCamera, openPicker } from "./media/picker";
export { hasAuth, hasAuthContainSubStr } from "./rights";
export { compareVersion } from "./update/version";
export { resizeAliyunPicture, transformToSafeURL } from "./utils/addresses";
export { makeBounceFunction, makeCancelable } from "./utils/calls";
export { formatDate, getRelativeDateStr, parseTime } from "./utils/dates";
export { fixNumber, isEmpty } from "./utils/values";
