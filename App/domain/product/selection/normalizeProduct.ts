import type { Product, VariationAttribute } from "../Product";
import { asChosen } from "./asChosen";
import { kindOf } from "./kindOf";
import { initialValues } from "./selectedValues";

/** The product as it is first shown: as its variant, when there is nothing left to choose. */
export function normalizeProduct(product: Product, mapToMaster = false): Product {
  const isMaster = product.productType?.master;
  const [attribute, ...moreAttributes] = product.variationAttributes ?? [];
  const [variant, ...moreVariants] = product.variants ?? [];

  if (isMaster && attribute?.type === "color" && !moreAttributes.length) {
    const id = attribute.values?.find((value) => value.isSelected && value.orderable)?.variants?.[0];
    return id ? { ...product, id, productType: kindOf(product, "variant") } : product;
  }
  if (isMaster && variant && !moreVariants.length) {
    const { productId: id, availability } = variant;
    return { ...product, id, availability, productType: kindOf(product, "variant") };
  }
  return mapToMaster && moreAttributes.length ? asMaster(product) : product;
}

/** Opened as one of its variants, a product still lets the shopper choose everything but the colour. */
function asMaster(product: Product): Product {
  const master = {
    ...product,
    id: product.master?.masterId ?? product.id,
    productType: kindOf(product, "master"),
    variationAttributes: product.variationAttributes?.map(withFirstChoice) ?? null,
  };
  // Its values came as they are beside those of the variant.
  return asChosen(master, initialValues(master, {}));
}

function withFirstChoice(attribute: VariationAttribute): VariationAttribute {
  const values = attribute.values ?? [];
  const isColor = attribute.type === "color";
  const color = values.find(({ isSelected }) => isSelected) ?? values[0];
  const isChosen = (value: (typeof values)[number]) => (isColor ? value === color : values.length === 1);
  return { ...attribute, values: values.map((value) => ({ ...value, isSelected: isChosen(value) })) };
}
