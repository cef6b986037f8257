/*
 * A search field with a close button beside it. It holds no text and filters nothing: each change
 * goes to the owner, who must pass the new `value` back and narrow the list. The field's own image
 * and cancel button are switched off, so the button here is the one way out.
 */
import { tailwind } from "@lib/pure/tailwind";
import { Colors } from "@themes/Colors";
import { Icons } from "@themes/Icons";
import { type StyleProp, TouchableOpacity, View, type ViewStyle } from "react-native";
import { SearchInput } from "../DesignSystem/SearchInput/SearchInput";

type ListSearchProps = {
  value: string;
  placeholder: string;
  onChange: (text: string) => void;
  /**
   * Called by the close button. It doesn't clear the search, so an owner who wants it empty next
   * time resets `value`.
   */
  onClose?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** Above a list to choose from: the search in it, and the way out without a choice. */
export const ListSearch = ({ value, placeholder, onChange, onClose, style }: ListSearchProps) => (
  <View style={[tailwind`flex-row items-center`, style]}>
    <SearchInput
      value={value}
      placeholder={placeholder}
      onChange={onChange}
      showSearchImage={false}
      showCancel={false}
      containerStyle="flex-1"
    />
    <TouchableOpacity
      accessibilityRole="button"
      aria-label="Close"
      onPress={onClose}
      style={tailwind`h-11 w-11 items-center justify-center`}
    >
      <Icons.CloseSmall width={24} height={24} color={Colors.gray} />
    </TouchableOpacity>
  </View>
);
