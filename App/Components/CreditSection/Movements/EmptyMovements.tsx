/*
 * Shows an icon with a centred heading and description, both translated, where a card has no
 * movements. The flag isSmall changes spacing, type size, weight and colour, while the words and
 * their order stay the same. Left out, it is false, and the roomy form with the bold heading is
 * drawn.
 */
import { tailwind } from "@lib/pure/tailwind";
import { Icons } from "@themes/Icons";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { Text } from "../../DesignSystem/Text/Text";

/** For a card that has never been used. `isSmall` where more than movements is shown. */
export function EmptyMovements({ isSmall = false }: { isSmall?: boolean }) {
  const { t } = useTranslation();
  return (
    <View style={tailwind.style("items-center", isSmall ? "px-8 pb-10 pt-8" : "py-7")}>
      <Icons.NoMovements />
      <Text
        role="heading"
        fontWeight={isSmall ? "regular" : "bold"}
        className={["text-center uppercase", isSmall ? "mt-6" : "mt-7 text-lg leading-[22px]"]}
      >
        {t("credit.cardMovements.noMovements")}
      </Text>
      <Text
        className={[
          "text-center",
          isSmall ? "mt-2 text-xs text-gray74" : "w-full p-4 text-sm leading-[22px]",
        ]}
      >
        {t("credit.cardMovements.noMovementsDescription")}
      </Text>
    </View>
  );
}
