import { join } from "node:path";
import { setImmediate } from "node:timers/promises";
import { renderAsync } from "@resvg/resvg-js";

const FONTS = join(import.meta.dirname, "../../node_modules/@expo-google-fonts");
const fontFiles = [
  "montserrat/300Light/Montserrat_300Light.ttf",
  "montserrat/500Medium/Montserrat_500Medium.ttf",
  "raleway/200ExtraLight/Raleway_200ExtraLight.ttf",
  "raleway/300Light/Raleway_300Light.ttf",
].map((file) => join(FONTS, file));

/** Draws off the main thread, at a width in pixels. */
export function render(svg: string, width: number) {
  return renderAsync(svg, {
    fitTo: { mode: "width", value: width },
    font: { loadSystemFonts: false, fontFiles: svg.includes("<text") ? fontFiles : [] },
  });
}

let turn: Promise<unknown> = Promise.resolve();

/** As PNG. Packing is done on the main thread, so one picture at a time: other requests get their turn between. */
export async function renderPng(svg: string, width: number): Promise<Buffer> {
  const picture = await render(svg, width);
  const packed = turn.then(() => setImmediate()).then(() => picture.asPng());
  turn = packed.catch(() => {});
  return packed;
}
