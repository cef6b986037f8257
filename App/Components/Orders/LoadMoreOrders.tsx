/*
 * Shows a progress bar, a sentence with both counts and, while the counts differ, a button that
 * asks the caller for more orders. It loads nothing itself and follows the numbers it is given.
 */
import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { Trans, useTranslation } from "react-i18next";
import { View } from "react-native";
import { Button } from "../DesignSystem/Button/Button";
import { Text } from "../DesignSystem/Text/Text";

/**
 * The total is a divisor and has to be above zero. With 10 of 25 loaded the bar is 40% wide and
 * the button is there; with 25 of 25 it is full and the button is gone.
 */
type LoadMoreOrdersProps = { loadedQuantity: number; totalQuantity: number; onLoadMore: () => void };

/** How many of the orders are shown, and the way to more. */
export function LoadMoreOrders({ loadedQuantity, totalQuantity, onLoadMore }: LoadMoreOrdersProps) {
  const { t } = useTranslation();
  return (
    <View style={tailwind`gap-4 py-4`}>
      <View style={tailwind`h-1 bg-gray16`}>
        <View
          style={[tailwind`h-full bg-onBackground`, { width: `${(loadedQuantity / totalQuantity) * 100}%` }]}
          {...testProperties("orders-list-progress-bar")}
        />
      </View>
      <Text className="text-center">
        <Trans
          i18nKey="account.orders.loadMore.viewedOrders"
          values={{ count: loadedQuantity, maxCount: totalQuantity }}
          components={{ bold: <Text fontWeight="medium" /> }}
        />
      </Text>
      {loadedQuantity !== totalQuantity && (
        <Button
          variant="tertiary"
          title={t("account.orders.loadMore")}
          onPress={onLoadMore}
          testID="orders-list-load-more-button"
        />
      )}
    </View>
  );
}
