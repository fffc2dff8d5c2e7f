export { type AuthInfo, AuthManager } from "./AuthManager";
export { address, type Query, type Segment, withQuery } from "./address";
export { RequestUtils } from "./RequestUtils";
export { type RequestParts, request, requestSignedOut } from "./request";
export { type Endpoint, Services, switchToServer } from "./Services";
export type { Method, RequestOptions } from "./send";
export { endSession, requestTokens, storeTokens } from "./session";
