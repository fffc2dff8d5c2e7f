export { accessRoutes } from "./access";
export { letterRoutes } from "./letters";
export { messageRoutes } from "./messages";
export { phoneRoutes } from "./phone";
export { profileRoutes } from "./profile";
export { publicPageRoutes } from "./publicPage";
export { userSearchRoutes } from "./search";
export { signOutRoutes } from "./signOut";
