/*
 * Shows a product text below an optional title, and nothing at all when there is no text. It
 * measures its own width and passes that on to the article.
 */
import type { DisplayTemplate } from "@domain/content";
import { useLayout } from "@hooks/useLayout";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { Text } from "../../DesignSystem/Text/Text";
import { Article } from "./Article";

type DetailProps = {
  /** Formatted text, as the shop's editors wrote it. */
  description?: string | null;
  title?: string;
  /** The title where it stands elsewhere. */
  "aria-label"?: string;
  style?: StyleProp<ViewStyle>;
  template?: DisplayTemplate;
};

export function Detail({ description, title, style, template, ...props }: DetailProps) {
  // The hook stays above the early return, since hooks have to run in the same order on each
  // render.
  const { width, onLayout } = useLayout();
  if (!description) return null;

  // Any step of the template may be missing. An empty name becomes undefined, so that Article's
  // default font applies.
  const fontFamily = template?.pdp?.infoAccordion?.webviewTagStyle?.fontFamily || undefined;
  return (
    <View style={style} onLayout={onLayout}>
      {!!title && <Text className="uppercase">{title}</Text>}
      <Article
        title={props["aria-label"] ?? title}
        body={description}
        fontFamily={fontFamily}
        width={width}
      />
    </View>
  );
}
