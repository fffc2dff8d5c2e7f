export { type AuthInfo, AuthManager } from "./AuthManager";
export { address, type Query, withQuery } from "./address";
export { RequestUtils } from "./RequestUtils";
export { request, requestSignedOut } from "./request";
export { OTHER_FAILURE } from "./result";
export { type Endpoint, Services, switchToServer } from "./Services";
export type { Method, RequestOptions } from "./send";
export { endSession, requestTokens, storeTokens } from "./session";
export { write } from "./write";
