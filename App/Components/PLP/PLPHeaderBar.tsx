/*
 * Shows the number of results on the left and the buttons for refining and sorting on the right.
 * The display template can restyle each of the three texts through class names, which come after
 * the built-in ones.
 */
import type { DisplayTemplate } from "@domain/content";
import { tailwind } from "@lib/pure/tailwind";
import type { IconName } from "@themes/Icons";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { Icon } from "../DesignSystem/Icon/Icon";
import { Pressable } from "../DesignSystem/Pressable/Pressable";
import { Text } from "../DesignSystem/Text/Text";

type PLPHeaderBarProps = {
  totalResults?: number;
  onRefinePress?: () => void;
  onSortPress?: () => void;
  template?: DisplayTemplate;
};

/**
 * An undefined total leaves the text empty, while 0 is written out as a count. The empty text
 * element remains, so the buttons keep their place at the right.
 */
export function PLPHeaderBar({ totalResults, onRefinePress, onSortPress, template }: PLPHeaderBarProps) {
  const { t } = useTranslation();
  // Without a template the three classes are undefined and the built-in look stands.
  const { productCount, filter, sort } = template?.plp ?? {};
  return (
    <View style={tailwind`min-h-11 flex-row flex-wrap items-center justify-between gap-2 px-4 py-2`}>
      <Text fontWeight="medium" className={["shrink text-xs text-gray15", productCount]}>
        {totalResults !== undefined && t("items", { count: totalResults })}
      </Text>
      <View style={tailwind`shrink flex-row items-center`}>
        <BarButton icon="Filters" title={t("refine")} className={filter} onPress={onRefinePress} />
        <View style={tailwind`mx-3 h-5 w-px bg-border`} />
        <BarButton icon="Sort" title={t("sort")} className={sort} onPress={onSortPress} />
      </View>
    </View>
  );
}

type BarButtonProps = { icon: IconName; title: string; className?: string; onPress?: () => void };

/**
 * Button and title may both shrink, so a long translation doesn't push its neighbour out of the
 * row.
 */
const BarButton = ({ icon, title, className, onPress }: BarButtonProps) => (
  <Pressable activeOpacity={1} onPress={onPress} style={tailwind`shrink flex-row items-center gap-1`}>
    <Icon iconName={icon} width={24} height={24} />
    <Text className={["shrink text-xs", className]}>{title}</Text>
  </Pressable>
);
