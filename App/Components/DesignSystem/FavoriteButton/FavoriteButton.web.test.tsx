/*
 * Checks whose value the heart shows, its own after a press or the caller's, and that guests can't
 * change it.
 */
import "@locales/i18n";
import { fireEvent, render, screen } from "@testing-library/react";
import Toast from "react-native-toast-message";
import { Surroundings } from "../Surroundings/Surroundings";
import { FavoriteButton } from "./FavoriteButton";

test("the heart turns at once, and a later value from outside overrides it", () => {
  const onFavoritePress = jest.fn();
  const show = (isFavorite: boolean) => (
    <FavoriteButton testID="bag" isFavorite={isFavorite} onFavoritePress={onFavoritePress} />
  );
  const { rerender } = render(show(false));
  fireEvent.click(screen.getByRole("button"));
  expect(onFavoritePress).toHaveBeenCalledWith(true);
  // The same value again is no news from outside, so the press stands.
  rerender(show(false));
  screen.getByTestId("bag-active");
  rerender(show(true));
  // The heart was already active, so `true` alone would prove nothing; going back to `false` shows
  // that the caller's value wins.
  rerender(show(false));
  screen.getByTestId("bag-inactive");
});

test("a guest is asked to sign in, and the heart stays", () => {
  // Keeps the toast from being shown and records the call.
  const toast = jest.spyOn(Toast, "show").mockImplementation();
  const onFavoritePress = jest.fn();
  render(
    <Surroundings value={{ screensWithoutTabBar: [], isGuest: true }}>
      <FavoriteButton testID="bag" onFavoritePress={onFavoritePress} />
    </Surroundings>,
  );
  fireEvent.click(screen.getByRole("button"));
  expect(toast).toHaveBeenCalledWith(expect.objectContaining({ type: "error" }));
  expect(onFavoritePress).not.toHaveBeenCalled();
  screen.getByTestId("bag-inactive");
});
