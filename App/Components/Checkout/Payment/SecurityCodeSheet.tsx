/*
 * Asks for the CVV in a sheet whose heading and explanation scroll along with the form, instead of
 * standing in a header. It uses PageSheet directly but borrows formArea, so its scroll area is
 * laid out like that of the other payment forms. Checking and submitting are left to
 * SecurityCodeForm.
 */
import { useScrollViewBottomPadding } from "@hooks/useScrollViewBottomPadding";
import type { Ref } from "react";
import PageSheet, { type PageSheetHandle } from "../../DesignSystem/PageSheet/PageSheet";
import { Text } from "../../DesignSystem/Text/Text";
import { formArea } from "./PaymentFormSheet";
import { SecurityCodeForm, type SecurityCodeFormProps } from "./SecurityCodeForm";

type SecurityCodeSheetProps = { ref?: Ref<PageSheetHandle>; formProps?: SecurityCodeFormProps };

/** The last question before an order is placed. It stays open until its owner closes it. */
export function SecurityCodeSheet({ ref, formProps }: SecurityCodeSheetProps) {
  // Never less than 10: a hook result of 4 gives 10, one of 34 gives 34. It stands last in the
  // style array below, so it wins over the bottom padding of formArea.
  const paddingBottom = Math.max(10, useScrollViewBottomPadding(250));
  return (
    <PageSheet
      ref={ref}
      closeOnOverlayTap={false}
      aria-label="Order Confirmation"
      scrollViewProps={{
        ...formArea,
        contentContainerStyle: [formArea.contentContainerStyle, { paddingBottom }],
      }}
    >
      <Text role="heading" fontWeight="semibold" className="mt-5 text-center text-[17px]">
        Order Confirmation
      </Text>
      <Text className="my-5 text-center text-[13px]">
        Please enter your credit card CVV number below to authorize your order
      </Text>
      <SecurityCodeForm {...formProps} />
    </PageSheet>
  );
}
