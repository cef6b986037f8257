/*
 * Turns a banner's record into the SVG body of its picture, in units where the width is 100.
 * bannerScene loads the props, picks the ink by the lightness of the ground and hands both to the
 * drawing function for the shape. Those functions place things and texts at set spots; small,
 * large and call write the texts, and safe escapes the strings on their way into the SVG.
 */
import { toneOfHex } from "./colours.ts";
import { plinth, put, room, type Scene, type Spot } from "./scene.ts";
import { loadThing, type Thing } from "./things.ts";
import type { Banner } from "./types.ts";

/** For a width of 100. */
export const HEIGHTS = { tall: 128, wide: 62, strip: 26, coupon: 32.4, hero: 150, square: 100 };

/**
 * Titles may hold signs that would break the SVG: "A&B" becomes "A&#38;B". One pass does it, so
 * the new ampersands are not escaped again.
 */
const safe = (text: string) => text.replace(/[&<>]/g, (sign) => `&#${sign.charCodeAt(0)};`);

type Words = { x: number; y: number; size: number; colour: string; middle?: boolean };

function small(text: string, { x, y, size, colour, middle }: Words, length?: number) {
  const fit = length ? `textLength="${length}"` : "";
  return `<text x="${x}" y="${y}" font-family="Montserrat" font-weight="500" font-size="${size}" letter-spacing="${size * 0.16}" fill="${colour}" ${fit} ${middle ? 'text-anchor="middle"' : ""}>${safe(text.toUpperCase())}</text>`;
}

/** Set smaller where the longest line would not fit into the room. */
function large(lines: string[], { x, y, size, colour, middle }: Words, room: number) {
  // A letter is reckoned as 0.54 of the size wide. With 16 letters in a room of 86, size 13
  // shrinks to 86 / 8.64 = 9.95. The lines stay size * 1.08 apart even then, so a caller can tell
  // where the last one stands.
  const longest = Math.max(...lines.map((line) => line.length));
  const fitting = Math.min(size, room / (longest * 0.54));
  return lines
    .map(
      (line, index) =>
        `<text x="${x}" y="${y + index * size * 1.08}" font-family="Raleway" font-weight="300" font-size="${fitting}" letter-spacing="${fitting * -0.015}" fill="${colour}" ${middle ? 'text-anchor="middle"' : ""}>${safe(line)}</text>`,
    )
    .join("");
}

/** Underlined: the letters are spread to the length of the line. */
function call(text: string, words: Words) {
  // "SHOP NOW" at size 2.5 gets 8 * 2.5 * 0.86 = 17.2. Text and rule share this length, so they
  // end together whatever the font's real widths.
  const length = text.length * words.size * 0.86;
  return `${small(text, words, length)}<rect x="${words.x}" y="${words.y + words.size * 0.6}" width="${length}" height="0.25" fill="${words.colour}"/>`;
}

export async function bannerScene(banner: Banner, pixels: number): Promise<Scene> {
  const loaded = await Promise.all((banner.props ?? []).map(loadThing));
  // The layouts choose their spots by the number of things left here, so a missing one leaves no
  // hole.
  const things = loaded.filter((thing) => thing !== undefined);
  const ink = toneOfHex(banner.ground).light > 0.62 ? "#181818" : "#ffffff";
  const height = HEIGHTS[banner.shape];
  const draw = { tall, wide, strip, coupon: strip, hero: backdrop, square: backdrop }[banner.shape];
  return { height, body: await draw(banner, things, ink, pixels) };
}

type Draw = (banner: Banner, things: Thing[], ink: string, pixels: number) => Promise<string>;

