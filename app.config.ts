// `expo prebuild` makes both native projects from this file; scripts/nativeProjects.mjs checks what comes out.
import type { ExpoConfig } from "expo/config";
import { version } from "./package.json";

const DISPLAY_NAME = "澄垄农场";
const PACKAGE_ID = "com.tavro.kolmira";
/** Tokens and widget files lie in this group (src/platform/appGroup.ts). */
const APP_GROUP = "group.tavro.kolmira";
const PICTURES = "./src/assets/app";

/** What iOS shows when it asks for a permission. */
const REASONS = {
  camera: "用于拍摄照片和扫描二维码",
  microphone: "用于拍摄带声音的视频",
  readPhotos: "用于选择头像、农场和设备的照片",
  savePhotos: "用于把照片和视频保存到相册",
  location: "用于在地图上显示您的位置，以及标记农场和设备的位置",
  localNetwork: "用于为网关配置Wi-Fi，以及连接同一网络中的服务",
};

const webSite = process.env.EXPO_PUBLIC_WEB_SITE ?? "";
const wechatAppId = process.env.EXPO_PUBLIC_WECHAT_APP_ID ?? "";
const pushAppKey = process.env.EXPO_PUBLIC_PUSH_APP_KEY ?? "";

// Phones hand links under the web site's "/app/" to the app, but only for a site that speaks https.
const linkHosts = webSite.startsWith("https://") ? [new URL(webSite).host] : [];

// The stores want a number that grows with every version: 1.2.3 is 1002003.
const buildNumber = version.split(".").reduce((number, part) => number * 1000 + Number(part), 0);

const ios: ExpoConfig["ios"] = {
  bundleIdentifier: PACKAGE_ID,
  buildNumber: String(buildNumber),
  // WeChat returns to the app through the scheme that is named like its app id.
  scheme: wechatAppId || undefined,
  usesAppleSignIn: true,
  associatedDomains: linkHosts.map((host) => `applinks:${host}`),
  entitlements: {
    "com.apple.security.application-groups": [APP_GROUP],
    // A phone at the developer's desk accepts nothing else; Xcode turns it into "production" for the store.
    "aps-environment": "development",
    // For putting a gateway on Wi-Fi. Apple grants the first on application, and signing fails until then.
    "com.apple.developer.networking.multicast": true,
    "com.apple.developer.networking.wifi-info": true,
  },
  infoPlist: {
    CFBundleDisplayName: DISPLAY_NAME,
    // The system's own pickers and buttons speak the language that the app declares.
    CFBundleDevelopmentRegion: "zh_CN",
    LSApplicationQueriesSchemes: ["baidumap", "iosamap", "weixin", "weixinULAPI", "weixinURLParamsAPI"],
    // Plain http only inside the local network, where the development servers run.
    NSAppTransportSecurity: { NSAllowsArbitraryLoads: false, NSAllowsLocalNetworking: true },
    NSLocalNetworkUsageDescription: REASONS.localNetwork,
  },
};

const android: ExpoConfig["android"] = {
  package: PACKAGE_ID,
  versionCode: buildNumber,
  allowBackup: false,
  adaptiveIcon: { foregroundImage: `${PICTURES}/adaptive-icon.png` },
  // Camera, location, storage and notifications come with the libraries that use them.
  permissions: ["android.permission.REQUEST_INSTALL_PACKAGES"],
  // What the template and the libraries ask for, but the app never needs.
  blockedPermissions: [
    "android.permission.ACCESS_BACKGROUND_LOCATION",
    "android.permission.GET_TASKS",
    "android.permission.READ_MEDIA_VISUAL_USER_SELECTED",
    "android.permission.READ_PHONE_STATE",
    "android.permission.RECORD_AUDIO",
    "android.permission.SYSTEM_ALERT_WINDOW",
    "android.permission.USE_BIOMETRIC",
    "android.permission.USE_FINGERPRINT",
  ],
  intentFilters: linkHosts.map((host) => ({
    action: "VIEW",
    autoVerify: true,
    category: ["BROWSABLE", "DEFAULT"],
    data: [{ scheme: "https", host, pathPrefix: "/app/" }],
  })),
};

// A permission that is not set to a reason or to `false` gets an English default text.
const plugins: ExpoConfig["plugins"] = [
  [
    "expo-splash-screen",
    {
      image: `${PICTURES}/splash.png`,
      imageWidth: 112,
      // The page colours of both themes, so that the first screen comes without a flash.
      backgroundColor: "#FCFCFC",
      dark: { image: `${PICTURES}/splash.png`, backgroundColor: "#141D17" },
    },
  ],
  ["expo-screen-orientation", { initialOrientation: "PORTRAIT_UP" }],
  // iOS 27 ends an app at its start that was built with Xcode 27 and has no scenes. From SDK 58 on this can go.
  ["expo-build-properties", { ios: { enableSceneSupport: true } }],
  [
    "expo-location",
    {
      locationWhenInUsePermission: REASONS.location,
      locationAlwaysPermission: false,
      locationAlwaysAndWhenInUsePermission: false,
      motionUsagePermission: false,
    },
  ],
  [
    "expo-image-picker",
    {
      photosPermission: REASONS.readPhotos,
      cameraPermission: REASONS.camera,
      microphonePermission: REASONS.microphone,
    },
  ],
  [
    "expo-camera",
    { cameraPermission: REASONS.camera, microphonePermission: REASONS.microphone, recordAudioAndroid: false },
  ],
  [
    "expo-media-library",
    { photosPermission: REASONS.readPhotos, savePhotosPermission: REASONS.savePhotos, granularPermissions: [] },
  ],
  // Also keeps the tokens out of a transfer to a new phone, which `allowBackup` does not cover.
  ["expo-secure-store", { faceIDPermission: false }],
  ["expo-video", { supportsBackgroundPlayback: false, supportsPictureInPicture: false }],
  "expo-apple-authentication",
  "@maplibre/maplibre-react-native",
  ...(wechatAppId ? ["expo-native-wechat"] : []),
  ["./plugins/withJPush", { appKey: pushAppKey }],
  ...(pushAppKey ? ["./plugins/withJPushOnIos"] : []),
  "./plugins/withReleaseKey",
  ["./plugins/withAndroidApp", { displayName: DISPLAY_NAME, opensSchemes: ["baidumap", "androidamap", "appmarket"] }],
];

const config: ExpoConfig = {
  // It names the native projects, whose tools want Latin letters.
  name: "KOLMIRA",
  slug: "kolmira",
  scheme: "kolmira",
  version,
  icon: `${PICTURES}/icon.png`,
  // The app locks itself to portrait at start; iOS would let no screen turn to an orientation left out here.
  orientation: "default",
  userInterfaceStyle: "automatic",
  ios,
  android,
  plugins,
  // Not ours: without it Expo takes `src/app` for the folder of its own router, and says so at every build.
  extra: { router: { root: "app" } },
};

export default config;
