import { joining } from "@lib/pure/promises";
import { inTime } from "./inTime";
import { openWork } from "./openWork";

/** A script may be as large as home. A restart on a slow line would lose what has arrived, each time again. */
const LONGEST_WAIT = 120_000;

const askForPage = async () => (await fetch(location.href, { cache: "no-cache" })).text();

/** A release takes the scripts of the one before from the host: a page of that one can only start anew. */
async function leaveOldRelease() {
  const page = await askForPage();
  const current = /[\w/]+\/index-\w+\.js/.exec(page)?.[0];
  if (!current || document.querySelector(`script[src$="${current}"]`)) return;
  openWork.whenDone(() => location.reload());
}

/** The browser would let another request wait for the one that never ends. */
const startAnew = () =>
  askForPage()
    .then(() => location.reload())
    .catch(() => {});

/** A part of the app that a browser gets after the start. Who needs it after a failure asks again. */
export function laterScript<Module>(request: () => Promise<Module>) {
  let isStalled = false;

  const ask = joining(async () => {
    try {
      return await request();
    } catch (error) {
      leaveOldRelease().catch(() => {}); // without a network the page is all there is
      throw error;
    } finally {
      isStalled = false;
    }
  });

  function loadAhead() {
    const script = ask();
    return inTime(LONGEST_WAIT, (limit) => {
      limit.addEventListener("abort", () => {
        isStalled = true;
      });
      return script;
    });
  }

  return {
    load() {
      if (isStalled) void startAnew();
      return loadAhead();
    },
    /** Before anybody waits for it. Only a tap may start a page anew whose script has stalled. */
    loadAhead,
  };
}
