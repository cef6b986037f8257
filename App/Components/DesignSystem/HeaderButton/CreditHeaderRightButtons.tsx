import { tailwind } from "@lib/pure/tailwind";
import { View } from "react-native";
import { HeaderButton, type HeaderButtonProps } from "./HeaderButton";

/** The right side of a store-card header. */
export function CreditHeaderRightButtons({ buttons }: { buttons: readonly HeaderButtonProps[] }) {
  return (
    <View style={tailwind`ml-1 mr-4 flex-row items-center`}>
      {buttons.map((button, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a button is known by its place.
        <View key={`headerButton#${index}`} style={tailwind.style(index > 0 && "ml-3")}>
          <HeaderButton {...button} />
        </View>
      ))}
    </View>
  );
}
