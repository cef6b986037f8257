/*
 * Lays out one row of the menu, with a title and an optional small note at the left and the
 * children at the right. With onPress the content sits in a button, without it in a plain view of
 * the same layout, so that a toggle or a copy button in the row takes its own presses.
 */
import { Text } from "@components/DesignSystem/Text/Text";
import { tailwind } from "@lib/pure/tailwind";
import type { ReactNode } from "react";
import { Pressable, View } from "react-native";

type MenuRowProps = {
  title: string;
  note?: string;
  onPress?: () => void;
  /** Only the title takes the press, not the room beside it. */
  isLink?: boolean;
  /**
   * Counts only together with onPress, since a row without it has nothing to press.
   */
  disabled?: boolean;
  /** What stands at the right. */
  children?: ReactNode;
};

export function MenuRow({ title, note, onPress, isLink, disabled, children }: MenuRowProps) {
  const content = (
    <>
      <View style={tailwind`shrink py-3`}>
        <Text>{title}</Text>
        {note && <Text className="text-xs text-gray74">{note}</Text>}
      </View>
      {children}
    </>
  );
  const layout = tailwind`min-h-12 flex-row items-center justify-between gap-4 px-4`;
  return (
    <View style={tailwind`border-b border-gray16`}>
      {onPress ? (
        <Pressable
          role="button"
          disabled={disabled}
          onPress={onPress}
          style={[layout, isLink && tailwind`self-start`]}
        >
          {content}
        </Pressable>
      ) : (
        <View style={layout}>{content}</View>
      )}
    </View>
  );
}
