/*
 * Checks on native that the back key is answered by the sheet's inner navigation before the sheet
 * itself. One test opens the sheet with a single price refinement, enters its screen and presses
 * back twice, looking at the draft filters and at the list's button in between.
 */
import "@locales/i18n";
import type { GesturePageSheetHandle } from "@components/DesignSystem/GesturePageSheet/GesturePageSheet";
import { PortalHost } from "@components/DesignSystem/Portal/Portal";
import { filtersState } from "@domain/filters/filtersState";
import { queryClient } from "@domain/queryClient";
import { delay } from "@lib/pure/promises";
import { DOUBLE_TAP_MS } from "@platform/secondTap";
import { NavigationContainer } from "@react-navigation/native";
import { QueryClientProvider } from "@tanstack/react-query";
import { act, fireEvent, render, screen, waitFor } from "@testing-library/react-native";
import { createRef } from "react";
import { GestureHandlerRootView } from "react-native-gesture-handler";
import { holdBackKey } from "../../../../scripts/jest/holdBackKey";
import { openSandbox } from "../../../../scripts/jest/sandbox";
import { RefineSheet } from "./RefineSheet";

const value = { value: "0-500", label: "0-500", hitCount: 3, description: null, presentationId: null };
const price = {
  attributeId: "price",
  label: "Precio",
  values: [{ __typename: "RefinementValue" as const, ...value }],
};

// The query client is shared by the whole module, so its cache would outlive the test.
afterEach(() => queryClient.clear());

test("Android's back button leaves the sheet's screen first, then closes the sheet", async () => {
  openSandbox();
  const press = holdBackKey();
  const pressBackKey = async () => {
    await act(() => delay(DOUBLE_TAP_MS)); // a quicker press belongs to the tap before
    await press();
  };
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
  // No value has been pressed here: entering the price screen is expected to set a draft by
  // itself, which gives the first back press something to undo.
  await waitFor(() => expect(filtersState.plp.draftFilters).toHaveLength(1));

  await pressBackKey();
  expect(filtersState.plp.draftFilters).toHaveLength(0);
  await screen.findByText("Ver resultados");

  // The button belongs to the content that RefineSheet removes on onGone, so its absence shows
  // that the sheet has gone.
  await pressBackKey();
  await waitFor(() => expect(screen.queryByText("Ver resultados")).toBeNull());
});
