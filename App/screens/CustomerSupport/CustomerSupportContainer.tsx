/*
 * Puts the call button above the enquiry form in one scroll view made for use with the keyboard,
 * and reports the screen to analytics. The two parts share no state, and each gets its phone
 * number by itself.
 */
import KeyboardAwareScrollView from "@components/DesignSystem/KeyboardAwareScrollView/KeyboardAwareScrollView";
import ScreenView from "@components/DesignSystem/ScreenView/ScreenView";
import { useLogScreenAnalytics } from "@hooks/useLogScreenAnalytics";
import { tailwind } from "@lib/pure/tailwind";
import { EnquiryForm } from "./EnquiryForm";
import { SupportCall } from "./SupportCall";

/** The shop's people: to call, or to write to. */
export function CustomerSupportContainer() {
  useLogScreenAnalytics("Message Center");

  return (
    <ScreenView containerClassName="bg-white">
      <KeyboardAwareScrollView contentContainerStyle={tailwind`column gap-10 px-4 py-8`}>
        <SupportCall />
        <EnquiryForm />
      </KeyboardAwareScrollView>
    </ScreenView>
  );
}
