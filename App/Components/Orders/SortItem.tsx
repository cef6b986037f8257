/*
 * Draws one option as a radio row, with bolder text and a check mark when it is the selected one.
 * The selection is held by the parent, which compares by id, so ids have to be unique within a
 * list.
 */
import { Text } from "@components/DesignSystem/Text/Text";
import { tailwind } from "@lib/pure/tailwind";
import { capitalizeFirstLetterInLine } from "@lib/pure/text/capitalizeFirstLetterInLine";
import { Icons } from "@themes/Icons";
import { Pressable } from "react-native";
import type { ClassInput } from "twrnc";

export type SortOption = { id: string; label: string | null };

type SortItemProps<Option> = {
  data: Option;
  selectedId?: string;
  /**
   * Gets the whole option in the caller's own type, so fields beyond id and label are at hand.
   */
  onSelectSortId: (option: Option) => void;
  containerStyle?: ClassInput;
};

/** One row of a sheet that offers a choice. */
export function SortItem<Option extends SortOption>(props: SortItemProps<Option>) {
  const { data, selectedId, onSelectSortId, containerStyle } = props;
  const isSelected = data.id === selectedId;
  // The selected row does nothing when pressed: a choice cannot be taken back, only replaced by
  // another.
  const select = () => !isSelected && onSelectSortId(data);
  return (
    <Pressable
      role="radio"
      aria-checked={isSelected}
      disabled={isSelected}
      onPress={select}
      style={({ pressed }) => [
        tailwind.style("min-h-[52px] flex-row items-center justify-between px-4 py-3", containerStyle),
        pressed && tailwind`bg-background`,
      ]}
    >
      <Text fontWeight={isSelected ? "semibold" : "regular"} className="shrink">
        {capitalizeFirstLetterInLine(data.label)}
      </Text>
      {isSelected && <Icons.CheckMark />}
    </Pressable>
  );
}
