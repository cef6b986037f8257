/*
 * Joins the stack of cards with the actions for the one in front. A press in the stack reorders it
 * at once and passes the id to onPressCard; the owner answers with a new frontCard, from which the
 * toggle, the blocked message and the details below are drawn. Turning a card on or off goes
 * through a sheet, unless a recently turned off card must still wait, in which case a toast tells
 * the seconds left.
 */
import { AnalyticsScreenNames, analyticsEvents } from "@analytics";
import { CollapsableView } from "@components/DesignSystem/CollapsableView/CollapsableView";
import { Text } from "@components/DesignSystem/Text/Text";
import TouchableLabel from "@components/DesignSystem/TouchableLabel/TouchableLabel";
import { getRemoteConfigValue, useRemoteConfigValue } from "@config/remoteConfig";
import { isCardBlocked, isCardFrozen } from "@domain/credit/cardHelpers";
import type { MarvosaCard } from "@domain/credit/MarvosaCard";
import type { CreditCards } from "@domain/credit/shapeCards";
import { useOpenHotlinePhone } from "@hooks/useOpenWhatsappByPhoneNumber";
import { tailwind } from "@lib/pure/tailwind";
import { ToastHelper } from "@lib/ToastHelper";
import { TestIds } from "@lib/testIds";
import { useNavigation } from "@react-navigation/native";
import { Routes } from "@routes/RootNavigation";
import type { ScreenProps } from "@routes/routeParams";
import { useCardsTurnedOffTimestamps } from "@storage";
import { Colors } from "@themes/Colors";
import { Icons } from "@themes/Icons";
import { useRef } from "react";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import Animated, { FadeInUp, FadeOutUp } from "react-native-reanimated";
import { MarvosaCardToggle } from "../MarvosaCardToggle";
import { ToggleCardSheet, type ToggleCardSheetHandle } from "../ToggleCardSheet";
import { ActivatedCardDetails } from "./ActivatedCardDetails";
import { CardList } from "./CardList";
import { sortCardsByStatus } from "./cardOrder";
import { NotActivatedCardDetails } from "./NotActivatedCardDetails";

type CardsWalletProps = {
  /**
   * May come in any order, since a sorted copy is what reaches the stack.
   */
  cardsList: readonly MarvosaCard[];
  /**
   * Must be one of cardsList for the details to match the stack. Left out, the details are drawn
   * without a card.
   */
  frontCard?: MarvosaCard;
  /**
   * Looked up by the id of the card in front, the parent, when its details are opened.
   */
  secondaryCardsByParentId?: CreditCards["secondaryCardsByParentId"];
  onActivate?: () => void;
  onAddNew?: () => void;
  onGoToShop?: () => void;
  /**
   * Called after the stack has moved the pressed card forward. The owner has to pass that card
   * back as frontCard, or the details keep describing the former one.
   */
  onPressCard: (id: string) => void;
};

