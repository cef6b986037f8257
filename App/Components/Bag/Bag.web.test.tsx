/*
 * Checks four pieces of the bag by what they put into the DOM: the discount in the summary, the
 * wording for a coupon's status, the look of a service row and the life of the code field. Most
 * are rendered from props alone; the service row reads its content from the sandbox and so needs
 * the app's providers.
 */
import "../../../scripts/jest/spanish";
import type { CouponStatusCode } from "@domain/bag/coupons";
import { queryClient } from "@domain/queryClient";
import { fireEvent, render, screen } from "@testing-library/react";
import { AppProviders } from "../../../scripts/jest/AppProviders";
import { PhoneScreen } from "../../../scripts/jest/PhoneScreen";
import { openSandbox } from "../../../scripts/jest/sandbox";
import { Text } from "../DesignSystem/Text/Text";
import { CustomerServiceContent } from "./CustomerServiceContent";
import { OrderSummary } from "./OrderSummary";
import { PromoCodeItem } from "./PromoCodeItem";
import { PromoCodeSheet } from "./PromoCodeSheet";

// Without a discount of its own, the summary shows the gap between subtotal plus shipping and the
// estimated total: 980 + 99 against 979 gives 100. The size counts and not the sign, as 100
// against 130 shows. A given discount of 5 beats the computed 2240, and no gap or no subtotal
// means no row.
test.each([
  [{ subTotal: 22400, estimatedTotal: 20160 }, "-$2,240.00"],
  [{ subTotal: 22400, estimatedTotal: 22400 }, undefined],
  [{ subTotal: 100, estimatedTotal: 130 }, "-$30.00"],
  [{ subTotal: 22400, estimatedTotal: 20160, discount: 5 }, "-$5.00"],
  [{ subTotal: 980.1, shipping: 99.2, estimatedTotal: 1079.3 }, undefined],
  [{ subTotal: 980, shipping: 99, estimatedTotal: 979 }, "-$100.00"],
  [{ estimatedTotal: 2554 }, undefined],
  [{}, undefined],
])("the discount of %p is %p", (amounts, expected) => {
  render(<OrderSummary {...amounts} />);
  // A missing row is null, which `?.` turns into the undefined of the table.
  expect(screen.queryByTestId("bag.summary.discount")?.textContent).toBe(expected);
});

// Statuses other than "applied" share one text here, which names the code.
test.each<[CouponStatusCode, string]>([
  ["applied", "Código promocional aplicado"],
  ["no_applicable_promotion", "VERANO añadido, pero no aplicado"],
  ["coupon_disabled", "VERANO añadido, pero no aplicado"],
  ["customer_redemption_limit_exceeded", "VERANO añadido, pero no aplicado"],
])("a coupon that is %p says: %s", (statusCode, text) => {
  render(<PromoCodeItem coupon={{ couponItemId: "1", code: "VERANO", statusCode }} />);
  screen.getByText(text);
});

// No type is written like "primary", and "note", which has no look of its own, like plain text.
test.each([
  [undefined, "text-xs text-gray15"],
  ["secondary", "text-xs"],
  ["note", ""],
])("a promise of the shop of the type %p is written like %p", async (type, className) => {
  const customerServiceContent = { items: [{ type, text: "Envío gratis" }] };
  // The content must be in place before the render, and the cache emptied, or a case could be
  // served the rows of the one before.
  openSandbox().world.screens.set("ShoppingCart", { customerServiceContent });
  queryClient.clear();
  render(<CustomerServiceContent />, { wrapper: AppProviders });
  render(<Text className={["shrink", className]}>like this</Text>);
  const row = await screen.findByText("Envío gratis");
  const sample = screen.getByText("like this");
  // The sample goes through the same Text component, so the test needs no knowledge of how classes
  // become styles.
  expect([row.className, row.style.cssText]).toEqual([sample.className, sample.style.cssText]);
});

test("a code is passed on as it was typed, and leaves the field once it is accepted", () => {
  const onApplyPress = jest.fn();
  const sheet = (codes: string[]) => (
    <PromoCodeSheet
      onApplyPress={onApplyPress}
      coupons={codes.map((code) => ({ code, couponItemId: code, statusCode: "applied" }))}
    />
  );
  const { rerender } = render(sheet([]), { wrapper: PhoneScreen });
  const field = () => screen.getByTestId<HTMLInputElement>("bag-promo-code-sheet-input");
  fireEvent.change(field(), { target: { value: " verano" } });
  fireEvent.click(screen.getByText("Aplicar"));
  expect(onApplyPress).toHaveBeenCalledWith(" verano");

  // A new but still empty list of coupons must not wipe what is being typed.
  rerender(sheet([]));
  expect(field().value).toBe(" verano");
  // The accepted code differs from the typed " verano" in case and in the leading space, and the
  // field is emptied all the same. It is read after the coupon has gone again.
  rerender(sheet(["VERANO"]));
  rerender(sheet([]));
  expect(field().value).toBe("");
});
