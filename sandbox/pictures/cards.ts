import { monogram } from "./mark.ts";
import { fade, type Scene } from "./scene.ts";

const HEIGHT = 65;
/** The upper part of a face, where the app writes the card's name. */
const BAND = 19;

/** `ink` stands on the band, `mark` on the ground. */
type Face = { ground: [string, string]; band: string; lines: string; ink: string; mark: string };

const FACES: Record<string, Face> = {
  vanta: {
    ground: ["#2c2a29", "#0e0e10"],
    band: "#3a3734",
    lines: "#d6b36a",
    ink: "#e3c88c",
    mark: "#e3c88c",
  },
  orbel: {
    ground: ["#26545f", "#102a33"],
    band: "#e4dccd",
    lines: "#9fd0cf",
    ink: "#181818",
    mark: "#ffffff",
  },
  marvosa: {
    ground: ["#faf6f1", "#e8dacb"],
    band: "#dccab8",
    lines: "#a9774f",
    ink: "#181818",
    mark: "#181818",
  },
};

/** Fine rings, as on banknotes. They fade before they reach the texts on the left. */
function rings(colour: string) {
  const ring = (_: unknown, index: number) =>
    `<ellipse cx="${92 - index * 0.9}" cy="${66 - index * 0.6}" rx="${8 + index * 2.6}" ry="${6 + index * 2.1}" transform="rotate(${-18 + index * 1.6} 86 60)"/>`;
  return `<radialGradient id="lines" gradientUnits="userSpaceOnUse" cx="96" cy="68" r="78"><stop offset="0" stop-color="${colour}" stop-opacity="0.7"/><stop offset="1" stop-color="${colour}" stop-opacity="0"/></radialGradient>
    <g fill="none" stroke="url(#lines)" stroke-width="0.14">${Array.from({ length: 26 }, ring).join("")}</g>`;
}

/** Light that falls across the card. */
const SHEEN = `<linearGradient id="sheen" x2="1" y2="0.65"><stop offset="0.2" stop-color="#fff" stop-opacity="0"/><stop offset="0.42" stop-color="#fff" stop-opacity="0.06"/><stop offset="0.43" stop-color="#fff" stop-opacity="0.025"/><stop offset="0.75" stop-color="#fff" stop-opacity="0"/></linearGradient><rect width="100" height="${HEIGHT}" fill="url(#sheen)"/>`;

function face(name: string, { ground, band, lines, ink }: Face) {
  // The app leaves the band of this card empty but for a label at its left: the card bears its name itself.
  const word =
    name === "marvosa"
      ? `<text x="80.5" y="11" text-anchor="end" font-family="Montserrat" font-weight="500" font-size="4" letter-spacing="0.9" fill="${ink}">MARVOSA</text>`
      : "";
  return `<defs>${fade("ground", ...ground)}<clipPath id="edge"><rect width="100" height="${HEIGHT}" rx="2.4"/></clipPath></defs>
    <g clip-path="url(#edge)"><rect width="100" height="${HEIGHT}" fill="url(#ground)"/>${rings(lines)}
    <rect width="100" height="${BAND}" fill="${band}"/>${SHEEN}${word}
    <g transform="translate(84.5 4.5) scale(0.1)">${monogram(ink)}</g></g>`;
}

/** A card as small as an icon: its colour and the monogram. */
const icon = ({ ground, mark, band }: Face) =>
  `<defs>${fade("ground", ...ground)}</defs><rect width="100" height="${HEIGHT}" rx="7" fill="url(#ground)"/>
    <path d="M0 ${BAND}V7a7 7 0 0 1 7-7H93a7 7 0 0 1 7 7V${BAND}z" fill="${band}"/>
    <g transform="translate(64 30) scale(0.28)">${monogram(mark)}</g>`;

const NONE = `<rect x="9" y="24" width="82" height="53" rx="6" fill="#f3f2f0" stroke="#b9b5af" stroke-width="1.6" stroke-dasharray="4 3"/>
  <rect x="9" y="36" width="82" height="8" fill="#dedad4"/><path d="M50 52v16M42 60h16" stroke="#181818" stroke-width="2.4" stroke-linecap="round"/>`;

/** Faces of the store cards ("vanta"), their icons ("vanta-icon"), and "none" for a shopper without a card. */
export function cardScene(name: string): Scene | undefined {
  if (name === "none") return { height: 100, body: NONE };
  const tier = name.replace(/-icon$/, "");
  const look = Object.hasOwn(FACES, tier) ? FACES[tier] : undefined;
  return look && { height: HEIGHT, body: tier === name ? face(tier, look) : icon(look) };
}
