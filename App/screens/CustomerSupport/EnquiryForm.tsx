/*
 * Collects an enquiry, checks it, and hands it as one text, with the hotline's number, to
 * `getCallByPhoneNumber`. The keys of `fields` drive the form: they set the order of the inputs,
 * and `useFieldOrder` gets the same order to supply each input's ref and return key. Formik holds
 * the values and runs `validate` before `send`, so `send` sees only enquiries that passed.
 */
import { Button } from "@components/DesignSystem/Legacy/Button";
import { LegacyInput, type LegacyInputProps } from "@components/DesignSystem/Legacy/LegacyInput";
import { Text } from "@components/DesignSystem/Text/Text";
import { useFieldOrder } from "@hooks/useFieldOrder";
import { useOneAtATime } from "@hooks/useOneAtATime";
import { getCallByPhoneNumber } from "@lib/links/phone";
import { regexp } from "@lib/pure/regexp";
import { validateWith } from "@lib/pure/validateWith";
import { Formik } from "formik";
import { useTranslation } from "react-i18next";
import { Keyboard, View } from "react-native";
import { object, string } from "yup";

type Enquiry = { name: string; email: string; subject: string; message: string };

const TITLE = "Message Us";
/**
 * On submit Formik marks as touched the fields it has values for, so each field needs an entry
 * here, even an empty one.
 */
const emptyEnquiry: Enquiry = { name: "", email: "", subject: "", message: "" };

/**
 * An empty email fails only as required: `excludeEmptyString` keeps the pattern from adding a
 * second complaint.
 */
const validate = validateWith(
  object({
    name: string().required("Name is required"),
    email: string()
      .required("Email is required")
      .matches(regexp.emailRegExp, { message: "Email should be valid", excludeEmptyString: true }),
    subject: string().required("Subject is required"),
    message: string().required("Message is required"),
  }),
);

type Field = Pick<LegacyInputProps, "label" | "autoCapitalize" | "keyboardType" | "autoComplete">;
/**
 * `satisfies` asks for an entry for each key of `Enquiry`, so a field added to the type but not
 * here doesn't compile.
 */
const fields = {
  name: { label: "Name", autoCapitalize: "words", autoComplete: "name" },
  email: { label: "Email", autoCapitalize: "none", keyboardType: "email-address", autoComplete: "email" },
  subject: { label: "Subject", autoCapitalize: "words" },
  message: { label: "Message", autoCapitalize: "sentences" },
} satisfies Record<keyof Enquiry, Field>;
/**
 * Names come out in the order they are written above, so moving an entry moves its input.
 * `Object.keys` is typed as plain strings, hence the cast.
 */
const order = Object.keys(fields) as (keyof Enquiry)[];

/** The shop's people answer on the hotline's chat: there the enquiry goes, ready to be sent. */
export function EnquiryForm() {
  const { t } = useTranslation();
  const send = useOneAtATime(({ name, email, subject, message }: Enquiry) => {
    Keyboard.dismiss();
    // Blank lines part the subject, the message and the sender; the name and the email stand on
    // adjoining lines at the end.
    return getCallByPhoneNumber(t("hotlinePhoneNumber"), `${subject}\n\n${message}\n\n${name}\n${email}`);
  });

  const field = useFieldOrder(order);

  return (
    <Formik initialValues={emptyEnquiry} validate={validate} onSubmit={send}>
      {(formProps) => (
        <View role="form" aria-label={TITLE}>
          <Text role="heading" fontWeight="medium" className="mb-4 text-lg">
            {TITLE}
          </Text>
          <Text className="mb-6 text-gray15">
            Simply complete the form and click 'SUBMIT' to send an enquiry:
          </Text>
          {order.map((name) => {
            const { inputRef, onSubmitEditing, inputProps } = field(name);
            return (
              <LegacyInput
                key={name}
                ref={inputRef}
                formProps={formProps}
                name={name}
                required
                {...fields[name]}
                returnKeyType={inputProps.returnKeyType}
                submitBehavior={inputProps.submitBehavior}
                onSubmitEditing={onSubmitEditing}
              />
            );
          })}
          <Button title="SUBMIT" onPress={formProps.submitForm} buttonStyle={{ minHeight: 44 }} />
        </View>
      )}
    </Formik>
  );
}
