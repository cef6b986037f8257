/*
 * Updates and removes bag lines as mutations that take their turn in changeBasket and share one
 * failure message.
 */
import { useMutation } from "@tanstack/react-query";
import { tellFailure } from "../clients/tellFailure";
import { type ItemUpdate, removeLine, updateLine } from "./basketLines";
import { changeBasket } from "./changeBasket";
import { storedBasketId } from "./fetchOrCreateBasket";

export type { ItemUpdate };

/**
 * The id is read when the turn has come, not at the tap. If there is no basket by then, the update
 * ends with undefined and no failure.
 */
export const updateItemsMutationFn = (update: ItemUpdate) =>
  changeBasket(async (send) => (storedBasketId() ? updateLine(update, send) : undefined));

export const useUpdateItemInBasket = () =>
  useMutation({ mutationFn: updateItemsMutationFn, onError: tellFailure });

export const useRemoveItemFromBasket = () =>
  useMutation({
    mutationFn: ({ itemId }: { itemId: string }) => changeBasket((send) => removeLine(itemId, send)),
    onError: tellFailure,
  });
