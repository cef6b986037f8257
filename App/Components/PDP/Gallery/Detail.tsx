import type { DisplayTemplate } from "@domain/content";
import { useLayout } from "@hooks/useLayout";
import { useOpenLink } from "@hooks/useOpenLink";
import { AutoHeightWebView } from "@platform/AutoHeightWebView";
import { useNavigation } from "@react-navigation/native";
import { Fonts } from "@themes/Fonts";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { Text } from "../../DesignSystem/Text/Text";
import { articleHtml } from "./articleHtml";

type DetailProps = {
  /** Formatted text, as the shop's editors wrote it. */
  description?: string | null;
  title?: string;
  style?: StyleProp<ViewStyle>;
  template?: DisplayTemplate;
};

export function Detail({ description, title, style, template }: DetailProps) {
  const { width, onLayout } = useLayout();
  const openLink = useOpenLink(useNavigation());
  if (!description) return null;

  const fontFamily = template?.pdp?.infoAccordion?.webviewTagStyle?.fontFamily || Fonts.type.gothamBook;
  return (
    <View style={style} onLayout={onLayout}>
      {!!title && <Text className="uppercase">{title}</Text>}
      <AutoHeightWebView
        html={articleHtml({ body: description, fontFamily })}
        width={width}
        onLinkPress={openLink}
      />
    </View>
  );
}
