/*
 * Draws the button for searching by photo, with a translated spoken name and a black tint unless
 * told otherwise.
 */
import { Colors, Icons } from "@themes";
import { useTranslation } from "react-i18next";
import { type ColorValue, type PressableProps, type StyleProp, View, type ViewStyle } from "react-native";
import { HeaderPressable } from "../../DesignSystem/HeaderButton/HeaderPressable";

type ImageSearchIconProps = {
  tintColor?: ColorValue;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * The press has no default here: unlike SearchIcon, this button opens no screen by itself, so
   * the caller has to supply the action.
   */
  onClick?: PressableProps["onPress"];
};

export function ImageSearchIcon(props: ImageSearchIconProps) {
  const { tintColor = Colors.black, containerStyle, onClick } = props;
  const { t } = useTranslation();
  return (
    <View style={containerStyle}>
      <HeaderPressable accessibilityLabel={t("header.searchByPhoto")} onPress={onClick}>
        <Icons.SearchImage color={tintColor} />
      </HeaderPressable>
    </View>
  );
}
