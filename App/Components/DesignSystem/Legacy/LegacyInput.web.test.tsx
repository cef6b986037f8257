/*
 * Puts the field into a real formik form with one required city, to see how typing, leaving and
 * values from outside work together. Formik validates asynchronously, so an error is waited for
 * rather than expected right after the event.
 */
import { fireEvent, render, screen, waitFor } from "@testing-library/react";
import { useFormik } from "formik";
import { object, string } from "yup";
import { LegacyInput, type LegacyInputProps } from "./LegacyInput";

const validationSchema = object({ city: string().required("Falta la ciudad") });

/**
 * The form's props, name, info and testID follow the spread, so a test can't replace them.
 */
function Form(props: Partial<LegacyInputProps>) {
  const formProps = useFormik({ initialValues: { city: "" }, validationSchema, onSubmit() {} });
  return <LegacyInput {...props} formProps={formProps} name="city" info="Donde vives" testID="city" />;
}

const field = () => screen.getByRole<HTMLInputElement>("textbox");

test("an error comes once the field was left, in place of the info, and goes with the next good value", async () => {
  const onChangeText = jest.fn();
  render(<Form onChangeText={onChangeText} />);
  fireEvent.focus(field());
  expect(screen.queryByText("Donde vives")).not.toBeNull();

  // Leaving marks the city as touched, which starts the validation and also lets its error be
  // shown.
  fireEvent.blur(field());
  await waitFor(() => expect(screen.getByTestId("city-error-message").textContent).toBe("Falta la ciudad"));
  expect(screen.queryByText("Donde vives")).toBeNull();

  fireEvent.change(field(), { target: { value: "Puebla" } });
  await waitFor(() => expect(screen.queryByTestId("city-error-message")).toBeNull());
  expect(screen.queryByText("Donde vives")).not.toBeNull();
  expect(field().value).toBe("Puebla");
  expect(onChangeText).toHaveBeenCalledWith("Puebla");
});

test("a value chosen elsewhere is taken over once, and can be typed over", async () => {
  const { rerender } = render(<Form valueState="Puebla" />);
  await waitFor(() => expect(field().value).toBe("Puebla"));

  fireEvent.change(field(), { target: { value: "Toluca" } });
  // The label forces a new render while valueState stays the same, so the effect doesn't run again
  // and the typed value remains.
  rerender(<Form valueState="Puebla" label="Ciudad" />);
  expect(field().value).toBe("Toluca");

  rerender(<Form valueState="" label="Ciudad" />);
  await waitFor(() => expect(field().value).toBe(""));
});

test("a value of the owner's is shown in place of the form's", () => {
  const onChangeText = jest.fn();
  const { rerender } = render(<Form value="12/" onChangeText={onChangeText} />);
  expect(field().value).toBe("12/");
  // Typing reaches the form even while value hides it, which is why 12/2 appears once the prop is
  // gone.
  fireEvent.change(field(), { target: { value: "12/2" } });
  expect(onChangeText).toHaveBeenCalledWith("12/2");
  rerender(<Form />);
  expect(field().value).toBe("12/2");
});
