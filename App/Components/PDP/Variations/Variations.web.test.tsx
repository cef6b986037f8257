/*
 * Renders the attribute selectors and the attribute sheet, then checks which options react to a
 * press, how many colours appear, how names are written and when the sheet's button works. Small
 * builders make only the product fields these tests need and cast the result to the domain types.
 * The selectors are rendered bare, while the sheet goes through a helper that adds the providers
 * it stands in and opens it by its ref.
 */
import "@locales/i18n";
import type { Product, SelectedValues, VariationAttribute } from "@domain/product/Product";
import { noop } from "@lib/pure/noop";
import { fireEvent, render, screen } from "@testing-library/react";
import { type ComponentProps, createRef } from "react";
import { GestureHandlerRootView } from "react-native-gesture-handler";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { ProductAttributesSelectors } from "./ProductAttributesSelectors";
import { VariationAttributeSheet, type VariationAttributeSheetHandle } from "./VariationAttributeSheet";

/**
 * The name doubles as the value, so one word identifies an option in the expectations.
 */
const value = (type: string, name: string, orderable = true) => ({
  type,
  name,
  value: name,
  orderable,
  imageSwatch: "sample.png",
});
/**
 * The extra fields are spread last and so win over the defaults, as when a test sets the name to
 * null.
 */
const attribute = (type: string, values: object[], more = {}) =>
  ({ id: type, type, name: type, isSwatchable: type === "color", values, ...more }) as VariationAttribute;

const sizes = attribute("size1", [value("size1", "M"), value("size1", "G", false)]);
/**
 * Only c0 is sold out, because index > 0 fails for the first index alone.
 */
const colors = (count: number) =>
  attribute(
    "color",
    Array.from({ length: count }, (_, index) => value("color", `c${index}`, index > 0)),
  );
const product = (variationAttributes: VariationAttribute[], productType = {}) =>
  ({ id: "100", variationAttributes, productType, variants: [] }) as unknown as Product;

const options = () => screen.getAllByRole("radio").map((option) => option.getAttribute("aria-label"));

test("a sold-out size can't be chosen, a sold-out colour can", () => {
  const choose = jest.fn();
  const shown = product([colors(2), sizes]);
  render(
    <ProductAttributesSelectors
      product={shown}
      selectedVariationAttributes={{}}
      onVariationAttributeSelect={choose}
    />,
  );
  // Each option is pressed in turn, so the one missing from the expected list, size G, is the one
  // that refused the press.
  for (const option of screen.getAllByRole("radio")) fireEvent.click(option);
  expect(choose.mock.calls.map(([type, { name }]) => `${type} ${name}`)).toEqual([
    "color c0",
    "color c1",
    "size1 M",
  ]);
});

// The limit lies between the two rows: 14 colours fit without a link, and a fifteenth brings the
// link instead of another option.
test.each([
  [14, 14, 0],
  [15, 14, 1],
])("of %i colours %i are shown, and %i links to all", (count, shown, links) => {
  const showAll = jest.fn();
  render(
    <ProductAttributesSelectors
      product={product([colors(count)])}
      selectedVariationAttributes={{}}
      onShowAllColors={showAll}
    />,
  );
  expect(options()).toHaveLength(shown);
  // The query variant gives an empty list where there is no link, so the row with 14 colours
  // reaches its expectation of zero calls instead of throwing.
  for (const link of screen.queryAllByRole("button")) fireEvent.click(link);
  expect(showAll).toHaveBeenCalledTimes(links);
});

test("colours show by name when a picture is missing, and a sold-out one can still be looked at", () => {
  const choose = jest.fn();
  // Only this value lacks a picture, yet Rojo, which has one, must turn to text as well.
  const unseen = { ...value("color", "Hueso", false), imageSwatch: null };
  render(
    <ProductAttributesSelectors
      product={product([attribute("color", [value("color", "Rojo"), unseen])])}
      selectedVariationAttributes={{}}
      onVariationAttributeSelect={choose}
    />,
  );
  screen.getByText("Rojo");
  fireEvent.click(screen.getByText("Hueso"));
  expect(choose).toHaveBeenCalledTimes(1);
});

test("an attribute without a name has no label; a colour that isn't sold out isn't struck through", () => {
  // Null is neither true nor false here: stock that isn't known must not be drawn as sold out.
  const red = { ...value("color", "Rojo"), orderable: null };
  const chosen = { color: red } as unknown as SelectedValues;
  const shown = product([attribute("color", [red], { name: null })]);
  const { container } = render(
    <ProductAttributesSelectors product={shown} selectedVariationAttributes={chosen} />,
  );
  // The whole text is compared, so a label for the nameless attribute would show up as a surplus.
  expect(container.textContent).toBe("Rojo");
  expect(screen.queryByTestId(/Unavailable/)).toBeNull();
});

/**
 * With metrics given at the start the provider renders its children at once; otherwise it would
 * wait for a native measurement.
 */
const screenMetrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

function openSheet(props: Partial<ComponentProps<typeof VariationAttributeSheet>>) {
  const sheet = createRef<VariationAttributeSheetHandle>();
  render(
    <SafeAreaProvider initialMetrics={screenMetrics}>
      <GestureHandlerRootView>
        <VariationAttributeSheet
          ref={sheet}
          attribute={sizes}
          product={product([sizes])}
          selectedVariationAttributes={{}}
          ctaLabel="Comprar"
          onSelect={noop}
          {...props}
        />
      </GestureHandlerRootView>
    </SafeAreaProvider>,
  );
  // The handle exists only after rendering, so opening has to come last.
  sheet.current?.open();
}

const chosen = { size1: value("size1", "M") } as unknown as SelectedValues;
const master = product([sizes], { master: true });

// The last column says whether a press reaches onAddToBag. The first two rows differ only in
// isLoading: a disabled call to action gives way to a complete choice, but not during a refresh.
test.each([
  ["a choice that can be had", { ctaDisabled: true, selectedVariationAttributes: chosen }, true],
  ["a refresh", { ctaDisabled: true, selectedVariationAttributes: chosen, isLoading: true }, false],
  ["a product in stock", { ctaDisabled: false }, true],
  ["a sold-out product", { ctaDisabled: false, isOutOfStock: true }, false],
  ["a master without a choice", { product: master }, false],
  ["a master with one", { product: master, selectedVariationAttributes: chosen }, true],
  ["a sold-out variant", { isOutOfStock: true }, false],
])("the sheet's button with %s", async (_, props, isEnabled) => {
  const add = jest.fn();
  openSheet({ ...props, onAddToBag: add });
  fireEvent.click(await screen.findByRole("button", { name: "Comprar" }));
  expect(add).toHaveBeenCalledTimes(isEnabled ? 1 : 0);
});

test("a long name is cut in the sheet", async () => {
  // The names have 16 and 17 characters. The first stays whole; the second keeps its first 16, the
  // space included, and gets three dots.
  const names = ["Azul medianoche2", "Azul medianoche 2"];
  openSheet({
    attribute: attribute(
      "size1",
      names.map((name) => value("size1", name)),
    ),
  });
  const rows = await screen.findAllByRole("radio");
  expect(rows.map((row) => row.textContent)).toEqual([
    expect.stringMatching(/^Azul medianoche2(?!\.)/),
    expect.stringMatching(/^Azul medianoche \.\.\./),
  ]);
});
