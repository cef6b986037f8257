/*
 * Shows a story's group and name on one line, cut off where the room ends, with a back button in
 * front if onBack is given. Without the button the text brings its own left padding to keep off
 * the edge.
 */
import { Text } from "@components/DesignSystem/Text/Text";
import { tailwind } from "@lib/pure/tailwind";
import { Icons } from "@themes/Icons";
import { Pressable, View } from "react-native";

type StoryHeaderProps = { group: string; name: string; onBack?: () => void };

export function StoryHeader({ group, name, onBack }: StoryHeaderProps) {
  return (
    <View style={tailwind`h-14 flex-row items-center border-b border-gray16 pr-4`}>
      {onBack && (
        <Pressable role="button" aria-label="All stories" onPress={onBack} style={tailwind`p-4 pr-2`}>
          <Icons.ChevronLeft />
        </Pressable>
      )}
      <Text numberOfLines={1} role="heading" className={["shrink text-sm", !onBack && "pl-4"]}>
        {group} / <Text fontWeight="medium">{name}</Text>
      </Text>
    </View>
  );
}
