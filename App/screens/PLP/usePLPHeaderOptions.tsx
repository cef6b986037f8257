/*
 * Sets the header of a product list: a title that can be pressed, a back button, and the buttons
 * at the right. A search has no search button there and so leaves its title more room; a category
 * has two buttons, and its title is fitted beside them.
 */
import { HeaderPressable } from "@components/DesignSystem/HeaderButton/HeaderPressable";
import { Text } from "@components/DesignSystem/Text/Text";
import { BackButton } from "@components/Headers/HeaderElements";
import { besideTwoButtons } from "@components/Headers/HeaderElements/titleWidths";
import { HeaderRight } from "@components/Headers/HeaderRight";
import { PLPIds } from "@lib/testIds";
import { testProperties } from "@lib/testProperties";
import type { ScreenProps } from "@routes/routeParams";
import { useLayoutEffect } from "react";
import { useTranslation } from "react-i18next";
import { useWindowDimensions } from "react-native";

type HeaderOptions = {
  navigation: ScreenProps<"PLP">["navigation"];
  title: string;
  isSearch: boolean;
  /** A press on the title. */
  onTitlePress: () => void;
};

export function usePLPHeaderOptions({ navigation, title, isSearch, onTitlePress }: HeaderOptions) {
  const { t } = useTranslation();
  const { width } = useWindowDimensions();

  // The options are set again when a dependency changes, so the caller must keep `onTitlePress`
  // the same between renders.
  useLayoutEffect(() => {
    // In a search the `title` option is the general word, while `headerTitle` still draws the
    // given title. Spreading `false` adds no key at all.
    navigation.setOptions({
      ...(isSearch && { title: t("search") }),
      headerTitleAlign: "center",
      ...(!isSearch && { headerTitleContainerStyle: besideTwoButtons(width) }),
      headerTitle: () => (
        <HeaderPressable
          accessibilityRole="header"
          focusable={false}
          onPress={onTitlePress}
          {...testProperties("title1", true)}
        >
          <Text numberOfLines={1} maxFontSizeMultiplier={1.5}>
            {title}
          </Text>
        </HeaderPressable>
      ),
      headerLeft: ({ tintColor }) => <BackButton testID={PLPIds.headerBackButton} tintColor={tintColor} />,
      headerRight: () => <HeaderRight showSearch={!isSearch} showBag />,
    });
  }, [navigation, title, isSearch, onTitlePress, t, width]);
}
