/*
 * Lists the saved cards first and then the other ways to pay, each drawn by PaymentMethod. The two
 * lists report to different callbacks: a saved card hands its instrument id to onSelectCreditCard,
 * another method hands its own id to onSelectMethod. Whatever the owner passes as children follows
 * below both.
 */
import { tailwind } from "@lib/pure/tailwind";
import { platformOS } from "@lib/utils/platformOS";
import type { PropsWithChildren, Ref } from "react";
import { View } from "react-native";
import PageSheet, { type PageSheetHandle } from "../../DesignSystem/PageSheet/PageSheet";
import { Text } from "../../DesignSystem/Text/Text";
import { PaymentMethod, type PaymentMethodOption } from "./PaymentMethod";

export type SavedPaymentInstrument = {
  /**
   * Serves as the row's key and as the value handed back on a press, so it must be unique among
   * the instruments. PaymentMethod compares it with "gift-card" too, and that id would turn the
   * card into a link.
   */
  paymentInstrumentId: string;
  /** Only cards are offered. */
  paymentCard?: { cardType?: string; lastDigits?: string };
};

type PaymentMethodsSheetProps = PropsWithChildren<{
  ref?: Ref<PageSheetHandle>;
  savedPaymentInstruments?: readonly SavedPaymentInstrument[];
  methods?: readonly PaymentMethodOption[];
  onSelectCreditCard?: (paymentInstrumentId: string) => void;
  onSelectMethod?: (id: string) => void;
}>;

/** The shopper's cards and the other ways to pay. It stays open until its owner closes it. */
export function PaymentMethodsSheet(props: PaymentMethodsSheetProps) {
  const {
    ref,
    savedPaymentInstruments = [],
    methods = [],
    onSelectCreditCard,
    onSelectMethod,
    children,
  } = props;
  // An instrument without a paymentCard yields undefined, which React draws as nothing. With
  // lastDigits "1111" the subtitle reads "**** **** **** 1111"; without them there is no subtitle,
  // and a missing cardType leaves the title empty.
  return (
    <PageSheet
      ref={ref}
      modalTopOffset={95}
      aria-label="Payment"
      HeaderComponent={
        <View style={[tailwind`mb-5 px-4`, { marginTop: platformOS.isIOS ? 50 : 20 }]}>
          <Text role="heading" fontWeight="semibold" className="text-center text-[17px]">
            Payment
          </Text>
          <Text className="mt-1 text-center text-[13px]">Select your convenient payment method</Text>
        </View>
      }
      scrollViewProps={{
        showsVerticalScrollIndicator: false,
        contentContainerStyle: tailwind`items-center gap-[10px] px-4 pb-10`,
      }}
    >
      {savedPaymentInstruments.map(
        ({ paymentInstrumentId: id, paymentCard }) =>
          paymentCard && (
            <PaymentMethod
              key={id}
              id={id}
              title={paymentCard.cardType ?? ""}
              subTitle={paymentCard.lastDigits && `**** **** **** ${paymentCard.lastDigits}`}
              onPress={onSelectCreditCard}
            />
          ),
      )}
      {methods.map((method) => (
        <PaymentMethod key={method.id} {...method} onPress={onSelectMethod} />
      ))}
      {children}
    </PageSheet>
  );
}
