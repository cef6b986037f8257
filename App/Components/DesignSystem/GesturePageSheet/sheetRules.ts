import { HandlerState } from "./HandlerState";

type Release = { height: number; target: number; velocityY: number };

/** A sheet let go closes when less than half of it is left, or when it is on its way down. */
export function stateOnRelease({ height, target, velocityY }: Release): HandlerState {
  "worklet";
  return height < target / 2 || velocityY > 0 ? HandlerState.CLOSED : HandlerState.OPENED;
}

/** From 0 (closed) to 1 (fully open); a sheet without a height yet is closed. */
export function shareOpen(height: number, target: number) {
  "worklet";
  return target > 0 ? Math.min(Math.max(height / target, 0), 1) : 0;
}

type Room = { screenHeight: number; topInset: number; bottomInset: number };

/** How high a sheet opens for its content: with the bottom inset, and never over the top of the screen. */
export function heightForContent(content: number, { screenHeight, topInset, bottomInset }: Room) {
  const height = Math.round(content + bottomInset);
  return height > screenHeight ? screenHeight - topInset : height;
}
