/*
 * Shows the three steps of a payment in a row and derives the state of each from the current step
 * number.
 */
import { tailwind } from "@lib/pure/tailwind";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { PaymentStepButton } from "./PaymentStepButton";

export type PaymentStep = 1 | 2 | 3;

/**
 * The order counts: a step's number is its index plus one. Each id also serves as React key and
 * test name.
 */
const steps = [
  { id: "select-amount", label: "credit.paymentsDetail.selectAmount" },
  { id: "select-card", label: "credit.paymentsDetail.selectCard" },
  { id: "confirm-payment", label: "credit.paymentsDetail.confirmPayment" },
];

/** How far a payment has come. The way back is in the header. */
export function PaymentSteps({ step }: { step: PaymentStep }) {
  // With step 2, the first button is complete, the second active and the third neither. All are
  // disabled, so they only inform.
  const { t } = useTranslation();
  return (
    <View style={tailwind`mt-px bg-white`}>
      <View style={tailwind`column flex-row gap-px bg-background`}>
        {steps.map(({ id, label }, index) => (
          <PaymentStepButton
            key={id}
            testID={id}
            label={t(label)}
            step={index + 1}
            active={step === index + 1}
            complete={step > index + 1}
            disabled
          />
        ))}
      </View>
    </View>
  );
}
