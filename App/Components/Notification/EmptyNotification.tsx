/*
 * Fills the space it is given with a centred picture, a title and a description. It takes no props
 * and keeps no state; both texts come from the translations, so a change of wording belongs there.
 */
import { tailwind } from "@lib/pure/tailwind";
import { Icons } from "@themes";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { Text } from "../DesignSystem/Text/Text";

export function EmptyNotification() {
  const { t } = useTranslation();
  return (
    <View style={tailwind`grow items-center justify-center px-8`}>
      <Icons.NoNotification width={90} height={90} testID="empty-notification-image" />
      <Text fontWeight="medium" className="mt-6 text-center text-base uppercase">
        {t("credit.notifications.empty.title")}
      </Text>
      <Text className="mt-2 text-center text-gray15">{t("credit.notifications.empty.description")}</Text>
    </View>
  );
}
