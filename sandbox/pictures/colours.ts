/** A colour as the eye orders it (OKLCH): lightness and chroma from 0 to 1, hue in degrees. */
export type Tone = { light: number; chroma: number; hue: number };

type Rgb = [red: number, green: number, blue: number];

/**
 * The standard sRGB curve and, below, its inverse: the matrices need amounts of light, and a
 * channel of 0.5 is only about 0.21 of full light.
 */
const toLinear = (value: number) => (value <= 0.04045 ? value / 12.92 : ((value + 0.055) / 1.055) ** 2.4);
const fromLinear = (value: number) =>
  value <= 0.0031308 ? value * 12.92 : 1.055 * value ** (1 / 2.4) - 0.055;

/** From red, green and blue between 0 and 1. */
export function toneOf(rgb: Rgb): Tone {
  const [r, g, b] = rgb.map(toLinear) as Rgb;
  const l = Math.cbrt(0.4122214708 * r + 0.5363325363 * g + 0.0514459929 * b);
  const m = Math.cbrt(0.2119034982 * r + 0.6806995451 * g + 0.1073969566 * b);
  const s = Math.cbrt(0.0883024619 * r + 0.2817188376 * g + 0.6299787005 * b);
  const a = 1.9779984951 * l - 2.428592205 * m + 0.4505937099 * s;
  const c = 0.0259040371 * l + 0.7827717662 * m - 0.808675766 * s;
  return {
    light: 0.2104542553 * l + 0.793617785 * m - 0.0040720468 * s,
    chroma: Math.hypot(a, c),
    hue: ((Math.atan2(c, a) * 180) / Math.PI + 360) % 360,
  };
}

export function rgbOf({ light, chroma, hue }: Tone): Rgb {
  const a = chroma * Math.cos((hue * Math.PI) / 180);
  const c = chroma * Math.sin((hue * Math.PI) / 180);
  const l = (light + 0.3963377774 * a + 0.2158037573 * c) ** 3;
  const m = (light - 0.1055613458 * a - 0.0638541728 * c) ** 3;
  const s = (light - 0.0894841775 * a - 1.291485548 * c) ** 3;
  const linear: Rgb = [
    4.0767416621 * l - 3.3077115913 * m + 0.2309699292 * s,
    -1.2684380046 * l + 2.6097574011 * m - 0.3413193965 * s,
    -0.0041960863 * l - 0.7034186147 * m + 1.707614701 * s,
  ];
  // Tones outside sRGB are cut off channel by channel, so a very strong chroma comes back weaker
  // and perhaps with another hue.
  return linear.map((value) => fromLinear(Math.min(1, Math.max(0, value)))) as Rgb;
}

export function toneOfHex(hex: string): Tone {
  const digits = hex.replace("#", "");
  // Three digits are doubled, so "#fa0" reads as ff, aa, 00; six are cut into pairs.
  const pairs = digits.length === 3 ? [...digits].map((digit) => digit + digit) : digits.match(/../g);
  return toneOf(pairs?.map((pair) => Number.parseInt(pair, 16) / 255) as Rgb);
}

export const hexOf = (tone: Tone) =>
  `#${rgbOf(tone)
    .map((value) =>
      Math.round(value * 255)
        .toString(16)
        .padStart(2, "0"),
    )
    .join("")}`;

/** The way from one hue to another, between -180 and 180. */
export const turn = (from: number, to: number) => ((to - from + 540) % 360) - 180;

/** Changes every colour of a drawing: its fills, strokes, gradients and inner shadows. */
export function repaint(svg: string, paint: (tone: Tone) => Tone) {
  // Each spelling of a colour is painted once and then looked up, so paint must depend on the tone
  // alone.
  const known = new Map<string, string>();
  const paintHex = (hex: string) => {
    const painted = known.get(hex) ?? hexOf(paint(toneOfHex(hex)));
    known.set(hex, painted);
    return painted;
  };
  return svg
    .replace(/="(#[0-9a-fA-F]{3}|#[0-9a-fA-F]{6})"/g, (_, hex: string) => `="${paintHex(hex)}"`)
    .replace(/values="0 0 0 0 ([\d.]+) 0 0 0 0 ([\d.]+) 0 0 0 0 ([\d.]+)/g, (_, ...parts: string[]) => {
      // In a colour matrix the fifth number of a row is a fixed amount of red, green or blue, here
      // the shadow's colour. The alpha row is not matched and stays. Slicing drops the offset and
      // the whole text, which replace passes after the groups.
      const painted = rgbOf(paint(toneOf(parts.slice(0, 3).map(Number) as Rgb)));
      return `values="${painted.map((value) => `0 0 0 0 ${value.toFixed(3)}`).join(" ")}`;
    });
}

/** How far apart two colours look; about 0.1 for neighbours in a palette. */
export function difference(one: Tone, other: Tone) {
  // Hue becomes two axes first, so that 359 and 1 degrees count as near and the hue of a grey
  // counts for nothing.
  const [a, b] = [one, other].map(({ chroma, hue }) => {
    const angle = (hue * Math.PI) / 180;
    return [chroma * Math.cos(angle), chroma * Math.sin(angle)] as const;
  }) as [readonly [number, number], readonly [number, number]];
  // Colour counts double: at equal lightness, opposite hues of chroma 0.1 are 0.4 apart, while a
  // step of 0.2 in lightness alone counts 0.2.
  return Math.hypot(one.light - other.light, 2 * (a[0] - b[0]), 2 * (a[1] - b[1]));
}
