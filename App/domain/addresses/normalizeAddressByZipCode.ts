/** A neighbourhood, as the storefront's lookup of a postal code lists it. */
export type Colonia = { idColonia?: string | null; nombre: string };
export type ColoniaOption = { id: string; label: string; value: string };

/** Rows for the neighbourhood picker; the text that a form already holds becomes a row of its own. */
export function normalizeAddressByZipCode(colonias: Colonia[]): ColoniaOption[];
export function normalizeAddressByZipCode(colonia: string): ColoniaOption;
export function normalizeAddressByZipCode(value: Colonia[] | string) {
  if (!Array.isArray(value)) return { id: value, label: value, value };
  return value.map(({ idColonia, nombre }) => {
    const name = nombre.toLowerCase();
    return { id: idColonia || nombre, label: name, value: name };
  });
}
