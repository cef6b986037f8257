/*
 * Sets the title of the results screen and makes it pressable, so that a tap on it calls
 * onTitlePress.
 */
import { HeaderPressable } from "@components/DesignSystem/HeaderButton/HeaderPressable";
import { Text } from "@components/DesignSystem/Text/Text";
import { besideTwoButtons } from "@components/Headers/HeaderElements/titleWidths";
import { HeaderStyles } from "@components/Headers/HeaderStyles";
import type { ScreenProps } from "@routes/routeParams";
import { useLayoutEffect } from "react";
import { useTranslation } from "react-i18next";
import { useWindowDimensions } from "react-native";

export function useResultsHeader(
  navigation: ScreenProps<"ImageSearchResults">["navigation"],
  onTitlePress: () => void,
) {
  const { t } = useTranslation();
  const { width } = useWindowDimensions();
  // As a layout effect it sets the title before the screen is painted. It runs again when the
  // language or the window's width changes, since the room beside the two buttons depends on that
  // width.
  useLayoutEffect(() => {
    navigation.setOptions({
      title: t("imageSearch.results.title"),
      headerTitleContainerStyle: besideTwoButtons(width),
      // The children are the title set above, so the text is given in one place only.
      headerTitle: ({ children }) => (
        <HeaderPressable accessibilityRole="header" focusable={false} onPress={onTitlePress}>
          <Text numberOfLines={2} maxFontSizeMultiplier={1.5} style={HeaderStyles.title}>
            {children}
          </Text>
        </HeaderPressable>
      ),
    });
  }, [navigation, onTitlePress, t, width]);
}
