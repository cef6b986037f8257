import { type PointerEvent, useRef, type WheelEvent } from "react";

/** How many pixels a mouse moves before it drags, and how much of a page turns it. */
const SLOP = 6;
const SHARE = 0.12;
/** A turn of the wheel is many events. */
const WHEEL_REST_MS = 350;

type Strip = HTMLDivElement;

/** What lets a mouse turn the pages of a strip that snaps: it drags them like a finger. */
export function useMousePages(turnTo: (page: number) => void, pageWidth?: number) {
  const start = useRef<{ x: number; left: number }>(undefined);
  const wheeled = useRef(0);

  const widthIn = (strip: Strip) => pageWidth ?? strip.clientWidth;
  const turn = (strip: Strip, page: number) => {
    const last = Math.round((strip.scrollWidth - strip.clientWidth) / widthIn(strip));
    turnTo(Math.max(0, Math.min(page, last)));
  };

  return {
    onPointerDown({ currentTarget: strip, pointerType, button, clientX }: PointerEvent<Strip>) {
      if (pointerType !== "mouse" || button !== 0) return;
      start.current = { x: clientX, left: strip.scrollLeft };
      strip.ondragstart = (event) => event.preventDefault(); // a picture would come along
    },
    onPointerMove({ currentTarget: strip, pointerId, clientX }: PointerEvent<Strip>) {
      if (!start.current) return;
      const distance = clientX - start.current.x;
      if (!strip.hasPointerCapture(pointerId)) {
        if (Math.abs(distance) < SLOP) return;
        // From now on the mouse is the strip's: its release presses nothing.
        strip.setPointerCapture(pointerId);
        strip.style.scrollSnapType = "none";
      }
      strip.scrollLeft = start.current.left - distance;
    },
    onPointerUp({ currentTarget: strip, pointerId }: PointerEvent<Strip>) {
      const width = widthIn(strip);
      const left = strip.scrollLeft;
      if (start.current && strip.hasPointerCapture(pointerId)) {
        const page = Math.round(start.current.left / width);
        const moved = (left - start.current.left) / width;
        // It would jump to a page at once, so it snaps again only when it stands.
        if (moved) strip.addEventListener("scrollend", () => snap(strip), { once: true });
        else snap(strip);
        turn(strip, page + (Math.abs(moved) > SHARE ? Math.sign(moved) : 0));
      }
      start.current = undefined;
    },
    /** Only where there is nothing else to scroll. */
    onWheel({ currentTarget: strip, deltaX, deltaY, ctrlKey, timeStamp }: WheelEvent<Strip>) {
      if (ctrlKey || Math.abs(deltaX) >= Math.abs(deltaY)) return;
      if (timeStamp - wheeled.current < WHEEL_REST_MS || scrollsUpAndDown(strip.parentElement)) return;
      wheeled.current = timeStamp;
      turn(strip, Math.round(strip.scrollLeft / widthIn(strip)) + Math.sign(deltaY));
    },
  };
}

const snap = (strip: Strip) => {
  strip.style.scrollSnapType = "x mandatory";
};

function scrollsUpAndDown(element: Element | null): boolean {
  if (!element) return false;
  const isScrolling =
    element.scrollHeight > element.clientHeight && /auto|scroll/.test(getComputedStyle(element).overflowY);
  return isScrolling || scrollsUpAndDown(element.parentElement);
}
