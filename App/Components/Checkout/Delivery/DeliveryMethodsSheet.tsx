/*
 * Lets the shopper pick one shipping method from a sheet. The owner opens and closes it through
 * `ref`, and a press on a row goes through `select`, which closes the sheet and then reports the
 * id. The choice is not kept here, so the owner has to store it. While `fetching` is true a
 * spinner takes the place of the list, even if methods were passed.
 */
import { useLogScreenAnalytics } from "@hooks/useLogScreenAnalytics";
import { tailwind } from "@lib/pure/tailwind";
import { Colors } from "@themes/Colors";
import { type Ref, useImperativeHandle, useRef } from "react";
import { ActivityIndicator, View } from "react-native";
import PageSheet, { type PageSheetHandle } from "../../DesignSystem/PageSheet/PageSheet";
import { Text } from "../../DesignSystem/Text/Text";
import { DeliveryMethod, type ShippingMethod } from "./DeliveryMethod";

export type DeliveryMethodsSheetProps = {
  ref?: Ref<PageSheetHandle>;
  methods?: readonly ShippingMethod[];
  /** Called once the sheet is closing. */
  onSelectMethod?: (id: string) => void;
  fetching?: boolean;
};

const TITLE = "Choose Shipping";

export function DeliveryMethodsSheet(props: DeliveryMethodsSheetProps) {
  const { ref, methods = [], onSelectMethod, fetching = false } = props;
  // The sheet's own handle: `select` needs it to close the sheet, whether or not the owner passed
  // a ref.
  const sheet = useRef<PageSheetHandle>(null);
  useLogScreenAnalytics("Select Shipping Method Page");

  // Reads `sheet.current` at the time of the call, so a handle the owner got earlier still reaches
  // the mounted sheet. With no sheet mounted the calls do nothing.
  useImperativeHandle(ref, () => ({
    open: () => sheet.current?.open(),
    close: () => sheet.current?.close(),
  }));

  // Starts the closing first, so the owner's callback runs with the sheet already on its way out.
  // Without a callback a press just closes it.
  const select = (id: string) => {
    sheet.current?.close();
    onSelectMethod?.(id);
  };

  return (
    <PageSheet
      ref={sheet}
      rounded={false}
      modalTopOffset={95}
      disableScrollIfPossible={false}
      scrollViewProps={{ showsVerticalScrollIndicator: false, contentContainerStyle: tailwind`grow` }}
      aria-label={TITLE}
    >
      <Text role="heading" className="mx-[10px] my-5 text-center text-[17px] leading-[22px]">
        {TITLE}
      </Text>
      {fetching ? (
        <View style={tailwind`grow items-center justify-center`}>
          <ActivityIndicator size="small" color={Colors.black} accessibilityLabel="Loading" />
        </View>
      ) : (
        <View style={tailwind`gap-[10px] px-[10px] pb-[50px]`}>
          {methods.map((method) => (
            <DeliveryMethod key={method.id} {...method} onPress={select} />
          ))}
        </View>
      )}
    </PageSheet>
  );
}
