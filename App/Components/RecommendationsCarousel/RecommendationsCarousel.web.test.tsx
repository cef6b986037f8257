/*
 * Checks both kinds of recommendation row against the sandboxed shop, and the single tile for its
 * badge, colours and heart. What a row starts from lies in device storage: the picture of the
 * opened product for "pdp", the last searches otherwise. Tests fill that storage before they
 * render, since it is emptied before each of them together with the query cache.
 */
import { settings } from "@config/settings";
import { StoryScreen } from "@developer/storyKit";
import { queryClient } from "@domain/queryClient";
import { recentlyViewedState } from "@domain/recentlyViewedProducts";
import { AsyncStorageKeys, clearAsyncStorage, setAsyncStorageItem } from "@storage";
import { render, screen, waitFor } from "@testing-library/react";
import { openSandbox, type Sandbox } from "../../../scripts/jest/sandbox";
import { signIn } from "../../../scripts/jest/signIn";
import RecommendationsCarousel from "./RecommendationsCarousel";
import { RenderItem } from "./RenderItem";

const TITLE = "products_recomandation";
let sandbox: Sandbox;

beforeEach(async () => {
  sandbox = openSandbox();
  queryClient.clear();
  clearAsyncStorage();
  // Has to follow the clearing of the storage, which would remove it again.
  setAsyncStorageItem(AsyncStorageKeys.userUUID, "this-device");
  await signIn(sandbox);
});

const show = (type?: string) => render(<RecommendationsCarousel type={type} />, { wrapper: StoryScreen });
const dress = () => {
  // Takes the first dress of the catalogue and fails with a clear message if there is none, rather
  // than later on an undefined id.
  const found = [...sandbox.world.catalogue.products.values()].find(({ drawing }) => drawing === "dress");
  if (!found) throw new Error("The shop has no dress.");
  return found;
};
/**
 * Stores the address of a dress's picture, as if its product screen had been opened.
 */
const seePicture = () =>
  setAsyncStorageItem(
    AsyncStorageKeys.imageUrlPDP,
    `${settings.visualSearch.replace("/visual", "")}/pictures/product/dress/${dress().colours[0]?.id}/1.png?w=600`,
  );

test("a product's screen shows what looks like it, and not the product itself", async () => {
  seePicture();
  const { unmount } = show("pdp");
  await screen.findByTestId(TITLE);
  // Read anew at each call, so it serves the first row and the second.
  const first = () => screen.getByTestId("recomendationProduct_0_title").textContent;
  // The first row is shown just to learn which product ranks highest for this picture.
  const likest = [...sandbox.world.catalogue.products.values()].find(({ name }) => name === first());
  unmount();

  // That product now counts as the one opened last, which the row must leave out.
  recentlyViewedState.ids = [likest?.id ?? ""];
  // A new mount is needed, because the row reads the opened id once, after mounting.
  show("pdp");
  await screen.findByTestId(TITLE);
  expect(first()).not.toBe(likest?.name);
});

test("the last searches lead to recommendations, which tell of the configured promotion alone", async () => {
  setAsyncStorageItem(AsyncStorageKeys.recentSearches, ["vestido"]);
  jest.replaceProperty(settings, "promotionProductId", "segunda-pieza");
  const { products, promotions } = sandbox.world.catalogue;
  // Dresses carry two promotions, of which one is configured; all others carry one that isn't. A
  // callout of any other promotion would therefore spoil the comparison below.
  for (const product of products.values()) {
    product.promotions = product.name.startsWith("Vestido")
      ? ["envio-gratis", "segunda-pieza"]
      : ["doble-puntos"];
  }
  show();
  const callouts = await screen.findAllByTestId(/_promo$/);
  const dresses = screen.getAllByText(/^Vestido/);
  // Compares text and number at once: as many callouts as there are dress titles, each with the
  // configured text.
  expect(callouts.map(({ textContent }) => textContent)).toEqual(
    dresses.map(() => promotions.get("segunda-pieza")?.callout),
  );
});

// The storage holds neither searches nor a picture here, so both kinds have nothing to ask with.
test.each([undefined, "pdp"])(
  "with nothing to begin from there is no row and no request (%p)",
  async (type) => {
    show(type);
    // Gives work that was queued during the render a turn before the absence is checked.
    await Promise.resolve();
    expect(screen.queryByRole("progressbar")).toBeNull();
    expect(screen.queryByTestId(TITLE)).toBeNull();
    expect(sandbox.faults.requests("visual", "")).toEqual([]);
  },
);

// Searches and picture are both stored, so that either kind has a reason to send its request.
test.each([undefined, "pdp"])("a failure leaves no row (%p)", async (type) => {
  sandbox.faults.add({ service: "visual", status: 503 });
  setAsyncStorageItem(AsyncStorageKeys.recentSearches, ["vestido"]);
  seePicture();
  show(type);
  // Waiting for the request first matters: before it, a missing progress bar would prove nothing.
  // The length of 1 also means that the wait is for a single request.
  await waitFor(() => expect(sandbox.faults.requests("visual", "")).toHaveLength(1));
  await waitFor(() => expect(screen.queryByRole("progressbar")).toBeNull());
  expect(screen.queryByTestId(TITLE)).toBeNull();
});

// The badge "undefined" must stay hidden, and one colour is not "more colours" while "rojo,azul"
// is. The third value makes the shopper a guest, who gets no heart.
test.each([
  ["undefined", "rojo", false, { badge: false, colours: false, heart: true }],
  ["-20%", "rojo,azul", true, { badge: true, colours: true, heart: false }],
])(
  "a tile with the badge %p and the colours %p, for a guest: %p",
  (sale_badge, syte_colors, isGuest, seen) => {
    setAsyncStorageItem(AsyncStorageKeys.isGuest, isGuest);
    // Has no sale_price, so the tile must show the one price it has.
    const item = { original_data: { id: "1", title: "Vestido", price: "80.00", syte_colors }, sale_badge };
    render(<RenderItem item={item} index={0} handleNavigateToPDP={jest.fn()} />, { wrapper: StoryScreen });
    // One comparison for all three, so a failure shows the whole state of the tile.
    expect({
      badge: screen.queryByText(sale_badge) !== null,
      colours: screen.queryByTestId(/_more-colors$/) !== null,
      heart: screen.queryByTestId(/_favorite/) !== null,
    }).toEqual(seen);
    // There is no sale price.
    screen.getByText("$80.00");
  },
);
