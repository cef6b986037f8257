/*
 * Shows the chosen shipping method, or an invitation to choose one, and owns the sheet in which
 * the choice is made. "Add" and "Change" both run `open`. The choice itself goes through the
 * sheet's own props to the owner, and comes back here as `selectedMethod`.
 */
import { tailwind } from "@lib/pure/tailwind";
import { useRef } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import type { PageSheetHandle } from "../../DesignSystem/PageSheet/PageSheet";
import { Text } from "../../DesignSystem/Text/Text";
import { Section } from "../Section";
import { SectionButton } from "../SectionButton";
import type { ShippingMethod } from "./DeliveryMethod";
import { DeliveryMethodsSheet, type DeliveryMethodsSheetProps } from "./DeliveryMethodsSheet";

/**
 * `ref` is left out because the section holds the sheet's ref itself.
 */
type DeliveryMethodSectionProps = Omit<DeliveryMethodsSheetProps, "ref"> & {
  /** Called after the sheet was opened. */
  onOpen: () => void;
  /** Nothing, or a record without fields, while none is chosen. */
  selectedMethod?: Partial<ShippingMethod>;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Which way the order is shipped. Its owner keeps the choice. */
export function DeliveryMethodSection(props: DeliveryMethodSectionProps) {
  // `style` and `disabled` are taken out for the section; what remains goes to the sheet. The
  // default `{}` makes a missing method look like a record without fields, so one check on the
  // number of keys covers both.
  const { onOpen, selectedMethod = {}, disabled, style, ...sheetProps } = props;
  const sheet = useRef<PageSheetHandle>(null);
  const { name, price, currencySymbol } = selectedMethod;

  // Opens first, so the sheet doesn't wait for what the owner does in `onOpen`.
  const open = () => {
    sheet.current?.open();
    onOpen();
  };

  return (
    <>
      <Section disabled={disabled} style={style}>
        {Object.keys(selectedMethod).length === 0 ? (
          <View style={tailwind`px-[5px] pt-[5px]`}>
            <Text fontWeight="semibold">Delivery Method</Text>
            <View style={row}>
              <Text className="shrink text-gray">Choose the best shipping</Text>
              <SectionButton title="Add" onPress={open} />
            </View>
          </View>
        ) : (
          <View style={tailwind`px-[5px] pb-[10px]`}>
            <View style={row}>
              <Text className="text-[13px] text-dark2">Ship with</Text>
              <SectionButton title="Change" onPress={open} />
            </View>
            <View style={[row, tailwind`mt-[5px]`]}>
              <Text fontWeight="semibold" className="shrink">
                {name}
              </Text>
              <Text fontWeight="semibold">
                {currencySymbol || "$"} {price}
              </Text>
            </View>
          </View>
        )}
      </Section>
      <DeliveryMethodsSheet ref={sheet} {...sheetProps} />
    </>
  );
}

/**
 * May stand below the component, since it is read when the section is drawn, after the module has
 * loaded.
 */
const row = tailwind`flex-row items-center justify-between gap-[10px]`;
