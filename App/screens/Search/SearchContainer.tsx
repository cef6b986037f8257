/*
 * Keeps the typed text, asks for suggestions on it, and turns a submit, a tapped phrase or a route
 * param into a push of the product list. Phrases go through `handleSearch`, which drops blank text
 * and remembers the query before it navigates; categories push their own id and are not
 * remembered. The suggestion groups share one `chosen` key, so a tap in one moves the mark away
 * from another. Recent searches are shown while there is no suggestion.
 */
import { AnalyticsScreenNames } from "@analytics";
import ScreenView from "@components/DesignSystem/ScreenView/ScreenView";
import { SearchInput } from "@components/DesignSystem/SearchInput/SearchInput";
import { Spinner } from "@components/DesignSystem/Spinner/Spinner";
import { TouchableOpacityUnderline } from "@components/DesignSystem/TouchableOpacityUnderline/TouchableOpacityUnderline";
import { BackButton, BagIcon } from "@components/Headers/HeaderElements";
import { useRemoteConfigValue } from "@config/remoteConfig";
import { searchListParams } from "@domain/product/productListPaths";
import { useSearchSuggestionQuery } from "@domain/search/useSearchSuggestionQuery";
import { useLogScreenAnalytics } from "@hooks/useLogScreenAnalytics";
import { tailwind } from "@lib/pure/tailwind";
import { Routes } from "@routes/RootNavigation";
import type { ScreenProps } from "@routes/routeParams";
import { useRecentSearches } from "@storage";
import { useEffect, useEffectEvent, useLayoutEffect, useState } from "react";
import { useTranslation } from "react-i18next";
import { Keyboard, ScrollView, View } from "react-native";
import { AllResultsLink } from "./AllResultsLink";
import { Suggestions } from "./Suggestions";

/** Shoppers look for this house by name, and mean its own pages. */
const BRAND_SHORTCUT = { text: "chanel", params: { title: "CHANEL", categoryId: "119021" } };

/**
 * Defined outside the component so that the input gets the same object on every render.
 */
const inputProps = { returnKeyType: "search" } as const;

export function SearchContainer({ navigation, route }: ScreenProps<"Search">) {
  const { t } = useTranslation();
  const { keyword = "", initFocus } = route.params ?? {};
  // The keyword fills the field when the screen mounts; from then on the field follows what is
  // typed.
  const [text, setText] = useState(keyword);
  const [chosen, setChosen] = useState("");
  const { recentSearches, addRecentSearch, clearRecentSearches } = useRecentSearches();
  const isPredictive = useRemoteConfigValue("ENABLE_PREDICTIVE_SEARCH");
  // A hook can't be called conditionally, so with the flag off it still runs, but with an empty
  // text instead of what was typed.
  const { data, isFetching, hasSuggestion, categorySuggestions } = useSearchSuggestionQuery(
    isPredictive ? text : "",
  );
  useLogScreenAnalytics(AnalyticsScreenNames.Search);

  // A layout effect sets the title and buttons before the screen is painted, so the header doesn't
  // change visibly.
  useLayoutEffect(() => {
    navigation.setOptions({
      title: t("search.title"),
      headerLeft: () => <BackButton onGoBack={Keyboard.dismiss} />,
      headerRight: () => <BagIcon />,
    });
  }, [navigation, t]);

  function handleSearch(query: string) {
    if (!query.trim()) return;
    addRecentSearch(query);
    // The whole query has to match, in any case: "Chanel" does, "chanel bag" is an ordinary
    // search.
    const isBrand = query.toLowerCase() === BRAND_SHORTCUT.text;
    // Spreading `false` adds nothing. For the brand, its title and category come last and so
    // replace equal keys from `searchListParams`.
    navigation.push(Routes.PLP, { ...searchListParams(query), ...(isBrand && BRAND_SHORTCUT.params) });
  }

  // An effect event sees the latest `handleSearch` without being a dependency. As a plain
  // dependency, that function is new on every render and would start the search again and again.
  const searchGiven = useEffectEvent((given: typeof route.params) => {
    // A keyword is searched at once unless `autoSearch` is exactly false; leaving it out counts as
    // yes. A `deeplinkQuery` doesn't look at that flag.
    if (given?.keyword && given.autoSearch !== false) handleSearch(given.keyword);
    if (given?.deeplinkQuery) handleSearch(given.deeplinkQuery);
  });
  useEffect(() => searchGiven(route.params), [route.params]);

  const searches = (texts: string[]) =>
    texts.map((title) => ({ key: title, title, onPress: () => handleSearch(title) }));
  // The title joins the name with its parent's, so "Bolsas" under "Mujer" reads "Bolsas Mujer",
  // while the list that opens is titled "Bolsas". The id in the key keeps two categories with
  // equal titles apart.
  const categories = categorySuggestions.flatMap(({ id, name, parentCategoryName }) => {
    if (!name) return []; // its parent's name would lead elsewhere
    const title = [name, parentCategoryName].filter(Boolean).join(" ");
    const open = () => navigation.push(Routes.PLP, { categoryId: id, title: name });
    return { key: `${id} ${title}`, title, onPress: open };
  });
  const brands = data?.brandSuggestions?.suggestedPhrases?.map(({ phrase }) => phrase) ?? [];
  const chips = { chosen, onChoose: setChosen };

  return (
    <ScreenView containerClassName="bg-white">
      <SearchInput
        testID="searchScreen"
        value={text}
        placeholder={t("search.inputPlaceholder")}
        inputProps={inputProps}
        initFocus={initFocus}
        onChange={setText}
        onSubmit={handleSearch}
        onCancelPress={() => navigation.goBack()}
        containerStyle="column px-4"
      />
      <ScrollView
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        contentContainerStyle={tailwind`column px-4 pb-8`}
      >
        {/* Always there, so that nothing jumps while the shopper types. */}
        <View style={tailwind`h-10 justify-center`}>{isFetching && <Spinner loading />}</View>
        {hasSuggestion && <AllResultsLink text={text} onPress={() => handleSearch(text)} />}
        <Suggestions {...chips} title={t("search.categories")} items={categories} />
        <Suggestions {...chips} title={t("search.brand")} items={searches(brands)} />
        {!hasSuggestion && recentSearches.length > 0 && (
          <>
            <Suggestions {...chips} title={t("search.recent")} items={searches(recentSearches)} />
            <TouchableOpacityUnderline
              title={t("search.clear")}
              onPress={clearRecentSearches}
              className="justify-end"
            />
          </>
        )}
      </ScrollView>
    </ScreenView>
  );
}
