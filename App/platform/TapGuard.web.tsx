import { DOUBLE_TAP_MS, isSecondTap } from "./secondTap";
import type { TapGuardComponent } from "./TapGuard.types";

let tapped: Element | null = null;
let tappedAt = 0;
let isSpent = false;
let isUnseen = false;

/** A browser also tells what nobody has called spent: the button that was tapped is gone, or covered. */
const hasGone = () => !!tapped && (!tapped.getClientRects().length || !!tapped.closest("[inert]"));

const begin = ({ timeStamp }: PointerEvent) => {
  const isQuick = timeStamp - tappedAt < DOUBLE_TAP_MS;
  isSpent = isQuick && isSecondTap();
  isUnseen = isQuick && hasGone();
};

/** Another finger has not seen yet what it falls on; a mouse had to find its way there. */
const isLost = ({ detail, pointerType }: PointerEvent) =>
  detail > 1 ? isSpent || isUnseen : isUnseen && pointerType === "touch";

const keepUnselected = (event: MouseEvent) => {
  if (isLost(event as PointerEvent)) event.preventDefault();
};

function end(event: PointerEvent) {
  if (isLost(event)) {
    event.stopPropagation();
    event.preventDefault();
  } else {
    tapped = (event.target as Element).closest("[tabindex], a, button, [role=dialog]");
    tappedAt = event.timeStamp;
  }
}

document.addEventListener("pointerdown", begin, true);
document.addEventListener("mousedown", keepUnselected, true);
document.addEventListener("click", end, true);

export const TapGuard: TapGuardComponent = ({ children }) => children;
