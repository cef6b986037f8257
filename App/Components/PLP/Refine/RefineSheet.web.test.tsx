/*
 * Runs the refine sheet in a browser-like setting against sandbox data, from the product search
 * down to the stored filters. The tests press what a user would find by role and name, then
 * compare the draft and the applied filters in filtersState. Together they pin down when a draft
 * is dropped, when it survives and when it is applied, and how the category steps, the brand
 * search and the analytics event behave.
 */
import { PhoneScreen } from "../../../../scripts/jest/PhoneScreen";
import "../../../../scripts/jest/spanish";
import type { GesturePageSheetHandle } from "@components/DesignSystem/GesturePageSheet/GesturePageSheet";
import { addFilter, applyFilters, filtersState, resetFilters } from "@domain/filters/filtersState";
import { useProductSearchQuery } from "@domain/product";
import { queryClient } from "@domain/queryClient";
import { records } from "@platform/records";
import { QueryClientProvider } from "@tanstack/react-query";
import { fireEvent, render, screen, waitFor } from "@testing-library/react";
import { createRef } from "react";
import { GestureHandlerRootView } from "react-native-gesture-handler";
import { openSandbox } from "../../../../scripts/jest/sandbox";
import { signIn } from "../../../../scripts/jest/signIn";
import { RefineSheet } from "./RefineSheet";

/**
 * Shared by the tests: React points it at the sheet that is currently mounted, which lets them
 * open it again without rendering anew.
 */
const sheet = createRef<GesturePageSheetHandle>();

type Search = { categoryId?: string; query?: string };

/**
 * Feeds the sheet from the real search hook. The category searched for is also the initial one, so
 * a search by query alone leaves the sheet without a category of its own.
 */
function ProductList(search: Search) {
  const { refinements, total, isLoading } = useProductSearchQuery(search);
  return (
    <RefineSheet
      ref={sheet}
      refinements={refinements}
      total={total}
      loading={isLoading}
      initialCategoryId={search.categoryId}
      analyticsScreenName="Mujer"
    />
  );
}

beforeEach(async () => {
  const { world } = openSandbox();
  await signIn({ world });
  // The filters live in module state and would otherwise carry over from one test to the next.
  resetFilters("plp");
});
afterEach(() => queryClient.clear());

function openSheet(search: Search = { categoryId: "mujer" }) {
  render(
    <GestureHandlerRootView>
      <QueryClientProvider client={queryClient}>
        <PhoneScreen>
          <ProductList {...search} />
        </PhoneScreen>
      </QueryClientProvider>
    </GestureHandlerRootView>,
  );
  // The ref is already set here, because render commits the tree before it returns.
  sheet.current?.open();
}

const press = async (role: string, name: string | RegExp) =>
  fireEvent.click(await screen.findByRole(role, { name }));

/**
 * Reduces the stored filters to ids by refinement, for example { price: ["0-500"] }, in the order
 * in which they were chosen.
 */
const chosen = (filters: "draftFilters" | "appliedFilters") =>
  Object.fromEntries(
    filtersState.plp[filters].map(({ refinementId, values }) => [refinementId, values.map(({ id }) => id)]),
  );

test("what is chosen is forgotten on the way back, and applied when saved", async () => {
  openSheet();
  await press("button", "Marca");
  await press("checkbox", /^Calixa/);
  expect(chosen("draftFilters")).toEqual({ c_brandName: ["Calixa"] });
  // Going back removes the brand screen, and its beforeRemove listener undoes the unsaved draft.
  await press("button", "Atrás");
  expect(chosen("draftFilters")).toEqual({});

  await press("button", "Marca");
  await press("checkbox", /^Calixa/);
  await press("checkbox", /^Abrelia/);
  // Saving leaves the screen too, so the same listener runs, but by then the choice has been
  // applied.
  await press("button", "Guardar");
  expect(chosen("appliedFilters")).toEqual({ c_brandName: ["Calixa", "Abrelia"] });
  await screen.findByRole("button", { name: /Marca.*Calixa, Abrelia/ });
});

