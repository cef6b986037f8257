/*
 * Renders whole lists in the browser and checks what single tiles do there: where a tap leads, who
 * sees a heart, which picture is chosen and how places are counted. The product hits are made by
 * hit and go through the real useProductDetails, so its rules are tested along with the tiles. The
 * navigation is a stub that records product ids, and the query client is the app's own, shared by
 * all the tests here.
 */
import { queryClient } from "@domain/queryClient";
import "@locales/i18n";
import { NavigationContext } from "@react-navigation/native";
import { AsyncStorageKeys, setAsyncStorageItem } from "@storage";
import { QueryClientProvider } from "@tanstack/react-query";
import { act, fireEvent, render, screen } from "@testing-library/react";
import type { ComponentProps } from "react";
import type { ListedProduct } from "./ProductListItem";
import { ProductsList } from "./ProductsList";

/**
 * Never emptied, so a second test that reads it would also find the ids from the first.
 */
const opened: string[] = [];
const navigation = {
  navigate: (_: string, { productId }: { productId: string }) => opened.push(productId),
};

const renderList = (props: ComponentProps<typeof ProductsList>) =>
  render(<ProductsList {...props} />, {
    // Given as a wrapper so that rerender keeps the same providers around the new list.
    wrapper: ({ children }) => (
      <QueryClientProvider client={queryClient}>
        <NavigationContext value={navigation as never}>{children}</NavigationContext>
      </QueryClientProvider>
    ),
  });

/**
 * A product in stock with one main, medium picture. The fields come last and replace these
 * defaults, as "orderable: false" does for a sold-out one.
 */
const hit = (productId: string, fields?: object) =>
  ({
    __typename: "ProductSearchHit",
    orderable: true,
    productId,
    productName: productId,
    images: [{ imageType: "main", imageSize: "medium", link: `/${productId}.png` }],
    ...fields,
  }) as ListedProduct;

test("a tile opens its product; sold out, it does so by its picture alone", async () => {
  renderList({ data: [hit("dress"), hit("shoe", { orderable: false })] });
  fireEvent.click(await screen.findByText("dress"));
  // This tap on the name must do nothing: otherwise "shoe" would be recorded twice below.
  fireEvent.click(screen.getByText("shoe"));
  // Matched by its beginning, because the link's label goes on with the sold-out notice after the
  // name.
  fireEvent.click(screen.getByRole("link", { name: /^shoe/ }));
  expect(opened).toEqual(["dress", "shoe"]);
});

test("hearts are for those who are signed in, and for single products", async () => {
  setAsyncStorageItem(AsyncStorageKeys.customerId, "customer");
  // Of the two only "dress" can have a heart, as "look" is a set.
  renderList({ data: [hit("dress"), hit("look", { productType: { set: true } })] });
  await screen.findByText("look");
  expect(screen.getAllByTestId(/^favorite/)).toHaveLength(1);
  // The customer id is still stored here, so being a guest outweighs it. The change redraws the
  // mounted list, hence act.
  act(() => setAsyncStorageItem(AsyncStorageKeys.isGuest, true));
  expect(screen.queryByTestId(/^favorite/)).toBeNull();
});

test.each([
  [
    "of the size for lists",
    [{ link: "/big.png" }, { imageType: "main", imageSize: "medium", link: "/a.png" }],
    "/a.png",
  ],
  ["the first, if none has that size", [{ link: "/big.png" }, { link: "/small.png" }], "/big.png"],
  ["none", [], null],
])("the picture of a tile: %s", async (_, images, link) => {
  renderList({ data: [hit("dress", { images })] });
  // A null means the image has no src attribute at all, which is expected when there are no
  // images.
  expect((await screen.findByTestId("thumbnail0")).getAttribute("src")).toBe(link);
});

test("nothing found", () => {
  const { rerender } = renderList({ data: [], searchQuery: "xyz" });
  screen.getByText(/^Revisa la ortografía/);
  // Without a query both the main text and the advice on spelling have to change.
  rerender(<ProductsList data={[]} />);
  screen.getByText("No encontramos productos");
  expect(screen.queryByText(/^Revisa la ortografía/)).toBeNull();
});

test("what stands between the rows takes no product's place", async () => {
  renderList({ data: [hit("dress"), hit("shoe"), { ...hit("row"), wholeRow: <hr /> }, hit("hat")] });
  await screen.findByRole("separator");
  // "hat" is at position 3 of the data, with one whole row before it: 3 - 1 = 2.
  expect(screen.getByTestId("productName2").textContent).toBe("hat");
});
