/*
 * Shows the payment components with sample data, for viewing them outside the real flow. Simple
 * ones get fixed props, while the sheets and the amount section have small wrappers that hold the
 * refs and the state an owner would hold. Callbacks do nothing or just close a sheet, so no story
 * here pays or deletes.
 */
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import type { DebitCard, PayableCard } from "@domain/credit/payment.types";
import { noop } from "@lib/pure/noop";
import { useRef, useState } from "react";
import { Button } from "react-native";
import { sampleCard } from "../../CreditSection/stories/sampleCard";
import type { PageSheetHandle } from "../../DesignSystem/PageSheet/PageSheet";
import { CancelPaymentSheet } from "../CancelPaymentSheet";
import { CVVInfoSheet } from "../CVVInfoSheet";
import {
  DeleteCardConfirmationSheet,
  type DeleteCardConfirmationSheetHandle,
} from "../DeleteCardConfirmationSheet";
import { EmptyPaymentCards } from "../EmptyPaymentCards";
import { PayCardSelectAmountSection } from "../PayCardSelectAmountSection";
import { PaymentCardItem } from "../PaymentCardItem";
import { PaymentStepButton } from "../PaymentStepButton";
import { PaymentSteps } from "../PaymentSteps";

/**
 * The spread comes first, so the fields below win over the sample's. The description matches no
 * tier in `cardIcons`, which gives the basic picture.
 */
const card: PayableCard = {
  ...sampleCard,
  cardDescription: "PLASTICO STANDARD",
  cardNumber: "6048 0000 0000 9452",
  id: "7c2e91a04bd8463f9e15a6d07b38f2c4",
  maskedCardNumber: "9452",
  minimumPayment: 450,
  minimumPaymentWithMsi: 1000,
  noInterestPaymentAmount: 0,
  paymentDate: "2030-07-20",
};
/**
 * The second card needs its own id, since the choice is found by id. Its minimum payment of 0
 * covers a card with nothing due.
 */
const cards: PayableCard[] = [
  card,
  { ...card, id: "secondary", cardDescription: "VANTA", cardType: "ADDITIONAL", minimumPayment: 0 },
];

/**
 * The year has two digits, as the saved card's row puts "20" in front of it.
 */
const debitCard: DebitCard = {
  __typename: "DebitCard",
  token: "debit",
  maskedCardNumber: "************4242",
  brand: "VISA",
  expirationMonth: "07",
  expirationYear: "30",
};

/**
 * Each button opens its sheet through a ref. The sheet for deleting is the only one whose `open`
 * takes an argument, the card.
 */
function Sheets() {
  const cancel = useRef<PageSheetHandle>(null);
  const code = useRef<PageSheetHandle>(null);
  const remove = useRef<DeleteCardConfirmationSheetHandle>(null);
  // Serves for closing, confirming and cancelling alike, as there is no payment to leave.
  const closeCancel = () => cancel.current?.close();
  // Used for confirming as well, so the sample card is never removed.
  const closeRemove = () => remove.current?.close();
  return (
    <Story>
      <UseCase text="Leave the payment">
        <Button title="cancel" onPress={() => cancel.current?.open()} />
        <CancelPaymentSheet
          ref={cancel}
          onClose={closeCancel}
          onConfirm={closeCancel}
          onCancel={closeCancel}
        />
      </UseCase>
      <UseCase text="Security code">
        <Button title="code" onPress={() => code.current?.open()} />
        <CVVInfoSheet ref={code} onClose={() => code.current?.close()} />
      </UseCase>
      <UseCase text="Delete a debit card">
        <Button title="delete" onPress={() => remove.current?.open(debitCard)} />
        <DeleteCardConfirmationSheet ref={remove} onConfirm={closeRemove} onCancel={closeRemove} />
      </UseCase>
    </Story>
  );
}

/**
 * Stands in for the owner of the amount section, so that choosing another card shows its effect.
 */
function Amount() {
  // Keeps just the id; the card itself is looked up on each render. "secondary" finds the second
  // card, and the fallback is there because `find` may return undefined.
  const [cardId, setCardId] = useState(card.id);
  return (
    <PayCardSelectAmountSection
      cardsData={cards}
      card={cards.find(({ id }) => id === cardId) ?? card}
      onSelectCard={setCardId}
      onContinue={noop}
    />
  );
}

/**
 * `satisfies` checks the shape against `StoryFile` while keeping the exact type. Stories that need
 * hooks are rendered as components, so that each has its own state.
 */
export default {
  group: "CreditPayments",
  stories: {
    EmptyPaymentCards: () => (
      <Story>
        <UseCase text="Default">
          <EmptyPaymentCards />
        </UseCase>
      </Story>
    ),
    // Neither row has an `onPress`. The second one shows the badge, and "ORBEL" picks the picture
    // of that tier.
    PaymentCardItem: () => (
      <Story>
        <UseCase text="Default" noPad>
          <PaymentCardItem data={card} />
        </UseCase>
        <UseCase text="Secondary card" noPad>
          <PaymentCardItem data={{ ...card, cardType: "ADDITIONAL", cardDescription: "ORBEL" }} />
        </UseCase>
      </Story>
    ),
    // Neither active nor complete, so the number stands in a plain circle above a grey label.
    PaymentStepButton: () => (
      <Story>
        <UseCase text="Default" noPad>
          <PaymentStepButton label="Step 1" step={1} onPress={noop} />
        </UseCase>
      </Story>
    ),
    // At step 1 the first button is active and the other two are still to come, so no tick shows.
    PaymentSteps: () => (
      <Story>
        <UseCase text="Default" noPad>
          <PaymentSteps step={1} />
        </UseCase>
      </Story>
    ),
    "Payment amount": () => <Amount />,
    "Payment sheets": () => <Sheets />,
  },
} satisfies StoryFile;
