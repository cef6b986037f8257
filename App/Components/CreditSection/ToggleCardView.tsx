import { getToggleCardErrorCode } from "@domain/credit/cardErrorCodes";
import { getCardHolderName, getCardLastFourDigits, isCardFrozen } from "@domain/credit/cardHelpers";
import type { MarvosaCard } from "@domain/credit/MarvosaCard";
import { shortCardNumber } from "@domain/credit/shortCardNumber";
import type { useToggleCard } from "@domain/credit/useToggleCard";
import { useOpenHotlinePhone } from "@hooks/useOpenWhatsappByPhoneNumber";
import { tailwind } from "@lib/pure/tailwind";
import { TestIds } from "@lib/testIds";
import type { PropsWithChildren, ReactNode } from "react";
import { Trans, useTranslation } from "react-i18next";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Button } from "../DesignSystem/Button/Button";
import { Icon } from "../DesignSystem/Icon/Icon";
import { Loader } from "../DesignSystem/Loader/Loader";
import { Text } from "../DesignSystem/Text/Text";
import { TouchableOpacityUnderline } from "../DesignSystem/TouchableOpacityUnderline/TouchableOpacityUnderline";

type ToggleCardViewProps = {
  card: MarvosaCard;
  request: Pick<ReturnType<typeof useToggleCard>, "status" | "error">;
  onStart: () => void;
  onClose: () => void;
};

const texts = {
  off: {
    title: "credit.confirmationSheet.turnOffTitle",
    message: "credit.confirmationSheet.turnOffMessage",
    additionalMessage: "credit.confirmationSheet.turnOffAdditionalCardMessage",
    progress: "credit.confirmationSheet.turningOffText",
    additionalProgress: "credit.confirmationSheet.turningOffAdditionalCardText",
    success: "credit.confirmationSheet.turnOffSuccessTitle",
    successMessage: "credit.confirmationSheet.turnOffSuccessMessage",
    error: "credit.confirmationSheet.turnOffErrorTitle",
  },
  on: {
    title: "credit.resume.turnOnCard",
    message: undefined,
    additionalMessage: undefined,
    progress: "credit.confirmationSheet.turningOnText",
    additionalProgress: "credit.confirmationSheet.turningOnAdditionalCardText",
    success: "credit.confirmationSheet.turnOnSuccessTitle",
    successMessage: undefined,
    error: "credit.confirmationSheet.turnOnErrorTitle",
  },
};

/** What the sheet shows while a card is turned off or on, step by step. */
export function ToggleCardView({ card, request, onStart, onClose }: ToggleCardViewProps) {
  const { t } = useTranslation();
  const openHotline = useOpenHotlinePhone();
  const text = texts[isCardFrozen(card) ? "on" : "off"];
  const number = shortCardNumber(getCardLastFourDigits(card));
  const isAdditional = card.cardType === "ADDITIONAL";
  const write = (key?: string) =>
    key && t(key, { cardLastDigits: getCardLastFourDigits(card), cardHolderName: getCardHolderName(card) });

  switch (request.status) {
    case "idle":
      return (
        <Step
          picture={<Icon iconName="Card" width={80} height={80} />}
          title={t(text.title)}
          message={write(isAdditional ? text.additionalMessage : text.message)}
        >
          <Button title={t("confirm")} onPress={onStart} testID={TestIds.cardToggleConfirmationButton} />
          <Button
            title={t("cancel")}
            variant="tertiary"
            onPress={onClose}
            testID={TestIds.cardToggleCancelButton}
          />
        </Step>
      );
    case "pending":
      return (
        <Step
          picture={<Loader containerClassName="h-20 w-20" />}
          message={write(isAdditional ? text.additionalProgress : text.progress)}
        />
      );
    case "error": {
      const code = getToggleCardErrorCode(request.error);
      return (
        <Step
          picture={<Icon iconName="CloseCircle" width={80} height={80} />}
          title={t(text.error)}
          number={number}
          message={
            <Trans
              i18nKey="credit.confirmationSheet.errorMessage"
              components={{ underline: <Text className="underline" onPress={openHotline} /> }}
            />
          }
          note={code}
        >
          <Button
            title={t("credit.confirmationSheet.retry")}
            onPress={onStart}
            testID={TestIds.cardToggleErrorRetryButton}
          />
          <TouchableOpacityUnderline
            title={t("_close")}
            onPress={onClose}
            className="justify-center py-3"
            testID={TestIds.cardToggleErrorCancelButton}
          />
        </Step>
      );
    }
    case "success":
      return (
        <Step
          picture={<Icon iconName="ActivateCard" width={80} height={80} className="text-gold" />}
          title={t(text.success)}
          number={number}
          message={write(text.successMessage)}
        >
          <Button title={t("_close")} onPress={onClose} testID={TestIds.cardToggleSuccessCancelButton} />
        </Step>
      );
  }
}

type StepProps = PropsWithChildren<{
  picture: ReactNode;
  title?: string;
  number?: string;
  message?: ReactNode;
  note?: string;
}>;

function Step({ picture, title, number, message, note, children }: StepProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[tailwind`grow p-4`, { paddingBottom: 16 + bottom }]}>
      <View aria-live="polite" style={tailwind`grow items-center justify-center gap-4 pb-4`}>
        {picture}
        {!!title && (
          <Text role="heading" className="text-center text-lg uppercase">
            {title}
          </Text>
        )}
        {!!number && <Text fontWeight="medium">{number}</Text>}
        {!!message && <Text className="text-center text-sm">{message}</Text>}
        {!!note && <Text className="text-center text-sm">{note}</Text>}
      </View>
      <View style={tailwind`gap-2`}>{children}</View>
    </View>
  );
}
