import { json, number, record, tableOf, text } from "@lib/pure/shapes";
import { notifyCrashMonitor } from "@platform/notifyCrashMonitor";
import { updates } from "@platform/updates";
import { setAsyncStorageItem, storage } from "@storage/keyValue";
import { AppState, Platform } from "react-native";

const KEY = "code-on-trial";
const TRIAL = 5000;
/** Then what was left out for another's fault, or for an empty battery, has its place again. */
const DAY = 24 * 60 * 60 * 1000;

const trials = tableOf(record({ signature: text, begun: number }));
type Trials = NonNullable<ReturnType<typeof trials>>;

function isFailed({ begun }: Trials[string]) {
  const age = Date.now() - begun;
  const isOtherPages = Platform.OS === "web" && age < TRIAL; // of this browser, where it may still pass
  return Math.abs(age) < DAY && !isOtherPages;
}

/** By subject, the code on trial when an earlier run ended: it may have frozen the app, and would at each start. */
const failed = Object.fromEntries(
  Object.entries(json(trials)(storage.getString(KEY)) ?? {}).filter(([, trial]) => isFailed(trial)),
);
for (const subject in failed) {
  notifyCrashMonitor(new Error(`Delivered code for "${subject}" is left out: the app ended with it.`));
}

export const hasEndedApp = (subject: string, signature?: string) => failed[subject]?.signature === signature;

let running: Trials = {};
let timer: ReturnType<typeof setTimeout> | undefined;

const save = (trials: Trials) => setAsyncStorageItem(KEY, { ...failed, ...trials });

/** While it is drawn, nothing else can be what freezes the app. */
export function beginTrial(subject: string, signature: string) {
  if (AppState.currentState === "background") return; // where the system ends apps, and nobody hears of it
  const trial = { [subject]: { signature, begun: Date.now() } };
  running = { ...running, ...trial };
  save(trial);
  queueMicrotask(goOnWithTrials); // drawing may pause for others
  clearTimeout(timer);
  timer = setTimeout(pass, TRIAL);
}

/** Effects and timers are about to run: each may be the one. */
export const goOnWithTrials = () => save(running);

function pass() {
  running = {};
  save(running);
}

// Who is heard leaving isn't frozen, and may not come back to this run.
AppState.addEventListener("change", (state) => state !== "active" && pass());
updates.beforeRestart(pass);
