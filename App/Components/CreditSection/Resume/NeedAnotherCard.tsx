/*
 * Offers a button to request a card and, below it, a link to check on a request, or draws nothing
 * when show is false. It keeps no state and decides nothing itself: the caller says whether it
 * appears and where both presses lead.
 */
import { Button } from "@components/DesignSystem/Button/Button";
import { Text } from "@components/DesignSystem/Text/Text";
import { tailwind } from "@lib/pure/tailwind";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { CardStatusLabel } from "../CardStatusLabel";

type NeedAnotherCardProps = { show: boolean; onPressRequestCard: () => void; onPressCardStatus: () => void };

/** An additional card is another's: whoever uses it may want one of their own. */
export function NeedAnotherCard({ show, onPressRequestCard, onPressCardStatus }: NeedAnotherCardProps) {
  const { t } = useTranslation();
  // Stays below the hook: React needs the same hooks on every render, and show may change between
  // two of them.
  if (!show) return null;
  return (
    <View style={tailwind`column my-8 gap-4 px-4`}>
      <Text role="heading" className="text-center text-lg uppercase">
        {t("credit.resume.needAnotherCard")}
      </Text>
      <Button
        title={t("credit.resume.requestAnotherCard")}
        variant="tertiary"
        onPress={onPressRequestCard}
        testID="resume-need-another-card-request-button"
      />
      <View style={tailwind`items-center`}>
        <CardStatusLabel
          title={t("credit.resume.checkAnotherCardStatus")}
          onPress={onPressCardStatus}
          testId="resume-need-another-card-check-status-button"
        />
      </View>
    </View>
  );
}
