/*
 * Lets a shopper type the code that was texted for a card and links the card with it. The typed
 * digits, the details of the last message sent and the mark for a short code are state of this
 * screen; CodeField only reports changes. Confirming checks the length, sends the code with the
 * current otpId, and then either opens the wallet or reports the refusal. Resending swaps in the
 * details of the new message, so that the next confirmation goes out with its otpId, and opens a
 * sheet asking for patience. Requests can outlast the visit, so focus is checked again before
 * anything moves on.
 */
import { HotlineLabel } from "@components/CreditSection/HotlineLabel";
import { showWallet } from "@components/CreditSection/showWallet";
import { Button } from "@components/DesignSystem/Button/Button";
import KeyboardAwareScrollView from "@components/DesignSystem/KeyboardAwareScrollView/KeyboardAwareScrollView";
import { LoaderContainerComponent } from "@components/DesignSystem/LoaderContainerComponent/LoaderContainerComponent";
import type { PageSheetHandle } from "@components/DesignSystem/PageSheet/PageSheet";
import { Text } from "@components/DesignSystem/Text/Text";
import { TouchableOpacityUnderline } from "@components/DesignSystem/TouchableOpacityUnderline/TouchableOpacityUnderline";
import { tellAsker } from "@domain/clients/forAsker";
import { codeRefusalText } from "@domain/credit/enrolmentErrors";
import { shortCardNumber } from "@domain/credit/shortCardNumber";
import { useLinkCard } from "@domain/credit/useLinkCard";
import { useDebounceCallback } from "@hooks/useDebounceCallback";
import { useKeyboardTop } from "@hooks/useKeyboardTop";
import { useOneAtATime } from "@hooks/useOneAtATime";
import { useOpenHotlinePhone } from "@hooks/useOpenWhatsappByPhoneNumber";
import { tailwind } from "@lib/pure/tailwind";
import { ToastHelper } from "@lib/ToastHelper";
import type { ScreenProps } from "@routes/routeParams";
import { type ComponentRef, useEffect, useRef, useState } from "react";
import { Trans, useTranslation } from "react-i18next";
import { Keyboard, View } from "react-native";
import { CODE_LENGTH, CodeField } from "./CodeField";
import { ResentCodeSheet } from "./ResentCodeSheet";

/**
 * Gives the translations the last four characters: "12345678" becomes "5678". A missing phone
 * gives an empty ending, and a shorter one comes back whole.
 */
const phoneEnding = (phone?: string | null) => ({ phoneNumberLastDigits: (phone ?? "").slice(-4) });

