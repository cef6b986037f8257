/*
 * Tells that the bag is empty and offers a way back to shopping, which the caller carries out in
 * onGoShopping. It keeps no state, but using it also reports a screen to analytics.
 */
import { AnalyticsScreenNames } from "@analytics";
import { useLogScreenAnalytics } from "@hooks/useLogScreenAnalytics";
import { tailwind } from "@lib/pure/tailwind";
import { BagScreenIds } from "@lib/testIds";
import { testProperties } from "@lib/testProperties";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import type { ClassInput } from "twrnc";
import { Button } from "../DesignSystem/Button/Button";
import { Text } from "../DesignSystem/Text/Text";

type EmptyBagProps = { onGoShopping?: () => void; containerClassName?: ClassInput };

export function EmptyBag({ onGoShopping, containerClassName }: EmptyBagProps) {
  const { t } = useTranslation();
  // The empty bag has a screen name of its own, and the report hangs on this component: show it
  // only once the bag is known to be empty.
  useLogScreenAnalytics(AnalyticsScreenNames.EmptyBag);
  // The button's title is trimmed, so spaces around the translation don't reach the screen.
  return (
    <View style={tailwind.style(containerClassName)}>
      <Text
        fontWeight="medium"
        className="mb-8 text-center text-sm"
        {...testProperties(BagScreenIds.emptyBagMessageValue)}
      >
        {t("bag.message.empty")}
      </Text>
      <Button
        title={t("bag.button.continue").trim()}
        onPress={onGoShopping}
        testID={BagScreenIds.emptyBagContinueShoppingButton}
      />
    </View>
  );
}
