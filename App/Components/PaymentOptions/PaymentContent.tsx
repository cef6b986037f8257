/*
 * Lists the saved payment instruments, each with its icon, a toggle to make it the primary one and
 * a button to delete it. It holds no state: which one is primary comes in as an id, and both
 * actions go back to the owner with the id of their row. `faceOf` decides how an instrument looks
 * and whether it is shown.
 */
import type { CustomerPaymentInstrument } from "@domain/clients/ocapi.types";
import { markOfBrand } from "@domain/paymentInstruments/cardBrands";
import { tailwind } from "@lib/pure/tailwind";
import { Icons } from "@themes/Icons";
import { Metrics } from "@themes/Metrics";
import { ScrollView, TouchableOpacity, View } from "react-native";
import { Text } from "../DesignSystem/Text/Text";
import { Toggle } from "../DesignSystem/Toggle/Toggle";

type PaymentContentProps = {
  data: readonly CustomerPaymentInstrument[];
  /** The id of the instrument that is paid with first. */
  primaryPayment: string;
  /**
   * Gets the id alone, not which way the toggle was switched; the toggle shows a change once
   * `primaryPayment` has changed.
   */
  onPrimaryToggle: (id: string) => void;
  onRemoveOption: (id: string) => void;
};

/** What the customer has saved to pay with. */
export const PaymentContent = ({ data, primaryPayment, ...actions }: PaymentContentProps) => (
  <View style={[tailwind`w-full flex-1`, { paddingHorizontal: Metrics.baseMargin }]}>
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={tailwind`column pb-8`}>
      {data.map((instrument) => (
        <Instrument
          key={instrument.payment_instrument_id}
          instrument={instrument}
          isPrimary={instrument.payment_instrument_id === primaryPayment}
          {...actions}
        />
      ))}
    </ScrollView>
  </View>
);

type InstrumentProps = Pick<PaymentContentProps, "onPrimaryToggle" | "onRemoveOption"> & {
  instrument: CustomerPaymentInstrument;
  isPrimary: boolean;
};

/**
 * An instrument without a face takes up no row, though it is still in `data`. So a list that isn't
 * empty can show nothing.
 */
function Instrument({ instrument, isPrimary, onPrimaryToggle, onRemoveOption }: InstrumentProps) {
  const id = instrument.payment_instrument_id;
  const face = faceOf(instrument);
  if (!face) return null;
  return (
    <View
      role="group"
      aria-label={`${face.name} ${face.detail}`}
      style={tailwind`gap-3 border-b border-gray5 py-[15px]`}
    >
      <View style={tailwind`flex-row items-center gap-[15px]`}>
        {face.icon}
        <View style={tailwind`flex-1`}>
          <Text fontWeight="medium">{face.name}</Text>
          <Text className="text-sm">{face.detail}</Text>
        </View>
      </View>
      <Toggle
        labelLeft="Set as primary"
        isEnabled={isPrimary}
        onSwitch={() => onPrimaryToggle(id)}
        containerClassName="self-stretch justify-between"
      />
      <TouchableOpacity
        accessibilityRole="button"
        onPress={() => onRemoveOption(id)}
        style={tailwind`min-h-11 justify-center self-start pr-4`}
      >
        <Text className="text-sm text-service-error">Delete</Text>
      </TouchableOpacity>
    </View>
  );
}

/** Nothing for a way to pay that this screen doesn't know. */
function faceOf({ payment_method_id: method, payment_card: card, c_paypalEmail }: CustomerPaymentInstrument) {
  // The method's name is compared exactly, case included. A missing email leaves the detail empty.
  if (method === "Paypal") return { icon: <Icons.PayPal />, name: method, detail: c_paypalEmail ?? "" };
  if (method !== "CREDIT_CARD") return;
  // The brand's mark is used as a key of `Icons`, so each mark that `markOfBrand` returns needs an
  // icon of that name. Without a card it is asked with undefined.
  const Mark = Icons[markOfBrand(card?.card_type)];
  // A card of type "Visa" ending in 1234 reads "Visa" over "**** 1234", and its row is labelled
  // "Visa **** 1234".
  return {
    icon: <Mark width={45} height={28} />,
    name: card?.card_type ?? "",
    detail: `**** ${card?.number_last_digits ?? ""}`,
  };
}
