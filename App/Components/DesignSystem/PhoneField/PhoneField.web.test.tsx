/*
 * Puts the field in a real Formik form, fires a single input event with the text that an edit
 * would leave behind, and checks what the field shows once the form has the formatted value.
 */
import { fireEvent, render, screen } from "@testing-library/react";
import { Formik } from "formik";
import { PhoneField } from "./PhoneField";

// Deleting the first blank backwards takes the second 5 along: 512345678 is left and shown as "51
// 2345 678".
test.each([
  ["", "5512345678", "55 1234 5678", "insertText"],
  ["", "\u202A+52 1 55 1234 5678\u202C", "55 1234 5678", "insertFromPaste"],
  ["", "+34 612 345 678", "+34 612 345 678", "insertFromPaste"],
  // The blanks are the field's own: who deletes one means the digit before it.
  ["55 1234 5678", "551234 5678", "51 2345 678", "deleteContentBackward"],
  ["55 1234 5678", "55 12345678", "55 1235 678", "deleteContentBackward"],
  ["55 1234 5678", "551234 5678", "55 1234 5678", "deleteContentForward"],
])("%j, changed to %j, becomes %j", (phone, text, number, inputType) => {
  render(
    <Formik initialValues={{ phone }} onSubmit={() => {}}>
      {(formProps) => <PhoneField inputKey="phone" formProps={formProps} label="Teléfono" />}
    </Formik>,
  );
  const input = screen.getByRole<HTMLInputElement>("textbox", { name: /Teléfono/ });
  // `inputType` tells the two deletions apart: the same text "551234 5678" loses a digit backwards
  // but gets its blank back forwards.
  fireEvent.input(input, { target: { value: text }, inputType });
  expect(input.value).toBe(number);
});
