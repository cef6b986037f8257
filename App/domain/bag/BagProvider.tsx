import { AsyncStorageKeys, useAsyncStorageString } from "@storage";
import { useQuery } from "@tanstack/react-query";
import { type PropsWithChildren, useEffect, useState } from "react";
import type { EssentialProductFieldsFragment } from "../graphql/operations.generated";
import { registerBasketMerge } from "../session/basketMerge";
import { useLastGood } from "../useLastGood";
import { BagContext, type BagContextValue } from "./BagContext";
import type { Basket } from "./Basket";
import { essentialsQuery, type InventoryRecord, inventoryQuery, productIdsOf } from "./basketProducts";
import { basketQuery } from "./basketQuery";
import { giftOffers } from "./giftOffers";
import { startMerge } from "./merging";
import { processBagItems } from "./processBagItems";
import { refreshBag } from "./refreshBag";
import { useMergeBasket } from "./useMergeBasket";

/** The shopper's bag, for every screen. */
export function BagProvider({ children }: PropsWithChildren) {
  return (
    <BagContext value={useBagState()}>
      <BasketMerge />
      {children}
    </BagContext>
  );
}

/** Lets a sign-in bring the guest's basket along, be it that of the run before. */
function BasketMerge() {
  const { mutateAsync } = useMergeBasket();
  const [customerId] = useAsyncStorageString(AsyncStorageKeys.customerId);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a sign-in that was cut off is known a moment after the start
  useEffect(() => {
    const start = () => startMerge(mutateAsync);
    start();
    return registerBasketMerge(start);
  }, [mutateAsync, customerId]);
  return null;
}

function useBagState(): BagContextValue {
  const [basketId] = useAsyncStorageString(AsyncStorageKeys.basketId);
  const [refreshes, setRefreshes] = useState(0);
  const basket = useQuery(basketQuery(basketId));
  const ids = productIdsOf(basket.data);
  const essentials = useQuery(essentialsQuery(ids));
  const inventory = useQuery(inventoryQuery(ids));

  const isRefreshing = refreshes > 0;
  const isAsking = essentials.isFetching || inventory.isFetching;
  const hasProducts = ids.length === 0 || (essentials.isSuccess && inventory.isSuccess && !isAsking);
  const isSuccess = basket.isSuccess && hasProducts;
  const isCalculationComplete = isSuccess && !isRefreshing;

  // The lines follow the basket at once. What is known of their products stays until there is something newer.
  const details = describe(
    basket.data,
    useLastGood(essentials.data, essentials.data !== undefined),
    useLastGood(inventory.data, inventory.data !== undefined),
  );

  return {
    ...details,
    bag: basket.data,
    count: basket.data?.productItems?.reduce((count, { quantity }) => count + quantity, 0) ?? 0,
    isEmpty: !basket.data?.productItems?.length,
    isLoading: basket.isPending || isAsking || isRefreshing,
    isSuccess,
    isCalculationComplete,
    isUnableToShip: useLastGood(details.isUnableToShip, isCalculationComplete) ?? false,
    hasUnavailableItems: useLastGood(details.hasUnavailableItems, isCalculationComplete) ?? false,
    refreshBag() {
      setRefreshes((count) => count + 1);
      return refreshBag().finally(() => setRefreshes((count) => count - 1));
    },
    recalculateBag() {}, // each change of the basket and its products is followed anyway
  };
}

/** Everything that follows from the basket and what the shop tells of its products. */
function describe(
  basket: Basket | undefined,
  products: EssentialProductFieldsFragment[] = [],
  stock: InventoryRecord[] = [],
) {
  const inventoryByProductId = Object.fromEntries(stock.map(({ id, inventory }) => [id, inventory]));
  const availabilityByProductId = Object.fromEntries(stock.map(({ id, availability }) => [id, availability]));
  const productDetailsById = Object.fromEntries(
    products.map((product) => {
      const inventory = inventoryByProductId[product.id];
      return [product.id, { ...product, inventory, availability: availabilityByProductId[product.id] }];
    }),
  );
  const offers = giftOffers(basket, products);
  const { productIdOfBonusDiscountLineItem } = offers;
  return {
    ...offers,
    ...processBagItems(
      basket,
      productIdOfBonusDiscountLineItem,
      inventoryByProductId,
      availabilityByProductId,
    ),
    productDetailsById,
    inventoryByProductId,
    availabilityByProductId,
  };
}
