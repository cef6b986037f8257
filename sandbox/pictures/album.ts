import { createHash, randomUUID } from "node:crypto";
import { readdirSync, readFileSync } from "node:fs";
import { mkdir, readFile, rename, writeFile } from "node:fs/promises";
import { join } from "node:path";
import { bannerScene } from "./banners.ts";
import { cardScene } from "./cards.ts";
import { categoryScene, productScene } from "./products.ts";
import { renderPng } from "./render.ts";
import { type Scene, sceneSvg } from "./scene.ts";
import { storeScene } from "./stores.ts";
import type { Banner, Prop } from "./types.ts";

/** All that decides how a picture looks. */
export type Recipe =
  | { kind: "product"; prop: Prop; number: number }
  | { kind: "category"; prop: Prop }
  | { kind: "banner"; banner: Banner }
  | { kind: "store"; id: string }
  | { kind: "card"; name: string }
  | { kind: "swatch"; hex: string };

async function sceneOf(recipe: Recipe, pixels: number): Promise<Scene | undefined> {
  switch (recipe.kind) {
    case "product":
      return productScene(recipe.prop, recipe.number, pixels);
    case "category":
      return categoryScene(recipe.prop, pixels);
    case "banner":
      return bannerScene(recipe.banner, pixels);
    case "store":
      return storeScene(recipe.id);
    case "card":
      return cardScene(recipe.name);
    case "swatch":
      return { height: 100, body: `<rect width="100" height="100" fill="${recipe.hex}"/>` };
  }
}

const SOURCES = import.meta.dirname;
const FOLDER = join(SOURCES, "../../.cache/pictures");
const KEPT = 600;

/** Changes with the code that draws, so that no picture of an older look is served. */
let edition: string | undefined;
function editionOf() {
  const hash = createHash("sha1");
  for (const file of readdirSync(SOURCES).sort()) hash.update(readFileSync(join(SOURCES, file)));
  return hash.digest("hex");
}

const album = new Map<string, Promise<Buffer | undefined>>();

/** The picture as PNG, drawn once and then kept; undefined when the recipe names an unknown drawing or card. */
export function pictureOf(recipe: Recipe, width: number) {
  edition ??= editionOf();
  const key = createHash("sha1")
    .update(JSON.stringify([edition, recipe, width]))
    .digest("hex");
  const picture = album.get(key) ?? find(key, recipe, width);
  // The map keeps the order of use: its first entry is the one not asked for the longest.
  album.delete(key);
  album.set(key, picture);
  if (album.size > KEPT) album.delete(album.keys().next().value as string);
  picture.catch(() => album.delete(key));
  return picture;
}

async function find(key: string, recipe: Recipe, width: number) {
  const file = join(FOLDER, `${key}.png`);
  const kept = await readFile(file).catch(() => undefined);
  if (kept) return kept;
  const scene = await sceneOf(recipe, width);
  if (!scene) return;
  const png = await renderPng(sceneSvg(scene), width);
  await keep(file, png);
  return png;
}

/** Without a folder to write to, the pictures are only drawn again at the next start. */
async function keep(file: string, png: Buffer) {
  const draft = `${file}.${randomUUID()}`;
  await mkdir(FOLDER, { recursive: true })
    .then(() => writeFile(draft, png))
    .then(() => rename(draft, file))
    .catch(() => {});
}
