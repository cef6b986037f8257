const { getDefaultConfig } = require("expo/metro-config");

const config = getDefaultConfig(__dirname);
// The servers and the tests are no part of the app.
const outside = ["sandbox", "e2e", "dist", ".cache"].map((folder) => new RegExp(`^${__dirname}/${folder}/`));
config.resolver.blockList = [config.resolver.blockList, outside].flat();

module.exports = config;
