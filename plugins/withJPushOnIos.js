// The push kit expects the app delegate to hand it the device token, and to pass on what arrives and what is tapped.
const { readFileSync, writeFileSync } = require("node:fs");
const { join } = require("node:path");
const { withAppDelegate } = require("expo/config-plugins");

const HEADERS = '#import "JPUSHService.h"\n#import "RCTJPushEventQueue.h"\n';

const LAUNCH = "    let delegate = ReactNativeDelegate()";
const KEEP_FIRST_TAP = `    // The kit reports this tap once the script has started it.
    if let tapped = launchOptions?[.remoteNotification] {
      RCTJPushEventQueue.sharedInstance()._notificationQueue?.add(tapped)
    }
`;

const LINKS = "  // Linking API";
const DELEGATE = `  public override func application(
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

function insert(text, addition, anchor) {
  if (text.includes(addition)) return text;
  if (!text.includes(anchor)) throw new Error(`withJPushOnIos: no "${anchor.trim()}" in the app delegate`);
  return text.replace(anchor, () => addition + anchor);
}

module.exports = (config) =>
  withAppDelegate(config, (file) => {
    const { platformProjectRoot, projectName } = file.modRequest;
    const header = join(platformProjectRoot, projectName, `${projectName}-Bridging-Header.h`);
    writeFileSync(header, readFileSync(header, "utf8").replace(HEADERS, "") + HEADERS);

    const imported = insert(file.modResults.contents, "import UserNotifications\n", "\n@main");
    file.modResults.contents = insert(insert(imported, KEEP_FIRST_TAP, LAUNCH), DELEGATE, LINKS);
    return file;
  });
