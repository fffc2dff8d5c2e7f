// Puts the push kit's key into the Android build, whose manifest cannot be merged without these two values.
const { withAppBuildGradle } = require("expo/config-plugins");

module.exports = (config, { appKey }) =>
  withAppBuildGradle(config, (gradle) => {
    const { contents } = gradle.modResults;
    if (!contents.includes("defaultConfig {")) throw new Error("withJPush: no defaultConfig in build.gradle");

    const line = `\n        manifestPlaceholders += [JPUSH_APPKEY: "${appKey}", JPUSH_CHANNEL: "default"]`;
    gradle.modResults.contents = contents
      .replace(/\n.*JPUSH_APPKEY.*/, "")
      .replace("defaultConfig {", (opening) => opening + line);
    return gradle;
  });
