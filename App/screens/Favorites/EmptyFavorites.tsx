/*
 * Fills the place of the favourites list while it has no rows. It picks one of three views from
 * the query's flags: a loader, a failure with another try, or the message with a button back to
 * the shop. It holds no state; onRetry belongs to the caller.
 */
import { Button } from "@components/DesignSystem/Button/Button";
import { Loader } from "@components/DesignSystem/Loader/Loader";
import { LoadFailure } from "@components/DesignSystem/LoadFailure/LoadFailure";
import { Text } from "@components/DesignSystem/Text/Text";
import { useContinueShopping } from "@hooks/useContinueShopping";
import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { useTranslation } from "react-i18next";
import { View } from "react-native";

type EmptyFavoritesProps = { isLoading: boolean; isError: boolean; onRetry: () => void };

/** No products to show: there are none, or they are on their way or out of reach. */
export function EmptyFavorites({ isLoading, isError, onRetry }: EmptyFavoritesProps) {
  // Both hooks stand above the early returns, because React needs the same hooks in each render.
  const { t } = useTranslation();
  const continueShopping = useContinueShopping();

  // Loading goes before failure: with both flags set the loader shows.
  if (isLoading) return <Loader containerClassName="my-24" />;
  if (isError) return <LoadFailure onRetry={onRetry} />;
  return (
    <View style={tailwind`column grow justify-center px-4 py-12`}>
      <Text fontWeight="semibold" className="mb-8 text-center" {...testProperties("empty_favorite_message")}>
        {t("favorites.emptyList")}
      </Text>
      <Button title={t("bag.button.continue").trim()} onPress={continueShopping} testID="home_button" />
    </View>
  );
}
