import JPush from "jpush-react-native";
import { NativeModules, PermissionsAndroid, Platform } from "react-native";
import { settings } from "./settings";

interface PushHandlers {
  /** A message that only the app sees, as its text. */
  onMessage(content: string): void;
  onArrived(extras: unknown): void;
  onOpened(extras: unknown): void;
}

export interface PushKit {
  /** Starts the kit, clears the badges and reports to the handlers until the returned function is called. */
  start(handlers: PushHandlers): () => void;
  registrationId(): Promise<string>;
  /** Sets the service's count and the one on the app's icon to 0. */
  clearBadges(): void;
  /** Takes all of the app's notifications out of the system's list. */
  clearNotifications(): void;
  /** Shows a notification of the app's own. Its tap is reported, its arrival is not. */
  notify(id: string, content: string, extras: object): void;
}

/** In seconds. Whoever asks for the id gives up no later. */
const PATIENCE = 20;

type NotificationEvent = { extras: unknown; notificationEventType: string };

const isTap = (event: NotificationEvent) => event.notificationEventType === "notificationOpened";
/** Android also reports a notification that the user wipes away, with the extras that it came with. */
const isArrival = (event: NotificationEvent) => event.notificationEventType === "notificationArrived";

/** From Android 13 on nothing is shown until the user agrees, and there the library does not ask them. */
function askToNotify() {
  if (Platform.OS !== "android" || Platform.Version < 33) return;
  PermissionsAndroid.request("android.permission.POST_NOTIFICATIONS").catch(() => {
    // Without a window to ask in, the next start asks.
  });
}

const kit: PushKit = {
  start({ onMessage, onArrived, onOpened }) {
    const onCustom = ({ content }: { content: string }) => onMessage(content);
    const onRemote = (event: NotificationEvent) => {
      if (isTap(event)) onOpened(event.extras);
      else if (isArrival(event)) onArrived(event.extras);
    };
    const onLocal = (event: NotificationEvent) => isTap(event) && onOpened(event.extras);
    JPush.addCustomMessageListener(onCustom);
    JPush.addNotificationListener(onRemote);
    JPush.addLocalNotificationListener(onLocal);
    // Else the kit hangs up whenever the app leaves the foreground, and Android has no other line for its pushes.
    if (Platform.OS === "android") JPush.setBackgroundEnable(true);
    JPush.init({ appKey: settings.pushAppKey, channel: "default", production: !__DEV__ });
    kit.clearBadges();
    askToNotify();
    return () => {
      for (const listener of [onCustom, onRemote, onLocal]) JPush.removeListener(listener);
    };
  },
  async registrationId() {
    // Android answers at once, and with an empty text until the service has registered the phone.
    for (let seconds = 0; ; seconds++) {
      const { registerID } = await new Promise<{ registerID: string }>((tell) => JPush.getRegistrationID(tell));
      if (registerID || seconds === PATIENCE) return registerID;
      await new Promise((resolve) => setTimeout(resolve, 1000));
    }
  },
  clearBadges: () => JPush.setBadge({ badge: 0, appBadge: 0 }),
  clearNotifications() {
    // On iOS the first call takes them all; on Android it leaves those that the service has sent.
    JPush.clearLocalNotifications();
    JPush.clearAllNotifications();
  },
  notify: (messageID, content, extras) =>
    JPush.addLocalNotification({ messageID, title: "", content, extras: extras as Record<string, string> }),
};

/** The push service's client kit; null in a build that has no key for it or lacks its native half. */
export const pushKit = settings.pushAppKey && NativeModules.JPushModule ? kit : null;
