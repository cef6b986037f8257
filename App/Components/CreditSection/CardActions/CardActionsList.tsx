/*
 * Lays out card actions in a wrapping row of equal tiles, small or large, whose width follows from
 * the measured width of the container.
 */
import type { CardAction } from "@domain/credit/CardActions";
import { useLayout } from "@hooks/useLayout";
import { tailwind } from "@lib/pure/tailwind";
import { Spacing } from "@themes/tailwind";
import { type LayoutChangeEvent, View, type ViewProps } from "react-native";
import type { ClassInput } from "twrnc";
import { CardActionItem } from "./CardActionItem";
import { LargeCardActionItem } from "./LargeCardActionItem";

type CardActionsListProps = Omit<ViewProps, "children"> & {
  actions?: readonly CardAction[];
  numColumns: number;
  large?: boolean;
  onPress?: (action: CardAction) => void;
  className?: ClassInput;
};

const GAP = Spacing[4];

/** Tiles of one width, in rows from the left. */
export function CardActionsList({
  actions,
  numColumns,
  large = false,
  onPress,
  className,
  onLayout,
  style,
  ...container
}: CardActionsListProps) {
  const { width, onLayout: measure } = useLayout();
  // With a gap of 16, four columns in a width of 343 give (343 - 48) / 4 = 73.75, so 73. Rounding
  // down keeps the last tile from wrapping; a width of 0 would go negative and becomes 0.
  // numColumns must be at least 1.
  const tileWidth = Math.max(0, Math.floor((width - (numColumns - 1) * GAP) / numColumns));
  const Tile = large ? LargeCardActionItem : CardActionItem;

  // Measures first, then passes the event on, so an owner's onLayout doesn't replace the
  // measuring.
  const handleLayout = (event: LayoutChangeEvent) => {
    measure(event);
    onLayout?.(event);
  };

  return (
    <View
      {...container}
      onLayout={handleLayout}
      style={[tailwind.style("flex-row flex-wrap", { gap: GAP }, className), style]}
    >
      {actions?.map((action) => (
        <Tile key={action.id} action={action} onPress={onPress} style={{ width: tileWidth }} />
      ))}
    </View>
  );
}
