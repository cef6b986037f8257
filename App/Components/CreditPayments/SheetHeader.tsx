/*
 * Draws the top of a sheet, a heading in capitals with a close button beside it, and leaves the
 * closing to `onClose`.
 */
import { tailwind } from "@lib/tailwind";
import { CloseButton } from "@navigation/HeaderElements/CloseButton";
import { View } from "react-native";
import type { ClassInput } from "twrnc";
import { Text } from "../DesignSystem/Text/Text";

type SheetHeaderProps = {
  title: string;
  /**
   * Replaces the default "text-base" rather than adding to it, so a caller's classes should
   * include a text size.
   */
  titleClassName?: ClassInput;
  onClose: () => void;
  closeTestId?: string;
};

export const SheetHeader = ({
  title,
  titleClassName = "text-base",
  onClose,
  closeTestId,
}: SheetHeaderProps) => (
  <View style={tailwind`flex-row items-center gap-4 px-4 pb-4 pt-7`}>
    <Text role="heading" fontWeight="medium" className={["flex-1 uppercase", titleClassName]}>
      {title}
    </Text>
    <CloseButton onPress={onClose} disableSpaceRight testId={closeTestId} />
  </View>
);
