/*
 * Shows one of three views: the saved addresses to pick from, a form, or the delivery address that
 * was given with the billing address under it. The addresses belong to the owner: a pick goes out
 * through `onDeliveryAddress`, and the view changes once `deliveryAddress` comes back in the
 * props. State here covers only whether a new address was asked for, whether a row was pressed and
 * which address is being edited. Records are compared by content, so the owner may build new ones
 * each time it is drawn.
 */
import { useUserInfo } from "@domain/session";
import { tailwind } from "@lib/pure/tailwind";
import { hashKey } from "@tanstack/react-query";
import { useState } from "react";
import { type StyleProp, TouchableOpacity, View, type ViewStyle } from "react-native";
import { Button } from "../../DesignSystem/Legacy/Button";
import { Text } from "../../DesignSystem/Text/Text";
import { SectionButton } from "../SectionButton";
import { AddressHeading } from "./AddressHeading";
import { AddressStep, stepButton } from "./AddressStep";
import { addressLine, contactLine, nameLine } from "./addressLines";
import type { CheckoutAddress } from "./CheckoutAddress";
import { DeliveryAddressForm, type DeliveryAddressFormProps } from "./DeliveryAddressForm";

export type SavedAddress = {
  id: string;
  firstName?: string;
  lastName?: string;
  addressLine1?: string;
  addressLine2?: string;
  city?: string;
  stateCode?: string;
  postalCode?: string;
  countryCode?: string;
  phone?: string;
  /** It is the billing address too. */
  billingAddress?: boolean;
};

type ChosenAddressProps = {
  /** Missing or empty: none was chosen. */
  deliveryAddress?: CheckoutAddress;
  billingAddress?: CheckoutAddress;
  /** Without it there is no next step. */
  billingAddressIsSame?: boolean;
  onNextStep?: () => void;
  deliveryFormProps?: DeliveryAddressFormProps;
  billingFormProps?: DeliveryAddressFormProps;
  containerStyle?: StyleProp<ViewStyle>;
};

type SavedAddressesProps = {
  customerAddresses?: readonly SavedAddress[];
  onDeliveryAddress?: (address: CheckoutAddress) => void;
  onNextStep?: () => void;
  loading?: boolean;
};

/**
 * An empty record counts as no address, so an owner that starts with `{}` still gets the list or
 * the form.
 */
const isGiven = (address?: CheckoutAddress): address is CheckoutAddress =>
  !!address && Object.keys(address).length > 0;

/** The checkout's first step: an address is picked or typed, shown, and changed. */
export function DeliveryAddressSection(props: ChosenAddressProps & SavedAddressesProps) {
  const { customerAddresses, deliveryAddress } = props;
  // Once set it stays while the section is mounted: if the address is taken away later, the form
  // comes up and not the list.
  const [isNewAsked, setIsNewAsked] = useState(false);
  if (customerAddresses?.length && !isGiven(deliveryAddress) && !isNewAsked) {
    return <SavedAddresses {...props} onAddNew={() => setIsNewAsked(true)} />;
  }
  // Another address is shown first, whatever was being edited.
  return <ChosenAddress key={isGiven(deliveryAddress) ? hashKey([deliveryAddress]) : ""} {...props} />;
}

const link = { fontSize: 15 };

const sameNote = (
  <Text className="mt-1 text-xs text-gray15">Billing address the same as delivery address</Text>
);

const AddressLines = ({ address }: { address: CheckoutAddress }) => (
  <>
    <Text fontWeight="medium" className="text-sm">
      {nameLine(address)}
    </Text>
    <Text className="text-sm">{contactLine(address)}</Text>
    <Text className="text-sm">{addressLine(address)}</Text>
  </>
);

/**
 * A saved record has no email, so the caller passes the user's. Its `billingAddress` flag becomes
 * `billingAddressSame`.
 */
const chosen = (saved: SavedAddress, email?: string): CheckoutAddress => ({
  firstName: saved.firstName,
  lastName: saved.lastName,
  email,
  phone: saved.phone,
  address1: saved.addressLine1,
  address2: saved.addressLine2,
  city: saved.city,
  stateCode: saved.stateCode,
  postalCode: saved.postalCode,
  countryCode: saved.countryCode,
  billingAddressSame: saved.billingAddress,
});

