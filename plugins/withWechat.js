// Sets up WeChat's kit, and corrects two slips in the native sources of its library before they are compiled.
const { readFileSync, writeFileSync } = require("node:fs");
const { dirname, join } = require("node:path");
const withLibrary = require("expo-native-wechat/app.plugin");
const { withDangerousMod } = require("expo/config-plugins");

const LIBRARY = dirname(require.resolve("expo-native-wechat/package.json"));

const SLIPS = {
  // The request leaves without its state, so every answer would be taken for somebody else's and no sign-in succeed.
  android: {
    file: "android/src/main/java/expo/modules/nativewechat/ExpoNativeWechatModule.kt",
    wrong: "req.state = req.state",
    right: "req.state = params.state",
  },
  // A share's thumbnail is dropped just when it has been downloaded. The library crashes on one that is no picture.
  ios: {
    file: "ios/ExpoNativeWechatModule.swift",
    wrong: "if data == nil {",
    right: "if data != nil, UIImage(data: data!) != nil {",
  },
};

function correct({ file, wrong, right }) {
  const path = join(LIBRARY, file);
  const source = readFileSync(path, "utf8");
  if (source.includes(wrong)) writeFileSync(path, source.replaceAll(wrong, right));
  else if (!source.includes(right))
    throw new Error(`withWechat: ${file} has changed; see if it still needs "${right}"`);
}

const withCorrection = (config, [platform, slip]) =>
  withDangerousMod(config, [
    platform,
    (project) => {
      correct(slip);
      return project;
    },
  ]);

module.exports = (config) => Object.entries(SLIPS).reduce(withCorrection, withLibrary(config));
