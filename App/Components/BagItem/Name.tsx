/*
 * One semibold line of text: null renders nothing, while undefined still renders an empty text
 * element.
 */
import type { StyleProp, TextStyle } from "react-native";
import { Text } from "../DesignSystem/Text/Text";

type NameProps = { text?: string | null; style?: StyleProp<TextStyle> };

export const Name = ({ text, style }: NameProps) =>
  text === null ? null : (
    <Text fontWeight="semibold" numberOfLines={1} style={style}>
      {text}
    </Text>
  );
