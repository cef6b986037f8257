import "@locales/i18n";
import type { GesturePageSheetHandle } from "@components/DesignSystem/GesturePageSheet/GesturePageSheet";
import { PortalHost } from "@components/DesignSystem/Portal/Portal";
import { filtersState } from "@domain/filters/filtersState";
import { queryClient } from "@domain/queryClient";
import { delay } from "@lib/promises";
import { DOUBLE_TAP_MS } from "@platform/secondTap";
import { NavigationContainer } from "@react-navigation/native";
import { QueryClientProvider } from "@tanstack/react-query";
import { act, fireEvent, render, screen, waitFor } from "@testing-library/react-native";
import { createRef } from "react";
import { BackHandler } from "react-native";
import { GestureHandlerRootView } from "react-native-gesture-handler";
import { openSandbox } from "../../../../scripts/jest/sandbox";
import { RefineSheet } from "./RefineSheet";

type BackHandlerCallback = Parameters<typeof BackHandler.addEventListener>[1];

/** The phone asks the handlers that came last first, until one has used the press. */
function holdBackKey() {
  const handlers = new Set<BackHandlerCallback>();
  const event = {} as Parameters<BackHandlerCallback>[0];
  jest.spyOn(BackHandler, "addEventListener").mockImplementation((_, handler) => {
    handlers.add(handler);
    return { remove: () => void handlers.delete(handler) };
  });
  return async () => {
    await act(() => delay(DOUBLE_TAP_MS)); // a quicker press belongs to the tap before
    await act(() => void [...handlers].reverse().some((handler) => handler(event)));
  };
}

const value = { value: "0-500", label: "0-500", hitCount: 3, description: null, presentationId: null };
const price = {
  attributeId: "price",
  label: "Precio",
  values: [{ __typename: "RefinementValue" as const, ...value }],
};

afterEach(() => queryClient.clear());

test("Android's back button leaves the sheet's screen first, then closes the sheet", async () => {
  openSandbox();
  const pressBackKey = holdBackKey();
  const sheet = createRef<GesturePageSheetHandle>();
  await render(
    <GestureHandlerRootView>
      <QueryClientProvider client={queryClient}>
        <NavigationContainer>
          <PortalHost>
            <RefineSheet ref={sheet} refinements={[price]} total={3} loading={false} />
          </PortalHost>
        </NavigationContainer>
      </QueryClientProvider>
    </GestureHandlerRootView>,
  );
  await act(() => sheet.current?.open());
  await fireEvent.press(await screen.findByText("Precio"));
  await waitFor(() => expect(filtersState.plp.draftFilters).toHaveLength(1));

  await pressBackKey();
  expect(filtersState.plp.draftFilters).toHaveLength(0);
  await screen.findByText("Ver resultados");

  await pressBackKey();
  await waitFor(() => expect(screen.queryByText("Ver resultados")).toBeNull());
});
