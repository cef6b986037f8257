/*
 * Shows a single way to pay, the payment step and the sheet of methods as stories, all fed from
 * one list. The ids in that list are also the keys of the sample payments, so a press in the
 * payment step can be answered with a matching payment. Section plays the owner of that step and
 * keeps the choice in its state.
 */
import { defaultStory, SheetOpener, Story, type StoryFile, UseCase } from "@developer/storyKit";
import { noop } from "@lib/pure/noop";
import { tailwind } from "@lib/pure/tailwind";
import { Colors } from "@themes/Colors";
import { Images } from "@themes/Images";
import { useState } from "react";
import { View } from "react-native";
import type { SelectedPayment } from "../PaymentDetails";
import { PaymentMethod } from "../PaymentMethod";
import { PaymentMethodSection } from "../PaymentMethodSection";
import { PaymentMethodsSheet } from "../PaymentMethodsSheet";

/**
 * Spread only into the methods drawn as rows; the gift card's link look would ignore these
 * colours.
 */
const look = { background: Colors.white, borderColor: Colors.gray5, iconBackground: Colors.dark1 };
const methods = [
  { id: "card", title: "Credit / Debit Card", img: Images.ic_payment_card, ...look },
  { id: "paypal", title: "PayPal", img: Images.ic_paypal_outline, ...look },
  { id: "gift-card", title: "Pay with a gift card", img: Images.ic_gift },
];

/**
 * The keys must equal the ids in methods. An id without an entry would be spread into an empty
 * record, which the payment step treats as nothing chosen.
 */
const payments: Record<string, SelectedPayment> = {
  card: {
    paymentMethodId: "CREDIT_CARD",
    paymentCard: { cardType: "Visa", numberLastDigits: "1111", expirationMonth: 8, expirationYear: 2031 },
  },
  paypal: { paymentMethodId: "PayPal" },
  "gift-card": {
    paymentMethodId: "GIFT_CERTIFICATE",
    amount: 500,
    maskedGiftCertificateCode: "*******0500",
  },
};

/**
 * Hands in a fresh copy on each choice. After "Edit" the step waits for another object, so with
 * the sample itself, picking the same method again would leave the list on the screen.
 */
function Section() {
  const [payment, setPayment] = useState<SelectedPayment>();
  return (
    <PaymentMethodSection
      methods={methods}
      selectedMethod={payment}
      onSelectMethod={(id) => setPayment({ ...payments[id] })}
      onNextStep={noop}
    />
  );
}

/**
 * In the sheet's story the instrument "account" has no card and so doesn't appear; the Visa does.
 */
export default {
  group: "Checkout",
  stories: {
    PaymentMethod: defaultStory(
      <View style={tailwind`gap-[10px]`}>
        {methods.map((method) => (
          <PaymentMethod key={method.id} {...method} onPress={noop} />
        ))}
      </View>,
    ),
    // Its first case has neither methods nor a choice, so only the heading shows.
    PaymentMethodSection: () => (
      <Story>
        <UseCase text="Default" noPad>
          <PaymentMethodSection />
        </UseCase>
        <UseCase text="With methods" noPad>
          <Section />
        </UseCase>
      </Story>
    ),
    PaymentMethodsSheet: defaultStory(
      <SheetOpener
        of={PaymentMethodsSheet}
        savedPaymentInstruments={[
          { paymentInstrumentId: "visa", paymentCard: { cardType: "Visa", lastDigits: "1111" } },
          { paymentInstrumentId: "account" },
        ]}
        methods={methods}
        onSelectCreditCard={noop}
        onSelectMethod={noop}
      />,
    ),
  },
} satisfies StoryFile;
