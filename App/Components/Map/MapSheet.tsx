/*
 * Lays out a map with a search bar above a sheet that opens and closes by a pull on its grip.
 * Whether the sheet is open, the region and the search text all belong to the caller: pulls,
 * presses and typing only call back, and the layout follows once the props change. The same back
 * button serves the search bar and the dark strip, and closes an open sheet before it leaves the
 * screen.
 */
import { tailwind } from "@lib/pure/tailwind";
import type { MapRegion } from "@platform/MapView.types";
import { useNavigation } from "@react-navigation/native";
import { Icons } from "@themes/Icons";
import { type ReactNode, useRef } from "react";
import { useTranslation } from "react-i18next";
import { type GestureResponderEvent, Platform, ScrollView, TextInput, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import type { ClassInput } from "twrnc";
import { Pressable } from "../DesignSystem/Pressable/Pressable";
import { DragHandler } from "./DragHandler";
import PinMap from "./Map";

type MapSheetProps = {
  region?: MapRegion;
  onRegionChange: (region: MapRegion) => void;
  searchedTerm: string;
  onSearch: (text: string) => void;
  /**
   * Gets searchedTerm as it was last passed in, so the caller has to feed the text from onSearch
   * back for a submit to carry what was typed.
   */
  onSubmitSearch: (text: string) => void;
  onClearSearch: () => void;
  searchBarClassName?: ClassInput;
  /** An open sheet leaves a strip of the map, or a dark one in its place. */
  isSheetOpen?: boolean;
  /**
   * Counts only while the sheet is open: map and search bar are then not rendered at all, and a
   * dark strip with the back button stands in for them.
   */
  coversMap?: boolean;
  /** The sheet was pulled up, or down. */
  onSheetOpen?: () => void;
  onSheetClose?: () => void;
  /** What the sheet under the map shows. */
  children: ReactNode;
};

/** A map with a search bar over it, and a sheet that tells of the place under the pin. */
export function MapSheet({
  region,
  onRegionChange,
  searchedTerm,
  onSearch,
  onSubmitSearch,
  onClearSearch,
  searchBarClassName,
  isSheetOpen = false,
  coversMap = false,
  onSheetOpen,
  onSheetClose,
  children,
}: MapSheetProps) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { top } = useSafeAreaInsets();
  // Page height at which the current pull began. It is a ref because a change of it needs no new
  // render.
  const start = useRef(0);
  const isCovered = isSheetOpen && coversMap;

  // The page's y grows downwards, so a pull up is negative: from 400 to 370 is -30 and opens,
  // while exactly 20 either way does nothing. The start is not moved on after a call, so each
  // further move past the limit calls again; the callbacks must bear being repeated.
  const pull = ({ nativeEvent: { pageY } }: GestureResponderEvent) => {
    const moved = pageY - start.current;
    if (moved < -PULL) onSheetOpen?.();
    if (moved > PULL) onSheetClose?.();
  };

  const goBack = (
    <Pressable
      activeOpacity={1}
      aria-label={t("credit.header.back")}
      hitSlop={besideField}
      onPress={isSheetOpen ? onSheetClose : navigation.goBack}
      style={tailwind`h-full w-9 items-center justify-center`}
    >
      <Icons.ChevronLeft width={20} height={20} color={isCovered ? "white" : undefined} />
    </Pressable>
  );

  return (
    <View style={tailwind`flex-1 bg-white`}>
      {isCovered ? (
        <View style={[tailwind`h-[100px] bg-[#061726A6] px-2.5 pb-[25px]`, { paddingTop: top }]}>
          {goBack}
        </View>
      ) : (
        <View style={isSheetOpen ? styles.strip : tailwind`flex-1`}>
          <PinMap region={region} onRegionChange={onRegionChange} />
          <View style={[tailwind`column absolute`, { top: Math.max(TOP, top) }]}>
            <View style={tailwind.style("flex-row items-center border-border bg-white", searchBarClassName)}>
              {goBack}
              <TextInput
                aria-label="Text input field"
                placeholder={t("search")}
                returnKeyType="send"
                value={searchedTerm}
                onChangeText={onSearch}
                onSubmitEditing={() => onSubmitSearch(searchedTerm)}
                style={tailwind`h-full min-w-0 flex-1 font-gotham-book text-sm text-black`}
              />
              <Pressable
                activeOpacity={1}
                aria-label={t("clearAll")}
                hitSlop={besideField}
                onPress={onClearSearch}
                style={tailwind`h-full w-9 items-center justify-center`}
              >
                <Icons.CloseSmall width={16} height={16} />
              </Pressable>
            </View>
          </View>
        </View>
      )}
      <View style={isSheetOpen ? tailwind`flex-1 bg-white` : styles.sheet}>
        <View
          testID="map-sheet-grip"
          onStartShouldSetResponder={() => true}
          onResponderTerminationRequest={() => false}
          onResponderGrant={({ nativeEvent }) => {
            start.current = nativeEvent.pageY;
          }}
          onResponderMove={pull}
          style={tailwind`-mt-[25px] h-[30px] items-center rounded-t-[20px] bg-white pt-2`}
        >
          <DragHandler />
        </View>
        <ScrollView
          showsVerticalScrollIndicator={false}
          contentContainerStyle={tailwind`column gap-4 px-5 pb-5`}
        >
          {children}
        </ScrollView>
      </View>
    </View>
  );
}

/**
 * Least distance of the search bar from the top: an inset of 20 still gives 30, one of 47 gives
 * 47.
 */
const TOP = 30;
const PULL = 20;

/** A press on the end of the text is none on a button. */
const besideField = { top: 16, bottom: 16 };

/**
 * The strip is the height left to the map while the sheet is open and takes the rest. While it is
 * closed the sheet has the fixed height, and the map takes the rest.
 */
const styles = {
  strip: { height: 180 },
  sheet: { height: Platform.OS === "ios" ? 240 : 170, backgroundColor: "white" },
};
