/**
 * Maps each button variant to the class names of its box and title, at rest and when pressed, with
 * a separate box for disabled.
 */
type Look = { box: string; title: string };

export type ButtonVariant = "primary" | "secondary" | "tertiary" | "tertiary-white" | "error";

const black = { box: "bg-onBackground", title: "text-white" };
const gold = { box: "bg-accent", title: "text-black" };
const outlined = { box: "border border-onBackground", title: "text-black" };
const outlinedWhite = { box: "border border-white", title: "text-white" };

/**
 * Primary and secondary trade places when pressed: black turns gold and gold turns black. Both
 * tertiary looks stay the same under a finger. Disabled needs only a box here, as the button uses
 * one title colour for it in every variant.
 */
export const looks: Record<ButtonVariant, { rest: Look; pressed: Look; disabledBox: string }> = {
  primary: { rest: black, pressed: gold, disabledBox: "bg-disabled-background" },
  secondary: { rest: gold, pressed: black, disabledBox: "bg-disabled-background" },
  tertiary: { rest: outlined, pressed: outlined, disabledBox: "border border-disabled-background" },
  "tertiary-white": {
    rest: outlinedWhite,
    pressed: outlinedWhite,
    disabledBox: "border border-disabled-background",
  },
  error: {
    rest: { box: "border border-service-error bg-error-light", title: "text-service-error" },
    pressed: { box: "border border-service-error bg-service-error", title: "text-error-light" },
    disabledBox: "border border-disabled-background",
  },
};
