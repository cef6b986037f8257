/*
 * Shows the refund that is available, the day it expires and, where enough is known, a hint on
 * what is missing for the next one. The date is written once and used twice, in the line under the
 * heading and in the hint, so both go when there is none. Sums pass through formatCurrency on the
 * way to the screen.
 */
import { writeDay } from "@domain/credit/writeDay";
import { AppConstants } from "@lib/AppConstants";
import { formatCurrency } from "@lib/pure/amounts/formatCurrency";
import { tailwind } from "@lib/pure/tailwind";
import { Icons } from "@themes/Icons";
import { useTranslation } from "react-i18next";
import { TouchableOpacity, View } from "react-native";
import { Text } from "../DesignSystem/Text/Text";

/**
 * Just `refunds` is required; the others may be absent, and the section then leaves out what
 * depends on them.
 */
type PointsOpportunitiesSectionProps = {
  refunds: number;
  expireDate?: string | null;
  /** What is still to be bought for the next refund, and its share of it all; nothing while one isn't known. */
  missing?: number | string | null;
  /**
   * The hint asks for a date, `missing` and `percentage` together. The test is against null, so a
   * 0 counts as known: 0 missing at 100 percent still shows the hint, while 300 missing without a
   * percentage doesn't.
   */
  percentage?: number | string | null;
  /**
   * Without it the hint stays readable, but its button is disabled.
   */
  onRefundInfoPress?: () => void;
};

/** The refund that waits for the card's holder, and the way to the next. */
export function PointsOpportunitiesSection(props: PointsOpportunitiesSectionProps) {
  const { refunds, expireDate, missing, percentage, onRefundInfoPress } = props;
  const { t } = useTranslation();
  // An empty result hides the expiry line and the hint; the double negation there keeps an empty
  // text from being rendered outside a Text.
  const date = writeDay(expireDate, AppConstants.DATE_FORMATS.FULL_MONTH_YEAR);
  return (
    <View style={tailwind`bg-background`}>
      <View style={tailwind`column gap-6 px-4 py-8`}>
        <Text className="text-center uppercase">{t("points.description")}</Text>
        <View style={tailwind`gap-4 bg-white p-4`}>
          <View style={tailwind`flex-row items-center gap-3`}>
            <Icons.Refund />
            <View style={tailwind`flex-1`}>
              <Text role="heading">{t("points.refunds")}</Text>
              {!!date && (
                <Text className="text-xs text-gray74">
                  {t("points.expires")}
                  {date}
                </Text>
              )}
            </View>
          </View>
          <View style={tailwind`min-h-[51px] items-center justify-center bg-background p-2`}>
            <Text className="text-center">
              <Text fontWeight="medium">{formatCurrency(refunds)}</Text>
              <Text className="text-xs"> MXN</Text>
            </Text>
          </View>
          {!!date && missing != null && percentage != null && (
            <TouchableOpacity
              accessibilityRole="button"
              disabled={!onRefundInfoPress}
              onPress={onRefundInfoPress}
              style={tailwind`flex-row items-center gap-3 border border-[#D8D8D8] p-3`}
            >
              <Icons.Info width={20} height={20} />
              <Text className="shrink text-xs">
                {t("points.refunds.missing", { sum: formatCurrency(missing), date, percentage }).trim()}
              </Text>
            </TouchableOpacity>
          )}
        </View>
      </View>
    </View>
  );
}
