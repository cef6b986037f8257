import { DOUBLE_TAP_MS, isSecondTap } from "./secondTap";
import type { TapGuardComponent } from "./TapGuard.types";

let touched: Element | null = null;
let tapped: Element | null = null;
let tappedAt = 0;
let isSpent = false;
let isUnseen = false;

const buttonOf = ({ target }: Event) => (target as Element).closest("[tabindex], a, button, [role=dialog]");

/** A browser also tells what nobody has called spent: the button that was tapped is gone, or covered. */
const hasGone = (button: Element | null) =>
  !!button && (!button.getClientRects().length || !!button.closest("[inert]"));

const begin = (event: PointerEvent) => {
  const { timeStamp } = event;
  touched = buttonOf(event);
  const isQuick = timeStamp - tappedAt < DOUBLE_TAP_MS;
  isSpent = isQuick && isSecondTap();
  isUnseen = isQuick && hasGone(tapped);
};

/** A finger's click falls on what lies there when it lifts, even if it came down on something else. */
const hasMoved = (event: PointerEvent) =>
  event.pointerType === "touch" && buttonOf(event) !== touched && (isSecondTap() || hasGone(touched));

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
