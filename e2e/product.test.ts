import assert from "node:assert/strict";
import { test } from "node:test";
import type { Locator, Page } from "playwright-core";
import { sampleIds } from "../sandbox/store/catalogue/sampleIds.ts";
import { openApp } from "./openApp.ts";

const DRESSES = "/plp/mujer-ropa-vestidos/Vestidos";
const DRESS = "Vestido midi Alborada";

const addButton = (page: Page) => page.getByTestId("pdp-add-to-bag");
const bagHolds = (page: Page, units: RegExp) => page.getByRole("button", { name: units }).last().waitFor();

/** Milliseconds from a tap until the button shows that it is at work. */
const answerTime = (button: Locator) =>
  button.evaluate(async (element) => {
    const start = performance.now();
    (element as HTMLElement).click();
    while (element.getAttribute("aria-busy") !== "true") await new Promise(requestAnimationFrame);
    return performance.now() - start;
  });
