import { fireEvent, render, screen } from "@testing-library/react";
import { Formik } from "formik";
import { PhoneField } from "./PhoneField";

test.each(["5512345678", "+525512345678", "+52 1 55 1234 5678"])("%s becomes ten digits", (text) => {
  render(
    <Formik initialValues={{ phone: "" }} onSubmit={() => {}}>
      {(formProps) => <PhoneField inputKey="phone" formProps={formProps} label="Teléfono" />}
    </Formik>,
  );
  const input = screen.getByRole<HTMLInputElement>("textbox", { name: /Teléfono/ });
  fireEvent.change(input, { target: { value: text } });
  expect(input.value).toBe("55 1234 5678");
});