function SavedAddresses(props: SavedAddressesProps & { onAddNew: () => void }) {
  const { customerAddresses = [], onDeliveryAddress, onNextStep, loading, onAddNew } = props;
  const { userInfo } = useUserInfo();
  // Says only that some row was pressed. It matters while the owner hasn't given `deliveryAddress`
  // back: after that the whole list is replaced.
  const [isPicked, setIsPicked] = useState(false);

  return (
    <AddressStep
      footer={
        <Button
          title="SELECT ADDRESS"
          {...stepButton}
          onPress={onNextStep}
          loading={loading}
          disabled={!isPicked}
        />
      }
    >
      <AddressHeading title="Select Address" />
      {customerAddresses.map((saved) => {
        // The record that is drawn is the one handed over, so the row shows what the owner gets.
        const address = chosen(saved, userInfo?.email ?? undefined);
        return (
          <TouchableOpacity
            key={saved.id}
            accessibilityRole="button"
            onPress={() => {
              setIsPicked(true);
              onDeliveryAddress?.(address);
            }}
            style={tailwind`border-b border-gray5 py-3`}
          >
            <AddressLines address={address} />
            {saved.billingAddress && sameNote}
          </TouchableOpacity>
        );
      })}
      <View style={tailwind`items-start py-2`}>
        <SectionButton titleStyle={link} title="Add new address" onPress={onAddNew} />
      </View>
    </AddressStep>
  );
}

function ChosenAddress(props: ChosenAddressProps) {
  const { deliveryAddress, billingAddress, billingAddressIsSame, onNextStep, containerStyle } = props;
  // Undefined while the addresses are only shown. Nothing here sets it back: a form is left when
  // another delivery address mounts this component anew.
  const [edited, setEdited] = useState<"delivery" | "billing">();

  if (edited === "billing") {
    return (
      <View style={containerStyle}>
        <DeliveryAddressForm {...props.billingFormProps} isbillingAddress={false} />
      </View>
    );
  }
  // After the billing case `edited` can only be "delivery". The second check also narrows the
  // type, so that the lines below can take `deliveryAddress` as given.
  if (edited || !isGiven(deliveryAddress)) {
    return (
      <View style={containerStyle}>
        <DeliveryAddressForm {...props.deliveryFormProps} isbillingAddress />
      </View>
    );
  }

  // Both are needed: with the flag but no billing record, CONTINUE stays disabled and "Add Billing
  // Address" is offered.
  const isBillingKnown = !!billingAddressIsSame && isGiven(billingAddress);
  // Goes by content, whatever `billingAddressIsSame` says. The array lets a missing billing
  // address be hashed too: it becomes `[null]`, which no given address equals.
  const isSame = hashKey([deliveryAddress]) === hashKey([billingAddress]);
  const editBilling = () => setEdited("billing");
  return (
    <AddressStep
      style={containerStyle}
      footer={<Button title="CONTINUE" {...stepButton} onPress={onNextStep} disabled={!isBillingKnown} />}
    >
      <AddressHeading title="Delivery Address">
        <SectionButton
          titleStyle={link}
          title="Edit"
          accessibilityLabel="Edit Delivery Address"
          onPress={() => setEdited("delivery")}
        />
      </AddressHeading>
      <AddressLines address={deliveryAddress} />
      {isSame && sameNote}
      <View style={tailwind`mt-5`}>
        {isBillingKnown ? (
          <>
            <AddressHeading title="Billing Address">
              <SectionButton
                titleStyle={link}
                title="Edit"
                accessibilityLabel="Edit Billing Address"
                onPress={editBilling}
              />
            </AddressHeading>
            <AddressLines address={billingAddress} />
          </>
        ) : (
          <View style={tailwind`items-start`}>
            <SectionButton titleStyle={link} title="Add Billing Address" onPress={editBilling} />
          </View>
        )}
      </View>
    </AddressStep>
  );
}
