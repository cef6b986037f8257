import { Text } from "@components/DesignSystem/Text/Text";
import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { Colors } from "@themes";
import type { IconComponent } from "@themes/Icons";
import { useTranslation } from "react-i18next";
import { Pressable, type PressableProps } from "react-native";

type TabBarIconProps = Omit<PressableProps, "onPress"> & {
  route: string;
  onPress: (route: string) => void;
  isSelected: boolean;
  testId: string;
  /** The key of a text. */
  title: string;
  SelectedIcon: IconComponent;
  UnselectedIcon: IconComponent;
  isMain?: boolean;
};

export function TabBarIcon(props: TabBarIconProps) {
  const { route, onPress, isSelected, testId, title, SelectedIcon, UnselectedIcon, isMain, ...rest } = props;
  const { t } = useTranslation();
  const Icon = isSelected ? SelectedIcon : UnselectedIcon;
  const size = isMain ? 40 : 24;

  return (
    <Pressable
      role="tab"
      aria-selected={isSelected}
      {...testProperties(`${testId}_container`, true)}
      // An iPhone with large type shows the name over the screen to a finger that rests on it.
      accessibilityShowsLargeContentViewer
      accessibilityLargeContentTitle={t(title)}
      onPress={() => onPress(route)}
      style={({ pressed }) => tailwind.style("flex-1 items-center", pressed && "opacity-80")}
      {...rest}
    >
      <Icon
        width={size}
        height={size}
        color={isSelected ? Colors.accent : Colors.black}
        style={tailwind.style(isMain ? "-mt-1.5 mb-1.5" : "m-2")}
      />
      <Text
        numberOfLines={1}
        // Large type takes what room there is, and no more: a name cut off says nothing.
        maxFontSizeMultiplier={1.35}
        adjustsFontSizeToFit
        className={[
          "text-center text-xxxs uppercase",
          isSelected ? "text-tabLabelSelectedText" : "text-disabled-text",
        ]}
        {...testProperties(`${testId}_text`)}
      >
        {t(title)}
      </Text>
    </Pressable>
  );
}
