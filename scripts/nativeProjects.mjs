// Makes both native projects in a folder of their own, and looks whether they hold what the app relies on.
import { cpSync, existsSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from "node:fs";
import { tmpdir } from "node:os";
import { join, resolve } from "node:path";
import { demoSettings, run } from "./prepare.mjs";

const SOURCES = ["package.json", "app.config.ts", "plugins", "src/assets/app"];

/** Without these a build leaves WeChat's kit and the push kit alone. */
export const KIT_SETTINGS = {
  EXPO_PUBLIC_WECHAT_APP_ID: "wx0123456789abcdef",
  EXPO_PUBLIC_PUSH_APP_KEY: "0123456789abcdef01234567",
};

/** The settings that only a real build has, and that add to the projects. */
const SETTINGS = { EXPO_PUBLIC_WEB_SITE: "https://www.example.com", ...KIT_SETTINGS };

const ANDROID = "android/app/src/main";
const MANIFEST = `${ANDROID}/AndroidManifest.xml`;
const GRADLE = "android/app/build.gradle";
const INFO = "ios/KOLMIRA/Info.plist";

/** File → texts that it must contain, blanks between tags aside. */
const EXPECTED = {
  [MANIFEST]: [
    'android:allowBackup="false"',
    'android:usesCleartextTraffic="false"',
    'android:screenOrientation="portrait"',
    'android:scheme="kolmira"',
    'android:scheme="https" android:host="www.example.com" android:pathPrefix="/app/"',
    'android:scheme="baidumap"',
    'android:scheme="androidamap"',
    ".wxapi.WXEntryActivity",
    'ACCESS_BACKGROUND_LOCATION" tools:node="remove"',
    'READ_PHONE_STATE" tools:node="remove"',
  ],
  "android/app/src/debug/AndroidManifest.xml": ['android:usesCleartextTraffic="true"'],
  [GRADLE]: [
    "applicationId 'com.tavro.kolmira'",
    SETTINGS.EXPO_PUBLIC_PUSH_APP_KEY,
    "signingConfig signingConfigs.release",
  ],
  [`${ANDROID}/java/com/tavro/kolmira/wxapi/WXEntryActivity.java`]: ["setPackage(getPackageName())"],
  [`${ANDROID}/res/values/strings.xml`]: ['"app_name">澄垄农场<'],
  [`${ANDROID}/res/mipmap-anydpi-v26/ic_launcher.xml`]: ["ic_launcher_foreground"],
  [`${ANDROID}/res/values/styles.xml`]: ["splashscreen_logo"],
  [INFO]: [
    "<key>CFBundleDisplayName</key><string>澄垄农场<",
    "<key>NSAllowsArbitraryLoads</key><false/>",
    "<key>UISceneDelegateClassName</key><string>EXExpoAppSceneDelegate<",
    // The live room and the video page turn.
    "<string>UIInterfaceOrientationLandscapeLeft<",
    "<key>EXDefaultScreenOrientationMask</key><string>UIInterfaceOrientationMaskPortrait<",
    ...["kolmira", SETTINGS.EXPO_PUBLIC_WECHAT_APP_ID, "baidumap", "iosamap"].map((scheme) => `<string>${scheme}<`),
  ],
  "ios/KOLMIRA/AppDelegate.swift": [
    "ExpoReactNativeFactoryProvider",
    "registerDeviceToken",
    "networkDidReceiveMessage:",
    "_notificationQueue",
  ],
  "ios/KOLMIRA/KOLMIRA-Bridging-Header.h": ["JPUSHService.h"],
  "ios/KOLMIRA/KOLMIRA.entitlements": [
    "group.tavro.kolmira",
    "applinks:www.example.com",
    "applesignin",
    "aps-environment</key><string>development<",
    "networking.multicast",
    "networking.wifi-info",
  ],
  "ios/KOLMIRA/Images.xcassets/AppIcon.appiconset/Contents.json": ["1024x1024@1x.png"],
  "ios/KOLMIRA/SplashScreen.storyboard": ["SplashScreenLogo"],
};

/** All that the projects themselves may ask for: a further one is a decision, not a side effect of a new library. */
const ANDROID_PERMISSIONS = [
  "ACCESS_COARSE_LOCATION",
  "ACCESS_FINE_LOCATION",
  "CAMERA",
  "INTERNET",
  "READ_EXTERNAL_STORAGE",
  "REQUEST_INSTALL_PACKAGES",
  "VIBRATE",
  "WRITE_EXTERNAL_STORAGE",
];
const IOS_PERMISSIONS = [
  "Camera",
  "LocalNetwork",
  "LocationWhenInUse",
  "Microphone",
  "PhotoLibrary",
  "PhotoLibraryAdd",
];

const without = (items, others) => items.filter((item) => !others.includes(item));

function differences(platform, found, wanted) {
  return [
    ...without(found, wanted).map((name) => `${platform} asks for the permission ${name}`),
    ...without(wanted, found).map((name) => `${platform} lacks the permission ${name}`),
  ];
}

function faultsIn(folder) {
  const read = (file) =>
    existsSync(join(folder, file)) ? readFileSync(join(folder, file), "utf8").replace(/>\s+</g, "><") : "";
  const matches = (file, pattern) => [...read(file).matchAll(pattern)].map(([, ...groups]) => groups);

  const asked = matches(MANIFEST, /<uses-permission android:name="[\w.]+\.(\w+)"(?![^>]*"remove")/g).flat();
  const reasons = matches(INFO, /<key>NS(\w+)UsageDescription<\/key><string>([^<]*)/g);
  const explained = reasons.map(([name]) => name);
  const changed = readFileSync(join(folder, "package.json"), "utf8") !== readFileSync("package.json", "utf8");

  return [
    ...Object.entries(EXPECTED).flatMap(([file, texts]) =>
      texts.filter((text) => !read(file).includes(text)).map((text) => `${file} lacks ${text}`),
    ),
    ...differences("Android", asked, ANDROID_PERMISSIONS),
    ...differences("iOS", explained, IOS_PERMISSIONS),
    ...reasons.filter(([, text]) => !/\p{Script=Han}/u.test(text)).map(([name]) => `${name} has no Chinese reason`),
    ...(changed ? ["prebuild would change package.json"] : []),
  ];
}

/** Answers whether `expo prebuild` succeeds and gives the expected projects. It leaves nothing behind. */
export function checkNativeProjects() {
  const folder = mkdtempSync(join(tmpdir(), "kolmira-prebuild-"));
  try {
    for (const source of SOURCES) cpSync(source, join(folder, source), { recursive: true });
    symlinkSync(resolve("node_modules"), join(folder, "node_modules"), "junction");
    if (!run(`npx expo prebuild "${folder}" --no-install`, { ...demoSettings, ...SETTINGS, CI: "1" })) return false;

    const faults = faultsIn(folder);
    for (const fault of faults) console.error(`✗ ${fault}`);
    return faults.length === 0;
  } finally {
    rmSync(folder, { recursive: true, force: true });
  }
}
