/*
 * Renders the payment forms, the payment details, the payment step and the PayPal authorization
 * sheet into a DOM, and checks what the shopper reads and what the owner receives. The helpers
 * find fields by label and buttons by name, and wrap typing and pressing in an async act so that
 * pending updates settle before the next check. WebView is replaced by a mock that records its
 * props, and through these the last test plays the part of the page.
 */
import { PhoneScreen } from "../../../../scripts/jest/PhoneScreen";
import "@locales/i18n";
import { settings } from "@config/settings";
import type { WebViewProps } from "@platform/WebView.types";
import { NavigationContainer } from "@react-navigation/native";
import { act, fireEvent, render, screen, waitFor } from "@testing-library/react";
import { createRef } from "react";
import type { PageSheetHandle } from "../../DesignSystem/PageSheet/PageSheet";
import { AuthorizePaypalSheet, PAYPAL_RETURN_URL } from "./AuthorizePaypalSheet";
import { DebitCreditCardForm } from "./DebitCreditCardForm";
import { GiftCardForm } from "./GiftCardForm";
import { PaymentDetails } from "./PaymentDetails";
import { PaymentMethodSection } from "./PaymentMethodSection";
import { PaypalForm } from "./PaypalForm";
import { SecurityCodeForm } from "./SecurityCodeForm";

/**
 * The mock prefix has to stay: jest.mock is hoisted above these lines, and its factory may refer
 * to variables of the file only if their names begin that way. Both are read when WebView renders,
 * by which time they are assigned.
 */
const mockPage = jest.fn();
const mockRun = jest.fn();
jest.mock("@platform/WebView", () => {
  // React is fetched inside the factory because the hoisted call can't rely on the file's imports.
  const { useImperativeHandle } = jest.requireActual("react");
  return {
    WebView: (props: WebViewProps) => {
      // Gives the sheet a handle like the real one; a script it injects lands in mockRun, where a
      // test can read and run it.
      useImperativeHandle(props.ref, () => ({ injectJavaScript: mockRun }));
      mockPage(props);
      return null;
    },
  };
});

const field = (label: string) => screen.getByLabelText<HTMLInputElement>(label);
/**
 * Replaces the whole text of the field and doesn't append, so each call passes the full value that
 * the field should hold.
 */
const type = (label: string, value: string) =>
  act(async () => fireEvent.change(field(label), { target: { value } }));
const press = (name: string) => act(async () => fireEvent.click(screen.getByRole("button", { name })));
/**
 * getByRole throws unless exactly one button is on the screen, so this suits only forms with a
 * single button.
 */
const isDisabled = () => screen.getByRole("button").getAttribute("aria-disabled") === "true";

// Each row holds a form, a field's label, the text typed and the message expected; undefined means
// that no alert may appear.
test.each([
  [DebitCreditCardForm, "Card Holder Name", "", "Card Holder Name is required"],
  [DebitCreditCardForm, "Card Number", "", "Card Number requires a minimum of 14 digits"],
  [DebitCreditCardForm, "Card Number", "4111-1111-1111", "Card Number requires digits to be entered"],
  [DebitCreditCardForm, "Card Number", "41111111111111", undefined],
  [DebitCreditCardForm, "CVV", "", "CVV requires a minimum of 3 digits"],
  [DebitCreditCardForm, "CVV", "1234", undefined],
  [DebitCreditCardForm, "Expiration", "", "Expiration is required"],
  [DebitCreditCardForm, "Expiration", "12/27", "Expiration must be at least 7 characters"],
  [DebitCreditCardForm, "Expiration", "13/2027", "Expiration should be of format MM/YYYY"],
  [GiftCardForm, "Gift Card Numbers", "", "Gift Card Code is required"],
  [GiftCardForm, "PIN", "", "PIN number is required"],
  [PaypalForm, "Email", "", "PayPal Email is required"],
  [PaypalForm, "Email", "ana@", "Email must be a valid email"],
  [SecurityCodeForm, "CVV number", "", "CVV requires 3 digits to be entered"],
])("%p: %s %p", async (Form, label, value, message) => {
  render(<Form onSubmit={jest.fn()} />);
  await type(label, value);
  // Needed for the rows with "": typing an empty text into an empty field is no change to React,
  // so leaving the field is what brings up the message.
  await act(async () => fireEvent.blur(field(label)));
  // queryByRole throws if there are several alerts, so this also proves that the untouched fields
  // don't complain yet.
  expect(screen.queryByRole("alert")?.textContent).toBe(message);
});

test("the slash of an expiration comes by itself, and can be erased; the card has its month and year", async () => {
  const onSubmit = jest.fn();
  render(<DebitCreditCardForm onSubmit={onSubmit} />);
  const shown: string[] = [];
  // The slash comes only when the text grows to two digits: "1" then "12" shows "12/". The next
  // "12" is the slash being erased, so it stays "12", and so does the "12" that follows "125".
  // After going back to "1", "12" gets its slash again.
  for (const text of ["1", "12", "12", "125", "12", "1", "12", "12/2", "12/2031"]) {
    await type("Expiration", text);
    shown.push(field("Expiration").value);
  }
  expect(shown).toEqual(["1", "12/", "12", "125", "12", "1", "12/", "12/2", "12/2031"]);

  await type("Card Holder Name", "Ana Luna");
  await type("Card Number", "4111111111111111");
  // The CVV is still empty here, and that alone keeps the button disabled.
  expect(isDisabled()).toBe(true);
  await type("CVV", "123");
  await press("SAVE CREDIT CARD");
  const card = { cardHolderName: "Ana Luna", cardNumber: "4111111111111111", cvv: "123" };
  // The expiration is handed over as typed and also split into numbers: "12/2031" gives 12 and
  // 2031. Comparing the whole list of calls proves that there was just one.
  expect(onSubmit.mock.calls).toEqual([[{ ...card, expiration: "12/2031", expMonth: 12, expYear: 2031 }]]);
});

