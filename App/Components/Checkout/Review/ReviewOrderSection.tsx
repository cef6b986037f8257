/*
 * Draws the review step of the checkout as a scrolling column with the order button fixed below
 * it. The bag's count and amounts, the address, the delivery method and the payment come from the
 * store through selectors, while the carousel's items and all the callbacks come from the caller.
 * Each `Block` gives a part its heading and an "Edit" button that hands control back to the
 * caller, so nothing is changed or dispatched here. Two helpers at the end turn the stored address
 * into the contact and place texts.
 */
import { getPickerModalCountries } from "@domain/addresses/countries";
import type { OrderAddress } from "@domain/checkout/addresses";
import { BagSelectors } from "@legacyState/bag";
import { CheckoutSelectors } from "@legacyState/checkout";
import { useAppSelector } from "@legacyState/hooks";
import { formatCurrency } from "@lib/pure/amounts/formatCurrency";
import { tailwind } from "@lib/pure/tailwind";
import type { PropsWithChildren } from "react";
import { ScrollView, type StyleProp, useWindowDimensions, View, type ViewStyle } from "react-native";
import { OrderSummary } from "../../Bag/OrderSummary";
import { Button } from "../../DesignSystem/Legacy/Button";
import { Text } from "../../DesignSystem/Text/Text";
import { addressLine } from "../Address/addressLines";
import { getDeliveryDate } from "../Delivery/deliveryEstimate";
import type { LineItem } from "../Items/Item";
import { ItemCarousel } from "../Items/ItemCarousel";
import { PaymentDetails } from "../Payment/PaymentDetails";
import { SectionButton } from "../SectionButton";

type ReviewOrderSectionProps = {
  /**
   * Feeds only the carousel. The count beside the heading and the amounts below are read from the
   * store, so the caller has to pass the items of that same bag or the two will disagree.
   */
  bagItems?: readonly LineItem[];
  onEditDeliveryAddress?: () => void;
  onEditShipping?: () => void;
  onEditPaymentMethod?: () => void;
  onPlaceOrder?: () => void;
  /**
   * Passed on to the order button alone; the blocks and their "Edit" buttons do not react to it.
   */
  loading?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

/** What the steps, the header and the safe area take of the screen. */
const AROUND = 180;

/** The last step: the order as it will be placed, from the older state of bag and checkout. */
export function ReviewOrderSection(props: ReviewOrderSectionProps) {
  const { bagItems, onEditDeliveryAddress, onEditShipping, onEditPaymentMethod, onPlaceOrder } = props;
  // The hook draws the section again when the window changes, as on a rotation. The column needs a
  // definite height, because the scroll view takes the room the button leaves: a window of 800
  // gives 800 - 180 = 620 for both.
  const { height } = useWindowDimensions();
  const count = useAppSelector(BagSelectors.getItemsQuantityCount);
  // The wider type adds the optional `suite`, which `contactOf` needs. The names fall back to
  // empty texts in the block, but the address object itself must exist.
  const address: ShownAddress = useAppSelector(CheckoutSelectors.getDeliveryAddress);
  const method = useAppSelector(CheckoutSelectors.getDeliveryMethod);
  const payment = useAppSelector(CheckoutSelectors.getPaymentMethod);
  // These amounts belong to the bag, while the price in the "Shipping" block is that of the chosen
  // delivery method. They are two separate values in the store.
  const { subTotal, shipping } = useAppSelector(BagSelectors.getOrderSummary);
  const total = useAppSelector(BagSelectors.getKnownTotal);
  // Worked out from the method's id at each draw. When it comes back empty the line with the
  // estimate is left out and the block keeps just the name and price.
  const deliveryDate = getDeliveryDate(method.id);

  return (
    <View style={[tailwind`column`, { height: height - AROUND }, props.containerStyle]}>
      <ScrollView nestedScrollEnabled showsVerticalScrollIndicator={false} style={tailwind`flex-1`}>
        <View style={tailwind`gap-3 bg-[#F6F6F6] p-4`}>
          <View style={tailwind`flex-row justify-between gap-4`}>
            <Text role="heading" fontWeight="medium" className="shrink">
              View Order Details
            </Text>
            <Text className="shrink-0">{`${count} item${count > 1 ? "s" : ""}`}</Text>
          </View>
          <ItemCarousel items={bagItems} />
        </View>
        <Block title="Delivery Address" onEdit={onEditDeliveryAddress}>
          <Text className="text-[17px]">{`${address.firstName ?? ""} ${address.lastName ?? ""}`}</Text>
          <Text className="text-[13px]">{contactOf(address)}</Text>
          <Text className="text-[15px]">{placeOf(address)}</Text>
          <Text className="text-[11px] text-[#A6A6A6]">Billing address the same as delivery address</Text>
        </Block>
        <Block title="Shipping" onEdit={onEditShipping}>
          <View style={tailwind`flex-row justify-between gap-4`}>
            <Text className="shrink text-[17px]">{method.name}</Text>
            <Text className="text-[17px]">{formatCurrency(method.price, "$", 2)}</Text>
          </View>
          {!!deliveryDate && <Text className="text-[13px]">Est. deivery on {deliveryDate}</Text>}
        </Block>
        <Block title="Payment" onEdit={onEditPaymentMethod}>
          <PaymentDetails payment={payment} />
        </Block>
        <OrderSummary
          subTotal={subTotal}
          shipping={shipping}
          estimatedTotal={total}
          containerClassName="bg-[#F7F9FA] p-4"
        />
      </ScrollView>
      <Button
        title="PLACE ORDER"
        loading={props.loading}
        onPress={onPlaceOrder}
        containerStyle={tailwind`mx-[10px]`}
        buttonStyle={tailwind`min-h-[62px] bg-[#2A3540]`}
        titleStyle={{ fontSize: 20, fontWeight: "normal" }}
      />
    </View>
  );
}

type BlockProps = PropsWithChildren<{ title: string; onEdit?: () => void }>;

/**
 * The title is also part of the button's accessibility label, as in "Edit: Payment", since three
 * buttons that all say "Edit" could not be told apart by a screen reader.
 */
const Block = ({ title, onEdit, children }: BlockProps) => (
  <View style={tailwind`mx-4 gap-1 border-b border-[#E5E5E5] py-4`}>
    <View style={tailwind`flex-row items-center justify-between`}>
      <Text role="heading" fontWeight="medium">
        {title}
      </Text>
      <SectionButton title="Edit" accessibilityLabel={`Edit: ${title}`} onPress={onEdit} />
    </View>
    {children}
  </View>
);

/** The shop keeps the e-mail as the suite. */
type ShownAddress = OrderAddress & { suite?: string };

/**
 * Joins dial code, phone and e-mail. A missing phone becomes an empty text instead of the word
 * "undefined", and the separator is drawn only when there is an e-mail to follow it.
 */
function contactOf({ phone = "", countryCode, suite: email }: ShownAddress) {
  // The address stores a country code such as "MX", not a dial code, so that is looked up in the
  // picker's list. A code that is not in the list leaves the phone without a prefix.
  const country = getPickerModalCountries().find(({ code }) => code === countryCode);
  return `${country?.dial_code ?? ""}${phone}${email ? ` | ${email}` : ""}`;
}

/** The street has a comma when something stands between it and the city. */
const placeOf = ({ address1, address2, ...place }: ShownAddress) =>
  addressLine({ ...place, address1: address2 ? `${address1}, ${address2}` : address1 });
