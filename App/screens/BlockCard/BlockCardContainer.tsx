/*
 * Takes the shopper from a form to a request and then to its outcome, all within one screen. The
 * mutation's status alone decides which view is shown, so there is no step of its own to keep in
 * line with the request. Confirming the form starts the mutation; its result then brings up the
 * success or the error text. Cancelling and closing after an error leave the screen, while closing
 * after a success goes to Resume.
 */
import { AnalyticsScreenNames } from "@analytics";
import { Button } from "@components/DesignSystem/Button/Button";
import { Icon } from "@components/DesignSystem/Icon/Icon";
import { Loader } from "@components/DesignSystem/Loader/Loader";
import { RadioButton } from "@components/DesignSystem/RadioButton/RadioButton";
import ScreenView from "@components/DesignSystem/ScreenView/ScreenView";
import { Text } from "@components/DesignSystem/Text/Text";
import { getToggleCardErrorCode } from "@domain/credit/cardErrorCodes";
import { getCardLastFourDigits } from "@domain/credit/cardHelpers";
import { useToggleCard } from "@domain/credit/useToggleCard";
import { useLogScreenAnalytics } from "@hooks/useLogScreenAnalytics";
import { useOneAtATime } from "@hooks/useOneAtATime";
import { noop } from "@lib/pure/noop";
import { tailwind } from "@lib/pure/tailwind";
import { leaveScreen } from "@routes/leaveScreen";
import { Routes } from "@routes/RootNavigation";
import type { ScreenProps } from "@routes/routeParams";
import { type ReactNode, useState } from "react";
import { useTranslation } from "react-i18next";
import { ScrollView, View } from "react-native";

/** Reports a card as lost or stolen, which blocks it for good. */
export function BlockCardContainer({ navigation, route }: ScreenProps<"BlockCard">) {
  const { t } = useTranslation();
  const { card } = route.params;
  const { mutateAsync, status, error } = useToggleCard();
  useLogScreenAnalytics(AnalyticsScreenNames.BlockCard);

  // A failed request rejects the promise of `mutateAsync`, and the button doesn't wait for it, so
  // `noop` keeps the rejection from going unhandled. Nothing is lost by that: the failure still
  // arrives through `status` and `error`. The promise is returned so that `useOneAtATime` gets it.
  const block = useOneAtATime(() =>
    mutateAsync({ cardToken: card.id, action: "BLOCK", blockCode: "LOST_STOLEN" }).catch(noop),
  );
  const goBack = () => leaveScreen(navigation);
  const digits = { cardLastDigits: getCardLastFourDigits(card) };

  // The keys are the statuses that a mutation can have, so renaming one breaks the lookup below.
  // The values are functions, so just the view of the current status is built: "pending" calls
  // `content.pending()` and leaves the others alone.
  const content = {
    idle: () => <ReportForm digits={digits} onConfirm={block} onCancel={goBack} />,
    pending: () => (
      <Centred>
        <Loader containerClassName="h-20 w-20" />
        <Text className="text-center">{t("credit.blockCard.loading", digits)}</Text>
      </Centred>
    ),
    // Resume is named as the target because one step back could show the details of the card that
    // was just blocked.
    success: () => (
      <Outcome
        title={t("credit.blockCard.successTitle", digits)}
        message={t("credit.blockCard.successMessage")}
        onClose={() => navigation.navigate(Routes.Resume)}
      />
    ),
    // An error without a code leaves the message empty under the title. This view has no retry:
    // its one button leaves the screen.
    error: () => (
      <Outcome
        title={t("credit.blockCard.error")}
        message={getToggleCardErrorCode(error) ?? ""}
        onClose={goBack}
      />
    ),
  };
  return (
    <ScreenView containerClassName="bg-background" safeEdges={["left", "right", "bottom"]}>
      <View style={tailwind`flex-1 bg-white`}>{content[status]()}</View>
    </ScreenView>
  );
}

/**
 * `digits` is an object because it goes to `t` as it is, where `cardLastDigits` fills the
 * placeholder of that name.
 */
type ReportFormProps = { digits: { cardLastDigits: string }; onConfirm: () => void; onCancel: () => void };

/**
 * The choice lives in this form and `onConfirm` takes no argument, so it never reaches the
 * request. One boolean drives both radio buttons, which keeps exactly one of them checked, from
 * the first render on. The form is shown while the mutation is idle, so it is unmounted, and the
 * choice forgotten, once the request starts.
 */
function ReportForm({ digits, onConfirm, onCancel }: ReportFormProps) {
  const { t } = useTranslation();
  const [isStolen, setIsStolen] = useState(true); // The bank is told the same for both.
  return (
    <ScrollView contentContainerStyle={tailwind`column grow gap-4 p-4`}>
      <BlockIcon />
      <View style={tailwind`items-center gap-1`}>
        <Text role="heading" className="text-center uppercase">
          {t("credit.blockCard.message")}
        </Text>
        <Text className="text-center uppercase">{t("credit.blockCard.card", digits)}</Text>
      </View>
      <Text className="mt-4">{t("credit.blockCard.chooseReason")}</Text>
      <View role="radiogroup" aria-label={t("credit.blockCard.chooseReason")} style={tailwind`gap-4`}>
        <RadioButton
          label={t("credit.blockCard.stolen")}
          checked={isStolen}
          onValueChange={() => setIsStolen(true)}
        />
        <RadioButton
          label={t("credit.blockCard.lost")}
          checked={!isStolen}
          onValueChange={() => setIsStolen(false)}
        />
      </View>
      <View style={tailwind`mt-4 grow gap-3`}>
        <Text>{t("credit.blockCard.info1")}</Text>
        <Text>{t("credit.blockCard.info2")}</Text>
        <Text>{t("credit.blockCard.info3")}</Text>
      </View>
      <View style={tailwind`mt-4 gap-2`}>
        <Button title={t("credit.blockCard.continue")} onPress={onConfirm} />
        <Button title={t("credit.blockCard.cancel")} variant="tertiary" onPress={onCancel} />
      </View>
    </ScrollView>
  );
}

type OutcomeProps = { title: string; message: string; onClose: () => void };

/**
 * Serves success and failure alike. The title and message arrive ready to show; just the label of
 * the button is translated here.
 */
function Outcome({ title, message, onClose }: OutcomeProps) {
  const { t } = useTranslation();
  return (
    <Centred>
      <BlockIcon />
      <Text role="heading" className="text-center text-lg uppercase">
        {title}
      </Text>
      <Text className="text-center">{message}</Text>
      <Button title={t("credit.blockCard.close")} onPress={onClose} containerClassName="mt-4 self-stretch" />
    </Centred>
  );
}

const BlockIcon = () => <Icon iconName="CardBlock" width={60} height={60} className="self-center" />;

/**
 * The polite live region asks screen readers to speak the loading text or the outcome without
 * interrupting. `grow` lets the content fill the height, so that short content can be centred
 * while long content still scrolls.
 */
const Centred = ({ children }: { children: ReactNode }) => (
  <ScrollView contentContainerStyle={tailwind`column grow justify-center gap-4 p-4`}>
    <View aria-live="polite" style={tailwind`items-center gap-4`}>
      {children}
    </View>
  </ScrollView>
);
