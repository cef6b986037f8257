// Run by `npm run bench`, with the folders of our exported app and of an empty one.
import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import { gzipSync } from "node:zlib";
import { launchApp } from "./openApp.ts";
import { measureProductList } from "./scrolling.ts";
import { measureSearches } from "./searchLoad.ts";
import { measureMotion, pullSheet, swipeList } from "./storyMotion.ts";

const [ours = "", empty = ""] = process.argv.slice(2);
const RUNS = 5;
/** What a middling phone's processor is to a developer's machine. */
const SLOWDOWN = 4;

const at = (sorted: number[], share: number) => sorted[Math.floor(sorted.length * share)] ?? Number.NaN;

async function median(measure: () => Promise<number>) {
  const values: number[] = [];
  for (let run = 0; run < RUNS; run++) values.push(await measure());
  return at(
    values.sort((a, b) => a - b),
    0.5,
  );
}

/** The scripts of one platform, as they travel: a store compresses an app, a web server its files. */
function kilobytes(bundle: string, platform: string) {
  const folder = join(bundle, "_expo/static/js", platform);
  const sizes = readdirSync(folder).map((name) => gzipSync(readFileSync(join(folder, name))).length);
  return sizes.reduce((sum, size) => sum + size, 0) / 1000;
}

/** From opening the address to the first text. The mark that the page shows meanwhile is none. */
async function firstText(bundle: string) {
  const app = await launchApp({ bundle, slowdown: SLOWDOWN });
  const milliseconds = await app.page.evaluate(
    () =>
      new Promise<number>((resolve) => {
        const tell = (list: PerformanceObserverEntryList) => resolve(list.getEntries()[0]?.startTime ?? 0);
        new PerformanceObserver(tell).observe({ type: "largest-contentful-paint", buffered: true });
      }),
  );
  await app.close();
  return milliseconds;
}

/** Each is measured for our app and for an empty one. */
const comparisons: [name: string, unit: string, measure: (bundle: string) => number | Promise<number>][] = [
  ["Start-up, slow phone", "ms", (bundle) => median(() => firstText(bundle))],
  ["Browser bundle, gzip", "kB", (bundle) => kilobytes(bundle, "web")],
  ["Android bundle, gzip", "kB", (bundle) => kilobytes(bundle, "android")],
  ["iOS bundle, gzip", "kB", (bundle) => kilobytes(bundle, "ios")],
];

const line = (...cells: string[]) =>
  console.log(cells.map((cell, n) => (n ? cell.padStart(11) : cell.padEnd(22))).join(""));

line("", "this app", "empty app", "ratio");
for (const [name, unit, measure] of comparisons) {
  const [app, base] = [await measure(ours), await measure(empty)];
  line(name, `${Math.round(app)} ${unit}`, `${Math.round(base)} ${unit}`, (app / base).toFixed(2));
}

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
