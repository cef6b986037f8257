import { stems } from "./text.ts";

/** What shoppers say, and what stands on the shelves. */
const synonyms = new Map(
  Object.entries({
    caballero: "hombre",
    camiseta: "playera",
    chamarra: "abrigo",
    chanel: "Maison Valdrenne",
    chaqueta: "abrigo",
    dama: "mujer",
    falda: "vestido",
    loción: "colonia",
    móvil: "celular",
    new: "nuevo",
    oferta: "venta especial",
    pantalón: "jeans",
    rebaja: "venta especial",
    smartphone: "celular",
    teléfono: "celular",
    televisión: "pantalla",
    televisor: "pantalla",
    tele: "pantalla",
    tv: "pantalla",
  }).map(([said, written]) => [stems(said)[0], stems(written)]),
);

export const shopsWords = (stem: string) => synonyms.get(stem) ?? [stem];

/** Also for a word that is only begun. */
export const otherWords = (stem: string) =>
  synonyms.get(stem) ?? [...synonyms].find(([said]) => said?.startsWith(stem))?.[1] ?? [stem];

/** One letter too many, too few or wrong, or two that changed places. */
export function isOneLetterOff(one: string, other: string) {
  if (Math.abs(one.length - other.length) > 1) return false;
  let start = 0;
  while (start < one.length && one[start] === other[start]) start++;
  const [rest, otherRest] = [one.slice(start), other.slice(start)];
  return (
    rest.slice(1) === otherRest.slice(1) ||
    rest.slice(1) === otherRest ||
    rest === otherRest.slice(1) ||
    (rest[0] === otherRest[1] && rest[1] === otherRest[0] && rest.slice(2) === otherRest.slice(2))
  );
}
