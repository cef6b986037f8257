/*
 * Offers the kinds of payment that can be added as rows in a sheet as high as its content. A press
 * hands the row's name to the owner, who also opens and closes the sheet through the ref.
 */
import { useLogScreenAnalytics } from "@hooks/useLogScreenAnalytics";
import { tailwind } from "@lib/pure/tailwind";
import { Colors, Images } from "@themes";
import type { Ref } from "react";
import { Image, TouchableOpacity } from "react-native";
import { SafeAreaView } from "react-native-safe-area-context";
import PageSheet, { type PageSheetHandle } from "../DesignSystem/PageSheet/PageSheet";
import { Text } from "../DesignSystem/Text/Text";

/**
 * Each name is at once the row's text, its key and the value given to `onSelect`. Rewording one
 * therefore changes what the owner has to compare with.
 */
const methods = [
  { name: "Debit/Credit", picture: Images.ic_payment_option },
  { name: "Paypal", picture: Images.ic_paypal_outline },
] as const;

/**
 * Taken from the list above, so a method added there joins the type by itself. This needs the `as
 * const`: without it the names would widen to `string`.
 */
export type PaymentMethod = (typeof methods)[number]["name"];

type PaymentMethodSheetProps = { ref?: Ref<PageSheetHandle>; onSelect: (method: PaymentMethod) => void };

/** Asks what kind of payment to add. It stays open until its owner closes it. */
export function PaymentMethodSheet({ ref, onSelect }: PaymentMethodSheetProps) {
  useLogScreenAnalytics("Add Payment Method to My Account");
  return (
    <PageSheet
      ref={ref}
      rounded={false}
      adjustToContentHeight
      aria-label="NEW PAYMENT OPTION"
      HeaderComponent={
        <Text role="heading" fontWeight="medium" className="mt-[30px] mb-5 text-center">
          NEW PAYMENT OPTION
        </Text>
      }
    >
      <SafeAreaView edges={["bottom"]} style={tailwind`px-4 pb-4`}>
        {methods.map(({ name, picture }) => (
          <TouchableOpacity
            key={name}
            accessibilityRole="button"
            onPress={() => onSelect(name)}
            style={tailwind`flex-row items-center gap-4 border-b border-gray5 py-4`}
          >
            <Image
              source={picture}
              tintColor={Colors.grey}
              resizeMode="contain"
              style={{ width: 24, height: 24 }}
            />
            <Text>{name}</Text>
          </TouchableOpacity>
        ))}
      </SafeAreaView>
    </PageSheet>
  );
}
