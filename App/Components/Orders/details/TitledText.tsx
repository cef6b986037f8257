/*
 * Sets a heading over lines of selectable text and puts any children below them.
 */
import { tailwind } from "@lib/pure/tailwind";
import type { PropsWithChildren } from "react";
import { View } from "react-native";
import { Text } from "../../DesignSystem/Text/Text";

type TitledTextProps = PropsWithChildren<{ title: string; lines?: (string | undefined)[] }>;

/** A fact below its heading, without the lines that are empty. */
export function TitledText({ title, lines, children }: TitledTextProps) {
  // The lines "Name", undefined and "Street" become two lines. When none is left, the text element
  // isn't rendered at all, so it adds no gap above the children.
  const text = lines?.filter(Boolean).join("\n");
  return (
    <View style={tailwind`gap-2`}>
      <Text role="heading" className="uppercase">
        {title}
      </Text>
      {!!text && (
        <Text selectable className="text-sm text-gray15">
          {text}
        </Text>
      )}
      {children}
    </View>
  );
}
