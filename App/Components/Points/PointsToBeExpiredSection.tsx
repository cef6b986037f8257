/*
 * Sets a label, with its expiry date if there is one, beside the number of points that it
 * concerns.
 */
import { tailwind } from "@lib/pure/tailwind";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { Text } from "../DesignSystem/Text/Text";

/**
 * Both values are shown as they come, without formatting, so the caller has to pass them ready to
 * read. A null for `points` leaves its place empty, while 0 is shown.
 */
type PointsToBeExpiredSectionProps = { points?: number | string | null; expireDate?: string | null };

/** The points that expire next. */
export function PointsToBeExpiredSection({ points, expireDate }: PointsToBeExpiredSectionProps) {
  const { t } = useTranslation();
  return (
    <View style={tailwind`column flex-row items-center justify-between gap-4 bg-white p-4`}>
      <View style={tailwind`shrink gap-1`}>
        <Text className="text-xs">{t("points.details.toBeExpired")}</Text>
        {!!expireDate && (
          <Text className="text-xs text-gray74">
            {t("points.expires")}
            {expireDate}
          </Text>
        )}
      </View>
      <Text fontWeight="medium">{points}</Text>
    </View>
  );
}
