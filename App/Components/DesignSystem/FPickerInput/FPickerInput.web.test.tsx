/*
 * Checks in the browser how the select field and a Formik form work together: when the error
 * appears, when it goes, and what is submitted.
 */
import { fireEvent, render, screen, waitFor } from "@testing-library/react";
import { Formik } from "formik";
import { Text } from "react-native";
import { object, string } from "yup";
import { FPickerInput } from "./FPickerInput";

const months = ["01", "02"].map((month) => ({ label: month, value: month }));
const schema = object({ month: string().required("Elige un mes") });

test("the field tells what is wrong once it was left, and the form gets the choice", async () => {
  const onSubmit = jest.fn();
  render(
    <Formik initialValues={{ month: "" }} validationSchema={schema} onSubmit={({ month }) => onSubmit(month)}>
      {(formProps) => (
        <>
          <FPickerInput inputKey="month" formProps={formProps} title="Mes" data={months} />
          <Text onPress={formProps.submitForm}>Guardar</Text>
        </>
      )}
    </Formik>,
  );
  const field = screen.getByRole("combobox", { name: "Mes" });

  fireEvent.focus(field);
  // The empty month breaks the schema, but focus alone doesn't mark the field as touched.
  expect(screen.queryByRole("alert")).toBeNull();
  fireEvent.blur(field);
  // Formik validates asynchronously, so the message has to be waited for.
  expect((await screen.findByRole("alert")).textContent).toBe("Elige un mes");

  fireEvent.change(field, { target: { value: "02" } });
  // The field stays touched; the message goes because "02" satisfies the schema, with no second
  // blur.
  await waitFor(() => expect(screen.queryByRole("alert")).toBeNull());
  fireEvent.click(screen.getByText("Guardar"));
  await waitFor(() => expect(onSubmit).toHaveBeenCalledWith("02"));
});
