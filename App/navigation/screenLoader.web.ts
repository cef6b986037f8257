import { startsAtHome } from "@lib/links/startsAtHome";

type Screens = typeof import("./screens").screens;

let screens: Screens | undefined;
let loading: Promise<{ screens: Screens }> | undefined;

/** A release takes the scripts of the one before from the host: a page of that one can only start anew. */
async function leaveOldRelease() {
  const page = await (await fetch(location.href, { cache: "no-cache" })).text();
  const current = /[\w/]+\/index-\w+\.js/.exec(page)?.[0];
  if (current && !document.querySelector(`script[src$="${current}"]`)) location.reload();
}

/** They are a script of their own, which the start doesn't wait for. Who needs them after a failure asks again. */
export async function loadScreens() {
  loading ??= import("./screens");
  try {
    ({ screens } = await loading);
  } catch (error) {
    leaveOldRelease().catch(() => {}); // without a network the page is all there is
    throw error;
  } finally {
    loading = undefined;
  }
}

export const areScreensHere = () => !!screens;

export const screen = <Name extends keyof Screens>(name: Name) =>
  (() => screens?.[name]()) as unknown as Screens[Name];

// A link needs them at once: as soon as the app's own script has run. `useBrowserLinks` tells when that fails.
if (!startsAtHome()) {
  Promise.resolve()
    .then(loadScreens)
    .catch(() => {});
}
