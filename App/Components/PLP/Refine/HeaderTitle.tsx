/*
 * Shows the sheet's heading with the number of items below it, which a screen reader announces
 * politely when it changes. A total of 0 or none leaves the heading alone, so no "0" appears while
 * nothing is counted.
 */
import { Text } from "@components/DesignSystem/Text/Text";
import { tailwind } from "@lib/pure/tailwind";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import type { ClassInput } from "twrnc";

type HeaderTitleProps = { total?: number; containerClassName?: ClassInput };

export function HeaderTitle({ total, containerClassName }: HeaderTitleProps) {
  const { t } = useTranslation();
  return (
    <View style={tailwind.style("min-h-[56px] items-center justify-center", containerClassName)}>
      <Text role="heading" fontWeight="medium" className="uppercase">
        {t("filterProducts")}
      </Text>
      {!!total && (
        <Text aria-live="polite" className="text-xs text-gray15">
          {t("items", { count: total })}
        </Text>
      )}
    </View>
  );
}
