import type { ExpoConfig } from "expo/config";

// Phones hand links under the web site's "/app/" to the app, but only for a site that speaks https.
const webSite = process.env.EXPO_PUBLIC_WEB_SITE ?? "";
const linkHosts = webSite.startsWith("https://") ? [new URL(webSite).host] : [];

// WeChat returns to an iPhone app through the scheme that is named like its app id.
const wechatAppId = process.env.EXPO_PUBLIC_WECHAT_APP_ID;

const config: ExpoConfig = {
  name: "澄垄农场",
  slug: "kolmira",
  scheme: wechatAppId ? ["kolmira", wechatAppId] : "kolmira",
  version: "1.0.0",
  orientation: "default",
  userInterfaceStyle: "automatic",
  ios: {
    bundleIdentifier: "com.tavro.kolmira",
    usesAppleSignIn: true,
    infoPlist: { LSApplicationQueriesSchemes: ["weixin", "weixinULAPI", "weixinURLParamsAPI"] },
    associatedDomains: linkHosts.map((host) => `applinks:${host}`),
    entitlements: {
      // Tokens and widget files lie in this group (src/platform/appGroup.ts).
      "com.apple.security.application-groups": ["group.tavro.kolmira"],
      "aps-environment": "production",
    },
  },
  android: {
    package: "com.tavro.kolmira",
    allowBackup: false,
    intentFilters: linkHosts.map((host) => ({
      action: "VIEW",
      autoVerify: true,
      category: ["BROWSABLE", "DEFAULT"],
      data: [{ scheme: "https", host, pathPrefix: "/app/" }],
    })),
  },
  web: { lang: "zh-CN" },
  plugins: [
    "expo-apple-authentication",
    ...(wechatAppId ? ["expo-native-wechat"] : []),
    "@maplibre/maplibre-react-native",
    ["expo-location", { locationWhenInUsePermission: "用于在地图上显示您的位置，以及标记农场和设备的位置" }],
    [
      "expo-image-picker",
      {
        photosPermission: "用于选择头像、农场和设备的照片",
        cameraPermission: "用于拍摄照片和扫描二维码",
        microphonePermission: "用于拍摄带声音的视频",
      },
    ],
    [
      "expo-media-library",
      { photosPermission: "用于选择头像、农场和设备的照片", savePhotosPermission: "用于把照片和视频保存到相册" },
    ],
    ["./plugins/withJPush", { appKey: process.env.EXPO_PUBLIC_PUSH_APP_KEY ?? "" }],
  ],
};

export default config;
