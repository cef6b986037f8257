/*
 * Drives the sheet with mouse events in the DOM, inside a small screen that keeps the open state
 * the sheet itself does not hold. Labels are looked up in Spanish, hence the import that comes
 * first. A getBy query throws when it finds nothing, so those calls are checks in themselves.
 */
import "../../../scripts/jest/spanish";
import { noop } from "@lib/pure/noop";
import { Routes } from "@routes/RootNavigation";
import { fireEvent, screen } from "@testing-library/react";
import { useState } from "react";
import { Text } from "react-native";
import { openScreens } from "../../../scripts/jest/openScreens";
import { MapSheet } from "./MapSheet";

function Screen({ coversMap }: { coversMap?: boolean }) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <MapSheet
      onRegionChange={noop}
      searchedTerm=""
      onSearch={noop}
      onSubmitSearch={noop}
      onClearSearch={noop}
      isSheetOpen={isOpen}
      coversMap={coversMap}
      onSheetOpen={() => setIsOpen(true)}
      onSheetClose={() => setIsOpen(false)}
    >
      <Text>{isOpen ? "open" : "closed"}</Text>
    </MapSheet>
  );
}

/**
 * Presses the grip at 400, moves by the given points and lets go; a negative number pulls up.
 */
function pull(by: number) {
  const grip = screen.getByTestId("map-sheet-grip");
  fireEvent.mouseDown(grip, { clientY: 400, buttons: 1 });
  fireEvent.mouseMove(grip, { clientY: 400 + by, buttons: 1 });
  fireEvent.mouseUp(grip, { clientY: 400 + by });
}

test("the sheet follows a pull of more than a few points, and the way back closes it first", async () => {
  openScreens({ [Routes.Maps]: Screen });
  await screen.findByText("closed");
  // 15 points stay under the sheet's limit of 20, and the next pull of 30 goes past it.
  pull(-15);
  screen.getByText("closed");
  pull(-30);
  screen.getByText("open");
  pull(30);
  screen.getByText("closed");
  pull(-30);
  fireEvent.click(screen.getByRole("button", { name: "Atrás" }));
  screen.getByText("closed");
});

test("an open sheet may take the place of map and search, until the way back is pressed", async () => {
  openScreens({ [Routes.Maps]: () => <Screen coversMap /> });
  await screen.findByRole("textbox");
  pull(-30);
  expect(screen.queryByRole("textbox")).toBeNull();
  fireEvent.click(screen.getByRole("button", { name: "Atrás" }));
  screen.getByRole("textbox");
});
