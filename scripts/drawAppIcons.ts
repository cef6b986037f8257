/** Draws the app's own icons from the house's monogram: node scripts/drawAppIcons.ts */
import { writeFileSync } from "node:fs";
import { join } from "node:path";
import { monogram } from "../sandbox/pictures/mark.ts";
import { renderPng } from "../sandbox/pictures/render.ts";

/** The monogram's share of the side. Android cuts the foreground to shapes of its own, so it gets wide margins. */
const icons = [
  { name: "icon", width: 1024, share: 0.74, ink: "#ffffff", ground: "#000000" },
  { name: "icon-foreground", width: 1024, share: 0.5, ink: "#ffffff" },
  { name: "splash", width: 660, share: 0.9, ink: "#000000" },
  { name: "favicon", width: 96, share: 0.86, ink: "#ffffff", ground: "#000000" },
];

for (const { name, width, share, ink, ground } of icons) {
  const margin = 50 - 50 * share;
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="100" height="100">
    <rect width="100" height="100" fill="${ground ?? "none"}"/>
    <g transform="translate(${margin} ${margin}) scale(${share})">${monogram(ink)}</g></svg>`;
  writeFileSync(join(import.meta.dirname, `../App/Images/app/${name}.png`), await renderPng(svg, width));
}
