// npm run bench [-- FOLDER…]: our app against an empty one and a bare navigation made with the same libraries, and
// against earlier exports of its own, whose folders are named; then its motion, and the sandbox under load.
const path = require("node:path");
const { getChromium } = require("./chromium");
const { env, install, root, start, stop } = require("./tools");

const folder = path.join(root, ".cache/bench");

/** Ends with what the tool said when it fails. */
async function run(tool, args, options) {
  const child = start(tool, args, options);
  let output = "";
  child.stdout?.on("data", (text) => {
    output += text;
  });
  const code = await new Promise((resolve) => child.on("close", resolve));
  if (code !== 0) stop(`${output}\n${tool} failed.`);
}

const bundle = (cwd, name) =>
  run("expo", ["export", "--platform", "all", "--output-dir", path.join(folder, name)], {
    cwd,
    stdio: ["ignore", "pipe", "inherit"],
  });

async function main() {
  install();
  env.CHROMIUM = getChromium() ?? stop("This needs Chromium: install it, or set CHROMIUM to its path.");
  env.CI = "1";

  console.log("Bundling the apps…\n");
  await bundle(root, "ours");
  await bundle(path.join(__dirname, "skeletonApp"), "skeleton");
  await bundle(path.join(__dirname, "emptyApp"), "empty");
  const built = ["ours", "skeleton", "empty"].map((name) => path.join(folder, name));
  await run("node", ["e2e/bench.ts", ...built, ...process.argv.slice(2)]);
}

main();
