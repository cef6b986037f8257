import { AnalyticsProvider, analyticsEvents } from "@analytics";
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { noop } from "@lib/noop";
import { type ReactNode, useRef } from "react";
import { Button } from "react-native";
import type { PageSheetHandle } from "../../DesignSystem/PageSheet/PageSheet";
import { CardForm } from "../CardForm";
import { EmptyPaymentOptions } from "../EmptyPaymentOptions";
import { HeaderCard } from "../HeaderCard";
import { PaymentContent } from "../PaymentContent";
import { PaymentMethodSheet } from "../PaymentMethodSheet";
import { PaypalForm } from "../PaypalForm";

const story = (content: ReactNode) => () => (
  <Story>
    <UseCase text="Default">{content}</UseCase>
  </Story>
);

const account = {
  payment_instrument_id: "account",
  payment_method_id: "Paypal",
  c_paypalEmail: "ana@marvosa.test",
  c_paypalPhoneNumber: 5512345678,
};

function SheetOpener() {
  const sheet = useRef<PageSheetHandle>(null);
  return (
    <AnalyticsProvider analytics={analyticsEvents}>
      <Button title="open" onPress={() => sheet.current?.open()} />
      <PaymentMethodSheet ref={sheet} onSelect={noop} />
    </AnalyticsProvider>
  );
}

export default {
  group: "PaymentOptions",
  stories: {
    CardForm: story(<CardForm onSubmit={noop} />),
    EmptyPaymentOptions: story(<EmptyPaymentOptions />),
    HeaderCard: story(<HeaderCard title="Header Card title" onGoBack={noop} />),
    PaymentContent: story(
      <PaymentContent
        data={[{ payment_instrument_id: "unknown" }, account]}
        primaryPayment={account.payment_instrument_id}
        onPrimaryToggle={noop}
        onRemoveOption={noop}
      />,
    ),
    PaymentMethodSheet: story(<SheetOpener />),
    PaypalForm: story(<PaypalForm onSubmit={noop} />),
  },
} satisfies StoryFile;
