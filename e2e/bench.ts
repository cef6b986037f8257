// Run by `npm run bench`, with the folders of exported apps: ours first, then those to measure it against.
import { existsSync, readdirSync, readFileSync } from "node:fs";
import { basename, join } from "node:path";
import { gzipSync } from "node:zlib";
import { measureProductList } from "./scrolling.ts";
import { measureSearches } from "./searchLoad.ts";
import { measureStarts } from "./starts.ts";
import { measureMotion, pullSheet, swipeList } from "./storyMotion.ts";

const bundles = process.argv.slice(2);
const [ours = ""] = bundles;
const RUNS = 5;
/** What a middling phone's processor is to a developer's machine. */
const SLOWDOWN = 4;

/** They have one word to show, and no product. */
const bareApps = ["skeleton", "empty"];

const at = (values: number[], share: number) =>
  values.toSorted((a, b) => a - b)[Math.floor(values.length * share)] ?? Number.NaN;

const line = (...cells: string[]) =>
  console.log(cells.map((cell, n) => (n ? cell.padStart(11) : cell.padEnd(30))).join(""));

/** One figure of every app. */
const row = (name: string, unit: string, figures: number[]) =>
  line(name, ...figures.map((figure) => (Number.isNaN(figure) ? "" : `${Math.round(figure)} ${unit}`)));

/** Of all apps in turn, so that what else the machine does meets each alike. */
async function compareStarts(title: string, hasSlowNetwork: boolean) {
  const starts = bundles.map((): Awaited<ReturnType<typeof measureStarts>>[] => []);
  for (let run = 0; run < RUNS; run++) {
    for (const [n, bundle] of bundles.entries()) {
      const isShop = !bareApps.includes(basename(bundle));
      starts[n]?.push(await measureStarts(bundle, { slowdown: SLOWDOWN, hasSlowNetwork }, isShop));
    }
  }
  console.log(`\n${title}`);
  for (const [when, name] of [
    ["first", "First start"],
    ["second", "Second start"],
    ["regular", "Regular shopper"],
    ["link", "Product's link"],
  ] as const) {
    for (const sight of ["text", "pictures"] as const) {
      const medians = starts.map((runs) => {
        const times = runs.map((run) => run[when]?.[sight] ?? Number.NaN);
        return at(times, 0.5);
      });
      row(`${name}, ${sight}`, "ms", medians);
    }
  }
}

const compressed = (files: string[]) =>
  files.reduce((sum, file) => sum + gzipSync(readFileSync(file)).length, 0) / 1000;

/** What a browser loads before anything starts. */
function firstScripts(bundle: string) {
  const page = readFileSync(join(bundle, "index.html"), "utf8");
  return compressed([...page.matchAll(/<script src="([^"]+)"/g)].map(([, path = ""]) => join(bundle, path)));
}

/** All of the app: a phone gets it from a store. */
function phoneScripts(bundle: string, platform: string) {
  const folder = join(bundle, "_expo/static/js", platform);
  if (!existsSync(folder)) return Number.NaN; // a build for the browser alone
  return compressed(readdirSync(folder).map((name) => join(folder, name)));
}

line("", ...bundles.map((bundle) => basename(bundle)));
row("First scripts, gzip", "kB", bundles.map(firstScripts));
row(
  "Android, gzip",
  "kB",
  bundles.map((bundle) => phoneScripts(bundle, "android")),
);
row(
  "iOS, gzip",
  "kB",
  bundles.map((bundle) => phoneScripts(bundle, "ios")),
);
await compareStarts("Start on a slow phone", false);
await compareStarts("Start on a slow phone and network", true);

console.log();
line("Frames, slow phone", "moving", "still", "ratio");
const frames = (moving: number, still: number) => [
  `${Math.round(moving)} /s`,
  `${Math.round(still)} /s`,
  (moving / still).toFixed(2),
];
const list = await measureMotion(swipeList, ours, SLOWDOWN);
const sheet = await measureMotion(pullSheet, ours, SLOWDOWN);
for (const [name, { moving, still }] of Object.entries({ "List of 1,000 rows": list, Sheet: sheet })) {
  line(name, ...frames(moving.perSecond, still.perSecond));
}
line("Blank in the list", `${(list.moving.blank * 100).toFixed(1)} %`);

const products = await measureProductList(ours, SLOWDOWN);
line("300 products", ...frames(products.moving, products.still));
line("Blank among them", `${(products.blank * 100).toFixed(1)} %`);
line("Memory, twice through", ...products.memory.map((megabytes) => `${megabytes.toFixed(1)} MB`));

const times = await measureSearches({ perSecond: 200, seconds: 10 });
const milliseconds = (share: number) => `${at(times, share).toFixed(1)} ms`;
console.log(
  `\nSandbox, 200 searches a second: median ${milliseconds(0.5)}, 95 % within ${milliseconds(0.95)}`,
);
