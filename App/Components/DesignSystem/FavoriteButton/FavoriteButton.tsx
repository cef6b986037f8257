/*
 * Shows a heart that switches between favourite and not. A press changes the button's own value
 * first and then tells the caller, so the display doesn't wait for an answer. Guests get an error
 * toast instead.
 */
import { useOwnValue } from "@hooks/useOwnValue";
import { tailwind } from "@lib/pure/tailwind";
import { ToastHelper } from "@lib/ToastHelper";
import { testProperties } from "@lib/testProperties";
import { use } from "react";
import { useTranslation } from "react-i18next";
import type { ClassInput } from "twrnc";
import { Icon } from "../Icon/Icon";
import { Pressable } from "../Pressable/Pressable";
import { Surroundings } from "../Surroundings/Surroundings";

type FavoriteButtonProps = {
  isFavorite?: boolean;
  /**
   * Gets the state after the press, not the one before.
   */
  onFavoritePress?: (isFavorite: boolean) => void;
  testID?: string;
  containerClassName?: ClassInput;
  iconClassName?: ClassInput;
};

/** The heart turns at once; telling the server is the caller's part. */
export function FavoriteButton({
  isFavorite = false,
  onFavoritePress,
  testID,
  containerClassName,
  iconClassName,
}: FavoriteButtonProps) {
  const { t } = useTranslation();
  const { isGuest } = use(Surroundings);
  const [isActive, setIsActive] = useOwnValue(isFavorite);

  const press = () => {
    // Has to come before the change: a guest's heart must not turn, nor the caller hear of it.
    if (isGuest) {
      ToastHelper.error(t("favorites.error.unauthenticated"));
      return;
    }
    setIsActive(!isActive);
    // `isActive` is still this render's value, so both calls get the same result: from false, both
    // get true.
    onFavoritePress?.(!isActive);
  };

  return (
    <Pressable
      aria-label={t(isActive ? "bag.button.fav.remove" : "bag.button.fav.add")}
      onPress={press}
      style={tailwind.style(containerClassName)}
    >
      <Icon
        iconName={isActive ? "HeartFill" : "Heart"}
        className={["h-6 w-6", isActive && "text-accent", iconClassName]}
        {...testProperties(testID && `${testID}-${isActive ? "active" : "inactive"}`, true)}
      />
    </Pressable>
  );
}
