/*
 * Checks the hook against a sandbox whose answer to the suggestion request is replaced by a
 * prepared one.
 */
import { renderHook, waitFor } from "@testing-library/react";
import { AppProviders } from "../../../scripts/jest/AppProviders";
import { openSandbox } from "../../../scripts/jest/sandbox";
import { signIn } from "../../../scripts/jest/signIn";
import { useSearchSuggestionQuery } from "./useSearchSuggestionQuery";

test("a category that is suggested needs no name, and shows once", async () => {
  const sandbox = openSandbox();
  await signIn(sandbox);
  // The id 1 comes twice and without a name. The numbers arrive as strings, and the first of two
  // equal ids keeps its place.
  const categories = [{ id: 1 }, { id: 2, name: "Vestidos" }, { id: 1 }];
  const spoil = () => JSON.stringify({ categorySuggestions: { categories } });
  sandbox.faults.add({ service: "shopper", only: "search-suggestions", spoil });
  const { result } = renderHook(() => useSearchSuggestionQuery("vest"), { wrapper: AppProviders });
  await waitFor(() =>
    expect(result.current.categorySuggestions).toEqual([{ id: "1" }, { id: "2", name: "Vestidos" }]),
  );
});
