/*
 * Checks that the photo entry, drawn on iOS alone, calls `onSelectPhoto` once and without
 * arguments.
 */
import "@locales/i18n";
import { fireEvent, render, screen } from "@testing-library/react-native";
import { SelectPhotoButton } from "./SelectPhotoButton";

test("iPhones choose between the photo library and a file", async () => {
  const onSelectPhoto = jest.fn();
  const onChooseFile = jest.fn();
  await render(<SelectPhotoButton onSelectPhoto={onSelectPhoto} onChooseFile={onChooseFile} />);
  // The menu was never opened, and queries leave out hidden elements by default.
  const hidden = { includeHiddenElements: true };
  await fireEvent.press(screen.getByText("Galería de fotos", hidden));
  expect([onSelectPhoto.mock.calls, onChooseFile.mock.calls]).toEqual([[[]], []]);
});
