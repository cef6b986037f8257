/*
 * Draws one choice as a radio or a checkbox, with its mark, label and hit count. It keeps no
 * state: the parent says whether it is selected and gets the whole item back on a press. Without
 * an item the row is greyed and disabled, since there is nothing to hand back.
 */
import { Text } from "@components/DesignSystem/Text/Text";
import type { RefinementValue } from "@domain/filters/convertRefinementsToMap";
import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { Images } from "@themes/Images";
import { memo } from "react";
import { Image, Pressable } from "react-native";

type RefinementDetailItemProps = {
  /** What the current products offer. Without it the row only shows its label. */
  item?: RefinementValue;
  label?: string | null;
  /** One of several that can be chosen together. */
  multi?: boolean;
  isSelected?: boolean;
  isChild?: boolean;
  onPress: (item: RefinementValue) => void;
};

const marks = {
  several: { on: Images.ic_check_square, off: Images.ic_square },
  one: { on: Images.ic_check_circle, off: Images.ic_circle },
};

/**
 * Props are compared by identity, so a row skips a render only while its item and onPress stay the
 * same objects.
 */
export const RefinementDetailItem = memo(function RefinementDetailItem(props: RefinementDetailItemProps) {
  const { item, label, multi = false, isSelected = false, isChild = false, onPress } = props;
  const press = () => item && onPress(item);
  // A hit count of 3 follows the label as " (3)"; 0 is left out altogether.
  return (
    <Pressable
      role={multi ? "checkbox" : "radio"}
      aria-checked={isSelected}
      disabled={!item}
      {...testProperties(label ?? undefined)}
      onPress={press}
      style={({ pressed }) => [
        tailwind`min-h-[52px] flex-row items-center gap-3 px-4 py-3`,
        isChild && { paddingLeft: 56 },
        pressed && tailwind`bg-background`,
      ]}
    >
      <Image source={marks[multi ? "several" : "one"][isSelected ? "on" : "off"]} style={tailwind`h-6 w-6`} />
      <Text
        fontWeight={isSelected ? "semibold" : "regular"}
        className={["shrink", !item && "text-disabled-text"]}
      >
        {label}
        {!!item?.hitCount && <Text className="text-gray15">{` (${item.hitCount})`}</Text>}
      </Text>
    </Pressable>
  );
});
