import { tailwind } from "@lib/pure/tailwind";
import { Colors } from "@themes/Colors";
import { Metrics } from "@themes/Metrics";
import { useState } from "react";
import { TextInput, type TextInputProps, View } from "react-native";
import { Text } from "../../DesignSystem/Text/Text";

type SearchAddressBarProps = TextInputProps & {
  /** Gets the text as it was typed, when the keyboard's send key is pressed. */
  onSearchAddress: (text: string) => void;
  /** The first text. Later ones don't reach the field. */
  searchedTerm?: string;
};

/** A field for an address to look for. All other properties are the text field's, and win over the bar's own. */
export function SearchAddressBar({ onSearchAddress, searchedTerm = "", ...field }: SearchAddressBarProps) {
  const [text, setText] = useState(searchedTerm);
  const [wasFocused, setWasFocused] = useState(false);
  const borderColor = wasFocused ? Colors.blue : Colors.whiteGray;
  return (
    <View style={{ paddingHorizontal: Metrics.basePadding }}>
      <Text fontWeight="semibold" className="mb-2 text-[15px] text-dark1">
        {"Search Location "}
        <Text className="text-[15px] text-red">*</Text>
      </Text>
      <TextInput
        testID="searchAddress"
        accessibilityLabel="Search Location"
        placeholder="Enter street/building/residence"
        placeholderTextColor={Colors.grey}
        returnKeyType="send"
        value={text}
        onChangeText={setText}
        onFocus={() => setWasFocused(true)}
        onSubmitEditing={() => onSearchAddress(text)}
        style={[
          tailwind`h-[49px] rounded border px-3 font-gotham-book text-[15px] text-dark1`,
          { borderColor },
        ]}
        {...field}
      />
    </View>
  );
}
