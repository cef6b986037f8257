/** How much of a store shows when its pin is pressed. */
export const LOW = 110;

type Release = { height: number; velocityY: number; fullHeight: number };

/** Where the sheet comes to rest when it is let go: a flick carries it on. */
export function restingHeight({ height, velocityY, fullHeight }: Release) {
  "worklet";
  const aim = height - velocityY / 5;
  if (aim < LOW / 2) return 0;
  return aim < (LOW + fullHeight) / 2 ? LOW : fullHeight;
}
