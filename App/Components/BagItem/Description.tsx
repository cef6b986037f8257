/*
 * Sets a description in the small dark text style.
 */
import { Text } from "../DesignSystem/Text/Text";

export const Description = ({ text }: { text?: string }) => (
  <Text className="text-[15px] leading-[20px] text-dark3">{text}</Text>
);
