/*
 * Checks what a shopper can see and do on a bag line, by rendering it in a phone-sized wrapper and
 * looking for the Spanish texts. The cases are built by varying one sample line and one sample
 * product. Most of them compare the list of texts found with the list expected, so an extra text
 * fails as surely as a missing one.
 */
import "../../../scripts/jest/spanish";
import type { BasketLine, BasketProduct } from "@domain/bag/Basket";
import { noop } from "@lib/pure/noop";
import { AsyncStorageKeys, setAsyncStorageItem } from "@storage";
import { act, fireEvent, render, screen } from "@testing-library/react";
import { PhoneScreen } from "../../../scripts/jest/PhoneScreen";
import { Item, type ItemProps } from "./Item";

/**
 * The later cases spread this line, and one test compares against this very object, so it must not
 * be copied there.
 */
const line: BasketLine = { itemId: "line", productId: "200", productName: "Vestido", quantity: 1 };
/**
 * Having no offer id makes this a gift that came by itself; the next one has an id and so can be
 * removed.
 */
const fixedGift = { ...line, bonusProductLineItem: true };
const chosenGift = { ...fixedGift, bonusDiscountLineItemId: "offer" };

type Stock = { type?: string; ats?: number; orderable?: boolean };
/**
 * List and sales price are the same, so any discount in a test comes from the line's own amount.
 * Stock and availability share one count.
 */
const product = ({ type = "instock", ats = 9, orderable = true }: Stock = {}, price = 100) =>
  ({
    __typename: "Product",
    brandName: "Siena",
    productType: { variant: true },
    prices: { list: { value: price }, sales: { value: price } },
    inventory: { ats, orderable },
    availability: { type, ats },
  }) as BasketProduct;

/**
 * The given props come last, so a test can override the defaults, even with undefined.
 */
const show = (props: Partial<ItemProps>) =>
  render(<Item bagItem={line} productDetails={product()} isFetchedProductDetails {...props} />, {
    wrapper: PhoneScreen,
  });

beforeEach(() => setAsyncStorageItem(AsyncStorageKeys.customerId, "customer"));

/** What a shopper can do or read on the line, out of these. */
const seen = (texts: (RegExp | string)[]) => texts.filter((text) => screen.queryByText(text));

test.each([
  ["a product", line, ["$100.00", "Eliminar", "Agregar a favoritos"]],
  ["a gift that comes by itself", fixedGift, ["Regalo con tu compra", "Gratis"]],
  ["a chosen gift", chosenGift, ["Regalo con tu compra", "Gratis", "Eliminar"]],
  ["a line that the shop can't be told of", { ...line, itemId: "" }, ["$100.00"]],
])("%s", (_, bagItem, expected) => {
  // The favourite handler has to be given, or the favourite words would be missing in every row.
  show({ bagItem, onFavoritePress: noop });
  expect(seen(["Regalo con tu compra", "$100.00", "Gratis", "Eliminar", "Agregar a favoritos"])).toEqual(
    expected,
  );
  const quantity = screen.getByTestId("bag-product-quantity-dropdown");
  // Only the plain product may change its quantity. An attribute that isn't set reads as null.
  expect(quantity.getAttribute("aria-disabled")).toBe(bagItem === line ? null : "true");
});

test("where nobody keeps favourites there is no heart", () => {
  show({});
  expect(seen(["Eliminar", "Agregar a favoritos"])).toEqual(["Eliminar"]);
});

// The count at the end includes the first removal, so 2 means that the gift needed one click and
// no confirmation.
test("a product leaves after a question, a chosen gift at once", () => {
  const onRemove = jest.fn();
  const { unmount } = show({ onRemove });
  fireEvent.click(screen.getByTestId("bag-product-remove-action"));
  expect(onRemove).not.toHaveBeenCalled();
  fireEvent.click(screen.getByTestId("confirm-button"));
  expect(onRemove).toHaveBeenCalledWith("line", "200");
  // Clears the first line away, so that the next lookup finds a single button.
  unmount();

  show({ onRemove, bagItem: chosenGift });
  fireEvent.click(screen.getByTestId("bag-product-remove-action"));
  expect(onRemove).toHaveBeenCalledTimes(2);
});

