import type { MapAddress } from "@domain/places/mapGeocodeResponse";
import { tailwind } from "@lib/pure/tailwind";
import { Colors } from "@themes/Colors";
import type { ReactNode } from "react";
import { ActivityIndicator, TouchableOpacity, View } from "react-native";
import { LegacyInput, type LegacyInputProps } from "../../DesignSystem/Legacy/LegacyInput";
import { Text } from "../../DesignSystem/Text/Text";
import { Section } from "../Section";

export type AddressSuggestion = NonNullable<MapAddress["results"]>[number];

type AutoCompleteProps = LegacyInputProps & {
  /** The first three are shown. */
  addresses?: readonly AddressSuggestion[];
  /** Hides the panel that tells that nothing was found; the suggestions show only while it is true. */
  hidden?: boolean;
  /** The field holds a text that was searched for. */
  termSearched?: boolean;
  fetching?: boolean;
  onSelectAddress?: (address: AddressSuggestion) => void;
  /** Called when the panel that tells that nothing was found is pressed. */
  onHide?: () => void;
};

const SHOWN = 3;

/**
 * A text field with suggestions under it, laid over what follows. It searches nothing itself.
 * A scroll view around it needs `keyboardShouldPersistTaps`: else the first press only closes the keyboard.
 */
export function AutoComplete({
  addresses = [],
  hidden = false,
  termSearched = false,
  fetching = false,
  onSelectAddress,
  onHide,
  ...field
}: AutoCompleteProps) {
  const spinner = fetching && (
    <ActivityIndicator
      size="large"
      color={Colors.grey}
      accessibilityLabel="Searching"
      style={tailwind`p-2`}
    />
  );
  return (
    <View style={tailwind`z-10 w-full`}>
      <LegacyInput {...field} />
      {hidden && addresses.length > 0 && (
        <Panel>
          {addresses.slice(0, SHOWN).map((address, index) => (
            <Row
              key={address.placeId ?? index}
              text={address.formattedAddress}
              onPress={() => onSelectAddress?.(address)}
            />
          ))}
          {spinner}
        </Panel>
      )}
      {!hidden && termSearched && addresses.length === 0 && (
        <Panel>
          {!fetching && <Row text="No search results found" onPress={onHide} />}
          {spinner}
        </Panel>
      )}
    </View>
  );
}

const Panel = ({ children }: { children: ReactNode }) => (
  <Section style={tailwind`absolute inset-x-0 top-full rounded-none`}>{children}</Section>
);

const Row = ({ text, onPress }: { text?: string; onPress?: () => void }) => (
  <TouchableOpacity
    accessibilityRole="button"
    activeOpacity={0.8}
    onPress={onPress}
    style={[tailwind`min-h-11 justify-center border-b p-2`, { borderColor: Colors.lightGray }]}
  >
    <Text className="text-sm text-[#2A3540]">{text}</Text>
  </TouchableOpacity>
);
