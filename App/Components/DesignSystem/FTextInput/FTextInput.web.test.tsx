/*
 * Checks in the browser how text fields and checkboxes report to a Formik form. Two things are at
 * stake: when an error becomes visible, which depends on the field being touched, and how the text
 * shown may differ from the value the form holds.
 */
import { fireEvent, render, screen, waitFor } from "@testing-library/react";
import { Formik } from "formik";
import { boolean, object, string } from "yup";
import { FCheckbox } from "../FCheckbox/FCheckbox";
import { FTextInput } from "./FTextInput";

const schema = object({
  email: string().email("Correo no válido"),
  terms: boolean().oneOf([true], "Acepta los términos"),
});

/**
 * Starts with an invalid email and validates on mount, so an error exists before anyone touches
 * the field. The tests can thus tell a hidden error from a missing one.
 */
function Form() {
  return (
    <Formik
      initialValues={{ email: "ana", terms: true }}
      validationSchema={schema}
      validateOnMount
      onSubmit={() => {}}
    >
      {(formProps) => (
        <>
          <FTextInput inputKey="email" formProps={formProps} label="Correo" />
          <FCheckbox inputKey="terms" formProps={formProps} label="Acepto" />
        </>
      )}
    </Formik>
  );
}

test("a text field tells what is wrong once it was left, and takes it back when mended", async () => {
  render(<Form />);
  const input = screen.getByRole<HTMLInputElement>("textbox", { name: "Correo" });
  fireEvent.focus(input);
  fireEvent.change(input, { target: { value: "ana@" } });
  // Validation is asynchronous: without this pause the next check would pass even if a message
  // were about to appear.
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(screen.queryByText("Correo no válido")).toBeNull();

  fireEvent.blur(input);
  await screen.findByText("Correo no válido");
  // Already touched, the field needs no further blur for the message to go.
  fireEvent.change(input, { target: { value: "ana@example.com" } });
  await waitFor(() => expect(screen.queryByText("Correo no válido")).toBeNull());
  expect(input.value).toBe("ana@example.com");
});

test("a text field that the system fills in tells at once what is wrong", async () => {
  render(<Form />);
  // No focus comes before this change, which sets it apart from typing.
  fireEvent.change(screen.getByRole("textbox", { name: "Correo" }), { target: { value: "ana@" } });
  await screen.findByText("Correo no válido");
});

test("a form's texts have no blanks around them, though no field was left; a password keeps its own", async () => {
  const onSubmit = jest.fn();
  render(
    <Formik
      initialValues={{ name: "", password: "" }}
      onSubmit={({ name, password }) => onSubmit(name, password)}
    >
      {(formProps) => (
        <>
          <FTextInput inputKey="name" formProps={formProps} label="Nombre" />
          <FTextInput
            inputKey="password"
            formProps={formProps}
            label="Contraseña"
            inputProps={{ secureTextEntry: false }}
          />
          <button type="button" onClick={formProps.submitForm} />
        </>
      )}
    </Formik>,
  );
  const name = screen.getByRole<HTMLInputElement>("textbox", { name: "Nombre" });
  // The field must show the text as typed while the form gets it trimmed: " Ana " stays in view,
  // "Ana" is submitted. Each call also expects the password, so that has to be filled in first.
  const type = async (text: string, submitted: string) => {
    fireEvent.change(name, { target: { value: text } });
    expect(name.value).toBe(text);
    fireEvent.click(screen.getByRole("button"));
    await waitFor(() => expect(onSubmit).toHaveBeenLastCalledWith(submitted, " a b "));
  };
  // `secureTextEntry` is false here, as when a password is shown; being set at all is what keeps
  // the blanks.
  fireEvent.change(screen.getByLabelText("Contraseña"), { target: { value: " a b " } });
  await type(" Ana ", "Ana");
  fireEvent.focus(name);
  await type("Ana María ", "Ana María");
  fireEvent.blur(name);
  // Leaving the field drops the typed text, so the form's trimmed value shows.
  expect(name.value).toBe("Ana María");
  await type("  ", "");
});

test("a checkbox tells what is wrong from its first change on", async () => {
  render(<Form />);
  const checkbox = screen.getByRole("checkbox", { name: "Acepto" });
  // `terms` starts out true, so this click unticks it. The change itself marks the field as
  // touched; no blur is needed.
  fireEvent.click(checkbox);
  await screen.findByText("Acepta los términos");
  fireEvent.click(checkbox);
  await waitFor(() => expect(screen.queryByText("Acepta los términos")).toBeNull());
});
