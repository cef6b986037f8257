/*
 * Explains that the card has to be activated and offers a button for it. The press goes to the
 * caller's onActivate, and nothing here tracks its outcome: CardsWallet replaces this block once
 * the card in front no longer has the status INACTIVE.
 */
import { Button } from "@components/DesignSystem/Button/Button";
import { Text } from "@components/DesignSystem/Text/Text";
import { tailwind } from "@lib/pure/tailwind";
import { Icons } from "@themes/Icons";
import { useTranslation } from "react-i18next";
import { View } from "react-native";

/** Under a card that can't be used yet: how to change that. */
export function NotActivatedCardDetails({ onActivate }: { onActivate?: () => void }) {
  const { t } = useTranslation();
  return (
    <View style={tailwind`column mt-9 px-4 md:max-w-[390px]`}>
      <Text className="mb-6 text-center text-gray15">{t("credit.resume.activateCardText")}</Text>
      <Button
        title={t("credit.resume.activateCard")}
        leftIcon={Icons.MobilePhone}
        onPress={onActivate}
        testID="resume-not-activated-card-activate-card-button"
      />
      <Text className="mt-4 text-center text-xs text-gray74">{t("credit.resume.waitActivation")}</Text>
    </View>
  );
}
