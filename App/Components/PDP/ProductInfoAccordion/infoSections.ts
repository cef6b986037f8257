/** A group of facts about a product. Values are HTML. */
export type ProductInfoSection = {
  group: string | null;
  specAttributes: { label: string | null; value: string | null }[] | null;
};

type Product = {
  id?: string | null;
  model: string | null;
  longDescription: string | null;
  additionalSpecificationsGroup: ProductInfoSection[] | null;
};

/** What is told about a product: its description under the given title, then what its maker specifies. */
export const infoSections = (product: Product, title: string): ProductInfoSection[] => [
  { group: title, specAttributes: [{ label: "longDescription", value: describe(product) }] },
  ...(product.additionalSpecificationsGroup ?? []),
];

const describe = ({ longDescription, id, model }: Product) =>
  `${longDescription ?? ""}<br/><br/>SKU: ${id || "-"}<br />MODEL: ${model || "-"}`;
