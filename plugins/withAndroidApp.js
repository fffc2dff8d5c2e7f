// What the Android project needs and app.config.ts has no field for.
const { AndroidConfig, withAndroidManifest, withPlugins, withStringsXml } = require("expo/config-plugins");

/** The name under the icon, which would else be the project's. */
const withDisplayName = (config, displayName) =>
  withStringsXml(config, (strings) => {
    const item = { $: { name: "app_name" }, _: displayName };
    strings.modResults = AndroidConfig.Strings.setStringItem([item], strings.modResults);
    return strings;
  });

/** Lets the app see the apps that open these schemes. */
const withQueries = (config, schemes) =>
  withAndroidManifest(config, (file) => {
    const [{ intent: intents }] = file.modResults.manifest.queries;
    const declared = intents.map(({ data }) => data?.[0].$["android:scheme"]);
    for (const scheme of schemes.filter((wanted) => !declared.includes(wanted))) {
      intents.push({
        action: [{ $: { "android:name": "android.intent.action.VIEW" } }],
        data: [{ $: { "android:scheme": scheme } }],
      });
    }
    return file;
  });

/** No library may turn plain http or backups on. Debug builds have a manifest of their own that allows plain http. */
const withoutCleartext = (config) =>
  withAndroidManifest(config, (file) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(file.modResults);
    application.$["android:usesCleartextTraffic"] = "false";
    application.$["tools:replace"] = "android:allowBackup,android:usesCleartextTraffic";
    return file;
  });

/** All sizes come from the window at start, so a phone held sideways must start upright. Screens may still turn it. */
const withUprightStart = (config) =>
  withAndroidManifest(config, (file) => {
    AndroidConfig.Manifest.getMainActivityOrThrow(file.modResults).$["android:screenOrientation"] = "portrait";
    return file;
  });

module.exports = (config, { displayName, opensSchemes }) =>
  withPlugins(config, [
    [withDisplayName, displayName],
    [withQueries, opensSchemes],
    withoutCleartext,
    withUprightStart,
  ]);
