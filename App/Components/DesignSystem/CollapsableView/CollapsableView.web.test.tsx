/*
 * Drives the fold through the real hook and checks both the height and whether the content can be
 * reached.
 */
import { useCollapsableView } from "@hooks/useCollapsableView";
import { fireEvent, render, screen, waitFor } from "@testing-library/react";
import { Text } from "react-native";
import { CollapsableView } from "./CollapsableView";

function Cards() {
  const { collapsed, toggle } = useCollapsableView();
  return (
    <>
      <Text onPress={toggle}>Tarjetas</Text>
      <CollapsableView collapsed={collapsed} testID="cards">
        <Text>Tarjeta adicional</Text>
      </CollapsableView>
    </>
  );
}

/**
 * Folded content is still found by its text, so reach is told by an inert ancestor.
 */
const isInReach = () => !screen.getByText("Tarjeta adicional").closest("[inert]");

test("folded content stays mounted but out of reach, and opens to its own height", async () => {
  render(<Cards />);
  expect(isInReach()).toBe(false);

  fireEvent.click(screen.getByText("Tarjetas"));
  // The height moves over time, so the test waits for the end value before it asks about reach.
  await waitFor(() => expect(screen.getByTestId("cards").style.height).toBe("800px"));
  expect(isInReach()).toBe(true);

  fireEvent.click(screen.getByText("Tarjetas"));
  await waitFor(() => expect(screen.getByTestId("cards").style.height).toBe("0px"));
  expect(isInReach()).toBe(false);
});
