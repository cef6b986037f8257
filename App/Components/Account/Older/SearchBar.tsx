import { tailwind } from "@lib/pure/tailwind";
import { Colors } from "@themes/Colors";
import { Icons } from "@themes/Icons";
import { Platform, TextInput, type TextInputProps, View } from "react-native";

type SearchBarProps = TextInputProps & {
  /** Gets the whole text after every change. */
  onSearch: (text: string) => void;
};

const height = Platform.OS === "ios" ? 36 : 40;

/** A strip with a search field. All other properties are the field's, and win over the bar's own. */
export const SearchBar = ({ onSearch, ...field }: SearchBarProps) => (
  <View
    style={[
      tailwind`h-[60px] justify-center border-b bg-white px-[15px]`,
      { borderBottomColor: Colors.lightGray },
    ]}
  >
    <TextInput
      accessibilityLabel="Search"
      placeholder="Search"
      placeholderTextColor={Colors.gray3}
      returnKeyType="send"
      onChangeText={onSearch}
      style={[
        tailwind`rounded-[18px] bg-gray1 py-0 pl-11 pr-4 font-gotham-book text-base text-dark1`,
        { height },
      ]}
      {...field}
    />
    <View style={[tailwind`absolute left-[25px]`, { pointerEvents: "none" }]}>
      <Icons.Search width={24} height={24} color={Colors.gray3} />
    </View>
  </View>
);
