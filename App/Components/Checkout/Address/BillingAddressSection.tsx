/*
 * Shows the saved billing address with an edit button, or a short notice with an add button.
 * Either button opens the same sheet, which is mounted beside the section all the time. The
 * section and the sheet meet only in the ref: the button calls open on it, and the sheet fills it.
 */
import { isRecord } from "@lib/pure/isRecord";
import { tailwind } from "@lib/pure/tailwind";
import type { RefObject } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import type { PageSheetHandle } from "../../DesignSystem/PageSheet/PageSheet";
import { Text } from "../../DesignSystem/Text/Text";
import { Section } from "../Section";
import { SectionButton } from "../SectionButton";
import { AddressHeading } from "./AddressHeading";
import type { AddressSheetProps } from "./AddressSheet";
import { placeLine } from "./addressLines";
import { BillingAddressSheet } from "./BillingAddressSheet";

type BillingAddress = {
  fullName?: string;
  phone?: string;
  address1?: string;
  city?: string;
  stateCode?: string;
  postalCode?: string;
  countryCode?: string;
};

/**
 * What isn't named below, such as the form's properties and the close callback, passes through to
 * the sheet.
 */
type BillingAddressSectionProps = Omit<AddressSheetProps, "ref"> & {
  /** The sheet's: its owner can open and close it too. */
  ref?: RefObject<PageSheetHandle | null>;
  address?: BillingAddress;
  /**
   * Goes to the section's frame alone; the sheet isn't told of it.
   */
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The billing address and the sheet where it is edited. */
export function BillingAddressSection({
  ref,
  address,
  disabled,
  style,
  ...sheet
}: BillingAddressSectionProps) {
  // Edit and Add differ in their title only. The ref has to come from the owner, since none is
  // created here.
  const open = (title: string) => <SectionButton title={title} onPress={() => ref?.current?.open()} />;
  // Null, undefined and an empty object count as not saved. One key is enough to count as saved,
  // whatever its value, so the lines shown can still be empty.
  const isSaved = isRecord(address) && Object.keys(address).length > 0;
  return (
    <>
      <Section disabled={disabled} style={[tailwind`px-3 pb-3`, style]}>
        <AddressHeading title="Billing Address">{isSaved && open("Edit")}</AddressHeading>
        {isSaved ? (
          <>
            <Text className="text-sm">{address.fullName}</Text>
            <Text className="text-sm">{address.phone}</Text>
            <Text className="text-sm">{placeLine(address.address1, address)}</Text>
          </>
        ) : (
          <View style={tailwind`flex-row items-center justify-between`}>
            <Text className="shrink text-sm">You haven’t saved any address</Text>
            {open("Add")}
          </View>
        )}
      </Section>
      <BillingAddressSheet ref={ref} {...sheet} />
    </>
  );
}
