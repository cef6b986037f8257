/*
 * Lets the shopper pick a state from a searchable list, by telling `SearchSheet` how to read one.
 */
import { SearchSheet, type SearchSheetOwner } from "./SearchSheet";

/**
 * `Name` is shown, searched and used as the row's key, so it must differ between states.
 */
type StatesModalSheetProps = SearchSheetOwner & {
  /** As `getPickerModalStates` gives them. */
  states?: readonly { Name?: string; Value: string }[];
  /** The code of the present choice. */
  selected?: string;
  /**
   * Gets the `Value`, such as "NY" for "NY - New York", before the sheet is closed.
   */
  onSelectState?: (code: string) => void;
};

export const StatesModalSheet = ({
  states = [],
  selected,
  onSelectState,
  ...owner
}: StatesModalSheetProps) => (
  <SearchSheet
    {...owner}
    aria-label="State"
    items={states}
    nameOf={({ Name = "" }) => Name}
    isSelected={({ Value }) => Value === selected}
    emptyText="State searched not found"
    onSelect={({ Value }) => onSelectState?.(Value)}
  />
);
