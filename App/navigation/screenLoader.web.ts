import { startsAtHome } from "@lib/links/startsAtHome";
import { inTime } from "@platform/inTime";

type Screens = typeof import("./screens").screens;

let screens: Screens | undefined;
let loading: Promise<void> | undefined;

/** Together they are as large as home. A restart on a slow line would lose what has arrived, each time again. */
const LONGEST_WAIT = 120_000;
let isStalled = false;

const askForPage = async () => (await fetch(location.href, { cache: "no-cache" })).text();

/** A release takes the scripts of the one before from the host: a page of that one can only start anew. */
async function leaveOldRelease() {
  const page = await askForPage();
  const current = /[\w/]+\/index-\w+\.js/.exec(page)?.[0];
  if (current && !document.querySelector(`script[src$="${current}"]`)) location.reload();
}

async function load() {
  try {
    ({ screens } = await import("./screens"));
  } finally {
    loading = undefined;
    isStalled = false;
  }
}

/** The browser would let another request wait for the one that never ends. */
const startAnew = () =>
  askForPage()
    .then(() => location.reload())
    .catch(() => {});

/** They are a script of their own, which the start doesn't wait for. Who needs them after a failure asks again. */
export async function loadScreens() {
  if (isStalled) void startAnew();
  loading ??= load();
  const arrival = loading;
  try {
    await inTime(LONGEST_WAIT, (limit) => {
      limit.addEventListener("abort", () => {
        isStalled = true;
      });
      return arrival;
    });
  } catch (error) {
    leaveOldRelease().catch(() => {}); // without a network the page is all there is
    throw error;
  }
}

/** Before anybody waits for them. Only a tap may start a page anew whose scripts have stalled. */
export const loadScreensAhead = async () => {
  if (!isStalled) await loadScreens();
};

export const areScreensHere = () => !!screens;

export const screen = <Name extends keyof Screens>(name: Name) =>
  (() => screens?.[name]()) as unknown as Screens[Name];

// A link needs them at once: as soon as the app's own script has run. `useBrowserLinks` tells when that fails.
if (!startsAtHome()) {
  Promise.resolve()
    .then(loadScreens)
    .catch(() => {});
}
