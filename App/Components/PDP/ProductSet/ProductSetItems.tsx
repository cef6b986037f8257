import type { Product } from "@domain/product/Product";
import { useState } from "react";
import { ProductSetItem } from "./ProductSetItem";

type ProductSetItemsProps = {
  products: Product[];
  /** The members that the shopper wants, by their place in the set. */
  selectedItems: ReadonlyMap<number, Product>;
  /** A member is wanted, or another variant of it. */
  onSelect: (itemIndex: number, product: Product) => void;
  onRemove: (itemIndex: number, id: string) => void;
  /** Tells where a member stands within the list. */
  onLayout: (itemIndex: number, top: number) => void;
  /** Marks what is still to choose. */
  showErrors?: boolean;
};

/** The members of a set, each to be chosen on its own. */
export function ProductSetItems({
  products,
  selectedItems,
  onSelect,
  onRemove,
  onLayout,
  showErrors = false,
}: ProductSetItemsProps) {
  // The members must not change places under the shopper's finger; their prices may.
  const [members] = useState(products);
  return members.map((member, index) => (
    <ProductSetItem
      key={member.id}
      product={products.find(({ id }) => id === member.id) ?? member}
      isChosen={selectedItems.has(index)}
      onSelect={(chosen) => onSelect(index, chosen)}
      onRemove={(id) => onRemove(index, id)}
      onLayout={(top) => onLayout(index, top)}
      showError={showErrors}
    />
  ));
}