// Typing "ECLAT" has to find "Éclat", so neither case nor accent may matter. The second brand is
// searched and shown with a plain ampersand, while its id keeps the encoded one.
test.each([
  ["belleza", "ECLAT", /^Éclat/, "Éclat"],
  ["casamarvosa", "hilo & a", /^Hilo & Aguja/, "Hilo &amp; Aguja"],
])(
  "in %p, who types %p finds the brand, which goes back as the shop writes it",
  async (categoryId, typed, name, id) => {
    openSheet({ categoryId });
    await press("button", "Marca");
    fireEvent.change(await screen.findByRole("searchbox"), { target: { value: typed } });
    // Waits until the search has narrowed the list to one row, so that the press can't land on the
    // unfiltered list.
    await waitFor(() => expect(screen.getAllByRole("checkbox")).toHaveLength(1));
    await press("checkbox", name);
    expect(chosen("draftFilters")).toEqual({ c_brandName: [id] });
  },
);

/**
 * Radios are the sign that the sheet's content is still there, so the wait has something to wait
 * for only when a screen with radios is showing.
 */
async function closeSheet() {
  fireEvent.keyUp(document.body, { key: "Escape" });
  await waitFor(() => expect(screen.queryByRole("radio")).toBeNull());
}

test("what is chosen waits while the sheet is closed, until the results are asked for", async () => {
  openSheet();
  await press("button", "Precio");
  await press("radio", /^\$0.00 - \$500.00/);
  await closeSheet();
  expect(chosen("appliedFilters")).toEqual({});

  sheet.current?.open();
  // The reopened sheet starts at the list again, and the row's name already carries the waiting
  // price as its summary.
  await press("button", /Precio.*\$0.00 - \$500.00/);
  await screen.findByRole("radio", { checked: true });
  await closeSheet();
  sheet.current?.open();
  await press("button", "Ver resultados");
  expect(chosen("appliedFilters")).toEqual({ price: ["0-500"] });
});

test("a price that is marked and that nobody has pressed goes with the sheet, unless it was saved", async () => {
  openSheet();
  await press("button", "Precio");
  // The price is checked without a press. Closing must drop such a mark, unlike the pressed price
  // in the test before, which outlives the closed sheet.
  await screen.findByRole("radio", { name: /^\$0.00 - \$500.00/, checked: true });
  await closeSheet();
  expect(chosen("draftFilters")).toEqual({});

  sheet.current?.open();
  await press("button", "Precio");
  await press("button", "Guardar");
  await closeSheet();
  expect([chosen("draftFilters"), chosen("appliedFilters")]).toEqual([
    { price: ["0-500"] },
    { price: ["0-500"] },
  ]);
});

test("down the categories and up again, to the list's own", async () => {
  openSheet();
  await press("button", /Categoría.*MUJER/);
  // The opening parenthesis of the hit count is part of the pattern, so a category whose name
  // merely begins with "Ropa" doesn't match.
  await press("radio", /^Ropa\s*\(/);
  await press("radio", /^Vestidos/);
  expect(chosen("draftFilters")).toEqual({ cgid: ["mujer-ropa-vestidos"] });
  await press("radio", /^Vestidos/);
  expect(chosen("draftFilters")).toEqual({ cgid: ["mujer-ropa"] });
  // One step above "mujer-ropa" is "mujer", the list's own category, so the filter is removed
  // instead of being set to it.
  await press("radio", /^Ropa\s*\(/);
  expect(chosen("draftFilters")).toEqual({});
  await press("radio", /^MUJER/);
  await screen.findByRole("button", { name: /Categoría.*MUJER/ });
});

// Without an initial category the way up ends above the top level, where no category filter may
// remain.
test("above all categories a search is narrowed to none", async () => {
  openSheet({ query: "bolsa" });
  await press("button", "Categoría");
  await press("radio", /^MUJER/);
  expect(chosen("draftFilters")).toEqual({ cgid: ["mujer"] });
  await press("radio", /^MUJER/);
  expect(chosen("draftFilters")).toEqual({});
});

test("the results that are asked for are told to the analytics; clearing forgets everything", async () => {
  openSheet();
  const value = { id: "M", label: "M", value: "M" };
  // Puts the filter straight into the state, so the event can be checked without going through a
  // refinement screen.
  addFilter({ value, refinementId: "size", name: "Talla", multi: true, location: "plp" });
  applyFilters("plp");
  await press("button", "Ver resultados");
  expect(records.events.at(-1)).toEqual({
    name: "filtrar_productos",
    params: { screen_name: "Mujer | filtrar_productos", tipo_filtro: "Talla", valor_filtro: "M" },
  });

  await press("button", "Borrar todo");
  expect([chosen("draftFilters"), chosen("appliedFilters")]).toEqual([{}, {}]);
});
