/** The browser runs animations in the same thread: it needs no copies of their code as text. */
const forBrowser = { plugins: [["react-native-worklets/plugin", { omitNativeOnlyData: true }]] };

/** What the compiler can't take it would leave out in silence. "use no memo" at its top lets a function through. */
const forAll = { "react-compiler": { panicThreshold: "all_errors" } };

module.exports = (api) => {
  const isBrowser = api.caller((caller) => caller?.platform === "web");
  return {
    presets: isBrowser
      ? [forBrowser, ["babel-preset-expo", { ...forAll, worklets: false, reanimated: false }]]
      : [["babel-preset-expo", forAll]],
  };
};
