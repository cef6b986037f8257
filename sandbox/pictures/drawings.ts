import { open, readFile } from "node:fs/promises";
import { join } from "node:path";

/** What the set has no drawing of, or only one that is out of date. */
const OURS = ["dropper-bottle", "flat-screen", "loudspeaker", "scent-bottle"];
const SET = join(import.meta.dirname, "../../node_modules/@iconify-json/fluent-emoji/icons.json");
const NEWLINE = 10;
const BODY = '\t\t\t"body": ';

/** Where each drawing stands in the set's file: parsing all of its 100 megabytes would stop the server. */
async function readIndex() {
  const bytes = await readFile(SET);
  const places = new Map<string, { from: number; length: number }>();
  let name = "";
  for (let start = 0; start < bytes.length; ) {
    const end = bytes.indexOf(NEWLINE, start) + 1 || bytes.length;
    const head = bytes.toString("latin1", start, Math.min(end, start + 80));
    const key = /^\t\t"([^"]+)": \{/.exec(head)?.[1];
    if (key) name = key;
    if (head.startsWith(BODY)) {
      const from = start + BODY.length;
      places.set(name, { from, length: bytes.lastIndexOf('"', end) + 1 - from });
    }
    start = end;
  }
  return places;
}

let index: ReturnType<typeof readIndex> | undefined;

/** The drawing as SVG in a square of 32 units; undefined when there is none of this name. */
export async function readDrawing(name: string) {
  if (OURS.includes(name)) return readFile(join(import.meta.dirname, `${name}.svg`), "utf8");
  index ??= readIndex();
  const place = (await index).get(name);
  if (!place) return;
  const file = await open(SET);
  try {
    const { buffer } = await file.read(Buffer.alloc(place.length), 0, place.length, place.from);
    return smoothEdges(wholeFilterRegions(JSON.parse(buffer.toString())));
  } finally {
    await file.close();
  }
}

/** The renderer stops the whole process over a filter region that doesn't end on whole pixels. */
function wholeFilterRegions(svg: string) {
  return svg.replace(/<filter [^>]+>/g, (tag) => {
    const side = (name: string) => Number(new RegExp(` ${name}="([^"]+)"`).exec(tag)?.[1]);
    const [x, y] = [Math.floor(side("x")), Math.floor(side("y"))];
    const region = {
      x,
      y,
      width: Math.ceil(side("x") + side("width")) - x,
      height: Math.ceil(side("y") + side("height")) - y,
    };
    return tag.replace(
      / (x|y|width|height)="[^"]+"/g,
      (_, name: keyof typeof region) => ` ${name}="${region[name]}"`,
    );
  });
}

/** The inner shadows take each pixel that a shape touches for a full one, which leaves steps along its edge. */
const smoothEdges = (svg: string) => svg.replaceAll('0 0 0 127 0"', '0 0 0 1 0"');
