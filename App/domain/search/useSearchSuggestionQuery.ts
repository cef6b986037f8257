import AppConfig from "@config/appConfig";
import { useQuery } from "@tanstack/react-query";
import { sfccClient } from "../clients/sfccClient";

type SearchSuggestions = {
  brandSuggestions?: { suggestedPhrases?: { phrase: string }[] };
  categorySuggestions?: { categories?: CategorySuggestion[] };
  productSuggestions?: { products?: unknown[] };
};
type CategorySuggestion = { id: string; name: string; parentCategoryName?: string };

const MIN_LENGTH = 3;
const LIMIT = 6;

async function loadSuggestions(text: string) {
  const { organization, siteId } = AppConfig.getEnvironmentValues().scapi;
  const path = `/search/shopper-search/v1/organizations/${organization}/search-suggestions`;
  const { status, data } = await sfccClient.get<SearchSuggestions>(
    `${path}?siteId=${siteId}&q=${encodeURIComponent(text)}&limit=${LIMIT}`,
  );
  return status === 200 ? data : null;
}

/** What the shop would look for, given the beginning of a text. */
export function useSearchSuggestionQuery(text: string) {
  const query = useQuery({
    queryKey: ["searchSuggestion", text],
    queryFn: () => loadSuggestions(text),
    enabled: text.length >= MIN_LENGTH,
  });
  const { brandSuggestions, categorySuggestions, productSuggestions } = query.data ?? {};
  const categories = categorySuggestions?.categories ?? [];
  const groups = [brandSuggestions?.suggestedPhrases, categories, productSuggestions?.products];
  return {
    ...query,
    hasSuggestion: groups.some((group) => group?.length),
    categorySuggestions: categories.filter(
      ({ id }, index) => categories.findIndex((other) => other.id === id) === index,
    ),
  };
}
