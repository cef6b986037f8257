/*
 * Takes a search for stores in and passes it on. The field, the position button and the suggested
 * places all report through callbacks from the parent; nothing is kept here. Suggestions come back
 * as props and hang below the area as a list for as long as there are any.
 */
import { SearchInput } from "@components/DesignSystem/SearchInput/SearchInput";
import { Text } from "@components/DesignSystem/Text/Text";
import { useOnItsSide } from "@hooks/useOnItsSide";
import { tailwind } from "@lib/pure/tailwind";
import { Icons } from "@themes/Icons";
import { useTranslation } from "react-i18next";
import { Keyboard, Pressable, ScrollView, View } from "react-native";
import type { useStoreSearch } from "./useStoreSearch";

/**
 * Picked from the hook's own return type, so a member that is renamed or changed there shows up
 * here as a type error.
 */
type SearchAreaProps = Pick<
  ReturnType<typeof useStoreSearch>,
  "suggestions" | "type" | "submit" | "submitLocationForSearchStores" | "showNearMe" | "cancel"
>;

export function SearchArea({ suggestions, submitLocationForSearchStores, ...search }: SearchAreaProps) {
  const { t } = useTranslation();
  const isOnItsSide = useOnItsSide();
  return (
    <View
      style={tailwind.style("column z-10 gap-2 px-4 pb-2", isOnItsSide && "flex-row items-center gap-6 pb-0")}
    >
      <SearchInput
        placeholder={t("storeLocator.searchPlaceholder")}
        placeholderColor="gray11"
        showSearchImage={false}
        containerStyle={isOnItsSide && "flex-1"}
        onChange={search.type}
        onSubmit={(text) => void search.submit(text)}
        onCancelPress={(clear) => {
          // Two things are reset: the field, through the function it hands over, and the hook's
          // copy of the text along with the search made from it.
          clear();
          search.cancel();
        }}
      />
      <Pressable
        role="button"
        onPress={() => void search.showNearMe()}
        style={tailwind.style("min-h-10 flex-row items-center gap-2", !isOnItsSide && "self-start")}
      >
        <Icons.CurrentLocation width={20} height={20} />
        <Text className="text-sm">{t("storeLocator.useCurrentLocation")}</Text>
      </Pressable>
      {suggestions.length > 0 && (
        <ScrollView
          role="list"
          keyboardShouldPersistTaps="handled"
          style={tailwind`absolute inset-x-0 top-full max-h-80 border-b border-border bg-white`}
        >
          {suggestions.map((place, index) => (
            <View key={place.placeId ?? index} role="listitem" style={tailwind`border-t border-border`}>
              <Pressable
                role="button"
                onPress={() => {
                  // With taps set to "handled" on the list, this press arrives at once but leaves
                  // the keyboard up, so it is closed by hand.
                  Keyboard.dismiss();
                  // The hook also takes the place's address as the typed text. It then counts as
                  // chosen, the suggestions become empty and this list goes away.
                  submitLocationForSearchStores(place);
                }}
                style={tailwind`min-h-12 justify-center px-4 py-2`}
              >
                <Text className="text-sm">{place.formattedAddress}</Text>
              </Pressable>
            </View>
          ))}
        </ScrollView>
      )}
    </View>
  );
}
