/*
 * Puts the contact form into a page sheet, under a heading and a line on why the data is asked
 * for. The owner opens and closes the sheet through `ref`, and `formProps` goes on to the form
 * unchanged, so a submit reaches the owner directly. A tap beside the sheet doesn't close it,
 * which keeps half-typed input from being lost that way.
 */
import { useScrollViewBottomPadding } from "@hooks/useScrollViewBottomPadding";
import { tailwind } from "@lib/pure/tailwind";
import type { Ref } from "react";
import { View } from "react-native";
import PageSheet, { type PageSheetHandle } from "../../DesignSystem/PageSheet/PageSheet";
import { Text } from "../../DesignSystem/Text/Text";
import { ContactInfoForm, type ContactInfoFormProps } from "./ContactInfoForm";

type ContactInfoSheetProps = { ref?: Ref<PageSheetHandle>; formProps?: ContactInfoFormProps };

/**
 * Both the visible heading and the name that screen readers get for the sheet.
 */
const TITLE = "Order Contact Information";

/** Stays open after a submit: its owner closes it. */
export function ContactInfoSheet({ ref, formProps }: ContactInfoSheetProps) {
  const paddingBottom = useScrollViewBottomPadding(290);
  return (
    <PageSheet
      ref={ref}
      closeOnOverlayTap={false}
      scrollViewProps={{
        showsVerticalScrollIndicator: false,
        contentContainerStyle: [tailwind`grow px-[10px]`, { paddingBottom }],
      }}
      aria-label={TITLE}
    >
      <View style={tailwind`my-5 gap-1`}>
        <Text role="heading" fontWeight="semibold" className="text-center text-base">
          {TITLE}
        </Text>
        <Text className="text-center text-xs">
          We'll use email to send your order confirmation and your phone number for important order
          information
        </Text>
      </View>
      <ContactInfoForm {...formProps} />
    </PageSheet>
  );
}
