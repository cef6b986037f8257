/*
 * Turns each drawing into an icon component and offers them by name, with the names typed after
 * the drawings, so a new drawing needs no entry here.
 */
import { createIcon } from "./icons/createIcon";
import { drawings, signInDrawings } from "./icons/drawings";

export type IconName = keyof typeof drawings;
export type IconComponent = ReturnType<typeof createIcon>;
export type { IconProps } from "./icons/createIcon";

/**
 * Made once, at load: a component created during a render would be a new type each time, and React
 * would mount it afresh.
 */
const entries = Object.entries(drawings).map(([name, drawing]) => [name, createIcon(drawing)]);

/** Lists that the content server delivers name icons by these keys. */
export const Icons: Readonly<Record<IconName, IconComponent>> = Object.fromEntries(entries);

/**
 * The sign-in icons stay out of Icons, so IconName doesn't include them.
 */
export const Fingerprint = createIcon(signInDrawings.Fingerprint);
export const FaceId = createIcon(signInDrawings.FaceId);
export const Key = createIcon(signInDrawings.Key);
