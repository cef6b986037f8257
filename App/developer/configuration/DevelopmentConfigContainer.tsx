/*
 * Lists switches for drawing aids, such as the overlays for the status bar and the product list.
 * Each row is made from one entry of a table, which pairs a flag of the development store with the
 * function that toggles it. A switch runs that function, the store changes, and the snapshot taken
 * in the component redraws the row. The screen keeps no state of its own, so it can't drift from
 * the store.
 */
import ScreenView from "@components/DesignSystem/ScreenView/ScreenView";
import { Text } from "@components/DesignSystem/Text/Text";
import { Toggle } from "@components/DesignSystem/Toggle/Toggle";
import {
  development,
  toggleKeyboardAwareScrollViewBottomOffsetOverlay,
  toggleNavigationBarOverlay,
  toggleProductListItemOverlay,
  toggleProductListVitalsOverlay,
  toggleScreenSafeAreaOverlay,
  toggleStatusBarOverlay,
} from "@config/development";
import { tailwind } from "@lib/pure/tailwind";
import { ScrollView, View } from "react-native";
import { useSnapshot } from "valtio";

/**
 * A new switch needs just an entry here, once the store has its flag and toggle. The flag is also
 * the row's React key, so it may appear once only, and the title doubles as the switch's
 * accessible label. Without "as const" the flags would widen to string, and looking them up in the
 * snapshot would no longer type-check under strict settings.
 */
const switches = [
  {
    title: "Show Status Bar Overlay",
    description: "Shows a red overlay of the status bar dimensions in the Screen component",
    flag: "showStatusBarOverlay",
    toggle: toggleStatusBarOverlay,
  },
  {
    title: "Show Navigation Bar Overlay",
    description: "Shows a red overlay of the navigation bar dimensions in the Screen component",
    flag: "showNavigationBarOverlay",
    toggle: toggleNavigationBarOverlay,
  },
  {
    title: "Show KeyboardAwareScrollView Bottom Offset Overlay",
    description: "Shows a red overlay of the KeyboardAwareScrollView bottom offset in the Screen component",
    flag: "showKeyboardAwareScrollViewBottomOffsetOverlay",
    toggle: toggleKeyboardAwareScrollViewBottomOffsetOverlay,
  },
  {
    title: "Show Screen Safe Area Overlay",
    description: "Shows a red overlay of the screen safe area in the Screen component",
    flag: "showScreenSafeAreaOverlay",
    toggle: toggleScreenSafeAreaOverlay,
  },
  {
    title: "Show Product List Item Overlay",
    description: "Shows a counter-overlay in the ProductList item",
    flag: "showProductListItemOverlay",
    toggle: toggleProductListItemOverlay,
  },
  {
    title: "Show Product List Vitals Overlay",
    description: "Shows a box overlay with the product list vitals in the PLP",
    flag: "showProductListVitalsOverlay",
    toggle: toggleProductListVitalsOverlay,
  },
] as const;

export function DevelopmentConfigContainer() {
  // The snapshot subscribes the component to the flags it reads. Read straight from the store, a
  // switch would keep its old position until something else redrew the screen.
  const flags = useSnapshot(development);
  return (
    <ScreenView>
      <ScrollView contentContainerStyle={tailwind`p-4`}>
        {switches.map(({ title, description, flag, toggle }) => (
          <View key={flag} style={tailwind`mb-4 flex-row items-center justify-between gap-4`}>
            <View style={tailwind`flex-1`}>
              <Text fontWeight="medium">{title}</Text>
              <Text className="text-xs">{description}</Text>
            </View>
            <Toggle
              aria-label={title}
              isEnabled={flags[flag]}
              onSwitch={toggle}
              containerClassName="self-center"
            />
          </View>
        ))}
      </ScrollView>
    </ScreenView>
  );
}
