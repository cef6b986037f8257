import { useSignedInCustomer } from "@domain/clients/asker";
import { tailwind } from "@lib/pure/tailwind";
import { ToastHelper } from "@lib/ToastHelper";
import { testProperties } from "@lib/testProperties";
import { useTranslation } from "react-i18next";
import { TouchableOpacity } from "react-native";
import type { ClassInput } from "twrnc";
import { Icon } from "../DesignSystem/Icon/Icon";

type HeartProps = {
  /** The product is in the wishlist. */
  active?: boolean;
  /** A guest is told to sign in instead. */
  onPress?: () => void;
  containerClassName?: ClassInput;
  testID?: string;
};

/** Shows whether a product is in the wishlist; the caller's data decide, also right after a press. */
export function Heart({ active = false, onPress, containerClassName, testID }: HeartProps) {
  const { t } = useTranslation();
  const isGuest = !useSignedInCustomer();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={t(active ? "bag.button.fav.remove" : "bag.button.fav.add")}
      onPress={() => (isGuest ? ToastHelper.error(t("favorites.error.unauthenticated")) : onPress?.())}
      style={tailwind.style("h-12 w-12 items-center justify-center", containerClassName)}
    >
      <Icon
        iconName={active ? "HeartFill" : "Heart"}
        className={["h-6 w-6", active && "text-accent"]}
        {...testProperties(testID && `${testID}_icon`, true)}
      />
    </TouchableOpacity>
  );
}
