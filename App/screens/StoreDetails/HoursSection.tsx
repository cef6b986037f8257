/*
 * Renders a heading and, below it, one line for each given row, with the day on the left and its
 * hours on the right.
 */
import { Text } from "@components/DesignSystem/Text/Text";
import type { StoreHoursRow } from "@domain/stores";
import { tailwind } from "@lib/pure/tailwind";
import { useTranslation } from "react-i18next";
import { View } from "react-native";

export function HoursSection({ title, hours }: { title: string; hours: StoreHoursRow[] }) {
  const { t } = useTranslation();
  // A row without a start reads as closed, whatever its end says. An empty list leaves the heading
  // standing alone.
  return (
    <View style={tailwind`mt-6 gap-2`}>
      <Text role="heading" fontWeight="medium">
        {title}
      </Text>
      {hours.map(({ day, start, end }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the rows are the week's days, and some have no name
        <View key={index} style={tailwind`flex-row`}>
          <Text className="flex-1 text-sm uppercase">{day}</Text>
          <Text className="flex-1 text-sm">
            {start ? `${start} - ${end}` : t("store.workingHours.closed")}
          </Text>
        </View>
      ))}
    </View>
  );
}
