/*
 * Takes the section through the checkout as its owner would, with one test that draws it again
 * with new props after each step. The steps build on each other: what was pressed before decides
 * which view the next props lead to. The queries that get an element throw when it is missing, so
 * they stand as checks of their own.
 */
import "@locales/i18n";
import { queryClient } from "@domain/queryClient";
import { AsyncStorageKeys, setAsyncStorageItem } from "@storage";
import { QueryClientProvider } from "@tanstack/react-query";
import { act, fireEvent, render, screen } from "@testing-library/react";
import type { ComponentProps } from "react";
import { DeliveryAddressSection } from "./DeliveryAddressSection";

const section = (props: ComponentProps<typeof DeliveryAddressSection>) => (
  <QueryClientProvider client={queryClient}>
    <DeliveryAddressSection {...props} />
  </QueryClientProvider>
);
const button = (name: string | RegExp) => screen.getByRole<HTMLButtonElement>("button", { name });
const press = (name: string | RegExp) => act(async () => fireEvent.click(button(name)));
const headings = () => screen.getAllByRole("heading").map(({ textContent }) => textContent);

const person = { firstName: "Ana", lastName: "Sample", phone: "7225550123" };
const place = { city: "Toluca", stateCode: "MEX", postalCode: "50000", countryCode: "MX" };
const customerAddresses = [
  { id: "home", ...person, ...place, addressLine1: "Calle 7", billingAddress: true },
];
/**
 * What the pick of `home` has to give: `addressLine1` has become `address1`, and the `id` is gone.
 * `toEqual` takes undefined members as missing, so `email` and `address2` needn't be listed.
 */
const address = { ...person, ...place, address1: "Calle 7", billingAddressSame: true };

test("a saved address is picked, shown and changed", async () => {
  setAsyncStorageItem(AsyncStorageKeys.isGuest, true);
  const onDeliveryAddress = jest.fn();
  const { rerender } = render(section({ customerAddresses, onDeliveryAddress }));
  expect(button("SELECT ADDRESS").disabled).toBe(true);
  // The name is the row's texts run together. The pattern has no end mark because the note on the
  // billing address follows.
  await press(/^Ana Sample\+52 7225550123Calle 7 Toluca, MEX 50000, MX/);
  expect(onDeliveryAddress.mock.calls).toEqual([[address]]);
  expect(button("SELECT ADDRESS").disabled).toBe(false);

  const props = { customerAddresses, deliveryAddress: address };
  rerender(section({ ...props, billingAddressIsSame: true }));
  expect(button("CONTINUE").disabled).toBe(true);
  button("Add Billing Address");

  rerender(section({ ...props, billingAddressIsSame: true, billingAddress: { ...address } }));
  expect(headings()).toEqual(["Delivery Address", "Billing Address"]);
  screen.getByText("Billing address the same as delivery address");
  expect(button("CONTINUE").disabled).toBe(false);

  await press("Edit Billing Address");
  // An equal record is no change, and neither is another billing address.
  rerender(section({ ...props, deliveryAddress: { ...address }, billingAddress: { ...address, city: "X" } }));
  expect(headings()).toEqual(["Billing Address"]);
  // Changed content closes the billing form. No country has this name, so the phone stands without
  // a dialling code.
  rerender(section({ ...props, deliveryAddress: { ...address, countryCode: "Atlantis" } }));
  screen.getByText("7225550123");

  await press("Edit Delivery Address");
  expect(headings()).toEqual(["Delivery Address"]);
  // "Add new address" wasn't pressed yet, so without an address the list is back.
  rerender(section({ customerAddresses }));
  expect(headings()).toEqual(["Select Address"]);
  await press("Add new address");
  expect(headings()).toEqual(["Delivery Address"]);
});
