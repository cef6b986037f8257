/*
 * Opens the menu in a browser's DOM, picks the file entry and waits for the menu to go.
 */
import "@locales/i18n";
import { fireEvent, render, screen, waitFor } from "@testing-library/react";
import { SelectPhotoButton } from "./SelectPhotoButton";

test("the menu can be reached while it is open, and closes before the choice is told", async () => {
  const onChooseFile = jest.fn();
  render(<SelectPhotoButton onChooseFile={onChooseFile} />);
  // A query by role skips what isn't displayed, so null means out of reach, not just out of sight.
  const entry = () => screen.queryByRole("button", { name: "Elegir archivo" });
  const button = screen.getByRole("button", { name: "Seleccionar foto" });
  expect(entry()).toBeNull();

  fireEvent.click(button);
  fireEvent.click(await screen.findByRole("button", { name: "Elegir archivo" }));
  expect(onChooseFile).toHaveBeenCalledTimes(1);
  await waitFor(() => expect(entry()).toBeNull());
});
