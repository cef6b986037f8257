import { setTimeout as delay } from "node:timers/promises";
import type { Frame, Page } from "playwright-core";

/** What stands on the screen, in its fields and in what a screen reader says, once nothing has changed for a moment. */
async function readFrame() {
  const end = performance.now() + 1000;
  let changedAt = performance.now();
  const observer = new MutationObserver(() => {
    changedAt = performance.now();
  });
  observer.observe(document, { childList: true, characterData: true, subtree: true });
  while (performance.now() < Math.min(changedAt + 80, end)) {
    await new Promise((resolve) => setTimeout(resolve, 20));
  }
  observer.disconnect();

  const texts: (string | null)[] = [];
  const nodes = document.createTreeWalker(
    document.body,
    NodeFilter.SHOW_TEXT | NodeFilter.SHOW_ELEMENT,
    (node) =>
      (node as Element).matches?.("[inert], script, style")
        ? NodeFilter.FILTER_REJECT
        : NodeFilter.FILTER_ACCEPT,
  );
  while (nodes.nextNode()) {
    const node = nodes.currentNode;
    const element = node instanceof Element ? node : node.parentElement;
    const said = node === element ? [(node as HTMLInputElement).value, element.ariaLabel] : [node.nodeValue];
    if (said.some(Boolean) && element?.checkVisibility({ visibilityProperty: true })) texts.push(...said);
  }
  return texts.filter(Boolean).join(" | ");
}

async function read(frame: Frame) {
  if (!frame.parentFrame()) return frame.evaluate(readFrame);
  const holder = await frame.frameElement();
  const page = await holder.evaluate((it) => {
    const isShown = (it as Element).checkVisibility() && !(it as Element).closest("[inert]");
    return isShown ? (it as HTMLIFrameElement).srcdoc : undefined;
  });
  // A page without an address runs no scripts, not even this one.
  return page === "" ? frame.evaluate(readFrame) : page;
}

/** All that a person can read: in the app, in pages within it, and in the address. */
export async function screenText(page: Page) {
  const texts = page.frames().map((frame) =>
    // One that goes meanwhile gives no answer.
    Promise.race([read(frame).catch(() => ""), delay(1500, "", { ref: false })]),
  );
  return [decodeURIComponent(page.url()), ...(await Promise.all(texts))].join(" | ");
}

/** Types the text wherever one can type, and chooses the last wherever one can choose. */
export const fillInAll = (page: Page, text: string) =>
  page.evaluate((typed) => {
    const shown = <Kind extends HTMLElement>(selector: string) =>
      [...document.querySelectorAll<Kind>(selector)].filter(
        (element) => element.checkVisibility({ visibilityProperty: true }) && !element.closest("[inert]"),
      );
    const set = (field: HTMLElement, value: string, event: string) => {
      // Past React's own setter, which would take it for known.
      Object.getOwnPropertyDescriptor(Object.getPrototypeOf(field), "value")?.set?.call(field, value);
      field.dispatchEvent(new Event(event, { bubbles: true }));
    };
    for (const field of shown("input:not([type=checkbox], [type=radio], [inputmode=none]), textarea"))
      set(field, typed, "input");
    for (const list of shown<HTMLSelectElement>("select")) {
      set(list, [...list.options].at(-1)?.value ?? "", "change");
    }
    shown("[role=radio][aria-checked=false]").at(-1)?.click();
  }, text);
