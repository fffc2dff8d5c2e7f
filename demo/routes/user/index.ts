export { accessRoutes } from "./access";
export { messageRoutes } from "./messages";
export { phoneRoutes } from "./phone";
export { profileRoutes } from "./profile";
export { signOutRoutes } from "./signOut";
