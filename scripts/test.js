// npm test [-- STEP…]: all that CI checks, or only the steps named.
const { availableParallelism } = require("node:os");
const { getChromium } = require("./chromium");
const { env, install, readSettings, start, stop } = require("./tools");

const bundles = ".cache/bundles";
/**
 * Each export gets its own directory because both run at once. exported("phones", "android",
 * "ios") ends in "--platform android --platform ios".
 */
const exported = (name, ...platforms) => [
  "export",
  ...["--output-dir", `${bundles}/${name}`],
  ...platforms.flatMap((platform) => ["--platform", platform]),
];

/** Side by side; the journeys come last, with the machine to themselves: they act against the clock. */
const steps = {
  types: ["tsc", "--noEmit"],
  lint: ["node", "scripts/lint.js"],
  graphql: ["graphql-codegen", "--check"],
  unit: ["jest", "--ci"],
  browser: ["expo", ...exported("web", "web")],
  phones: ["expo", ...exported("phones", "android", "ios")],
  native: ["node", "--test", "scripts/prebuild.test.js"],
};
/**
 * No shell expands the pattern, so Node's runner gets it as written. Half the cores, rounded up,
 * gives 4 files at once on 8 cores and 1 on a single core.
 */
const journeys = [
  "node",
  "--test",
  `--test-concurrency=${Math.ceil(availableParallelism() / 2)}`,
  "e2e/*.test.ts",
];

/**
 * In milliseconds. A step that exceeds it is killed, its exit code is null, and it counts as
 * broken.
 */
const LIMIT = 15 * 60_000;
const total = { passed: 0, failed: 0 };
const broken = [];

/** The closing lines of Jest ("Tests: 1 failed, 2 passed") and of Node's runner ("ℹ pass 2"). */
function count(output) {
  const jest = /^Tests: .*/m.exec(output)?.[0] ?? "";
  // Takes the first pattern that matched, Jest's before Node's, and gives 0 for tools that print
  // neither.
  const number = (...found) => Number(found.find(Boolean)?.[1] ?? 0);
  total.passed += number(/(\d+) passed/.exec(jest), /^\S+ pass (\d+)$/m.exec(output));
  total.failed += number(/(\d+) failed/.exec(jest), /^\S+ fail (\d+)$/m.exec(output));
}

async function run(name, [tool, ...args]) {
  const begun = Date.now();
  const child = start(tool, args, { stdio: ["ignore", "pipe", "pipe"], timeout: LIMIT });
  let output = "";
  for (const stream of [child.stdout, child.stderr]) {
    stream.setEncoding("utf8").on("data", (text) => {
      output += text;
    });
  }
  // Unlike "exit", "close" waits until both streams have ended, so the closing lines are there to
  // be counted.
  const code = await new Promise((resolve) => child.on("close", resolve));
  count(output);
  const seconds = Math.round((Date.now() - begun) / 1000);
  if (code === 0) return console.log(`✓ ${name} (${seconds} s)`);
  broken.push(name);
  console.log(`\n✗ ${name} (${seconds} s)\n${output.replace(/^(PASS|✔) .*\n/gm, "").trim()}\n`);
}

async function main() {
  const known = [...Object.keys(steps), "journeys"];
  const named = process.argv.slice(2);
  const wanted = named.length ? named : known;
  const unknown = wanted.find((name) => !known.includes(name));
  if (unknown) stop(`There is no step "${unknown}": they are ${known.join(", ")}.`);

  install();
  // False when the journeys were not asked for; undefined is kept apart from that for the message
  // at the end.
  const chromium = wanted.includes("journeys") && getChromium();
  const walks = !!chromium;
  // start() hands this shared object to every child, so it must be filled before the first run.
  if (walks) env.CHROMIUM = chromium;
  // What is tested leads to the sandbox, whatever .env.local says.
  Object.assign(env, readSettings("test"), { CI: "1" });

  // The journeys bring the browser step with them, even when only they are named.
  const first = Object.keys(steps).filter((name) => wanted.includes(name) || (walks && name === "browser"));
  // A failed step resolves too, so the others still finish and report.
  await Promise.all(first.map((name) => run(name, steps[name])));
  if (walks && !broken.includes("browser")) await run("journeys", journeys);

  console.log(`\n${total.passed} passed, ${total.failed} failed`);
  if (broken.length) stop(`Broken: ${broken.join(", ")}.`);
  if (chromium === undefined)
    stop("The journeys have not run: they need Chromium. Install it, or set CHROMIUM to its path.");
}

main();
