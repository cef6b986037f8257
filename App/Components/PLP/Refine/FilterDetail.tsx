/*
 * Lists the values of one refinement, with a search field where its kind allows one, and writes
 * each press to the draft filters. The kind of refinement decides whether several values may be
 * chosen, whether the first is marked on opening, and how labels are worded. What is selected is
 * read back from the draft and not kept here, so the rows follow the shared filters.
 */
import { SearchInput } from "@components/DesignSystem/SearchInput/SearchInput";
import { Text } from "@components/DesignSystem/Text/Text";
import type { Refinement, RefinementValue } from "@domain/filters/convertRefinementsToMap";
import { refinementKind, toFilterValue } from "@domain/filters/refinementKinds";
import { useFilterSort } from "@domain/filters/useFilterSort";
import { tailwind } from "@lib/pure/tailwind";
import { plain } from "@lib/pure/text/plain";
import { FlashList } from "@shopify/flash-list";
import { useCallback, useEffect, useEffectEvent, useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { Keyboard, View } from "react-native";
import { RefinementDetailItem } from "./RefinementDetailItem";
import type { RefineScreenProps } from "./refineParams";
import { SaveBar } from "./SaveBar";

type FilterDetailProps = Pick<RefineScreenProps, "navigation"> & {
  refinement: Refinement;
  onSavePress: () => void;
  isImageSearchResults?: boolean;
};

/** The values of one refinement. */
export function FilterDetail(props: FilterDetailProps) {
  const { navigation, refinement, onSavePress, isImageSearchResults } = props;
  const { t } = useTranslation();
  const { allFilters, handleSelectFilter, handleUndoDraftFilterRefinement } = useFilterSort({
    isImageSearchResults,
  });
  // Narrows only the rows on screen; values chosen earlier stay chosen while they are filtered
  // out.
  const [searched, setSearched] = useState("");

  const { attributeId } = refinement;
  const name = refinement.label ?? "";
  const values = refinement.values ?? [];
  const { takesSeveral: multi, startsChosen, isSearchable, wordsOf } = refinementKind(attributeId);
  // Undefined as long as the draft holds nothing for this refinement; the set below is then empty
  // and no row is marked.
  const chosen = allFilters.find(({ refinementId }) => refinementId === attributeId);
  const chosenValues = new Set(chosen?.values.map(({ value }) => value));

  /** A value is marked that nobody has pressed. */
  const isUnasked = useRef(false);
  const select = useCallback(
    (value: RefinementValue) => {
      // Any selection counts as asked for at first, so a real press after the automatic one makes
      // the mark permanent.
      isUnasked.current = false;
      Keyboard.dismiss();
      const filterValue = toFilterValue(value);
      handleSelectFilter({ filterValue, name, refinementId: attributeId, multi });
    },
    [handleSelectFilter, name, attributeId, multi],
  );

  const selectFirst = useEffectEvent(() => {
    // A choice already in the draft must not be replaced, and an empty list has nothing to mark.
    if (!startsChosen || chosen || !values[0]) return;
    select(values[0]);
    // This has to follow select, which resets the flag; the other way round, the automatic mark
    // would pass for a press and stay in the draft.
    isUnasked.current = true;
  });
  /** The sheet can be closed from here, too. What was saved stays. */
  const forgetFirst = useEffectEvent(() => {
    // Undoes only the mark that was set on opening; once the shopper has pressed a value, leaving
    // keeps the draft as it is.
    if (isUnasked.current) handleUndoDraftFilterRefinement(attributeId);
  });
  // Runs once for each mounting, so the first value isn't marked again after the shopper changes
  // the choice. The effect events read the latest props and handlers, even though the dependency
  // list is empty.
  useEffect(() => {
    selectFirst();
    // Called through a function on unmounting, so the flag is read then and not when the effect
    // ran.
    return () => forgetFirst();
  }, []);

  return (
    <>
      {isSearchable && (
        <SearchInput
          uppercase
          showSearchImage={false}
          showCancel={false}
          placeholder={t("findYourFavoriteBrand")}
          onChange={setSearched}
          inputProps={{ autoCapitalize: "characters" }}
          containerStyle="mx-4 mb-2"
        />
      )}
      <View role={multi ? "group" : "radiogroup"} aria-label={name} style={tailwind`flex-1`}>
        <FlashList
          data={values.filter(({ label }) => plain(label ?? "").includes(plain(searched)))}
          extraData={chosen}
          keyExtractor={({ value }) => `${attributeId}-${value}`}
          renderItem={({ item }) => (
            <RefinementDetailItem
              item={item}
              label={wordsOf(item.label ?? "")}
              multi={multi}
              isSelected={chosenValues.has(item.value ?? "")}
              onPress={select}
            />
          )}
          ListEmptyComponent={
            <Text className="py-10 text-center text-gray15">{t("refine.nothingFound")}</Text>
          }
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode="on-drag"
        />
      </View>
      <SaveBar navigation={navigation} onSavePress={onSavePress} />
    </>
  );
}
