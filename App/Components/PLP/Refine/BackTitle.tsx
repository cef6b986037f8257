import { Text } from "@components/DesignSystem/Text/Text";
import { tailwind } from "@lib/tailwind";
import { CommonIds } from "@lib/testIds";
import { focusOn } from "@platform/focus";
import { useFocusEffect } from "@react-navigation/native";
import { type ComponentRef, useCallback, useRef } from "react";
import { View } from "react-native";
import { BackButton } from "../../Headers/HeaderElements/BackButton";

/** The browser draws its own ring in any width. */
const unmarked = { outlineWidth: 0, outlineStyle: "solid" } as const;

/** The title of a screen within the sheet. Keyboard and screen reader start there. */
export function BackTitle({ title }: { title?: string | null }) {
  const heading = useRef<ComponentRef<typeof View>>(null);
  useFocusEffect(useCallback(() => focusOn(heading.current), []));

  return (
    <View style={tailwind`min-h-[56px] justify-center px-14`}>
      <View style={tailwind`absolute inset-y-0 left-0 justify-center`}>
        <BackButton testID={CommonIds.filterRefinementSheetBackButton} />
      </View>
      <View ref={heading} accessible role="heading" tabIndex={-1} style={unmarked}>
        <Text fontWeight="medium" numberOfLines={2} className="text-center uppercase">
          {title}
        </Text>
      </View>
    </View>
  );
}
