import "@locales/i18n";
import { BagContext, type BagContextValue } from "@domain/bag/BagContext";
import { showEarlyToast } from "@lib/ToastHelper";
import { NavigationContext, type NavigationProp, type ParamListBase } from "@react-navigation/native";
import { act, renderHook } from "@testing-library/react";
import { type PropsWithChildren, useContext } from "react";
import Toast from "react-native-toast-message";
import { useCheckoutGate } from "./useCheckoutGate";

type Moment = Partial<BagContextValue> & { isBlocked?: boolean; isInFront?: boolean };

const free = { isSuccess: true, isEmpty: false };
const blocked = { ...free, isBlocked: true };

/** The shopper presses "pay"; then the bag goes through these moments, the first when it has been refreshed. */
async function pay(moments: Moment[]) {
  const onPass = jest.fn();
  // The wrapper and the hook's callback read this on each render, so assigning it and rerendering
  // is what moves the bag on.
  let now: Moment = free;
  let finishRefresh = () => {};
  // Stays unsettled until finishRefresh is called, which makes the time before the answer
  // testable.
  const refreshBag = () => new Promise<void>((resolve) => (finishRefresh = resolve));
  const navigation = { isFocused: () => now.isInFront ?? true, addListener: () => () => {} };

  const wrapper = ({ children }: PropsWithChildren) => (
    <NavigationContext value={navigation as unknown as NavigationProp<ParamListBase>}>
      <BagContext value={{ ...useContext(BagContext), ...now, refreshBag }}>{children}</BagContext>
    </NavigationContext>
  );
  const gate = renderHook(() => useCheckoutGate(now.isBlocked ?? false, onPass), { wrapper });
  act(() => void gate.result.current.requestCheckout());
  // The bag is free already, and still nobody may pass before the refresh has ended.
  expect(onPass).not.toHaveBeenCalled();

  // The moment is rendered before the refresh ends, so the gate judges the new bag and not the one
  // shown at the press. In later rounds the promise is settled already, and the rerender alone
  // sets off the gate's effect.
  for (const moment of moments) {
    now = moment;
    gate.rerender();
    await act(async () => finishRefresh());
  }
  return { passes: onPass.mock.calls.length, isPending: gate.result.current.isCheckoutPending };
}

// Two free moments must give one pass, not two, as the request is cleared on passing. With
// [blocked, free] the request survives the first moment and is met in the second.
test.each<[string, Moment[], { passes: number; isPending: boolean }]>([
  ["the refreshed bag is free", [free, free], { passes: 1, isPending: false }],
  ["something in it has sold out meanwhile", [blocked, blocked], { passes: 0, isPending: true }],
  ["that is taken out", [blocked, free], { passes: 1, isPending: false }],
  ["that was all there was", [blocked, { ...free, isEmpty: true }], { passes: 0, isPending: false }],
  ["another screen is in front", [{ ...free, isInFront: false }], { passes: 0, isPending: true }],
  [
    "the shopper comes back to the bag",
    [{ ...free, isInFront: false }, free],
    { passes: 1, isPending: false },
  ],
])("asked to pay, and %s", async (_, moments, expected) => {
  expect(await pay(moments)).toEqual(expected);
});

test("a bag that can't be refreshed lets nobody through, and says so until the next try", async () => {
  const toast = jest.spyOn(Toast, "show").mockImplementation();
  showEarlyToast();
  expect(await pay([{ ...free, isSuccess: false }])).toEqual({ passes: 0, isPending: false });
  expect(toast).toHaveBeenCalledWith(expect.objectContaining({ type: "error" }));

  // The next request takes the old message down before it asks again.
  const hide = jest.spyOn(Toast, "hide").mockImplementation();
  expect(await pay([free])).toMatchObject({ passes: 1 });
  expect(hide).toHaveBeenCalledTimes(1);
});
