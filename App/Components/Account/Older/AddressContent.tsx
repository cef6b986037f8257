/*
 * Draws one saved address as a card with ways to edit it, delete it or make it the primary one.
 * The card changes nothing itself: each action goes to the owner, whose new props then show the
 * result. The type of the address record is left open, because the card only hands it back.
 */
import { tailwind } from "@lib/pure/tailwind";
import { View } from "react-native";
import { Text } from "../../DesignSystem/Text/Text";
import { Toggle } from "./Toggle";

type AddressContentProps<Address> = {
  /** The name of the address. */
  title: string;
  /** Without one there is nothing to show. */
  recipient?: string;
  address?: string;
  country?: string;
  phoneNumber?: string;
  isPrimaryAddress?: boolean;
  /** The record behind it all, for who edits it. */
  addressObject: Address;
  onEditAddress: (addressObject: Address) => void;
  /**
   * Called without the new value; the owner works it out from its own data.
   */
  onPrimaryAddressToggle: () => void;
  /**
   * Gets the title and not the record, so titles have to be unique for the owner to know which
   * address is meant.
   */
  onRemoveAddress: (title: string) => void;
};

/** A card with a saved address, and what can be done with it. */
export function AddressContent<Address>(props: AddressContentProps<Address>) {
  const { title, recipient, address, country, phoneNumber, isPrimaryAddress, addressObject } = props;
  if (!recipient) return null;
  // The negative margin around Edit and Delete cancels their padding: the area to touch grows
  // while the text stays in place. The address line skips empty parts, so "Calle 1" without a
  // country gives "Calle 1" with no space at its end.
  return (
    <View style={tailwind`gap-3 rounded bg-white p-4 shadow-sm`}>
      <View style={tailwind`flex-row items-center justify-between gap-4`}>
        <Text fontWeight="bold" className="shrink text-base">
          {title}
        </Text>
        <Text className="-m-3 p-3 text-pink" onPress={() => props.onEditAddress(addressObject)}>
          Edit
        </Text>
      </View>
      <View style={tailwind`flex-row items-center justify-between`}>
        <Text>Primary address</Text>
        <Toggle
          aria-label="Primary address"
          isOn={isPrimaryAddress}
          onChange={() => props.onPrimaryAddressToggle()}
        />
      </View>
      <Detail name="Recipient" text={recipient} />
      <Detail name="Address" text={[address, country].filter(Boolean).join(" ")} />
      <Detail name="Phone" text={phoneNumber} />
      <Text className="-m-3 self-start p-3 text-red" onPress={() => props.onRemoveAddress(title)}>
        Delete address
      </Text>
    </View>
  );
}

/**
 * A small caption over its value. Without a text the caption still shows, as with an address that
 * has no phone number.
 */
const Detail = ({ name, text }: { name: string; text?: string }) => (
  <View>
    <Text className="text-xs text-gray15">{name}</Text>
    <Text>{text}</Text>
  </View>
);
