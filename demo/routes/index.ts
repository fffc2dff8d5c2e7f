// The API, one line for each module. Paths are written without "/v1"; those of the back office begin with "/back2Api".
export { tokenRoutes } from "./auth/token";
export { credentialRoutes } from "./common/credentials";
export { dictionaryRoutes } from "./common/dictionaries";
export { regionRoutes } from "./common/regions";
export { collectionRoutes } from "./data/collection";
export { functionRoutes } from "./device/functions";
export { deviceListRoutes } from "./device/list";
export { farmRoutes } from "./farm/farms";
export { weatherRoutes } from "./farmweather/weather";
export { accessRoutes } from "./user/access";
export { signOutRoutes } from "./user/signOut";
