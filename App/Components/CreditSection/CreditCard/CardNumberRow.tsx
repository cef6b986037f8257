/*
 * Shows a card's number either masked or in full, with one button to copy it and one to switch
 * between the two. A single flag, isShown, decides which is drawn. The eye button flips it, and
 * the app leaving the foreground clears it. Copying reads the card data directly, so it works in
 * both states and doesn't change the flag.
 */
import { AnalyticsScreenNames, analyticsEvents } from "@analytics";
import { Icon } from "@components/DesignSystem/Icon/Icon";
import type { MarvosaCard } from "@domain/credit/MarvosaCard";
import { tailwind } from "@lib/pure/tailwind";
import { ToastHelper } from "@lib/ToastHelper";
import type { IconName } from "@themes/Icons";
import { setStringAsync } from "expo-clipboard";
import { useEffect, useState } from "react";
import { useTranslation } from "react-i18next";
import { AppState, View } from "react-native";
import { Pressable } from "../../DesignSystem/Pressable/Pressable";
import { FaceText } from "./FaceText";
import { HiddenNumber } from "./HiddenNumber";

type CardNumberRowProps = { cardData: MarvosaCard; ink: string };

/** Time enough to pay with it elsewhere. Only iPhones can be told; Android 13 and later forget it within the hour. */
const COPY_LIFE_MS = 5 * 60_000;

/**
 * Takes a label and nothing of the card, so the number stays out of analytics. The result is
 * dropped with void, so a press doesn't wait for it.
 */
const log = (label: string) => void analyticsEvents.logInteraction(label, AnalyticsScreenNames.CreditDetails);

/** The card's number, hidden until its holder asks for it. */
export function CardNumberRow({ cardData, ink }: CardNumberRowProps) {
  const { t } = useTranslation();
  const [isShown, setIsShown] = useState(false);

  // The system keeps a picture of the app for its list of open ones. An iPhone is "inactive" before it takes it.
  useEffect(() => {
    // The listener only sets a constant, so it reads no stale state and the empty dependency list
    // is enough.
    const subscription = AppState.addEventListener("change", (state) => {
      if (state !== "active") setIsShown(false);
    });
    // Without this the listener would outlive the row.
    return () => subscription.remove();
  }, []);

  const handleCopyToClipboard = async () => {
    log("copiar en el portapapeles numero de tarjeta");
    // The expiry is counted from the press: 5 * 60,000 is 300,000 ms, so a copy made at 10:00
    // lapses at 10:05. On iOS localOnly also keeps it from the holder's other devices.
    const isCopied = await setStringAsync(cardData.cardNumber ?? "", {
      android: { isSensitive: true },
      ios: { localOnly: true, expiresAt: new Date(Date.now() + COPY_LIFE_MS) },
    });
    // The holder is told only when the clipboard reports that it took the text.
    if (isCopied) ToastHelper.showResendCodeInfo(t("credit.addCard.attention.copyToClipboard"));
  };
  const toggleShowCardNumber = () => {
    // Both lines read isShown as it was before the press: while it is false the event says "ver",
    // and the number then appears.
    log(isShown ? "ocultar numero de tarjeta" : "ver numero de tarjeta");
    setIsShown(!isShown);
  };

  return (
    <View style={tailwind`flex-row items-center justify-between`}>
      {isShown ? (
        <FaceText className={["shrink text-sm", ink]}>{cardData.cardNumber}</FaceText>
      ) : (
        <HiddenNumber cardData={cardData} ink={ink} />
      )}
      <View style={tailwind`ml-2 flex-row gap-4`}>
        <IconButton
          iconName="CardCopy"
          ink={ink}
          label={t("card.copyNumber")}
          onPress={handleCopyToClipboard}
        />
        <IconButton
          iconName="Eye"
          ink={ink}
          label={t(isShown ? "card.hideNumber" : "card.showNumber")}
          onPress={toggleShowCardNumber}
        />
      </View>
    </View>
  );
}

type IconButtonProps = { iconName: IconName; ink: string; label: string; onPress: () => void };

/**
 * The icon has no text, so the label is the name that screen readers and tests find the button by.
 */
const IconButton = ({ iconName, ink, label, onPress }: IconButtonProps) => (
  <Pressable aria-label={label} onPress={onPress}>
    <Icon iconName={iconName} className={ink} />
  </Pressable>
);
