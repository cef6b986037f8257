import { monogram } from "./mark.ts";
import { fade, type Scene } from "./scene.ts";

const HEIGHT = 65;
/** The upper part of a face, where the app writes the card's name. */
const BAND = 19;

type Face = { ground: [string, string]; band: string; lines: string; ink: string };

const FACES: Record<string, Face> = {
  vanta: { ground: ["#2b2b2f", "#101012"], band: "#1c1c1f", lines: "#d6b36a", ink: "#e3c88c" },
  orbel: { ground: ["#24505a", "#122d36"], band: "#e4dccd", lines: "#9fd0cf", ink: "#181818" },
  marvosa: { ground: ["#f7f1ea", "#e6d8ca"], band: "#fbf8f4", lines: "#b98f6c", ink: "#181818" },
};

/** Fine rings, as on banknotes. */
function rings(colour: string) {
  const ring = (_: unknown, index: number) =>
    `<ellipse cx="${92 - index * 0.9}" cy="${66 - index * 0.6}" rx="${8 + index * 2.6}" ry="${6 + index * 2.1}" transform="rotate(${-18 + index * 1.6} 86 60)"/>`;
  return `<g fill="none" stroke="${colour}" stroke-width="0.12" opacity="0.5">${Array.from({ length: 26 }, ring).join("")}</g>`;
}

function face(name: string, { ground, band, lines, ink }: Face) {
  // The app leaves the band of this card empty: the card bears its name itself.
  const word =
    name === "marvosa"
      ? `<text x="6.7" y="12.2" font-family="Montserrat" font-weight="500" font-size="4.4" letter-spacing="0.9" fill="#181818">MARVOSA</text>`
      : "";
  return `<defs>${fade("ground", ...ground)}<clipPath id="edge"><rect width="100" height="${HEIGHT}" rx="2.4"/></clipPath></defs>
    <g clip-path="url(#edge)"><rect width="100" height="${HEIGHT}" fill="url(#ground)"/>${rings(lines)}
    <rect width="100" height="${BAND}" fill="${band}"/>${word}
    <g transform="translate(84.5 4.5) scale(0.1)">${monogram(ink)}</g></g>`;
}

/** A card as small as an icon: its colour and the monogram. */
const icon = ({ ground, ink, band }: Face) =>
  `<defs>${fade("ground", ...ground)}</defs><rect width="100" height="${HEIGHT}" rx="7" fill="url(#ground)"/>
    <path d="M0 ${BAND}V7a7 7 0 0 1 7-7H93a7 7 0 0 1 7 7V${BAND}z" fill="${band}"/>
    <g transform="translate(64 30) scale(0.28)">${monogram(ink === "#181818" && ground[0] === "#24505a" ? "#ffffff" : ink)}</g>`;

const NONE = `<rect x="9" y="24" width="82" height="53" rx="6" fill="#f3f2f0" stroke="#b9b5af" stroke-width="1.6" stroke-dasharray="4 3"/>
  <rect x="9" y="36" width="82" height="8" fill="#dedad4"/><path d="M50 52v16M42 60h16" stroke="#181818" stroke-width="2.4" stroke-linecap="round"/>`;

/** Faces of the store cards ("vanta"), their icons ("vanta-icon"), and "none" for a shopper without a card. */
export function cardScene(name: string): Scene | undefined {
  if (name === "none") return { height: 100, body: NONE };
  const tier = name.replace(/-icon$/, "");
  const look = Object.hasOwn(FACES, tier) ? FACES[tier] : undefined;
  return look && { height: HEIGHT, body: tier === name ? face(tier, look) : icon(look) };
}