test("the heart works while the bag is changing, its words wait", () => {
  const onFavoritePress = jest.fn();
  // Clicks the heart and then the words, and returns the total of calls so far, not the calls of
  // this press.
  const press = () => {
    fireEvent.click(screen.getByRole("button", { name: "Agregar a favoritos" }));
    fireEvent.click(screen.getByTestId("bag-product-move-to-favorite-action"));
    return onFavoritePress.mock.calls.length;
  };
  const { unmount } = show({ onFavoritePress });
  expect(press()).toBe(2);
  unmount();
  show({ onFavoritePress, disableActions: true });
  // The count was 2, and only the heart adds to it while actions are disabled.
  expect(press()).toBe(3);
});

const soldOut = /ya no está disponible/;
const tooMany = /Llegaste al límite/;
const withdrawn = /ya no está en nuestro catálogo/;

const noneLeft = "Agotado";

// Sold out also counts as beyond the limit, since 0 is less than the 1 wanted. A product that
// can't be ordered shows the catalogue message in place of both.
test.each<[string, Stock, number, (RegExp | string)[]]>([
  ["enough", {}, 3, []],
  ["sold out", { ats: 0 }, 1, [soldOut, tooMany, noneLeft]],
  ["fewer left than wanted", { ats: 2 }, 3, [tooMany]],
  ["no longer sold", { ats: 0, orderable: false }, 1, [withdrawn, noneLeft]],
])("stock: %s", (_, stock, quantity, expected) => {
  show({ bagItem: { ...line, quantity }, productDetails: product(stock) });
  // The texts come back in the order of this list, so the expected ones above must follow it.
  expect(seen([soldOut, tooMany, withdrawn, noneLeft])).toEqual(expected);
});

// In floating point 99.9 times 3 comes out slightly above 299.7, so an exact comparison would show
// a discount that isn't there. In the first row 2 times 100 is 200, against 150 to pay.
test.each([
  [100, 2, 150, "Antes $200.00$150.00", "a discount shows beside what it was taken from"],
  [100, 2, 200, "$200.00", "no discount"],
  [99.9, 3, 299.7, "$299.70", "three times 99.90 is no discount either"],
  [100, 1, 0, "", "nothing to pay"],
])("%p x %p for %p shows %p: %s", (price, quantity, priceAfterOrderDiscount, expected) => {
  show({ bagItem: { ...line, quantity, priceAfterOrderDiscount }, productDetails: product({}, price) });
  // A part that isn't drawn gives undefined, which join turns into nothing. That is why the old
  // and new price stand together without a space in the first row.
  const texts = ["price", "discount", "amount"].map(
    (part) => screen.queryByTestId(`bag-product-estimated-price_${part}`)?.textContent,
  );
  expect(texts.join("")).toBe(expected);
});

// While the product isn't known, the click only opens the question, so nothing is removed. Once it
// is known to be lost, the same click removes the line.
test.each([
  ["isn't known yet", false, [], 0],
  ["the catalogue has lost says so, and leaves at once", true, [withdrawn], 1],
])("a line whose product %s", (_, isFetchedProductDetails, message, removed) => {
  const onRemove = jest.fn();
  const bagItem = { ...line, priceAfterOrderDiscount: 50 };
  // The undefined is passed on purpose, to replace the sample product that would otherwise be
  // used.
  show({ productDetails: undefined, bagItem, isFetchedProductDetails, onRemove });
  // The amount is looked for but expected in neither case: without a product price none is shown,
  // even though the line has 50 to pay.
  expect(seen(["Vestido", "200", "Eliminar", withdrawn, "$50.00"])).toEqual([
    "Vestido",
    "200",
    "Eliminar",
    ...message,
  ]);
  fireEvent.click(screen.getByTestId("bag-product-remove-action"));
  expect(onRemove).toHaveBeenCalledTimes(removed);
});

test("an earned gift is offered, and can be changed once it is chosen", () => {
  const onSelectGiftPress = jest.fn();
  const onEditGiftPress = jest.fn();
  const gifts = { bonusDiscountLineItem: { id: "offer" }, onSelectGiftPress, onEditGiftPress };
  const { unmount } = show(gifts);
  act(() => screen.getByTestId("bag-product-select-gift-action").click());
  expect(onSelectGiftPress).toHaveBeenCalledWith("offer");
  unmount();

  // One chosen gift is enough to swap the offer for the callout with the edit link.
  show({ ...gifts, appliedBonusProducts: ["300"] });
  fireEvent.click(screen.getByText("Editar"));
  expect(onEditGiftPress).toHaveBeenCalledWith("offer", ["300"]);
});
