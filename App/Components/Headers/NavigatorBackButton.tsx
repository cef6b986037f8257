import { testProperties } from "@lib/testProperties";
import { platformOS } from "@lib/utils/platformOS";
import { limitText } from "@platform/textScale";
import { HeaderBackButton } from "@react-navigation/elements";
import type { StackHeaderLeftProps } from "@react-navigation/stack";
import { Icons } from "@themes";
import { useTranslation } from "react-i18next";
import { Platform, type TextStyle } from "react-native";

/**
 * On Android the navigator keeps the button off the edge; the browser follows the iPhone. There it is no higher than
 * its arrow, if left to itself.
 */
const box = { minHeight: 44, ...(!platformOS.isAndroid && { marginHorizontal: 0 }) };

export const chevron = () => (
  <Icons.ChevronLeft color="#181818" style={{ marginLeft: platformOS.isAndroid ? 0 : 16 }} />
);

/**
 * The navigator measures a hidden label to decide whether it fits, or a shorter one. In a browser the one that is
 * shown would squeeze it, and the two would take turns for ever.
 */
const unsqueezed = Platform.OS === "web" && ({ minWidth: "max-content" } as object as TextStyle);

/** The navigator's back button; left to itself it would speak English. */
function NavigatorBackButton({ canGoBack: _, ...props }: StackHeaderLeftProps) {
  const { t } = useTranslation();
  const back = t("credit.header.back");
  return (
    <HeaderBackButton
      {...props}
      backImage={props.backImage ?? (platformOS.isAndroid ? undefined : chevron)}
      truncatedLabel={props.truncatedLabel ?? back}
      labelStyle={[props.labelStyle, unsqueezed, limitText(1)]}
      accessibilityLabel={testProperties(props.testID).accessibilityLabel ?? back}
      style={box}
    />
  );
}

export const navigatorBackButton = (props: StackHeaderLeftProps) =>
  props.canGoBack && <NavigatorBackButton {...props} />;