/** Asks for the code that was sent to a card's phone, and links the card. */
export function ConfirmPaymentOTP({ navigation, route }: ScreenProps<"ConfirmPaymentOTP">) {
  // What remains after these three are taken out describes the first message, among it otpId and
  // phone.
  const { cardNumber, onResend, onAddSuccessfully, ...firstSent } = route.params;
  const { t } = useTranslation();
  const { mutateAsync: linkCard, isPending } = useLinkCard();
  const openHotline = useOpenHotlinePhone();
  // The route's values only start this state; after a resend they no longer count.
  const [sent, setSent] = useState(firstSent);
  const [code, setCode] = useState("");
  // Set by confirming too early, cleared by the next change of the code.
  const [isIncomplete, setIncomplete] = useState(false);
  const sheet = useRef<PageSheetHandle>(null);
  const scroll = useScrollWithKeyboard();

  // Has no catch of its own: a rejected linkCard skips the callback and the wallet, and the error
  // reaches confirm below.
  const link = async () => {
    const card = await linkCard({ otpId: sent.otpId ?? "", otpCode: code, cardNumber });
    onAddSuccessfully?.({ card });
    // A shopper who has moved on is not pulled to the wallet. The toast names the card instead,
    // since the screen in front no longer tells which one is meant.
    if (navigation.isFocused()) showWallet(navigation);
    else ToastHelper.success(t("credit.addCard.added", { card: shortCardNumber(cardNumber) }));
  };
  // The button and the keyboard's submit key share this one wrapped function, so they go through
  // the same guard.
  const confirm = useOneAtATime(async () => {
    if (!navigation.isFocused()) return;
    // Length is enough of a check because CodeField hands over digits only, six at most.
    if (code.length < CODE_LENGTH) {
      setIncomplete(true);
      ToastHelper.error(t("credit.addCard.otp.error.pleaseEnterOTP"));
      return;
    }
    await link().catch((error) => {
      // Its holder may be at the next card's code by now.
      const which = navigation.isFocused() ? "" : `${shortCardNumber(cardNumber)}: `;
      return tellAsker(error, which + t(codeRefusalText(error)));
    });
  });

  const dismissKeyboard = useDebounceCallback(Keyboard.dismiss);
  const askForPatience = useDebounceCallback(() => {
    sheet.current?.open();
    dismissKeyboard();
  });
  // The route's owner does the sending and calls back with the new details.
  const resend = useOneAtATime(() =>
    onResend((resent) => {
      // Without an otpId there is nothing to confirm a new code against, so the earlier details
      // stay in use.
      if (!resent.otpId || !navigation.isFocused()) return;
      // Replaced as a whole: the phone ending in the text and the otpId sent by link have to
      // belong to the same message.
      setSent(resent);
      ToastHelper.showResendCodeInfo(t("credit.payment.codeSent", phoneEnding(resent.phone)));
      askForPatience();
    }),
  );

  return (
    <LoaderContainerComponent
      loading={isPending}
      containerClassName="bg-white"
      safeEdges={["left", "right", "bottom"]}
    >
      <KeyboardAwareScrollView ref={scroll} contentContainerStyle={tailwind`grow px-4 py-8`}>
        <View style={tailwind`column gap-6`}>
          <Text role="heading" className="text-lg uppercase">
            {t("credit.payment.verification")}
          </Text>
          <Text>
            <Trans
              i18nKey="credit.payment.typeVerification"
              values={phoneEnding(sent.phone)}
              components={{ bold: <Text fontWeight="medium" /> }}
            />
          </Text>
          <View style={tailwind`gap-3`}>
            <Text>{t("credit.payment.notYourPhone")}</Text>
            <HotlineLabel
              title={t("credit.payment.callUs")}
              onPress={openHotline}
              testId="credit-otp-hot-line-button"
            />
          </View>
          <CodeField
            code={code}
            hasError={isIncomplete}
            onChange={(typed) => {
              // Pressing a cell comes through here too, so it also clears the error.
              setCode(typed);
              setIncomplete(false);
            }}
            onSubmit={confirm}
          />
          <View style={tailwind`flex-row flex-wrap items-center gap-2`}>
            <Text className="text-xs">{t("credit.payment.didntRecive")}</Text>
            <TouchableOpacityUnderline
              title={t("credit.payment.resend")}
              isBoldText
              onPress={resend}
              testID="credit-otp-resend-code-action"
            />
          </View>
          <Button title={t("credit.payment.confirm")} onPress={confirm} testID="credit-otp-confirm-button" />
        </View>
      </KeyboardAwareScrollView>
      <ResentCodeSheet ref={sheet} onClose={() => sheet.current?.close()} handleHotline={openHotline} />
    </LoaderContainerComponent>
  );
}

/** The button stands under the code: it has to be seen above the keyboard too. */
function useScrollWithKeyboard() {
  const scroll = useRef<ComponentRef<typeof KeyboardAwareScrollView>>(null);
  const keyboardTop = useKeyboardTop();
  // Waits half a second after the keyboard's top edge changes, then scrolls to the end. A further
  // change within that time clears the timer, so two quick changes give one scroll; unmounting
  // clears it as well. An undefined top scrolls nothing.
  useEffect(() => {
    if (keyboardTop === undefined) return;
    const timer = setTimeout(() => scroll.current?.scrollToEnd(), 500);
    return () => clearTimeout(timer);
  }, [keyboardTop]);
  return scroll;
}
