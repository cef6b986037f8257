/*
 * Mounts each payment form inside a safe area and checks it from outside, through its labels, the
 * text typed in and the alert shown. Each row of the table takes one field through the same path:
 * fill in, blur, then wait for the message. The last test looks at what the phone field itself
 * makes of a number with a prefix.
 */
import { fireEvent, render, screen, waitFor } from "@testing-library/react";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { CardForm } from "./CardForm";
import { PaypalForm } from "./PaypalForm";

test.each([
  [CardForm, "Card Holder Name", "", "Name of card is required"],
  [CardForm, "Card Number", "", "Card number requires digits to be entered"],
  [CardForm, "Card Number", "4111-1111-1111", "Card number requires digits to be entered"],
  [CardForm, "Card Number", "4111111111111", "Card number requires at least 14 digits to be entered"],
  [CardForm, "Card Number", "41111111111111", undefined],
  [PaypalForm, "PayPal Email", "", "PayPal Email is required"],
  [PaypalForm, "PayPal Email", "ana@", "Email must be a valid email"],
  [PaypalForm, "PayPal Phone", "55 1234567", "PayPal Phone Number requires digits to be entered"],
])("%p: %s %p", async (Form, label, value, message) => {
  render(<Form onSubmit={jest.fn()} />, { wrapper: SafeAreaProvider });
  const field = screen.getByLabelText(label);
  fireEvent.change(field, { target: { value } });
  fireEvent.blur(field);
  // Without an alert, queryByRole gives null and the chain turns it into undefined, which the row
  // with 14 digits expects. More than one alert makes queryByRole throw, so a row also fails when
  // another field complains.
  await waitFor(() => expect(screen.queryByRole("alert")?.textContent).toBe(message));
});

test("a PayPal phone keeps its ten digits when its country's code comes along", async () => {
  render(<PaypalForm onSubmit={jest.fn()} />, { wrapper: SafeAreaProvider });
  const field = screen.getByLabelText<HTMLInputElement>("PayPal Phone");
  fireEvent.change(field, { target: { value: "+52 55 1234 5678" } });
  await waitFor(() => expect(field.value).toBe("5512345678"));
});
