/*
 * Shows a translated number of items as small centred text, in a box the caller can style.
 */
import { tailwind } from "@lib/pure/tailwind";
import { BagScreenIds } from "@lib/testIds";
import { testProperties } from "@lib/testProperties";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import type { ClassInput } from "twrnc";
import { Text } from "../Text/Text";

type CounterProps = { count: number; containerClassName?: ClassInput };

/** How many items the bag or the favourites hold. */
export function Counter({ count, containerClassName }: CounterProps) {
  // The number is passed under the name count, which i18next uses to choose between singular and
  // plural forms.
  const { t } = useTranslation();
  return (
    <View style={tailwind.style(containerClassName)}>
      <Text
        fontWeight="medium"
        className="text-center text-gray15 text-xs"
        {...testProperties(BagScreenIds.countValue)}
      >
        {t("items", { count })}
      </Text>
    </View>
  );
}
