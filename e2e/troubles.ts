import assert from "node:assert/strict";
import { describe, type TestContext, test } from "node:test";
import { setTimeout } from "node:timers/promises";
import type { Locator, Page } from "playwright-core";
import type { Fault, Faults } from "../sandbox/faults.ts";
import type { Sandbox } from "../sandbox/server.ts";

export type Trouble = Pick<Fault, "delay" | "status"> & {
  /** How often an impatient shopper presses. */
  taps?: number;
};

const troubles: Record<string, Trouble> = {
  "while every server is slow": { delay: 250, taps: 2 },
  "while every server fails once": { status: 503 },
  "while the session ends at every step": { status: 401 },
};

/** The servers that the app asks while somebody buys. */
const servers = ["graphql", "shopper", "proxy"] as const;

/** Walks a journey once for each trouble, side by side. */
export function describeInTrouble(
  name: string,
  journey: (t: TestContext, trouble: Trouble) => Promise<void>,
) {
  describe(name, { concurrency: true }, () => {
    for (const [when, trouble] of Object.entries(troubles)) test(when, (t) => journey(t, trouble));
  });
}

type App = { page: Page; sandbox: Sandbox };

/** What a trouble leaves in the browser's console, for `openApp`. */
export const errorsOf = (trouble?: Trouble) =>
  trouble?.status ? new RegExp(`status of ${trouble.status}`) : undefined;

/** A request of the screen itself would meet the failure in place of the one that the press sends. */
export async function quiet(faults: Faults) {
  const running = () => faults.requests().filter(({ milliseconds }) => milliseconds === undefined).length;
  for (let count = -1; running() || count !== faults.requests().length; await setTimeout(50)) {
    count = faults.requests().length;
  }
}

/** Presses, each of which meets the trouble anew. A shopper who is `told` of a failure presses once more. */
export function pressIn({ page, sandbox: { faults } }: App, { taps, ...trouble }: Trouble = {}) {
  const fails = trouble.status === 503;
  const isCalm = !trouble.status && !trouble.delay;

  return async (target: Locator, seen: Locator, told?: string) => {
    await target.waitFor();
    if (fails && told) await quiet(faults);
    if (!isCalm && (told || !fails)) {
      faults.clear();
      for (const service of servers)
        faults.add({ service, times: trouble.delay ? undefined : 1, ...trouble });
      // The session has run out; it can still be renewed.
      if (trouble.status === 401) faults.add({ service: "graphql", only: "GetToken" });
    }
    await target.click({ clickCount: taps });
    if (told && fails) {
      await page.getByText(told).waitFor();
      assert(!(await seen.isVisible()), "a failure looks like success");
      await target.click();
    }
    await seen.waitFor();
  };
}
