import { copyFileSync, mkdirSync, readFileSync } from "node:fs";
import { type ConfigPlugin, IOSConfig, withDangerousMod, withXcodeProject } from "expo/config-plugins";

/** Copies the theme's fonts to a folder, named after their families. */
function copyFonts(projectRoot: string, folder: string) {
  mkdirSync(folder, { recursive: true });
  const list = readFileSync(`${projectRoot}/App/Themes/fontFiles.ts`, "utf8");
  return [...list.matchAll(/([\w-]+)"?: require\("(.+)"\)/g)].map(([, family, file = ""]) => {
    copyFileSync(require.resolve(file), `${folder}/${family}.ttf`);
    return `${family}.ttf`;
  });
}

/**
 * Pages that the app shows find its fonts as files of the package. Declared as an iPhone app's own fonts, its
 * texts would choose among a whole family by weight, not take the face that they name.
 */
const withPageFonts: ConfigPlugin = (config) => {
  withDangerousMod(config, [
    "android",
    (mod) => {
      const { projectRoot, platformProjectRoot } = mod.modRequest;
      copyFonts(projectRoot, `${platformProjectRoot}/app/src/main/assets/fonts`);
      return mod;
    },
  ]);
  return withXcodeProject(config, (mod) => {
    const { projectRoot, platformProjectRoot } = mod.modRequest;
    const { addResourceFileToGroup, ensureGroupRecursively } = IOSConfig.XcodeUtils;
    ensureGroupRecursively(mod.modResults, "Resources");
    for (const file of copyFonts(projectRoot, `${platformProjectRoot}/Fonts`)) {
      const font = { filepath: `Fonts/${file}`, groupName: "Resources", isBuildFile: true };
      addResourceFileToGroup({ ...font, project: mod.modResults });
    }
    return mod;
  });
};

export default withPageFonts;
