// WeChat's kit, and a cure for the activity that it adds. Its sources are mended by scripts/cures.mjs.
const { readFileSync, writeFileSync } = require("node:fs");
const { join } = require("node:path");
const { withDangerousMod, withPlugins } = require("expo/config-plugins");

const ANSWER = "(intentToBroadcast);";

/** Or every app on the phone can hear the answer, and in it the code that signs the user in. */
function keepAnswerInside(config) {
  const folders = ["app/src/main/java", ...config.android.package.split("."), "wxapi/WXEntryActivity.java"];
  const entry = join(config.modRequest.platformProjectRoot, ...folders);
  const text = readFileSync(entry, "utf8");
  if (!text.includes(ANSWER)) throw new Error(`withWechat: "${ANSWER}" is gone from ${entry}`);
  writeFileSync(entry, text.replace(ANSWER, "(intentToBroadcast.setPackage(getPackageName()));"));
  return config;
}

// What is named last runs first.
module.exports = (config) =>
  withPlugins(config, [[withDangerousMod, ["android", keepAnswerInside]], "expo-native-wechat"]);
