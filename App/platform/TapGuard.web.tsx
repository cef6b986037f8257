import { DOUBLE_TAP_MS, isSecondTap } from "./secondTap";
import type { TapGuardComponent } from "./TapGuard.types";

/** Where the finger came down, on which button, and whether that took taps. */
let touched: Element | null = null;
let button: Element | null = null;
let isOff = false;

let tapped: Element | null = null;
let tappedAt = 0;
let isSpent = false;
let isUnseen = false;

const targetOf = ({ target }: Event) => target as Element;
const buttonOf = (event: Event) => targetOf(event).closest("[tabindex], a, button, [role=dialog]");

/** A browser also tells what nobody has called spent: what was tapped is gone, or covered. */
const hasGone = (element: Element | null) =>
  !!element && (!element.getClientRects().length || !!element.closest("[inert]"));

const begin = (event: PointerEvent) => {
  touched = targetOf(event);
  button = buttonOf(event);
  isOff = button?.ariaDisabled === "true";
  const isQuick = event.timeStamp - tappedAt < DOUBLE_TAP_MS;
  isSpent = isQuick && isSecondTap();
  isUnseen = isQuick && hasGone(tapped);
};

/** Browsers look at what lies below a finger when it lifts; the tap is for what it came down on, as on phones. */
const hasMoved = (event: PointerEvent) =>
  event.pointerType === "touch" && (buttonOf(event) === button ? isOff : isSecondTap() || hasGone(touched));

/** Another finger has not seen yet what it falls on; a mouse had to find its way there. */
const isLost = (event: PointerEvent) =>
  hasMoved(event) || (event.detail > 1 ? isSpent || isUnseen : isUnseen && event.pointerType === "touch");

const keepUnselected = (event: MouseEvent) => {
  if (isLost(event as PointerEvent)) event.preventDefault();
};

function end(event: PointerEvent) {
  if (isLost(event)) {
    event.stopPropagation();
    event.preventDefault();
  } else {
    tapped = buttonOf(event);
    tappedAt = event.timeStamp;
  }
}

document.addEventListener("pointerdown", begin, true);
document.addEventListener("mousedown", keepUnselected, true);
document.addEventListener("click", end, true);

export const TapGuard: TapGuardComponent = ({ children }) => children;
