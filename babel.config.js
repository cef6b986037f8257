/** The browser runs animations in the same thread: it needs no copies of their code as text. */
const forBrowser = { plugins: [["react-native-worklets/plugin", { omitNativeOnlyData: true }]] };

module.exports = (api) => {
  const isBrowser = api.caller((caller) => caller?.platform === "web");
  return {
    presets: isBrowser
      ? [forBrowser, ["babel-preset-expo", { worklets: false, reanimated: false }]]
      : ["babel-preset-expo"],
  };
};
