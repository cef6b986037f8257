/*
 * Asks for a voucher code in a sheet and hands it to the owner once it passes validation. The
 * owner opens the sheet through the ref; Formik holds the text and sends both the return key and
 * the button through the same submit. Formik stands around the sheet rather than inside it, so the
 * sheet's closing does not take the form's state along.
 */
import { tailwind } from "@lib/pure/tailwind";
import { validateWith } from "@lib/pure/validateWith";
import { Formik } from "formik";
import type { Ref } from "react";
import { Keyboard, View } from "react-native";
import { object, string } from "yup";
import { Button } from "../DesignSystem/Legacy/Button";
import { LegacyInput } from "../DesignSystem/Legacy/LegacyInput";
import PageSheet, { type PageSheetHandle } from "../DesignSystem/PageSheet/PageSheet";
import { Text } from "../DesignSystem/Text/Text";

type NewVoucher = { code: string };

/**
 * The ref goes straight to the PageSheet, so the owner controls the sheet and not the form.
 */
type NewVoucherSheetProps = { ref?: Ref<PageSheetHandle>; onSubmit?: (voucher: NewVoucher) => void };

/**
 * Used as the visible heading and as the sheet's accessible name, which keeps the two alike.
 */
const TITLE = "Add Code";
const noCode: NewVoucher = { code: "" };
/**
 * Built once for the module. An empty code counts as missing for required(), so it yields the
 * error text and onSubmit is not reached.
 */
const validate = validateWith(object({ code: string().required("Voucher code is required") }));

/** Where a code from elsewhere is typed in. What was typed is still there after the sheet was closed. */
export const NewVoucherSheet = ({ ref, onSubmit }: NewVoucherSheetProps) => (
  <Formik
    initialValues={noCode}
    validate={validate}
    onSubmit={(voucher) => {
      onSubmit?.(voucher);
      // The return key alone leaves the keyboard up because of submitBehavior, so a refused code
      // can be corrected at once; the keyboard goes after an accepted one.
      Keyboard.dismiss();
    }}
  >
    {(formProps) => (
      <PageSheet
        ref={ref}
        rounded={false}
        adjustToContentHeight
        aria-label={TITLE}
        HeaderComponent={
          <Text role="heading" fontWeight="medium" className="pb-2 pt-6 text-center text-base">
            {TITLE}
          </Text>
        }
        scrollViewProps={{ showsVerticalScrollIndicator: false }}
      >
        <View style={tailwind`px-4 pb-8 pt-2`}>
          <LegacyInput
            formProps={formProps}
            name="code"
            label="Enter promo code"
            autoCapitalize="words"
            autoCorrect={false}
            returnKeyType="next"
            submitBehavior="submit"
            onSubmitEditing={formProps.submitForm}
          />
          <Button title="SUBMIT" onPress={formProps.submitForm} />
        </View>
      </PageSheet>
    )}
  </Formik>
);
