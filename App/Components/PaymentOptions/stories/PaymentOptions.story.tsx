/*
 * Lists the parts of the payment options as stories, each mounted with just the props it needs.
 * Callbacks are noop, so a press reports to nobody and the data stay as they are. The method sheet
 * differs: it sits in an analytics provider and is handed to SheetOpener as a component, not as an
 * element.
 */
import { AnalyticsProvider, analyticsEvents } from "@analytics";
import { defaultStory, SheetOpener, type StoryFile } from "@developer/storyKit";
import { noop } from "@lib/pure/noop";
import { CardForm } from "../CardForm";
import { EmptyCard } from "../EmptyCard";
import { EmptyPaymentOptions } from "../EmptyPaymentOptions";
import { HeaderCard } from "../HeaderCard";
import { PaymentContent } from "../PaymentContent";
import { PaymentMethodSheet } from "../PaymentMethodSheet";
import { PaypalForm } from "../PaypalForm";

/**
 * Its id serves twice, in the list and as primaryPayment, so the second of the two entries is the
 * primary one.
 */
const account = {
  payment_instrument_id: "account",
  payment_method_id: "Paypal",
  c_paypalEmail: "ana@marvosa.test",
  c_paypalPhoneNumber: 5512345678,
};

export default {
  group: "PaymentOptions",
  stories: {
    CardForm: defaultStory(<CardForm onSubmit={noop} />),
    EmptyCard: defaultStory(<EmptyCard />),
    EmptyPaymentOptions: defaultStory(<EmptyPaymentOptions />),
    HeaderCard: defaultStory(<HeaderCard title="Header Card title" onGoBack={noop} />),
    PaymentContent: defaultStory(
      <PaymentContent
        data={[{ payment_instrument_id: "unknown" }, account]}
        primaryPayment={account.payment_instrument_id}
        onPrimaryToggle={noop}
        onRemoveOption={noop}
      />,
    ),
    PaymentMethodSheet: defaultStory(
      <AnalyticsProvider analytics={analyticsEvents}>
        <SheetOpener of={PaymentMethodSheet} onSelect={noop} />
      </AnalyticsProvider>,
    ),
    PaypalForm: defaultStory(<PaypalForm onSubmit={noop} />),
  },
} satisfies StoryFile;
