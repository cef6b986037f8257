/*
 * Shows what belongs to the card in front: a button to its details, its points with their value,
 * and its refund if it has one. The refund found at the start steers the rest, from the refund
 * section to the title and target of the last button. Navigation to the points screen happens
 * here, while the details and the shop are left to the caller's handlers. A blocked card loses the
 * details button but keeps its points and refund.
 */
import { AnalyticsScreenNames, analyticsEvents } from "@analytics";
import { Button } from "@components/DesignSystem/Button/Button";
import { Text } from "@components/DesignSystem/Text/Text";
import { isCardBlocked } from "@domain/credit/cardHelpers";
import { formatDate } from "@domain/credit/formatDate";
import { hasRefund } from "@domain/credit/hasRefund";
import type { MarvosaCard } from "@domain/credit/MarvosaCard";
import { formatCurrency } from "@lib/pure/amounts/formatCurrency";
import { tailwind } from "@lib/pure/tailwind";
import { useNavigation } from "@react-navigation/native";
import { Routes } from "@routes/RootNavigation";
import type { ScreenProps } from "@routes/routeParams";
import { Icons } from "@themes/Icons";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { BookmarkOrnament } from "../../Points/BookmarkOrnament";
import { PointsBlock } from "./PointsBlock";

/**
 * Without a card the points read zero and the last button leads to the shop.
 */
type ActivatedCardDetailsProps = { card?: MarvosaCard; onGoToShop?: () => void; onGoToDetails?: () => void };

/** Under a card that has been activated: its movements, points and refund. */
export function ActivatedCardDetails({ card, onGoToShop, onGoToDetails }: ActivatedCardDetailsProps) {
  const { t } = useTranslation();
  const navigation = useNavigation<ScreenProps<"Resume">["navigation"]>();
  // Holds the card itself, not an amount, so it serves both as the condition for showing a refund
  // and as the source of its figures.
  const refund = card && hasRefund(card) ? card : undefined;
  // Without a refund this receives undefined. An empty result hides the expiry line, while the
  // amount stays.
  const expiresDate = formatDate.getExpirationDate(refund?.reimbursementExpiration);

  // Has to branch on the same refund as the button's title further down, or the button would
  // promise details and open the shop. The press is logged before the branch, so both cases count
  // as the same interaction.
  const showRefundOrShop = () => {
    void analyticsEvents.logInteraction("ver detalles", AnalyticsScreenNames.MyMarvosaCards);
    // The card's id travels as cardToken, the parameter the points screen is opened with.
    if (refund) navigation.navigate(Routes.CreditPoints, { cardToken: refund.id });
    else onGoToShop?.();
  };

  // Points that are null or missing become 0 before Number converts them, so PointsBlock gets 0
  // instead of NaN for a card without points.
  return (
    <View style={tailwind`mt-11`}>
      {!isCardBlocked(card) && (
        <View style={tailwind`column px-4 pb-8 md:max-w-[390px]`}>
          <Button
            title={t("credit.resume.cardDetailsButton")}
            leftIcon={Icons.CardInfo}
            disabled={!card}
            onPress={onGoToDetails}
            testID="resume-activated-card-details-button"
          />
        </View>
      )}
      <BookmarkOrnament>
        <Icons.RefundInCircle width={36} />
      </BookmarkOrnament>
      <View style={tailwind`bg-background pb-8 pt-2`}>
        <Text role="heading" className="mx-4 mb-2 text-center text-lg uppercase">
          {t("credit.resume.marvosaPoints")}
        </Text>
        <Text className="mx-4 mb-4 text-center">
          {t(card?.pointsTotal ? "credit.resume.pointsDesc" : "credit.resume.noPointsDesc")}
        </Text>
        <PointsBlock
          pointsTotal={Number(card?.pointsTotal ?? 0)}
          pointsAmount={Number(card?.pointsAmount ?? 0)}
        />
        {refund && (
          <View style={tailwind`mx-4 mt-4 items-center`}>
            <Text role="heading">{t("credit.resume.refund")}</Text>
            <Text className="my-1 text-center">
              <Text fontWeight="medium" className="text-base-2 leading-[40px]">
                {formatCurrency(refund.reimbursementAmount)}
              </Text>{" "}
              {t("credit.resume.mxn")}
            </Text>
            {expiresDate && (
              <Text className="text-center text-gray74">
                {t("credit.resume.refundExpires", { expiresDate })}
              </Text>
            )}
          </View>
        )}
        <View style={tailwind`column px-4 pt-6`}>
          <Button
            title={t(refund ? "credit.resume.seeDetails" : "credit.resume.goToShop")}
            variant="tertiary"
            onPress={showRefundOrShop}
            testID="resume-activated-card-see-details-or-go-to-shop-button"
          />
        </View>
      </View>
    </View>
  );
}
