import type { GiftsUpdate } from "@domain/bag";
import type { Product } from "@domain/product/Product";
import { proxyMap, proxySet } from "valtio/utils";

/** The chosen gifts. One that was in the bag before goes by the id of its line there, others by their own. */
export const selectedGiftsIds = proxySet<string>();
/** The variant chosen of a gift, by the gift's own id. */
export const selectedVariationByProductId = proxyMap<string, string>();
/** Gifts of which something is still to choose, or what was chosen can't be had, by their own id. */
export const ctaDisabledByProductId = proxyMap<string, boolean>();

export function clearGiftSelection() {
  selectedGiftsIds.clear();
  selectedVariationByProductId.clear();
  ctaDisabledByProductId.clear();
}

type Gift = Pick<Product, "id"> & { variants?: readonly { productId: string }[] | null };

const idsOf = ({ id, variants }: Gift) => [id, ...(variants ?? []).map(({ productId }) => productId)];

/** The id by which a chosen gift is held. */
export const heldIdOf = (gift: Gift, held: ReadonlySet<string>) => idsOf(gift).find((id) => held.has(id));

export function removeGift(gift: Gift) {
  for (const id of idsOf(gift)) {
    selectedGiftsIds.delete(id);
    selectedVariationByProductId.delete(id);
    ctaDisabledByProductId.delete(id);
  }
}

/** What has to change in the bag, where the `applied` gifts are now. */
export function giftChanges(
  gifts: readonly Gift[],
  applied: readonly string[] = [],
): Omit<GiftsUpdate, "bonusDiscountLineItemId"> {
  const chosen = [...selectedGiftsIds].map((held) => {
    const gift = gifts.find((candidate) => idsOf(candidate).includes(held));
    return selectedVariationByProductId.get(gift?.id ?? held) ?? held;
  });
  return {
    removedGiftsProductsIds: applied.filter((id) => !chosen.includes(id)),
    addedGiftsProductsIds: chosen.filter((id) => !applied.includes(id)),
  };
}
