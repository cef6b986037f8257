const { getDefaultConfig } = require("expo/metro-config");

const config = getDefaultConfig(__dirname);
// The servers and the tests are no part of the app.
const outside = ["sandbox", "e2e", "dist", ".cache"].map((folder) => new RegExp(`^${__dirname}/${folder}/`));
config.resolver.blockList = [config.resolver.blockList, outside].flat();
// The GraphQL client only writes and reads queries; the package as a whole also runs and checks them.
config.resolver.resolveRequest = (context, name, platform) =>
  context.resolveRequest(context, name === "graphql" ? "graphql/language" : name, platform);
// A module loads where it is first used, not where it is imported: the start needs half of them.
// One that has to listen from the start on stands in App/startup/listeners.ts.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

module.exports = config;
