/*
 * Draws one card action as a bordered tile, its icon over its translated title, and passes the
 * whole action back on a press. It keeps no state; the owner sets the tile's size and may add
 * classes to its parts.
 */
import type { CardAction } from "@domain/credit/CardActions";
import { tailwind } from "@lib/pure/tailwind";
import { Spacing } from "@themes/tailwind";
import { useTranslation } from "react-i18next";
import { type StyleProp, TouchableOpacity, type ViewStyle } from "react-native";
import type { ClassInput } from "twrnc";
import { Icon } from "../../DesignSystem/Icon/Icon";
import { Text } from "../../DesignSystem/Text/Text";

export type CardActionItemProps = {
  action: CardAction;
  onPress?: (action: CardAction) => void;
  /**
   * One value or a list: wrapping it in an array and flattening by one level makes both the same.
   */
  className?: ClassInput | ClassInput[];
  /**
   * Comes after the classes, so it wins over them; a list sets the tile's width this way.
   */
  style?: StyleProp<ViewStyle>;
  iconClassName?: ClassInput | ClassInput[];
  titleClassName?: ClassInput | ClassInput[];
  iconSize?: number;
};

/** Something to do with a card, as a tile. */
export function CardActionItem({
  action,
  onPress,
  className,
  style,
  iconClassName,
  titleClassName,
  iconSize = Spacing[6],
}: CardActionItemProps) {
  const { t } = useTranslation();
  // Fades icon and title but not the border.
  const dimmed = action.disabled && "opacity-30";
  return (
    <TouchableOpacity
      accessibilityRole="button"
      disabled={action.disabled}
      onPress={() => onPress?.(action)}
      style={[
        tailwind.style("items-center justify-center border border-border p-1", ...[className].flat()),
        style,
      ]}
    >
      <Icon
        iconName={action.iconName}
        width={iconSize}
        height={iconSize}
        className={["mb-1", dimmed, ...[iconClassName].flat()]}
      />
      <Text numberOfLines={2} className={["text-center text-xxs", dimmed, ...[titleClassName].flat()]}>
        {t(action.title)}
      </Text>
    </TouchableOpacity>
  );
}
