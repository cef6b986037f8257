/*
 * Presses controls that take something away or put something up, inside TapGuard, and asks the
 * root view whether it would capture the next touch: no before, yes right after, no once the
 * timers have run.
 */
import "@locales/i18n";
import { TapGuard } from "@platform/TapGuard";
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { type ReactNode, useState } from "react";
import { Text } from "react-native";
import { Portal } from "./Portal/Portal";
import { Tag } from "./Tag/Tag";

jest.useFakeTimers();

function Layer({ startsOpen }: { startsOpen: boolean }) {
  const [isOpen, setOpen] = useState(startsOpen);
  return (
    <Portal isOpen={isOpen} onBack={() => setOpen(false)}>
      <Text aria-label="Quitar" onPress={() => setOpen(!isOpen)} />
    </Portal>
  );
}

test.each<[string, ReactNode]>([
  ["takes a tag off", <Tag key="" label="Negro" />],
  ["opens a layer", <Layer key="" startsOpen={false} />],
  ["closes a layer", <Layer key="" startsOpen />],
])("a tap that %s is followed by a moment in which touches fall on nothing", async (_, control) => {
  await render(<TapGuard>{control}</TapGuard>);
  // Timers begun by mounting must not count.
  await act(() => jest.runAllTimers());
  // Read anew each time, as a render may replace the handler.
  const takesTouch = () => screen.root?.props.onStartShouldSetResponderCapture();
  expect(takesTouch()).toBe(false);

  // The closed layer's text may be hidden, and a label may go on after the word.
  await fireEvent.press(screen.getByLabelText(/^Quitar/, { includeHiddenElements: true }));
  expect(takesTouch()).toBe(true);
  await act(() => jest.runAllTimers());
  expect(takesTouch()).toBe(false);
});
