/*
 * Draws the heading of a sheet with a close button at the far end of the row. A press merely calls
 * onClose, so hiding the sheet is up to the owner. The title may shrink, so a long one wraps
 * instead of pushing the button out.
 */
import { tailwind } from "@lib/tailwind";
import { testProperties } from "@lib/testProperties";
import { Colors } from "@themes/Colors";
import { Icons } from "@themes/Icons";
import { Metrics } from "@themes/Metrics";
import { useTranslation } from "react-i18next";
import { TouchableOpacity, View } from "react-native";
import { PressMargin } from "../../DesignSystem/PressMargin/PressMargin";
import { Text } from "../../DesignSystem/Text/Text";

type SheetTitleProps = { title: string; onClose: () => void; closeTestID: string };

export function SheetTitle({ title, onClose, closeTestID }: SheetTitleProps) {
  const { t } = useTranslation();
  // The button holds an icon and no text, so screen readers take its name from the translated
  // aria-label.
  return (
    <View style={tailwind`mb-4 flex-row items-center justify-between gap-4`}>
      <Text role="heading" className="shrink text-lg uppercase">
        {title}
      </Text>
      <TouchableOpacity
        role="button"
        aria-label={t("_close")}
        {...testProperties(closeTestID)}
        hitSlop={Metrics.hitSlop}
        onPress={onClose}
      >
        <PressMargin />
        <Icons.CloseSmall color={Colors.gray} />
      </TouchableOpacity>
    </View>
  );
}
