import "@locales/i18n";
import type { PageSheetHandle } from "@components/DesignSystem/PageSheet/PageSheet";
import { PortalHost } from "@components/DesignSystem/Portal/Portal";
import { fireEvent, render, screen, waitFor } from "@testing-library/react";
import { createRef } from "react";
import { KeyboardProvider } from "react-native-keyboard-controller";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { ChoiceSheet } from "./ChoiceSheet";

const metrics = {
  frame: { x: 0, y: 0, width: 400, height: 800 },
  insets: { top: 0, bottom: 0, left: 0, right: 0 },
};

test("a choice counts once it is confirmed, and is forgotten when the sheet is closed", async () => {
  const sheet = createRef<PageSheetHandle>();
  const onSave = jest.fn();
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <KeyboardProvider>
        <PortalHost>
          <ChoiceSheet ref={sheet} title="Idioma" options={["es", "en"]} value="es" onSave={onSave} />
        </PortalHost>
      </KeyboardProvider>
    </SafeAreaProvider>,
  );
  const chosen = () => screen.getByRole("radio", { checked: true }).textContent;
  const isGone = () => waitFor(() => expect(screen.queryByRole("dialog")).toBeNull());

  sheet.current?.open();
  fireEvent.click(await screen.findByRole("radio", { name: "en" }));
  expect(chosen()).toBe("en");
  sheet.current?.close();
  await isGone();
  expect(onSave).not.toHaveBeenCalled();

  sheet.current?.open();
  await screen.findByRole("dialog");
  expect(chosen()).toBe("es");
  fireEvent.click(screen.getByRole("radio", { name: "en" }));
  fireEvent.click(screen.getByRole("button", { name: "Confirm" }));
  expect(onSave.mock.calls).toEqual([["en"]]);
  await isGone();
});
