const { getDefaultConfig } = require("expo/metro-config");

const config = getDefaultConfig(__dirname);

// Each module runs when it is first used, so the screens of the route table cost nothing at start.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

module.exports = config;
