/*
 * Removes a card and turns each outcome into one message: a toast on success, tellAsker on
 * failure. Leaving comes last, after a short pause.
 */
import { tellAsker } from "@domain/clients/forAsker";
import type { MarvosaCard } from "@domain/credit/MarvosaCard";
import { useRemoveMarvosaCard } from "@domain/credit/useRemoveMarvosaCard";
import { useOneAtATime } from "@hooks/useOneAtATime";
import { ToastHelper } from "@lib/ToastHelper";
import { StackActions, useNavigation } from "@react-navigation/native";
import { Routes } from "@routes/RootNavigation";
import { useTranslation } from "react-i18next";

/**
 * The pause in milliseconds between the success toast and leaving the screen.
 */
const READING_MS = 280;

type Answer = ReturnType<typeof useRemoveMarvosaCard>["data"];

/** Takes a card out of the app, tells how that went, and leaves its screen when it is gone. */
export function useCardRemoval({ id: cardToken }: MarvosaCard) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { mutateAsync, isPending, data } = useRemoveMarvosaCard();

  const removeCard = useOneAtATime(async () => {
    try {
      // An answer without SUCCESS is thrown, so it shares the catch with a failed request.
      expectRemoved(await mutateAsync({ cardToken }));
    } catch (failure) {
      return tellAsker(failure, t("credit.removeCard.error"));
    }
    ToastHelper.success(t("credit.removeCard.success"));
    setTimeout(() => {
      // Its holder may have gone back already.
      if (navigation.isFocused()) navigation.dispatch(StackActions.popTo(Routes.Resume));
    }, READING_MS);
  });

  // Stays true after SUCCESS, which covers the pause until the screen is left.
  return { removeCard, isRemoving: isPending || isRemoved(data) };
}

const isRemoved = (answer: Answer) => answer?.removeMarvosaCard?.status === "SUCCESS";

function expectRemoved(answer: Answer) {
  if (!isRemoved(answer)) throw new Error("The card wasn't removed");
}
