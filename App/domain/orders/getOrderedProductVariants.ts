/** "Color: Azul; Talla: M" by the names, in small letters. Values of one name stand side by side. */
export function getOrderedProductVariants(variantInfo?: string | null): Record<string, string | undefined> {
  const variants = new Map<string, string>();
  for (const piece of variantInfo?.split(";") ?? []) {
    const [name = "", value] = piece.split(":");
    if (value === undefined) continue;
    const key = name.trim().toLowerCase();
    variants.set(key, [variants.get(key), value.trim()].filter(Boolean).join(" | "));
  }
  return Object.fromEntries(variants);
}
