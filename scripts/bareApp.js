// The bundler's settings for the apps that ours is measured against.
const path = require("node:path");
const { getDefaultConfig } = require("expo/metro-config");

module.exports = (folder) => {
  const config = getDefaultConfig(folder);
  config.watchFolders = [path.join(__dirname, "../node_modules")];
  return config;
};
