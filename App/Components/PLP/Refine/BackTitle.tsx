/*
 * Centres a heading of at most two lines between equal side paddings, with a back button laid over
 * the left one.
 */
import { FirstHeading } from "@components/DesignSystem/Text/FirstHeading";
import { Text } from "@components/DesignSystem/Text/Text";
import { tailwind } from "@lib/pure/tailwind";
import { CommonIds } from "@lib/testIds";
import { View } from "react-native";
import { BackButton } from "../../Headers/HeaderElements/BackButton";

/** The title of a screen within the sheet. */
export function BackTitle({ title }: { title?: string | null }) {
  // The button is positioned absolutely and takes no room, so without the padding a long title
  // would run beneath it.
  return (
    <View style={tailwind`min-h-[56px] justify-center px-14`}>
      <View style={tailwind`absolute inset-y-0 left-0 justify-center`}>
        <BackButton testID={CommonIds.filterRefinementSheetBackButton} />
      </View>
      <FirstHeading>
        <Text fontWeight="medium" numberOfLines={2} className="text-center uppercase">
          {title}
        </Text>
      </FirstHeading>
    </View>
  );
}
