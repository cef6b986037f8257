// Refuses imports against the order of the folders in App/, which is that of the README's map; then Biome checks the rest.
const { globSync, readFileSync } = require("node:fs");
const path = require("node:path");
const { root, start } = require("./tools");

const read = (file) => readFileSync(path.join(root, file), "utf8");

/** The folders with their rows, the deepest first; `domain/<subject>/` is all of `domain/`. */
const [, map] = read("README.md").split("| folder in `App/`");
const rows = map.match(/^\| `.*?\|/gm);
const folders = rows
  .flatMap((cell, row) => cell.match(/(?<=`)\w[^`<]*/g).map((folder) => ({ folder, row })))
  .sort((one, other) => other.folder.length - one.folder.length);

/** What stands in none of them, as App.tsx, belongs to the last. */
const rowOf = (file) => folders.find(({ folder }) => `${file}/`.startsWith(folder))?.row ?? rows.length - 1;

const { paths } = JSON.parse(read("tsconfig.json")).compilerOptions;

/** The file or folder in App/ that an import names; none for a package. */
function targetOf(name, file) {
  if (name.startsWith(".")) return path.join(path.dirname(file), name);
  const [alias, ...rest] = name.split("/");
  const [folder] = paths[`${alias}/*`] ?? [];
  return folder && path.join(folder.replace(/^\.\/App\/|\*$/g, ""), ...rest);
}

const kit = /^Components\/DesignSystem\//;
/** All others ask `domain/`. */
const oldStatesReaders =
  /^(legacyState|developer|App\.tsx|Components\/(Checkout|Contents|Map)|screens\/(Checkout|PaymentOptions))\b/;

function isRefused(file, target) {
  if (kit.test(file) && /^(domain|routes)\b/.test(target)) return true; // it gets props, or its Surroundings
  if (target.startsWith("legacyState") && !oldStatesReaders.test(file)) return true;
  return rowOf(target) > rowOf(file);
}

const imports = /\b(?:from|import|require\(|import\()\s*["']([^"']+)["']/g;
let refused = 0;
for (const file of globSync("**/*.{ts,tsx}", { cwd: path.join(root, "App") })) {
  if (/\.test\.|\/stories\//.test(file)) continue;
  for (const [, name] of read(`App/${file}`).matchAll(imports)) {
    const target = targetOf(name, file);
    if (!target || !isRefused(file, target)) continue;
    console.error(`App/${file} may not import "${name}": see the README's map.`);
    refused++;
  }
}

const biome = start("biome", ["ci", "--error-on-warnings", "--diagnostic-level=warn", "--colors=off"]);
biome.on("exit", (code) => {
  process.exitCode = refused ? 1 : code;
});
