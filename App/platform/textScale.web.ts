import type { LimitText, UseTextScale } from "./textScale.types";

/** A browser doesn't tell it: the same letter is measured as it is shown, and as it is written. */
function measure() {
  const letter = document.createElement("span");
  letter.textContent = "0";
  letter.style.cssText = "position:absolute;visibility:hidden;font:40px monospace";
  document.body.append(letter);
  const shown = letter.offsetWidth;
  letter.style.setProperty("text-size-adjust", "none");
  const written = letter.offsetWidth;
  letter.remove();
  return written ? Math.max(1, Math.round((shown / written) * 20) / 20) : 1;
}

let scale: number | undefined;
const textScale = () => {
  scale ??= measure();
  return scale;
};

export const useTextScale: UseTextScale = textScale;

export const usePageScale = useTextScale;

export const limitText: LimitText = (most) =>
  most && most < textScale() ? ({ textSizeAdjust: `${most * 100}%` } as object) : undefined;
