import { repaint, type Tone, toneOf, toneOfHex, turn } from "./colours.ts";

const clamp = (value: number, low: number, high: number) => Math.min(high, Math.max(low, value));

/** The set's toy colours, calmed: its violet greys become plain ones (all violets where asked), all else less loud. */
export function calm(svg: string, { violets = false } = {}) {
  return repaint(svg, (tone) => {
    const violet = tone.hue > 260 && tone.hue < 324;
    const plum = tone.hue >= 315 && tone.hue < 335 && tone.light < 0.46;
    const grey = plum || (violet && (violets || tone.light < 0.42 || tone.chroma < 0.09));
    return { ...tone, chroma: tone.chroma * (grey ? 0.14 : 0.8) };
  });
}

/** The main material of a drawing, by the pixels that it covers. */
export type Material = Tone & { plain: boolean };

/** Their screens shine in colour, but it is the housing that comes in several. */
const SCREENS = /laptop|computer|mobile-phone/;
/** The paint covers little of it, and yet is what comes in several colours. */
const PAINTED = "bicycle";

export function materialOf(drawing: string, pixels: Uint8Array): Material {
  const tones: Tone[] = [];
  for (let at = 0; at < pixels.length; at += 4) {
    const [r = 0, g = 0, b = 0, alpha = 0] = pixels.subarray(at, at + 4);
    if (alpha > 200) tones.push(toneOf([r / 255, g / 255, b / 255]));
  }
  const coloured = tones.filter((tone) => tone.chroma > 0.045);
  const near = (hue: number) => coloured.filter((tone) => Math.abs(turn(tone.hue, hue)) < 36);
  const hues = Array.from({ length: 24 }, (_, step) => near(step * 15));
  const main = hues.reduce((best, list) => (list.length > best.length ? list : best));
  const least = drawing === PAINTED ? 0 : tones.length * 0.3;
  const plain = SCREENS.test(drawing) || main.length < least;
  const part = plain ? tones.filter((tone) => tone.chroma <= 0.045) : main;
  const mean = (read: (tone: Tone) => number) =>
    part.reduce((sum, tone) => sum + read(tone), 0) / (part.length || 1);
  const hue = mean((tone) => turn(main[0]?.hue ?? 0, tone.hue)) + (main[0]?.hue ?? 0);
  return {
    plain,
    hue: plain ? 0 : hue,
    light: mean((tone) => tone.light),
    chroma: mean((tone) => tone.chroma),
  };
}

/** The same thing made in another colour: what is of its main material turns, buttons and soles stay. */
export function inColour(svg: string, material: Material, hex: string) {
  const wanted = toneOfHex(hex);
  // Black and white keep room for light and shade.
  const light = clamp(wanted.light, 0.3, 0.9);
  const isMaterial = (tone: Tone) =>
    material.plain
      ? tone.chroma <= 0.06 && Math.abs(tone.light - material.light) < 0.3
      : tone.chroma > 0.03 && Math.abs(turn(tone.hue, material.hue)) < 55;
  return repaint(svg, (tone) => {
    if (!isMaterial(tone)) return tone;
    const strength = material.plain ? 1 : clamp(tone.chroma / material.chroma, 0.5, 1.25);
    return {
      light: clamp(light + (tone.light - material.light) * 0.75, 0.12, 0.99),
      chroma: wanted.chroma * strength,
      hue: wanted.hue + (material.plain ? 0 : turn(material.hue, tone.hue) * 0.25),
    };
  });
}
