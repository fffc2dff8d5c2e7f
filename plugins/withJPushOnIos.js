// The push kit expects the app delegate to hand it the device token, and to pass on what arrives and what is tapped.
const { readFileSync, writeFileSync } = require("node:fs");
const { dirname, join } = require("node:path");
const { withAppDelegate } = require("expo/config-plugins");

const HEADERS = '#import "JPUSHService.h"\n#import "RCTJPushEventQueue.h"\n';

const LAUNCH = "    let delegate = ReactNativeDelegate()";
const HEAR_FIRST_TAP = "    UNUserNotificationCenter.current().delegate = firstTap\n";

const LINKS = "  // Linking API";
const DELEGATE = `  /// Keeps the tap that has started the app until the script has started the kit, which reports it then.
  private class FirstTap: NSObject, UNUserNotificationCenterDelegate {
    func userNotificationCenter(
      _ center: UNUserNotificationCenter,
      didReceive response: UNNotificationResponse,
      withCompletionHandler done: @escaping () -> Void
    ) {
      let content = response.notification.request.content.userInfo
      // The app's own notifications have their payload one level deeper than the service's.
      RCTJPushEventQueue.sharedInstance()._notificationQueue?.add(content["extras"] ?? content)
      done()
    }
  }
  private let firstTap = FirstTap()

  public override func application(
    _ application: UIApplication,
    didRegisterForRemoteNotificationsWithDeviceToken deviceToken: Data
  ) {
    JPUSHService.registerDeviceToken(deviceToken)
    super.application(application, didRegisterForRemoteNotificationsWithDeviceToken: deviceToken)
  }

  private func tellScript(of notification: UNNotification, _ event: String) {
    let origin = notification.request.trigger is UNPushNotificationTrigger ? "APNS" : "LOCAL"
    let name = Notification.Name("J_\\(origin)_NOTIFICATION_\\(event)_EVENT")
    NotificationCenter.default.post(name: name, object: notification.request.content.userInfo)
  }

  @objc(networkDidReceiveMessage:)
  func messageArrived(_ message: Notification) {
    NotificationCenter.default.post(name: Notification.Name("J_CUSTOM_NOTIFICATION_EVENT"), object: message.userInfo)
  }

  @objc(jpushNotificationCenter:willPresentNotification:withCompletionHandler:)
  func notificationArrived(_ center: UNUserNotificationCenter, _ notification: UNNotification, _ show: (Int) -> Void) {
    tellScript(of: notification, "ARRIVED")
    show(Int(UNNotificationPresentationOptions([.banner, .list, .sound]).rawValue))
  }

  @objc(jpushNotificationCenter:didReceiveNotificationResponse:withCompletionHandler:)
  func notificationTapped(_ center: UNUserNotificationCenter, _ response: UNNotificationResponse, _ done: () -> Void) {
    tellScript(of: response.notification, "OPENED")
    done()
  }

`;

const KIT = join(dirname(require.resolve("jpush-react-native/package.json")), "ios/RCTJPushModule");

/** What the code above relies on. The compiler checks none of it: the kit finds these by their names while it runs. */
const AGREED = {
  "RCTJPushModule.h": [
    ...["APNS", "LOCAL"].flatMap((origin) =>
      ["ARRIVED", "OPENED"].map((event) => `@"J_${origin}_NOTIFICATION_${event}_EVENT"`),
    ),
    '@"J_CUSTOM_NOTIFICATION_EVENT"',
  ],
  "RCTJPushModule.m": [
    "[UNUserNotificationCenter currentNotificationCenter].delegate = nil",
    "registerForRemoteNotificationConfig:entity delegate:[[UIApplication sharedApplication] delegate]",
    "addObserver:[[UIApplication sharedApplication] delegate] selector:@selector(networkDidReceiveMessage:)",
    "sendApnsNotificationEventByDictionary:notificationList[0]",
  ],
};

function checkKit() {
  for (const [file, texts] of Object.entries(AGREED)) {
    const source = readFileSync(join(KIT, file), "utf8");
    const gone = texts.find((text) => !source.includes(text));
    if (gone) throw new Error(`withJPushOnIos: ${gone} is gone from ${file}; read the kit's sources again`);
  }
}

function insert(text, addition, anchor) {
  if (text.includes(addition)) return text;
  if (!text.includes(anchor)) throw new Error(`withJPushOnIos: no "${anchor.trim()}" in the app delegate`);
  return text.replace(anchor, () => addition + anchor);
}

module.exports = (config) =>
  withAppDelegate(config, (file) => {
    checkKit();
    const { platformProjectRoot, projectName } = file.modRequest;
    const header = join(platformProjectRoot, projectName, `${projectName}-Bridging-Header.h`);
    writeFileSync(header, readFileSync(header, "utf8").replace(HEADERS, "") + HEADERS);

    const imported = insert(file.modResults.contents, "import UserNotifications\n", "\n@main");
    file.modResults.contents = insert(insert(imported, HEAR_FIRST_TAP, LAUNCH), DELEGATE, LINKS);
    return file;
  });