/** The holder's cards, and what can be done with the one in front. */
export function CardsWallet({
  cardsList,
  frontCard,
  secondaryCardsByParentId,
  onActivate,
  onAddNew,
  onGoToShop,
  onPressCard,
}: CardsWalletProps) {
  const { t } = useTranslation();
  const navigation = useNavigation<ScreenProps<"Resume">["navigation"]>();
  // The sheet is mounted once at the end and is told which card it concerns when it is opened, so
  // no card has to be kept in state for it.
  const sheet = useRef<ToggleCardSheetHandle>(null);
  const openHotline = useOpenHotlinePhone();
  const canToggle = useRemoteConfigValue("SHOW_TOGGLE_CARD");
  // A function and not a number, so that the wait is worked out at the moment of the press and not
  // at the last render.
  const secondsUntilTurnOn = useTurnOnWait();

  // Compares with undefined because 0 is also a wait: with 400 ms left the seconds come out as 0,
  // and the toast must still appear instead of the sheet.
  const toggle = (card: MarvosaCard) => {
    const seconds = secondsUntilTurnOn(card);
    if (seconds === undefined) sheet.current?.open(card);
    else ToastHelper.textOnly(t("credit.resume.turnOnWaitMessage", { seconds }));
  };

  // Without a card in front nothing is logged or opened. A card with no secondary cards passes an
  // empty list, so the details screen gets an array either way.
  const showDetails = () => {
    if (!frontCard) return;
    void analyticsEvents.logInteraction("consultar movimientos", AnalyticsScreenNames.MyMarvosaCards);
    const secondaryCards = secondaryCardsByParentId?.[frontCard.id] ?? [];
    navigation.navigate(Routes.CreditDetails, { card: frontCard, secondaryCards });
  };

  // sortCardsByStatus sorts the array it is given, hence the copy: without it the owner's
  // read-only list would be reordered during rendering. Only INACTIVE leads to the activation
  // block; a blocked, expired or frozen card, or none at all, gets ActivatedCardDetails.
  return (
    <>
      <View style={tailwind`column px-4 pt-6 md:max-w-[390px]`}>
        <View style={tailwind`mb-6 flex-row flex-wrap items-center gap-x-3 gap-y-2`}>
          {canToggle && <MarvosaCardToggle card={frontCard} onPress={toggle} />}
          <View style={tailwind`ml-auto`}>
            <TouchableLabel
              title={t("credit.resume.addNew")}
              iconAsElement={<Icons.Plus color={Colors.white} width={16} />}
              iconStyle="dark"
              textColor={Colors.black}
              textPosition="left"
              textStyle={tailwind`text-xs uppercase md:text-sm`}
              isSmallDevice
              onPress={onAddNew}
              testId="resume-add-new-card-action"
            />
          </View>
        </View>
        <CardList
          cardsList={sortCardsByStatus([...cardsList])}
          selectedCardId={frontCard?.id}
          onChangeSelectedCard={onPressCard}
        />
        {/* Its height follows what it holds, and what is below slides with it. */}
        <CollapsableView>
          {isCardBlocked(frontCard) && (
            <Animated.View entering={FadeInUp} exiting={FadeOutUp} style={tailwind`items-center gap-4 pt-14`}>
              <Text className="text-center">{t("credit.resume.blockedCardMessage")}</Text>
              <TouchableLabel
                title={t("credit.login.callToCustomerService")}
                iconAsElement={<Icons.MobilePhone />}
                iconStyle="transparent"
                textColor={Colors.black}
                textUnderLine
                onPress={openHotline}
                testId={TestIds.callMarvosaLineButton}
              />
            </Animated.View>
          )}
        </CollapsableView>
      </View>
      {frontCard?.cardStatus === "INACTIVE" ? (
        <NotActivatedCardDetails onActivate={onActivate} />
      ) : (
        <ActivatedCardDetails card={frontCard} onGoToShop={onGoToShop} onGoToDetails={showDetails} />
      )}
      <ToggleCardSheet ref={sheet} />
    </>
  );
}

/** How long a card that was turned off stays so: whole seconds, or nothing when it may be turned on. */
function useTurnOnWait() {
  const { cardsTurnedOffTimestamps } = useCardsTurnedOffTimestamps();
  return (card: MarvosaCard) => {
    // Kept in seconds by card id, hence the factor of 1000 below, where it is compared with
    // Date.now().
    const turnedOffAt = cardsTurnedOffTimestamps[card.id];
    // A timestamp counts only while the card is still frozen, so one left over from an earlier
    // turning off doesn't hold up a card that is on again.
    if (!isCardFrozen(card) || turnedOffAt === undefined) return undefined;
    // Read at each call, so a changed setting applies to the next press. Without a value the
    // timeout is 0 and there is no wait.
    const timeout = getRemoteConfigValue("TOGGLE_CARD_TIMEOUT_IN_MS") ?? 0;
    const since = Date.now() - turnedOffAt * 1000; // below zero when the clock was ahead then
    // With a timeout of 60000 and 12500 ms gone, 47500 remain, which gives 47. At exactly 60000
    // the wait is over. A negative difference also gives undefined, so a clock that was set back
    // can't lock the card for longer than the timeout.
    return since >= 0 && since < timeout ? Math.trunc((timeout - since) / 1000) : undefined;
  };
}
