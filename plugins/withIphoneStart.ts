import { CodeGenerator, type ConfigPlugin, withAppDelegate } from "expo/config-plugins";

/** Starts an SDK before everything else in the iPhone app. Fails when the framework's template has no place for it. */
const withIphoneStart: ConfigPlugin<{ sdk: string; call: string }> = (config, { sdk, call }) =>
  withAppDelegate(config, ({ modResults, ...mod }) => {
    const place = { offset: 0, comment: "//" };
    const imported = CodeGenerator.mergeContents({
      ...place,
      src: modResults.contents,
      tag: `${sdk} import`,
      newSrc: `import ${sdk}`,
      anchor: /^import React$/m,
    });
    const { contents } = CodeGenerator.mergeContents({
      ...place,
      src: imported.contents,
      tag: `${sdk} start`,
      newSrc: `    ${call}`,
      anchor: /^ *let delegate = /m,
    });
    return { ...mod, modResults: { ...modResults, contents } };
  });

export default withIphoneStart;
