/*
 * Lets the shopper pick a country from a searchable list with flags. It only tells `SearchSheet`
 * how to read a country; searching, choosing and closing happen there.
 */
import { Text } from "../../DesignSystem/Text/Text";
import { SearchSheet, type SearchSheetOwner } from "./SearchSheet";

/**
 * `value` is what `selected` is compared with. While `selected` is undefined no row is marked,
 * even if countries lack a `value`.
 */
type PhoneCountry = { name?: string; flag?: string; value?: unknown };

type PhoneModalSheetProps<Country> = SearchSheetOwner & {
  countries?: readonly Country[];
  /** The `value` of the present choice. */
  selected?: unknown;
  /**
   * Gets the whole record, not its `value`, and runs before `onClose`.
   */
  onSelectCountry?: (country: Country) => void;
};

/** The country of a phone number. */
export const PhoneModalSheet = <Country extends PhoneCountry>({
  countries = [],
  selected,
  onSelectCountry,
  ...owner
}: PhoneModalSheetProps<Country>) => (
  <SearchSheet
    {...owner}
    aria-label="Country"
    items={countries}
    nameOf={({ name = "" }) => name}
    isSelected={({ value }) => selected !== undefined && value === selected}
    leftOf={({ flag }) => <Text className="mr-[10px] text-[30px] leading-[36px]">{flag}</Text>}
    emptyText="Country searched not found"
    onSelect={(country) => onSelectCountry?.(country)}
    forgetsSearch
  />
);
