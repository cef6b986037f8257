import { CodeGenerator, type ConfigPlugin, withAppBuildGradle } from "expo/config-plugins";

/** Read when Gradle runs: the passwords stand in no file of the project. */
const signing = `        release {
            if (findProperty('releaseKeystore')) {
                storeFile file(findProperty('releaseKeystore'))
                storePassword findProperty('releaseKeystorePassword')
                keyAlias findProperty('releaseKeyAlias')
                keyPassword findProperty('releaseKeyPassword')
            }
        }`;

/** Android releases are signed with the shop's own key, or not built; the template takes a key that everybody has. */
const withReleaseSigning: ConfigPlugin = (config) =>
  withAppBuildGradle(config, ({ modResults, ...mod }) => {
    const merged = CodeGenerator.mergeContents({
      src: modResults.contents,
      newSrc: signing,
      anchor: /^ *signingConfigs \{$/m,
      offset: 1,
      tag: "release-signing",
      comment: "//",
    });
    const contents = merged.contents.replace(/( release \{[^}]* signingConfigs\.)debug/, "$1release");
    if (!contents.includes("signingConfig signingConfigs.release")) {
      throw new Error("The framework's template has no place for the key of Android releases.");
    }
    return { ...mod, modResults: { ...modResults, contents } };
  });

export default withReleaseSigning;
