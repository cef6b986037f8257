/*
 * Tests the checkout form's hook together with real inputs and the submit button, as a user would
 * meet them. The small `Form` joins the three, and its properties can be changed by drawing it
 * again. The first test fills both fields from outside in one go, the second follows the button
 * through changes of value and of the caller's properties.
 */
import { act, fireEvent, render, screen, waitFor } from "@testing-library/react";
import { object, string } from "yup";
import { LegacyInput } from "../../DesignSystem/Legacy/LegacyInput";
import { type ButtonSubmitProps, SubmitButton } from "./SubmitButton";
import { useCheckoutForm } from "./useCheckoutForm";

/**
 * The order matters for the ZIP: an empty text already fails the pattern, which comes before
 * `required`, so the message expected for an empty ZIP is the one about digits.
 */
const rules = object({
  city: string().required("City is required"),
  zip: string().matches(/^\d+$/, "ZIP requires digits").required("ZIP is required"),
});

type FormProps = {
  /**
   * Values that arrive from outside after the form is shown, handed to the inputs as `valueState`.
   * `start` differs from it in being the form's initial values, against which a change is
   * measured.
   */
  found?: { city: string; zip: string };
  start?: { city: string; zip: string };
  onSubmit?: (values: object) => void;
  buttonSubmitProps?: ButtonSubmitProps;
};

function Form({ found, start = { city: "", zip: "" }, onSubmit, buttonSubmitProps }: FormProps) {
  const form = useCheckoutForm({ initialValues: start, rules, onSubmit });
  return (
    <>
      <LegacyInput formProps={form} name="city" label="City" valueState={found?.city} />
      <LegacyInput formProps={form} name="zip" label="ZIP" valueState={found?.zip} />
      <SubmitButton form={form} title="SAVE" buttonSubmitProps={buttonSubmitProps} />
    </>
  );
}

const button = () => screen.getByRole<HTMLButtonElement>("button");
const messages = () => screen.queryAllByRole("alert").map(({ textContent }) => textContent);
/**
 * The asynchronous `act` lets the state updates that follow the change settle before the next
 * expectation.
 */
const type = (label: string, value: string) =>
  act(async () => fireEvent.change(screen.getByLabelText(label), { target: { value } }));

test("fields that are filled at once are all good at once", async () => {
  const onSubmit = jest.fn();
  const { rerender } = render(<Form onSubmit={onSubmit} />);
  expect(button().disabled).toBe(true);
  // Leaving both fields brings out their messages, so that the next step can prove that none of
  // them stays behind.
  for (const label of ["City", "ZIP"]) await act(async () => fireEvent.blur(screen.getByLabelText(label)));
  expect(messages()).toEqual(["City is required", "ZIP requires digits"]);

  // Both values come in the same draw. Errors checked against the former values would still be
  // listed here, and the button would stay closed.
  rerender(<Form onSubmit={onSubmit} found={{ city: "Reno", zip: "89501" }} />);
  expect(messages()).toEqual([]);
  fireEvent.click(button());
  await waitFor(() => expect(onSubmit.mock.calls).toEqual([[{ city: "Reno", zip: "89501" }]]));
});

test("the button waits for a change, and the caller can only close it", async () => {
  const start = { city: "Reno", zip: "89501" };
  // The caller's title replaces the button's own, but `disabled: false` does not open it: the
  // values are valid, yet none differs from the start.
  const { rerender } = render(<Form start={start} buttonSubmitProps={{ title: "GO", disabled: false }} />);
  expect(button().textContent).toBe("GO");
  expect(button().disabled).toBe(true);
  await type("City", "Elko");
  expect(button().disabled).toBe(false);
  rerender(<Form start={start} buttonSubmitProps={{ disabled: true }} />);
  expect(button().disabled).toBe(true);
  rerender(<Form start={start} />);
  // Typing the first value again makes the form equal to its start, so it closes once more
  // although the value is valid.
  await type("City", "Reno");
  expect(button().disabled).toBe(true);
});
