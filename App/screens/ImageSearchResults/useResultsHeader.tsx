import { Text } from "@components/DesignSystem/Text/Text";
import { HeaderPressable } from "@navigation/HeaderElements/HeaderPressable";
import { HeaderStyles } from "@navigation/headers/HeaderStyles";
import type { ScreenProps } from "@navigation/routeParams";
import { useLayoutEffect } from "react";
import { useTranslation } from "react-i18next";

export function useResultsHeader(
  navigation: ScreenProps<"ImageSearchResults">["navigation"],
  onTitlePress: () => void,
) {
  const { t } = useTranslation();
  useLayoutEffect(() => {
    navigation.setOptions({
      title: t("imageSearch.results.title"),
      headerTitle: ({ children }) => (
        <HeaderPressable role="heading" onPress={onTitlePress}>
          <Text numberOfLines={1} style={HeaderStyles.title}>
            {children}
          </Text>
        </HeaderPressable>
      ),
    });
  }, [navigation, onTitlePress, t]);
}