test("a card that is given shows its expiration and waits for a change", () => {
  const card = { cardHolderName: "Ana Luna", cardNumber: "4111111111111111", cvv: "123" };
  render(<DebitCreditCardForm values={{ ...card, expMonth: "03", expYear: 2031 }} />);
  // The month comes as the text "03" and the year as a number; the leading zero must survive the
  // joining.
  expect(field("Expiration").value).toBe("03/2031");
  expect(isDisabled()).toBe(true);
});

test("a press tells what the PayPal form lacks; a good address is handed over once", async () => {
  const onSubmit = jest.fn();
  render(<PaypalForm onSubmit={onSubmit} />);
  await press("Connect Paypal");
  expect(screen.getByRole("alert").textContent).toBe("PayPal Email is required");
  await type("Email", "ana@marvosa.test");
  await press("Connect Paypal");
  // One call in all, so the first press, with the field empty, never reached onSubmit.
  expect(onSubmit.mock.calls).toEqual([[{ paypalEmail: "ana@marvosa.test" }]]);
});

const visa = { cardType: "Visa", numberLastDigits: "1111" };

// textContent joins the two lines of text without a break, which is why "1111" and "Exp." touch. A
// gift certificate without an amount and a missing payment give no text.
test.each([
  [
    { paymentMethodId: "CREDIT_CARD", paymentCard: { ...visa, expirationMonth: 2, expirationYear: 2031 } },
    "Visa - 1111Exp. Feb 2031",
  ],
  [{ paymentMethodId: "CREDIT_CARD", paymentCard: visa }, "Visa - 1111"],
  [{ paymentMethodId: "CREDIT_CARD", paymentCard: { cardType: "Visa" } }, "Visa"],
  [
    { paymentMethodId: "GIFT_CERTIFICATE", amount: 25, maskedGiftCertificateCode: "***0500" },
    "$25 has been redeemed from gift certificate ***0500",
  ],
  [{ paymentMethodId: "GIFT_CERTIFICATE" }, ""],
  [{ paymentMethodId: "PayPal" }, "Paypal"],
  [undefined, ""],
])("the details of %p", (payment, text) => {
  const { container } = render(<PaymentDetails payment={payment} />);
  expect(container.textContent).toBe(text);
});

test("a chosen payment gives way to the list until another one is handed in", async () => {
  const section = (selectedMethod?: object) => (
    <NavigationContainer>
      <PaymentMethodSection methods={[{ id: "paypal", title: "Account" }]} selectedMethod={selectedMethod} />
    </NavigationContainer>
  );
  const buttons = () => screen.getAllByRole("button").map(({ textContent }) => textContent);
  const payment = { paymentMethodId: "PayPal" };
  // An empty record counts as nothing chosen, so the list comes first.
  const { rerender } = render(section({}));
  expect(buttons()).toEqual(["Account"]);
  rerender(section(payment));
  expect(buttons()).toEqual(["Edit", "CONTINUE"]);
  await press("Edit");
  // The same object as before "Edit" isn't taken for a new choice, so the list stays. The copy
  // handed in below has equal contents but another identity, and that brings the payment back.
  rerender(section(payment));
  expect(buttons()).toEqual(["Account"]);
  rerender(section({ ...payment }));
  expect(buttons()).toEqual(["Edit", "CONTINUE"]);
});

test("PayPal's page gets the payer's address as mere text, and tells when the payer is back", async () => {
  const sheet = createRef<PageSheetHandle>();
  const onCloseSheet = jest.fn();
  // Contains two double quotes and one backslash, characters that would break the injected script
  // if they were put into it without escaping.
  const email = `"ana\\"@marvosa.test`;
  render(
    <PhoneScreen>
      <AuthorizePaypalSheet
        ref={sheet}
        authorizePaypalUrl="https://pay.test"
        onCloseSheet={onCloseSheet}
        email={email}
      />
      <input id="email" />
    </PhoneScreen>,
  );
  act(() => sheet.current?.open());
  // The page's props can be read only after the opened sheet has rendered the WebView.
  await waitFor(() => expect(mockPage).toHaveBeenCalled());
  const page: Required<WebViewProps> = mockPage.mock.lastCall?.[0];

  // Loading the page makes the sheet inject its script. The eval below runs that script against
  // the plain input with the id "email" that was rendered beside the sheet.
  page.onLoad({} as never);
  // biome-ignore lint/security/noGlobalEval: the page runs it the same way
  window.eval(mockRun.mock.lastCall?.[0]);
  expect(document.querySelector<HTMLInputElement>("#email")?.value).toBe(email);

  // A step within the payment pages must not close anything. The return address and the cancel
  // address each do, which takes the count to 1 and then 2, and the token added to both shows that
  // they needn't match to the last character.
  page.onNavigationStateChange({ url: "https://pay.test/login" } as never);
  expect(onCloseSheet).not.toHaveBeenCalled();
  page.onNavigationStateChange({ url: `${PAYPAL_RETURN_URL}?token=1` } as never);
  expect(onCloseSheet).toHaveBeenCalledTimes(1);
  page.onNavigationStateChange({ url: `${settings.paypalCancelUrl}&token=1` } as never);
  expect(onCloseSheet).toHaveBeenCalledTimes(2);
});
