/*
 * Shows the total of points under a bookmark, with what they are worth and two ways on: the info
 * button explains the total, the wide button leads to the details. The ornament and the block
 * below share one background colour, so they read as a single area with the bookmark rising out of
 * it. The component just formats and passes presses to its owner.
 */
import { formatCurrency } from "@lib/pure/amounts/formatCurrency";
import { tailwind } from "@lib/pure/tailwind";
import { Icons } from "@themes/Icons";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { Button } from "../DesignSystem/Button/Button";
import { InfoButton } from "../DesignSystem/InfoButton/InfoButton";
import { Text } from "../DesignSystem/Text/Text";
import { BookmarkOrnament } from "./BookmarkOrnament";

type TotalPointsSectionProps = {
  /**
   * Written with an empty currency sign, since these are points and not money.
   */
  totalPoints: number;
  /**
   * When it is absent, the line is still drawn, with whatever formatCurrency makes of undefined.
   */
  pointsAmount?: number;
  /** Explains the total. */
  onPress: () => void;
  /**
   * The details button is drawn with or without it.
   */
  onPressDetails?: () => void;
};

export function TotalPointsSection(props: TotalPointsSectionProps) {
  const { totalPoints, pointsAmount, onPress, onPressDetails } = props;
  const { t } = useTranslation();
  return (
    <View>
      <BookmarkOrnament>
        <Icons.MarvosaPoints />
      </BookmarkOrnament>
      <View style={tailwind`bg-background`}>
        <View style={tailwind`column items-center gap-2 px-4 pb-6 pt-2`}>
          <Text role="heading" className="text-center uppercase">
            {t("points.total")}
          </Text>
          <View style={tailwind`flex-row items-center gap-2`}>
            <Text fontWeight="medium" className="shrink text-base-2 leading-[40px]">
              {formatCurrency(totalPoints, "")}
            </Text>
            <InfoButton
              title={t("points.popup.singlePoints.title")}
              onPress={onPress}
              testID="credit-points-total-info-button"
            />
          </View>
          <Text className="text-center">
            {t("points.equals")} {formatCurrency(pointsAmount)}
          </Text>
          <Button
            title={t("points.seeAllDetails")}
            variant="tertiary"
            onPress={onPressDetails}
            containerClassName="mt-4 w-full"
            testID="credit-points-details-button"
          />
        </View>
      </View>
    </View>
  );
}
