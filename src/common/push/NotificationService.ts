import { pushKit } from "@/platform/push";
import { parseJson } from "../utils/values";
import { asPayload, handlePushMessage } from "./handlePushMessage";
import { handlePushTap } from "./taps";

const REGISTRATION_TIMEOUT = 20_000;
/** Without a kit the socket is the push channel, and sign-in has no id to wait for. */
const ID_WITHOUT_KIT = "browser";

let stop: (() => void) | undefined;

/** Starts listening to the push service and clears the badges. */
function init(): void {
  stop ??= pushKit?.start({
    onMessage: (content) => handlePushMessage(asPayload(parseJson(content))),
    onArrived: (extras) => handlePushMessage(asPayload(extras)),
    onOpened: (extras) => void handlePushTap(asPayload(extras)),
  });
}

function end(): void {
  stop?.();
  stop = undefined;
}

/** The id under which the push service knows this phone; null when it does not answer in time. */
function getRegistrationID(): Promise<string | null> {
  return new Promise((resolve) => {
    if (!pushKit) return resolve(ID_WITHOUT_KIT);
    setTimeout(() => resolve(null), REGISTRATION_TIMEOUT);
    pushKit.registrationId().then(resolve, () => resolve(null));
  });
}

const clearBadges = () => pushKit?.clearBadges();

/** The app's connection to the push service. */
export const NotificationService = { init, end, getRegistrationID, clearBadges };
