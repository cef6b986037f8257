import { createContext, useContext } from "react";
import type {
  AllAvailabilityFieldsFragment,
  AllInventoryFieldsFragment,
} from "../graphql/operations.generated";
import type { Basket, BasketLine, BasketProduct, BonusDiscountLineItem } from "./Basket";

type ById<Value> = Readonly<Record<string, Value | undefined>>;

export type BagContextValue = {
  bag?: Basket;
  /** The lines in the order in which they are shown: each chosen gift follows the product that earned it. */
  bagItems: readonly BasketLine[];
  /** Units over all lines, gifts too. */
  count: number;
  /** Also true while no basket is known: see `isLoading` and `isSuccess`. */
  isEmpty: boolean;
  isLoading: boolean;
  /** Basket and products were all asked for with success. Neither this nor `isLoading`: something failed. */
  isSuccess: boolean;
  /** `bagItems` and the two flags below tell of the basket as it is now. */
  isCalculationComplete: boolean;
  isUnableToShip: boolean;
  hasUnavailableItems: boolean;
  productDetailsById: ById<BasketProduct>;
  inventoryByProductId: ById<AllInventoryFieldsFragment | null>;
  availabilityByProductId: ById<AllAvailabilityFieldsFragment | null>;
  /** The gift offer that a product has earned. */
  bonusDiscountLineItemByProductId: ById<BonusDiscountLineItem>;
  /** The other way round, by the offer's id. */
  productIdOfBonusDiscountLineItem: ById<string>;
  /** The gifts chosen already, by the offer's id. */
  appliedBonusProductsByBonusDiscountLineItemId: ById<ReadonlySet<string>>;
  /** Asks for everything again. Rejects when the products or their stock can't be had. */
  refreshBag: () => Promise<void>;
  recalculateBag: () => void;
};

export const BagContext = createContext<BagContextValue>({
  bagItems: [],
  count: 0,
  isEmpty: true,
  isLoading: false,
  isSuccess: false,
  isCalculationComplete: false,
  isUnableToShip: false,
  hasUnavailableItems: false,
  productDetailsById: {},
  inventoryByProductId: {},
  availabilityByProductId: {},
  bonusDiscountLineItemByProductId: {},
  productIdOfBonusDiscountLineItem: {},
  appliedBonusProductsByBonusDiscountLineItemId: {},
  refreshBag: async () => {},
  recalculateBag: () => {},
});

export const useBag = () => useContext(BagContext);
