/*
 * Draws a row of round buttons for one card and hands that card to the callback of the button that
 * was pressed. The actions are plain data, rebuilt on each render, and one helper turns them into
 * buttons for both the row and the sheet. Whether the card has secondary cards decides the fourth
 * place in the row: blocking the card, or a button that opens the sheet.
 */
import { isCardBlocked } from "@domain/credit/cardHelpers";
import type { MarvosaCard } from "@domain/credit/MarvosaCard";
import { useLargeText } from "@hooks/useLargeText";
import { tailwind } from "@lib/pure/tailwind";
import { Colors } from "@themes/Colors";
import { type IconName, Icons } from "@themes/Icons";
import { useRef } from "react";
import { useTranslation } from "react-i18next";
import { View, type ViewProps } from "react-native";
import type { ClassInput } from "twrnc";
import type { GesturePageSheetHandle } from "../../DesignSystem/GesturePageSheet/GesturePageSheet";
import { CardDetailButton } from "./CardDetailButton";
import { CardOptionsSheet } from "./CardOptionsSheet";

type CardCallback = (card: MarvosaCard) => void;

type CardActionButtonsProps = Omit<ViewProps, "style" | "children"> & {
  card: MarvosaCard;
  /**
   * May hold cards that belong elsewhere: a card counts here when its parentId is this card's id.
   */
  secondaryCards?: readonly MarvosaCard[];
  className?: ClassInput;
  onSecondaryCardsPress?: CardCallback;
  onCreditStatementPress?: CardCallback;
  onGoToPointsPress?: CardCallback;
  onGoToPaymentsPress?: CardCallback;
  onBlockCardPress?: CardCallback;
};

type Action = {
  /**
   * Also the React key of the button, so two actions in the same list can't share an icon.
   */
  icon: IconName;
  text: string;
  onPress?: CardCallback;
  /**
   * Separate from isGrey: for a blocked card the block button is disabled but not greyed by this
   * component, while an additional card's statements are both.
   */
  isDisabled?: boolean;
  isGrey?: boolean;
};

/** What a holder can do with a card. Where that is more than a row holds, a sheet shows all of it. */
export function CardActionButtons({
  card,
  secondaryCards = [],
  className,
  onSecondaryCardsPress,
  onCreditStatementPress,
  onGoToPointsPress,
  onGoToPaymentsPress,
  onBlockCardPress,
  ...container
}: CardActionButtonsProps) {
  const { t } = useTranslation();
  const sheet = useRef<GesturePageSheetHandle>(null);
  const isLarge = useLargeText();
  const hasSecondaryCards = secondaryCards.some(({ parentId }) => parentId === card.id);
  const isAdditional = card.cardType === "ADDITIONAL";

  const everyday: Action[] = [
    {
      icon: "Statement",
      text: t("credit.resume.cardStatements"),
      onPress: onCreditStatementPress,
      isDisabled: isAdditional,
      isGrey: isAdditional,
    },
    {
      icon: card.parentId ? "CreditCardUpload" : "Payments",
      text: t("credit.resume.payYourCard"),
      onPress: onGoToPaymentsPress,
    },
    { icon: "MarvosaPoints", text: t("credit.resume.marvosaPoints"), onPress: onGoToPointsPress },
  ];
  const block: Action = {
    icon: "CardBlock",
    text: t("credit.moreOption.blockCard"),
    onPress: onBlockCardPress,
    isDisabled: isCardBlocked(card),
  };
  const secondary: Action = {
    icon: "CreditCardType",
    text: t("credit.resume.secondaryCards"),
    onPress: onSecondaryCardsPress,
  };

  // Closes the sheet first and calls back in the same press, without a delay. When no sheet is
  // rendered the ref is empty and the close is skipped. An action without a callback can still be
  // pressed.
  const button = ({ icon, text, onPress, isDisabled, isGrey }: Action, place: string) => {
    const Drawing = Icons[icon];
    return (
      <CardDetailButton
        key={icon}
        icon={<Drawing width={24} color={isGrey ? Colors.gray4 : Colors.black} />}
        text={text}
        textClassName={isGrey && "text-gray4"}
        disabled={isDisabled}
        onPress={() => {
          sheet.current?.close();
          onPress?.(card);
        }}
        containerClassName={place}
      />
    );
  };

  // With large text, two buttons of 45% fit on a line and a third would need 135%, so it wraps;
  // grow then fills what is left. In the sheet, the five actions take two lines at a quarter each,
  // or three lines at a half.
  const place = isLarge ? "w-[45%] grow" : "flex-1";
  return (
    <View {...container} style={tailwind.style("flex-row gap-2", isLarge && "flex-wrap gap-y-4", className)}>
      {everyday.map((action) => button(action, place))}
      {hasSecondaryCards ? (
        <CardDetailButton
          icon={<Icons.Other width={24} color={Colors.black} />}
          text={t("credit.tab.more")}
          onPress={() => sheet.current?.open()}
          containerClassName={isLarge ? place : "ml-2 flex-1"}
        />
      ) : (
        button(block, place)
      )}
      {hasSecondaryCards && (
        <CardOptionsSheet ref={sheet}>
          <View style={tailwind`column flex-row flex-wrap px-2`}>
            {[...everyday, block, secondary].map((action) =>
              button(action, `mb-4 px-1 ${isLarge ? "w-1/2" : "w-1/4"}`),
            )}
          </View>
        </CardOptionsSheet>
      )}
    </View>
  );
}
