import type { PaymentStep } from "@components/CreditPayments";
import { useDebounceCallback } from "@hooks/useDebounceCallback";
import { onBackPress } from "@platform/backPress";
import { type NavigationAction, useFocusEffect } from "@react-navigation/native";
import type { ScreenProps } from "@routes/routeParams";
import { useCallback, useEffect, useEffectEvent, useRef } from "react";
import { Keyboard } from "react-native";

type Steps = Pick<ScreenProps<"CreditPaymentDetail">, "navigation"> & {
  step: PaymentStep;
  setStep: (step: PaymentStep) => void;
  askToLeave: () => void;
};

/** Every way back leads one step back, and from the first to a question. Returns what a yes does. */
export function useStepBack({ navigation, step, setStep, askToLeave }: Steps) {
  const heldBack = useRef<NavigationAction>(undefined);

  const stepBack = useEffectEvent((action: NavigationAction) => {
    if (step > 1) return setStep(step === 3 ? 2 : 1);
    Keyboard.dismiss();
    heldBack.current = action;
    askToLeave();
  });
  useEffect(
    () =>
      navigation.addListener("beforeRemove", (event) => {
        const { action } = event.data;
        if (action.type !== "GO_BACK") return;
        event.preventDefault();
        stepBack(action);
      }),
    [navigation],
  );

  // The browser's own back button would leave all steps at once. Escape closes lists of choices.
  useFocusEffect(
    useCallback(
      () =>
        onBackPress((isEscape) => {
          if (!isEscape) navigation.goBack();
          return !isEscape;
        }),
      [navigation],
    ),
  );

  // The sheet goes first. The navigator doesn't ask again about an action that was held.
  return useDebounceCallback(() => {
    if (heldBack.current) navigation.dispatch(heldBack.current);
  });
}
