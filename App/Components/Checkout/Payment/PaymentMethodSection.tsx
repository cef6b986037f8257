import { useLogScreenAnalytics } from "@hooks/useLogScreenAnalytics";
import { useOwnValue } from "@hooks/useOwnValue";
import { tailwind } from "@lib/pure/tailwind";
import type { PropsWithChildren } from "react";
import { ScrollView, useWindowDimensions, View } from "react-native";
import { Button } from "../../DesignSystem/Legacy/Button";
import { Text } from "../../DesignSystem/Text/Text";
import { SectionButton } from "../SectionButton";
import { PaymentDetails, type SelectedPayment } from "./PaymentDetails";
import { PaymentMethod, type PaymentMethodOption } from "./PaymentMethod";

type PaymentMethodSectionProps = PropsWithChildren<{
  methods?: readonly PaymentMethodOption[];
  /** None, or an empty record: one has to be chosen. */
  selectedMethod?: SelectedPayment | null;
  onSelectMethod?: (id: string) => void;
  onNextStep?: () => void;
}>;

/** What the steps, the header and the safe area take of the screen. */
const AROUND = 180;

/** The payment step: the ways to pay, or the one that was chosen. */
export function PaymentMethodSection(props: PaymentMethodSectionProps) {
  const { methods = [], selectedMethod, onSelectMethod, onNextStep, children } = props;
  const { height } = useWindowDimensions();
  /** "Edit" puts it aside, until the owner hands in another one. */
  const [payment, setPayment] = useOwnValue(selectedMethod);
  const isChosen = !!payment && Object.keys(payment).length > 0;
  useLogScreenAnalytics("Add Payment Method to Bag");

  return (
    <View style={tailwind`px-4 py-5`}>
      <View style={isChosen && { minHeight: height - AROUND }}>
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={tailwind`gap-[10px]`}>
          <Text role="heading" className="mb-[10px] text-[15px]">
            Choose Payment Method
          </Text>
          {isChosen ? (
            <View style={tailwind`flex-row items-center border-b border-gray5 bg-white py-[10px]`}>
              <PaymentDetails payment={payment} />
              <SectionButton title="Edit" onPress={() => setPayment(undefined)} />
            </View>
          ) : (
            methods.map((method) => <PaymentMethod key={method.id} {...method} onPress={onSelectMethod} />)
          )}
        </ScrollView>
        {isChosen && (
          <Button
            title="CONTINUE"
            onPress={onNextStep}
            buttonStyle={{ minHeight: 62 }}
            titleStyle={{ fontSize: 20 }}
          />
        )}
      </View>
      {children}
    </View>
  );
}
