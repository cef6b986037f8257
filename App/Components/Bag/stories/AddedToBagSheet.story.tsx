/*
 * Lets the sheet that follows adding to the bag be tried with made-up products. A wrapper
 * overrides parts of the real bag context, and a button inside it opens the sheet with the ids of
 * both samples.
 */
import { settings } from "@config/settings";
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { BagContext, useBag } from "@domain/bag";
import type { BasketProduct } from "@domain/bag/Basket";
import { type PropsWithChildren, useRef } from "react";
import { Button } from "../../DesignSystem/Button/Button";
import { AddedToBagSheet, type AddedToBagSheetHandle } from "../AddedToBag/AddedToBagSheet";

const link = `${settings.storefrontProduction}/pictures/product/lotion-bottle/base/1.png?w=480`;
/**
 * Only some fields are filled in, which is why the context below needs a cast to the full product
 * type.
 */
const product = (id: string, name: string): Partial<BasketProduct> => ({
  id,
  name,
  brandName: "Brand",
  images: [{ __typename: "Image", imageType: "main", imageSize: "medium", alt: name, title: name, link }],
});
const products = { p1: product("p1", "Product Name"), p2: product("p2", "Other Product Name") };
/**
 * This offer has no gift chosen yet, while the next one has, so p1 and p2 show both states.
 */
const offer = { id: "offer", promotionId: "promotion" };
const taken = { id: "taken", promotionId: "promotion" };

/**
 * The real bag is spread first so that the sample values after it win.
 */
const SampleBag = ({ children }: PropsWithChildren) => (
  <BagContext
    value={{
      ...useBag(),
      isLoading: false,
      isCalculationComplete: true,
      productDetailsById: products as Record<string, BasketProduct>,
      bonusDiscountLineItemByProductId: { p1: offer, p2: taken },
      appliedBonusProductsByBonusDiscountLineItemId: { taken: new Set(["gift"]) },
    }}
  >
    {children}
  </BagContext>
);

function Sample() {
  const sheet = useRef<AddedToBagSheetHandle>(null);
  return (
    <SampleBag>
      <Button title="Add to bag" onPress={() => sheet.current?.open(Object.keys(products))} />
      <AddedToBagSheet ref={sheet} />
    </SampleBag>
  );
}

export default {
  group: "PDP",
  stories: {
    AddedToBagSheet: () => (
      <Story>
        <UseCase text="Default">
          <Sample />
        </UseCase>
      </Story>
    ),
  },
} satisfies StoryFile;
