export { carouselRoutes } from "./carousel";
export { credentialRoutes } from "./credentials";
export { dictionaryRoutes } from "./dictionaries";
export { policyRoutes } from "./policies";
export { regionRoutes } from "./regions";
