import assert from "node:assert/strict";
import { mkdirSync } from "node:fs";
import { createRequire } from "node:module";
import { join } from "node:path";
import type { TestContext } from "node:test";
import { chromium, type Page } from "playwright-core";
import type { Sandbox } from "../sandbox/server.ts";
import { serveApp, serveSandbox } from "./servers.ts";

type Options = {
  /** The address to open, as a link would. */
  path?: string;
  size?: "phone" | "tablet";
  /** How many times slower than this machine the device is. */
  slowdown?: number;
  /** That of a phone with a weak signal. */
  hasSlowNetwork?: boolean;
  /** Start without a network; `app.setOffline(false)` brings it back. */
  offline?: boolean;
  /** The errors that this journey means to see in the browser's console. Any other fails it. */
  expectedErrors?: RegExp;
  /** Changes the sandbox before the app asks it for anything. */
  prepare?: (sandbox: Sandbox) => void;
  /** The folder of the exported app. */
  bundle?: string;
};

/** Node's types don't know yet that a test tells how it went. */
type Test = TestContext & { passed?: boolean };

const sizes = { phone: { width: 390, height: 844 }, tablet: { width: 1024, height: 1366 } };
/** 1.6 Mbit/s, given in bytes a second, and 150 ms to an answer. */
export const slowNetwork = {
  offline: false,
  latency: 150,
  downloadThroughput: 200_000,
  uploadThroughput: 94_000,
};
const pictures = join(import.meta.dirname, "../.cache/journeys");
const { findChromium } = createRequire(import.meta.url)("../scripts/chromium.js") as {
  findChromium(): string | undefined;
};

export function launch() {
  const executablePath = findChromium();
  assert(executablePath, "No Chromium found: install it, or set CHROMIUM to its path.");
  // Without these it looks for its maker's servers at every start.
  const parts = ["background-networking", "component-update", "sync", "quic", "gpu"];
  return chromium.launch({
    executablePath,
    args: ["--no-first-run", ...parts.map((part) => `--disable-${part}`)],
  });
}

/** Makes a page as slow as the device. A session that isn't needed would tell an offline page that it is online. */
async function imitate({ slowdown, hasSlowNetwork }: Options, page: Page) {
  if (!slowdown && !hasSlowNetwork) return;
  const session = await page.context().newCDPSession(page);
  if (slowdown) await session.send("Emulation.setCPUThrottlingRate", { rate: slowdown });
  if (!hasSlowNetwork) return;
  await session.send("Network.enable");
  await session.send("Network.emulateNetworkConditions", slowNetwork);
}

/** Opens the app in a browser of its own, at a phone's size, with a sandbox of its own. The caller closes it. */
export async function launchApp(options: Options = {}) {
  const { sandbox, ...sandboxServer } = await serveSandbox({ isCompressed: options.hasSlowNetwork });
  options.prepare?.(sandbox);
  const app = await serveApp(sandboxServer.origin, {
    folder: options.bundle,
    isCompressed: options.hasSlowNetwork,
  });
  const browser = await launch();
  const close = async () => {
    await browser.close();
    sandboxServer.close();
    app.close();
  };
  const context = await browser.newContext({
    viewport: sizes[options.size ?? "phone"],
    deviceScaleFactor: 2,
    isMobile: true,
    hasTouch: true,
    locale: "es-MX",
    timezoneId: "America/Mexico_City",
  });
  context.setDefaultTimeout(30_000);
  const page = await context.newPage();

  const consoleErrors: string[] = [];
  page.on("pageerror", (error) => consoleErrors.push(String(error.stack ?? error)));
  page.on("console", (message) => {
    if (message.type() === "error") consoleErrors.push(`${message.text()} (${message.location().url})`);
  });

  await imitate(options, page);
  if (options.offline) {
    // The app itself is on the device: only its files still arrive. A page that comes without a network
    // counts as a foreign one, which may not ask this machine for anything later.
    await context.grantPermissions(["local-network-access"]);
    await context.route(`${app.origin}/**`, async (route) => {
      const answer = await fetch(route.request().url());
      const headers = Object.fromEntries(answer.headers);
      await route.fulfill({ headers, body: Buffer.from(await answer.arrayBuffer()) });
    });
    await context.setOffline(true);
  }
  try {
    await page.goto(app.origin + (options.path ?? "/"));
  } catch (failure) {
    await close(); // what stays open keeps the whole run from ending
    throw failure;
  }

  return {
    page,
    sandbox,
    /** The app's address, without a final "/". */
    origin: app.origin,
    consoleErrors,
    /** Opens the app once more, in another tab of the same browser. */
    async openTab() {
      const tab = await context.newPage();
      await imitate(options, tab);
      await tab.goto(app.origin);
      return tab;
    },
    setOffline: (offline: boolean) => context.setOffline(offline),
    close,
  };
}

/** Waits until the newest page within the app has slid in: a press on a frame that still moves can miss. */
export const frameAtRest = (page: Page, frame = "iframe[title=web]") =>
  page.locator(frame).last().click({ trial: true });

/**
 * Opens the app for a journey and closes it with the test. An error in the browser's console fails
 * the test; a failed test leaves a picture in .cache/journeys.
 */
export async function openApp(t: Test, options: Options = {}) {
  const app = await launchApp(options);
  t.after(async () => {
    const unexpected = app.consoleErrors.filter((text) => !options.expectedErrors?.test(text));
    if (!t.passed || unexpected.length) {
      mkdirSync(pictures, { recursive: true });
      const path = join(pictures, `${t.name.replace(/\W+/g, "-")}.png`);
      await app.page.screenshot({ path }).then(
        () => t.diagnostic(`What it looked like: ${path}`),
        () => t.diagnostic("There is no picture: the page did not answer."),
      );
    }
    await app.close();
    if (unexpected.length) throw new Error(`The browser's console shows errors:\n${unexpected.join("\n")}`);
  });
  return app;
}
