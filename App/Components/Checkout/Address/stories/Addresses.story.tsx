/*
 * Shows the checkout's address forms, sections and sheets as stories that need no server.
 * `useSampleOwner` supplies form props and picker sheets; `useSheet` adds a ref and the closing,
 * and serves both `Sheet` and `BillingSection`, where a submit does no more than close.
 * `DeliveryStep` goes further: it holds the delivery and the billing address in state and feeds
 * them back to the section, so that a submitted address comes back as the form's `values`.
 */
import type { PageSheetHandle } from "@components/DesignSystem/PageSheet/PageSheet";
import { defaultStory, Story, type StoryFile, UseCase } from "@developer/storyKit";
import { noop } from "@lib/pure/noop";
import { type ComponentType, useRef, useState } from "react";
import { Button } from "react-native";
import type { AddressSheetProps } from "../AddressSheet";
import { BillingAddressForm } from "../BillingAddressForm";
import { BillingAddressSection } from "../BillingAddressSection";
import { BillingAddressSheet } from "../BillingAddressSheet";
import type { CheckoutAddress } from "../CheckoutAddress";
import { DeliveryAddressForm } from "../DeliveryAddressForm";
import { DeliveryAddressSection } from "../DeliveryAddressSection";
import { DeliveryAddressSheet } from "../DeliveryAddressSheet";
import { useSampleOwner } from "./useSampleOwner";

function Form() {
  const { formProps, pickers } = useSampleOwner();
  return (
    <>
      <DeliveryAddressForm {...formProps} isbillingAddress />
      {pickers}
    </>
  );
}

/**
 * `onSubmit` stands after the spread, so that it wins over one from `formProps`. The submitted
 * values are dropped. `close` reads the ref when it is called, so it may be created before the
 * sheet is mounted.
 */
function useSheet() {
  const ref = useRef<PageSheetHandle>(null);
  const close = () => ref.current?.close();
  const { formProps, pickers } = useSampleOwner();
  return { sheet: { ref, onClose: close, formProps: { ...formProps, onSubmit: close } }, pickers };
}

/**
 * `of` is renamed with a capital letter because JSX takes a lower-case tag for a built-in element.
 */
function Sheet({ of: AddressSheet }: { of: ComponentType<AddressSheetProps> }) {
  const { sheet, pickers } = useSheet();
  return (
    <>
      <Button title="open" onPress={() => sheet.ref.current?.open()} />
      <AddressSheet {...sheet} />
      {pickers}
    </>
  );
}

/**
 * `typeof billingAddress` is needed as a type alone, so the constant may be defined further down.
 */
function BillingSection({ address }: { address?: typeof billingAddress }) {
  const { sheet, pickers } = useSheet();
  return (
    <>
      <BillingAddressSection {...sheet} address={address} />
      {pickers}
    </>
  );
}

const billingAddress = {
  fullName: "Ana Sample",
  phone: "2065550123",
  city: "Seattle",
  stateCode: "WA",
  postalCode: "9810",
  countryCode: "US",
};

/**
 * The two differ on purpose in shape: "home" is Mexican and has a second line and the
 * `billingAddress` flag, "work" is in the US and has neither.
 */
const savedAddresses = [
  {
    id: "home",
    firstName: "Ana",
    lastName: "Sample",
    addressLine1: "Calle Muestra 7",
    addressLine2: "Int. 4",
    city: "Toluca",
    stateCode: "MEX",
    postalCode: "50000",
    countryCode: "MX",
    phone: "7225550123",
    billingAddress: true,
  },
  {
    id: "work",
    firstName: "Ana",
    lastName: "Sample",
    addressLine1: "350 Sample Street",
    city: "Springfield",
    stateCode: "IL",
    postalCode: "62701",
    countryCode: "US",
    phone: "2175550123",
  },
];

/** Keeps both addresses, as the checkout would. */
function DeliveryStep() {
  const { formProps, pickers } = useSampleOwner();
  const [delivery, setDelivery] = useState<CheckoutAddress>();
  const [billing, setBilling] = useState<CheckoutAddress>();
  const choose = (address: CheckoutAddress) => {
    setDelivery(address);
    // With the flag set, one submit fills both addresses. Without it a billing address chosen
    // earlier stays as it was.
    if (address.billingAddressSame) setBilling(address);
  };
  /** The section leaves the billing form only when the delivery address changes too. */
  const chooseBilling = (address: CheckoutAddress) => {
    setBilling(address);
    // Clears the flag on the stored delivery address, which goes back into the delivery form as
    // `values`. Otherwise that address would still claim to be the billing address as well.
    setDelivery({ ...delivery, billingAddressSame: false });
  };
  return (
    <>
      <DeliveryAddressSection
        customerAddresses={savedAddresses}
        deliveryAddress={delivery}
        billingAddress={billing}
        billingAddressIsSame={!!billing}
        onDeliveryAddress={choose}
        onNextStep={noop}
        deliveryFormProps={{ ...formProps, values: delivery, onSubmit: choose }}
        billingFormProps={{ ...formProps, values: billing, onSubmit: chooseBilling, isBilling: true }}
      />
      {pickers}
    </>
  );
}

export default {
  group: "Checkout",
  stories: {
    DeliveryAddressForm: defaultStory(<Form />),
    BillingAddressForm: defaultStory(<BillingAddressForm onSubmit={noop} />),
    BillingAddressSection: () => (
      <Story>
        <UseCase text="Default">
          <BillingSection address={billingAddress} />
        </UseCase>
        <UseCase text="Without an address">
          <BillingSection />
        </UseCase>
      </Story>
    ),
    BillingAddressSheet: defaultStory(<Sheet of={BillingAddressSheet} />),
    // Without props the section shows its empty state; the second case has two saved addresses to
    // choose from.
    DeliveryAddressSection: () => (
      <Story>
        <UseCase text="Default">
          <DeliveryAddressSection />
        </UseCase>
        <UseCase text="With saved addresses">
          <DeliveryStep />
        </UseCase>
      </Story>
    ),
    DeliveryAddressSheet: defaultStory(<Sheet of={DeliveryAddressSheet} />),
  },
} satisfies StoryFile;
