/*
 * Runs scripts/start.js in a process of its own, reads what it prints up to the line with Ctrl-C,
 * and opens the address found there in a browser. The test holds if a sample customer was printed,
 * a first picture shows and the browser's console has no error.
 */
import assert from "node:assert/strict";
import { spawn } from "node:child_process";
import { connect } from "node:net";
import { join } from "node:path";
import { createInterface } from "node:readline";
import { test } from "node:test";
import { launch } from "./openApp.ts";

const inUse = (port: number) =>
  new Promise<boolean>((resolve) => {
    // A connection that stands is closed at once; one that is refused answers false instead of
    // failing the test.
    const probe = connect(port, "localhost", () => resolve(true));
    probe.on("connect", () => probe.destroy()).on("error", () => resolve(false));
  });

test("npm start prints the app's address and the sample customers", async (t) => {
  if (await inUse(8081)) return t.skip("npm start is running already");
  const start = spawn(process.execPath, ["scripts/start.js"], { cwd: join(import.meta.dirname, "..") });
  t.after(() => start.kill("SIGINT"));

  let printed = "";
  for await (const line of createInterface(start.stdout)) {
    printed += `${line}\n`;
    // Without this the loop would read on until the output ends, which a running server doesn't
    // bring about.
    if (line.includes("Ctrl-C")) break;
  }
  assert.match(printed, /ana@marvosa\.test/);

  const address = /http:\/\/localhost:8081/.exec(printed)?.[0];
  assert(address, printed);
  const browser = await launch();
  t.after(() => browser.close());
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  const errors: string[] = [];
  page.on("console", (message) => message.type() === "error" && errors.push(message.text()));
  await page.goto(address);
  await page.getByRole("img").first().waitFor();
  assert.deepEqual(errors, []);
});
