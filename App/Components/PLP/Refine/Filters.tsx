/*
 * Lists the refinements as pressable rows, with the values chosen in each one summed up under its
 * label, above two buttons whose work the caller supplies. What is chosen is read from allFilters
 * of useFilterSort by attribute id, both for a row's summary and for the category to open. A press
 * first notes the focus and then navigates, and the noted focus is restored when this screen is
 * focused again. The loader takes the place of the rows only while there are none to show.
 */
import { Button } from "@components/DesignSystem/Button/Button";
import { Loader } from "@components/DesignSystem/Loader/Loader";
import { Text } from "@components/DesignSystem/Text/Text";
import { getCategoryById } from "@domain/category/categoryTree";
import { useMergedCategories } from "@domain/category/useMergedCategories";
import { refinementKind } from "@domain/filters/refinementKinds";
import { useFilterSort } from "@domain/filters/useFilterSort";
import { AppConstants } from "@lib/AppConstants";
import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { keepFocus } from "@platform/focus";
import { useFocusEffect } from "@react-navigation/native";
import { Routes } from "@routes/RootNavigation";
import { Icons } from "@themes/Icons";
import { useCallback, useRef } from "react";
import { useTranslation } from "react-i18next";
import { Pressable, ScrollView, View } from "react-native";
import { ButtonBar } from "./ButtonBar";
import type { Refinements, RefineScreenProps } from "./refineParams";

const { REFINEMENT_CATEGORY_ID } = AppConstants;

type FiltersProps = Pick<RefineScreenProps, "navigation"> & {
  refinements: Refinements;
  initialCategoryId?: string;
  onCancelAllPress: () => void;
  onSeeAllPress: () => void;
  loading?: boolean;
  isImageSearchResults?: boolean;
};

/** The refinements, each with what is chosen in it. */
export function Filters(props: FiltersProps) {
  const { navigation, refinements, initialCategoryId, onCancelAllPress, onSeeAllPress, loading } = props;
  const { t } = useTranslation();
  const { allFilters } = useFilterSort(props);
  const { mergedData } = useMergedCategories();
  const keepRow = useReturnToRow();

  const chosenIn = (attributeId: string) =>
    allFilters.find(({ refinementId }) => refinementId === attributeId)?.values;

  // With nothing chosen, the category row names the category that the list was opened with, so
  // opening at "mujer" shows that category's name although no filter is set. An id that the
  // category tree doesn't have gives an empty array, and with it no summary line.
  function summaryOf(attributeId: string): string[] {
    const chosen = chosenIn(attributeId);
    if (attributeId === REFINEMENT_CATEGORY_ID && !chosen && initialCategoryId) {
      const name = getCategoryById(mergedData, initialCategoryId)?.name;
      return name ? [name] : [];
    }
    const { wordsOf } = refinementKind(attributeId);
    return chosen?.map(({ label }) => wordsOf(label)) ?? [];
  }

  function open(attributeId: string) {
    // Has to come before navigate, while the focus is still in this list; afterwards it may
    // already belong to the next screen.
    keepRow();
    // The attribute id doubles as the route name: RefineNavigation registers a screen under that
    // very id for the refinements it passes here, except for the category.
    if (attributeId !== REFINEMENT_CATEGORY_ID) return navigation.navigate(attributeId);
    // A category is chosen singly, so the first value is the whole choice. The initial one travels
    // along separately, because the category screen needs it to know where the way up ends.
    const categoryId = chosenIn(attributeId)?.[0]?.id ?? initialCategoryId;
    navigation.navigate(Routes.RefinementCategoryList, { categoryId, initialCategoryId });
  }

  return (
    <>
      {loading && !refinements.length ? (
        <View style={tailwind`flex-1 justify-center`}>
          <Loader />
        </View>
      ) : (
        <ScrollView style={tailwind`flex-1`}>
          {refinements.map(({ attributeId, label }, index) => {
            // Two values become one line such as "Calixa, Abrelia". An empty string is falsy,
            // which drops the line and keeps the label in regular weight.
            const summary = summaryOf(attributeId).join(", ");
            return (
              <Pressable
                key={attributeId}
                role="button"
                onPress={() => open(attributeId)}
                style={({ pressed }) => [
                  tailwind`min-h-[60px] flex-row items-center border-b border-gray16 px-4 py-3`,
                  pressed && tailwind`bg-background`,
                ]}
              >
                <View {...testProperties(`wrap${index}`)} style={tailwind`flex-1`}>
                  <Text {...testProperties(`filter${index}`)} fontWeight={summary ? "medium" : "regular"}>
                    {label}
                  </Text>
                  {!!summary && (
                    <Text {...testProperties(`appliedFilter${index}`)} className="text-xs text-gray15">
                      {summary}
                    </Text>
                  )}
                </View>
                <Icons.ChevronRight />
              </Pressable>
            );
          })}
        </ScrollView>
      )}
      <ButtonBar>
        <Button
          variant="tertiary"
          title={t("clearAll")}
          onPress={onCancelAllPress}
          containerClassName="flex-1"
        />
        <Button title={t("seeResults")} onPress={onSeeAllPress} containerClassName="flex-1" />
      </ButtonBar>
    </>
  );
}

/** Whoever comes back to the list goes on where they left it. */
function useReturnToRow() {
  // Empty until a row has been pressed, so the first focus of the screen restores nothing.
  const restore = useRef<() => void>(undefined);
  // The stable callback makes the effect run on focus and not after every render. Reading the ref
  // inside it still finds the latest restore function.
  useFocusEffect(useCallback(() => restore.current?.(), []));
  return () => {
    restore.current = keepFocus();
  };
}
