import type { ComesByTab, FocusOn, KeepFocus, OutOfReach } from "./focus.types";

/** Where the focus was, or should have gone: a button that is at work can't hold it. */
let last: unknown;
document.addEventListener("focusin", ({ target }) => {
  last = target;
});

/** Without scrolling: what slides in from below would be pulled into view at once. */
const focus = (element: unknown) => {
  last = element;
  if (element instanceof HTMLElement) element.focus({ preventScroll: true });
};

/** A button loses the focus while it is at work: it has it again afterwards, unless another element took it. */
new MutationObserver((changes) => {
  const isBack =
    last instanceof HTMLButtonElement && !last.disabled && changes.some(({ target }) => target === last);
  if (isBack && document.activeElement === document.body) focus(last);
}).observe(document, { subtree: true, attributeFilter: ["disabled"] });

export const focusOn: FocusOn = (layer) => {
  const element: unknown = layer;
  if (element instanceof HTMLElement && !element.contains(document.activeElement)) focus(element);
};

export const keepFocus: KeepFocus = () => {
  const isLost = document.activeElement === document.body && last instanceof HTMLButtonElement;
  const focused = isLost ? last : document.activeElement;
  return () => focus(focused);
};

let isTabbing = false;
for (const type of ["keydown", "pointerdown"]) {
  const note = (event: Event) => {
    isTabbing = event instanceof KeyboardEvent && event.key === "Tab";
  };
  document.addEventListener(type, note, true);
}
export const comesByTab: ComesByTab = () => isTabbing;

export const outOfReach: OutOfReach = (is) => ({ inert: is });
