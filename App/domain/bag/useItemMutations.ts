import { useMutation } from "@tanstack/react-query";
import { changeBasket } from "./changeBasket";
import { storedBasketId } from "./fetchOrCreateBasket";
import { tellFailure } from "./tellFailure";

export type ItemUpdate = { itemId: string; quantity: number };

export const updateItemsMutationFn = (update: ItemUpdate) =>
  changeBasket(async (send) =>
    storedBasketId() ? send("PATCH", ["items", update.itemId], update) : undefined,
  );

export const useUpdateItemInBasket = () =>
  useMutation({ mutationFn: updateItemsMutationFn, onError: tellFailure });

export const useRemoveItemFromBasket = () =>
  useMutation({
    mutationFn: ({ itemId }: { itemId: string }) => changeBasket((send) => send("DELETE", ["items", itemId])),
    onError: tellFailure,
  });
