/*
 * Asks the shop's search service for suggestions to a typed text and hands them to components as a
 * query. The answer passes through a shape check first, then the hook adds whether there is
 * anything to show and replaces the raw category answer with a list that holds each id once.
 */
import AppConfig from "@config/appConfig";
import { judge, listOf, record, text, words } from "@lib/pure/shapes";
import { useQuery } from "@tanstack/react-query";
import { sfccClient } from "../clients/sfccClient";

const category = record({ id: text }, { name: words, parentCategoryName: words });
const suggestions = record(
  {},
  {
    brandSuggestions: record({}, { suggestedPhrases: listOf(record({ phrase: words })) }),
    categorySuggestions: record({}, { categories: listOf(category) }),
    productSuggestions: record({}, { products: listOf(record({})) }),
  },
);

/**
 * Counted without the spaces around the text: " ab " is four characters long but asks nothing.
 */
const MIN_LENGTH = 3;
const LIMIT = 6;

async function loadSuggestions(beginning: string) {
  const { organization, siteId } = AppConfig.getEnvironmentValues().scapi;
  const path = `/search/shopper-search/v1/organizations/${organization}/search-suggestions`;
  const { status, data } = await sfccClient.get(
    `${path}?siteId=${siteId}&q=${encodeURIComponent(beginning)}&limit=${LIMIT}`,
  );
  // Any other status gives null, which the hook treats like an answer without suggestions.
  return status === 200 ? judge(data, suggestions) : null;
}

/** What the shop would look for, given the beginning of a text. */
export function useSearchSuggestionQuery(text: string) {
  const query = useQuery({
    queryKey: ["searchSuggestion", text],
    queryFn: () => loadSuggestions(text),
    enabled: text.trim().length >= MIN_LENGTH,
  });
  const { brandSuggestions, categorySuggestions, productSuggestions } = query.data ?? {};
  const categories = categorySuggestions?.categories ?? [];
  // A missing group counts as empty.
  const groups = [brandSuggestions?.suggestedPhrases, categories, productSuggestions?.products];
  return {
    ...query,
    hasSuggestion: groups.some((group) => group?.length),
    categorySuggestions: categories.filter(
      ({ id }, index) => categories.findIndex((other) => other.id === id) === index,
    ),
  };
}
