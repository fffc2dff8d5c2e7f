// WeChat's kit, and cures for three of its faults. Both phones compile the kit from its sources in node_modules.
const { readFileSync, writeFileSync } = require("node:fs");
const { dirname, join } = require("node:path");
const { withDangerousMod, withPlugins } = require("expo/config-plugins");

const KIT = dirname(require.resolve("expo-native-wechat/package.json"));

function cure(file, fault, remedy) {
  const text = readFileSync(file, "utf8");
  if (text.includes(remedy)) return;
  if (!text.includes(fault)) throw new Error(`withWechat: "${fault}" is gone from ${file}; is its cure still needed?`);
  writeFileSync(file, text.replaceAll(fault, remedy));
}

function cureAndroid(config) {
  const module = join(KIT, "android/src/main/java/expo/modules/nativewechat/ExpoNativeWechatModule.kt");
  cure(module, "req.state = req.state", "req.state = params.state");

  // Or every app on the phone can hear the answer, and in it the code that signs the user in.
  const sources = join(
    config.modRequest.platformProjectRoot,
    "app/src/main/java",
    ...config.android.package.split("."),
  );
  const entry = join(sources, "wxapi/WXEntryActivity.java");
  cure(entry, "(intentToBroadcast);", "(intentToBroadcast.setPackage(getPackageName()));");
  return config;
}

function cureIos(config) {
  // Not simply `!= nil`: the kit crashes on a thumbnail that is no picture, such as an error page.
  const module = join(KIT, "ios/ExpoNativeWechatModule.swift");
  cure(module, "if data == nil {", "if let bytes = data, UIImage(data: bytes) != nil {");
  return config;
}

// What is named last runs first.
module.exports = (config) =>
  withPlugins(config, [
    [withDangerousMod, ["android", cureAndroid]],
    [withDangerousMod, ["ios", cureIos]],
    "expo-native-wechat",
  ]);
