import { hideLoading, message, showLoading, success, toast } from "../feedback";
import { fetchAuthorized } from "./authorized";
import { fetchWithTimeout } from "./send";
import { basicAuthorization } from "./session";

/** The request client for whole addresses, with the feedback that goes around requests. */
export const RequestUtils = {
  fetch: fetchAuthorized,
  fetchWithTimeout,
  basicAuthorization,
  showLoading,
  hideLoading,
  toast,
  message,
  success,
};
