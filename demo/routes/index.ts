// The API, one line for each module. Paths are written without "/v1"; those of the back office begin with "/back2Api".
export { tokenRoutes } from "./auth/token";
export { dictionaryRoutes } from "./common/dictionaries";
export { farmRoutes } from "./farm/farms";
export { signOutRoutes } from "./user/signOut";
