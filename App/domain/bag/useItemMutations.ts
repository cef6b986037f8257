import { useMutation } from "@tanstack/react-query";
import { tellFailure } from "../clients/tellFailure";
import { changeBasket } from "./changeBasket";
import { storedBasketId } from "./fetchOrCreateBasket";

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
