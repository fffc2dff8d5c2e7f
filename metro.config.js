const { getDefaultConfig } = require("expo/metro-config");

const config = getDefaultConfig(__dirname);

// Each module runs when it is first used, so the screens of the route table cost nothing at start.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// The settings are written into the transformed files, so a build with other settings must not reuse them.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith("EXPO_PUBLIC_"));
config.cacheVersion = JSON.stringify(settings.sort());

module.exports = config;
