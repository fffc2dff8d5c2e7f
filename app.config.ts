import type { ExpoConfig } from "expo/config";

const config: ExpoConfig = {
  name: "澄垄农场",
  slug: "kolmira",
  scheme: "kolmira",
  version: "1.0.0",
  orientation: "default",
  userInterfaceStyle: "automatic",
  ios: { bundleIdentifier: "com.tavro.kolmira" },
  android: { package: "com.tavro.kolmira", allowBackup: false },
  web: { lang: "zh-CN" },
};

export default config;
