/*
 * Composes the pictures of a product's gallery and of a category. A prop is first loaded as a
 * thing, then a view puts it before a ground, and the result is a scene still to be made into a
 * picture. An unknown drawing gives undefined instead of a scene.
 */
import { hexOf } from "./colours.ts";
import { CONTACT, fade, lit, put, room, type Scene } from "./scene.ts";
import { loadThing, type Thing } from "./things.ts";
import type { Prop } from "./types.ts";

const HEIGHT = 137;
const STUDIO = `<defs>${CONTACT}${fade("studio", "#f8f6f3", "#f4f1ed", "#ebe7e1")}</defs><rect width="100" height="${HEIGHT}" fill="url(#studio)"/>`;

/** A pale ground in the product's own colour. */
const paleColour = ({ colour }: Thing, light: number, strength: number) =>
  hexOf({
    light,
    chroma: 0.01 + Math.min(colour.chroma, 0.13) * strength,
    hue: colour.chroma < 0.03 ? 75 : colour.hue,
  });

/**
 * Gives the whole body of a scene, ground included. `pixels` is the width of the final picture and
 * decides how sharply the thing is drawn.
 */
type View = (thing: Thing, pixels: number) => Promise<string>;

const whole: View = async (thing, pixels) => STUDIO + (await put(thing, middle(thing, 68, 88), pixels));

const otherSide: View = async (thing, pixels) =>
  STUDIO + (await put(thing, { ...middle(thing, 62, 80), mirror: true, turn: 7 }, pixels));

/**
 * The room is larger than the picture, so the edges cut the thing off. A positive `y` moves it
 * down and brings its upper part into view, a negative one its lower part.
 */
const closeUp =
  (x: number, y: number): View =>
  async (thing, pixels) => {
    const spot = middle(thing, 150, 190);
    return STUDIO + (await put(thing, { ...spot, x, bottom: spot.bottom + y }, pixels));
  };

/**
 * The floor begins at 98 and the foot stands at 112, so the thing is on the floor and not at its
 * edge.
 */
const inRoom: View = async (thing, pixels) =>
  room(paleColour(thing, 0.87, 0.2), HEIGHT, 98) +
  (await put(thing, { x: 50, bottom: 112, width: 66, height: 84, on: "floor" }, pixels));

const VIEWS = [whole, closeUp(62, 22), otherSide, inRoom, closeUp(30, -18)];

/** Picture `number` (from 1) of a product's gallery; the first is the one that lists show. */
export async function productScene(prop: Prop, number: number, pixels: number): Promise<Scene | undefined> {
  const thing = await loadThing(prop);
  // Numbers beyond the last view start again: 6 shows the first. For 0 the index is -1, which
  // finds nothing, so the whole view steps in.
  const view = VIEWS[(number - 1) % VIEWS.length] ?? whole;
  return thing && { height: HEIGHT, body: await view(thing, pixels) };
}

/** A square that may also be cut to a circle. */
export async function categoryScene(prop: Prop, pixels: number): Promise<Scene | undefined> {
  const thing = await loadThing(prop);
  if (!thing) return;
  const ground = paleColour(thing, 0.92, 0.07);
  return {
    height: 100,
    body: `<defs>${fade("ground", lit(ground, 0.025), ground)}</defs><rect width="100" height="100" fill="url(#ground)"/>${await put(thing, middle(thing, 64, 64, 100), pixels)}`,
  };
}

/** Fills the given room around the picture's middle. */
function middle({ box }: Thing, width: number, height: number, room = HEIGHT) {
  // Must be the scale that `put` works out from the same width and height, or the thing leaves the
  // middle. A box of 16 by 20 in 68 by 88 gets 4.25, is 85 high and has its foot at 68.5 + 42.5 =
  // 111.
  const scale = Math.min(width / box.width, height / box.height);
  return { x: 50, bottom: room / 2 + (box.height * scale) / 2, width, height };
}
