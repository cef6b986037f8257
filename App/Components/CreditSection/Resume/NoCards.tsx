/*
 * Fills the place of the wallet with two blocks parted by a line: above, a picture and a button to
 * add a card; below, a button to request one and a link to check on it. The presses go straight to
 * the caller's handlers. Only the picture depends on remote content, while the texts come from the
 * translations.
 */
import { Button } from "@components/DesignSystem/Button/Button";
import { Text } from "@components/DesignSystem/Text/Text";
import { useCreditDashboardScreenRemote } from "@domain/content/screenReaders";
import { tailwind } from "@lib/pure/tailwind";
import { Picture } from "@platform/Picture";
import { Icons } from "@themes/Icons";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { CardStatusLabel } from "../CardStatusLabel";

/**
 * Each handler may be left out; its button or link is drawn all the same, so a caller who omits
 * one shows a control without an action.
 */
type NoCardsProps = { onRequest?: () => void; onAddCard?: () => void; onCheckMyCard?: () => void };

/** In place of the wallet: how to get a card, or to add one. */
export function NoCards({ onRequest, onAddCard, onCheckMyCard }: NoCardsProps) {
  const { t } = useTranslation();
  const { contentSlot } = useCreditDashboardScreenRemote();
  // Undefined while there is no content or it names no picture; the built-in icon stands in then,
  // so this place isn't left blank. A remote picture is fitted whole into a box of 88 by 88,
  // whatever its own proportions.
  const picture = contentSlot?.noCardsImage;
  return (
    <View style={tailwind`column px-4 pt-6`}>
      <Text role="heading" className="text-lg uppercase">
        {t("credit.resume.marvosaCards")}
      </Text>
      <View style={tailwind`my-6 items-center gap-4`}>
        {picture ? (
          <View style={tailwind`h-[88px] w-[88px]`}>
            <Picture source={picture} fit="contain" />
          </View>
        ) : (
          <Icons.Cardholder />
        )}
        <Text className="text-center">{t("credit.resume.noCardsAdded")}</Text>
      </View>
      <Button
        title={t("credit.resume.addCard")}
        leftIcon={Icons.Plus}
        onPress={onAddCard}
        testID="resume-no-cards-add-new-card-button"
      />
      <View style={tailwind`my-10 h-px bg-border`} />
      <Text role="heading" className="mb-4 text-lg uppercase">
        {t("credit.resume.noCard")}
      </Text>
      <Text className="mb-6">{t("credit.resume.noCardText")}</Text>
      <Button
        title={t("credit.resume.requestCard")}
        variant="tertiary"
        onPress={onRequest}
        testID="resume-no-cards-request-card-button"
      />
      <View style={tailwind`mt-4 items-center`}>
        <CardStatusLabel
          title={t("credit.resume.checkMyCard")}
          onPress={onCheckMyCard}
          testId="resume-no-cards-check-card-status-button"
        />
      </View>
    </View>
  );
}
