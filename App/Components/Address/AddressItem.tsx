/*
 * Draws one saved address as a card: a radio button to make it the primary one, labelled rows for
 * name, address and phone, and buttons to remove or edit it. The card keeps no state of its own;
 * each press goes to the owner, who passes back isPrimaryAddress. Most fields are optional, so the
 * texts are put together from whatever parts are there.
 */
import { useLargeText } from "@hooks/useLargeText";
import { tailwind } from "@lib/pure/tailwind";
import { Icons } from "@themes/Icons";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { Button } from "../DesignSystem/Button/Button";
import { RadioButton } from "../DesignSystem/RadioButton/RadioButton";
import { Text } from "../DesignSystem/Text/Text";

type AddressItemProps = {
  firstName?: string;
  secondName?: string;
  lastName?: string;
  mothersLastName?: string;
  phone?: string;
  zip?: string;
  street?: string;
  outside?: string;
  inside?: string;
  cologne?: string;
  municipality?: string;
  stateOrCity?: string;
  isPrimaryAddress?: boolean;
  /**
   * Goes straight to the radio button's onValueChange; it takes no value, so the owner decides
   * what the new state is.
   */
  onPrimaryAddressToggle: () => void;
  onRemoveAddress: () => void;
  onEditAddress: () => void;
};

/**
 * Drops undefined and empty parts before joining, so no stray separators appear: ["12", undefined]
 * gives "12", and a list with nothing in it gives "".
 */
const joined = (parts: (string | undefined)[], separator = " ") => parts.filter(Boolean).join(separator);

/** One card of the address book. */
export function AddressItem({ isPrimaryAddress = false, ...address }: AddressItemProps) {
  const { t } = useTranslation();
  // Joined beforehand so that both numbers share one line: "12" and "3" become "12 3", also in the
  // card's accessible name after the street.
  const numbers = joined([address.outside, address.inside]);
  // Kept as a list because each part gets its own line below; a missing municipality closes up
  // instead of leaving a blank line.
  const place = [address.zip, address.cologne, address.municipality, address.stateOrCity];

  // The left border is there in both states, white when not primary, so choosing an address
  // changes the colour without shifting the content.
  return (
    <View
      role="group"
      aria-label={joined([address.street, numbers])}
      style={tailwind.style("border-l-2 bg-white pt-4", isPrimaryAddress ? "border-accent" : "border-white")}
    >
      <RadioButton
        checked={isPrimaryAddress}
        label={() => (
          <Text className="text-sm uppercase">
            {t(isPrimaryAddress ? "addressBook.primary" : "addressBook.setAsDefault")}
          </Text>
        )}
        onValueChange={address.onPrimaryAddressToggle}
        containerClassName="mx-4 mb-4"
      />
      <Row
        label={t("addressBook.field.name")}
        value={joined([address.firstName, address.secondName, address.lastName, address.mothersLastName])}
      />
      <Row label={t("addressBook.field.address")} value={joined([address.street, numbers, ...place], "\n")} />
      <Row label={t("addressBook.field.phone")} value={address.phone} />
      <View style={tailwind`mt-2 flex-row flex-wrap border-t border-border`}>
        <Button
          {...quiet}
          title={t("addressBook.remove")}
          leftIcon={(style) => <Icons.Bin style={style} />}
          onPress={address.onRemoveAddress}
        />
        <Button
          {...quiet}
          title={t("addressBook.edit")}
          leftIcon={(style) => <Icons.Edit style={style} />}
          onPress={address.onEditAddress}
        />
      </View>
    </View>
  );
}

/**
 * Shared look of the two buttons: grow lets them split the line, and the wrapping row around them
 * lets one drop below the other when space runs out.
 */
const quiet = {
  variant: "tertiary",
  containerClassName: "grow border-0",
  titleClassName: "text-xs capitalize",
} as const;

/**
 * With large text the label stands above its value; otherwise they sit side by side, the label at
 * a fixed width so that the values line up across rows. A missing value leaves the label in place.
 */
function Row({ label, value }: { label: string; value?: string }) {
  const isLarge = useLargeText();
  return (
    <View style={tailwind.style("mx-4 mb-3", !isLarge && "flex-row")}>
      <Text className={["text-sm text-gray15", !isLarge && "w-20"]}>{label}</Text>
      <Text className={["text-sm", !isLarge && "flex-1"]}>{value}</Text>
    </View>
  );
}