const tall: Draw = async (banner, things, colour, pixels) => {
  const spots: Spot[] =
    things.length === 1
      ? [{ x: 50, bottom: 108, width: 56, height: 56 }]
      : things.length === 2
        ? [
            { x: 34, bottom: 106, width: 46, height: 50 },
            { x: 76, bottom: 112, width: 32, height: 36 },
          ]
        : [
            { x: 53, bottom: 99, width: 40, height: 43 },
            { x: 21, bottom: 110, width: 31, height: 34 },
            { x: 82, bottom: 112, width: 29, height: 34 },
          ];
  // A stand is made for each spot, but only those with a thing get drawn, each right before its
  // thing so that the thing covers it.
  const stands = spots.map(({ x, bottom, width }) => plinth(x, bottom, width * 1.02, 117, banner.ground));
  const stood = await Promise.all(
    things.map((thing, index) => put(thing, { ...(spots[index] as Spot), on: "block" }, pixels)),
  );
  // Follows the title down: its baselines lie about 14 apart from 26 on, so two lines put the call
  // at 27 + 14 + 9 = 50.
  const under = 27 + (banner.title.length - 1) * 14 + 9;
  return `${room(banner.ground, HEIGHTS.tall, 96)}
    ${small(banner.brow ?? "", { x: 8, y: 13, size: 2.5, colour })}
    ${large(banner.title, { x: 7.4, y: 26, size: 13, colour }, 86)}
    ${banner.call ? call(banner.call, { x: 8, y: under, size: 2.5, colour }) : ""}
    ${stood.map((thing, index) => stands[index] + thing).join("")}`;
};

const wide: Draw = async (banner, things, colour, pixels) => {
  const spots: Spot[] =
    things.length === 1
      ? [{ x: 75, bottom: 54, width: 36, height: 42 }]
      : [
          { x: 70, bottom: 50, width: 27, height: 36 },
          { x: 90, bottom: 55.5, width: 15, height: 22 },
        ];
  const stood = await Promise.all(
    things.slice(0, 2).map((thing, index) => put(thing, { ...(spots[index] as Spot), on: "floor" }, pixels)),
  );
  return `${room(banner.ground, HEIGHTS.wide, 44)}${stood.join("")}
    ${small(banner.brow ?? "", { x: 6, y: 13, size: 2.1, colour })}
    ${large(banner.title, { x: 5.6, y: 23, size: 8.4, colour }, 51)}
    ${banner.call ? call(banner.call, { x: 6, y: 54, size: 2.1, colour }) : ""}`;
};

const strip: Draw = async (banner, things, colour, pixels) => {
  const height = HEIGHTS[banner.shape];
  // Beside a thing, a coupon is laid out as a taller strip: 32.4 against 26 moves everything down
  // by 3.2. For a strip this is 0.
  const down = (height - HEIGHTS.strip) / 2;
  const [thing] = things;
  if (!thing) {
    return `<rect width="100" height="${height}" fill="${banner.ground}"/>
      <rect x="2" y="2" width="96" height="${height - 4}" fill="none" stroke="${colour}" stroke-width="0.15" opacity="0.5"/>
      ${large(banner.title, { x: 50, y: 13.4, size: 6.6, colour, middle: true }, 88)}
      ${small(banner.text ?? "", { x: 50, y: 19.2, size: 2, colour, middle: true })}`;
  }
  return `${room(banner.ground, height, 19 + down)}${await put(thing, { x: 82, bottom: 23 + down, width: 24, height: 19, on: "floor" }, pixels)}
    ${large(banner.title, { x: 5.6, y: 13.4 + down, size: 6.6, colour }, 62)}${small(banner.text ?? "", { x: 6, y: 19 + down, size: 2, colour })}`;
};

/** A thing above the middle, or a maker's name on no ground of its own. */
const backdrop: Draw = async (banner, [thing], colour, pixels) => {
  const height = HEIGHTS[banner.shape];
  // Without a thing only the title is returned, so nothing is painted behind it; with one, the
  // title is not drawn at all.
  if (!thing) return large(banner.title, { x: 50, y: height / 2 + 4, size: 13, colour, middle: true }, 72);
  const bottom = height * 0.66;
  const spot = { x: 50, bottom, width: 62, height: height * 0.5, on: "block" } as const;
  return `${room(banner.ground, height, height * 0.56)}${await put(thing, spot, pixels)}`;
};
