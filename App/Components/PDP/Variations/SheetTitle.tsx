/*
 * Draws a centred heading for a sheet, with a chevron button at its left edge when a back handler
 * is given.
 */
import { Text } from "@components/DesignSystem/Text/Text";
import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { Icons } from "@themes/Icons";
import { useTranslation } from "react-i18next";
import { Pressable, View } from "react-native";

type SheetTitleProps = { title: string; testID?: string; onBackPress?: () => void; backTestID?: string };

export function SheetTitle({ title, testID, onBackPress, backTestID }: SheetTitleProps) {
  const { t } = useTranslation();
  // The button lies over the side padding of the title, so a long title wraps before it reaches
  // the chevron. By Tailwind's default scale the padding is 56, and the button ends at 4 + 48 =
  // 52; widening the button means widening the padding.
  return (
    <View style={tailwind`min-h-[48px] justify-center px-14 py-1`}>
      <Text
        role="heading"
        fontWeight="medium"
        maxFontSizeMultiplier={1.4} // a small phone shows its longest word whole
        className="text-center text-lg uppercase"
        {...testProperties(testID)}
      >
        {title}
      </Text>
      {onBackPress && (
        <Pressable
          role="button"
          accessibilityLabel={t("credit.header.back")}
          {...testProperties(backTestID, true)}
          onPress={onBackPress}
          style={tailwind`absolute inset-y-0 left-1 w-12 items-center justify-center`}
        >
          <Icons.ChevronLeft />
        </Pressable>
      )}
    </View>
  );
}
