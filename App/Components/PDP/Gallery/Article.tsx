/*
 * Wraps a piece of HTML into a page with the given font and the current text scale, shows it in a
 * web view and sends the links pressed there through the app's own link handling.
 */
import { useOpenLink } from "@hooks/useOpenLink";
import { AutoHeightWebView } from "@platform/AutoHeightWebView";
import type { AutoHeightWebViewProps } from "@platform/AutoHeightWebView.types";
import { usePageScale } from "@platform/textScale";
import { useNavigation } from "@react-navigation/native";
import { completeLink } from "@routes/linking/urlToPath";
import { Fonts } from "@themes/Fonts";
import { articleHtml } from "./articleHtml";

type ArticleProps = Pick<AutoHeightWebViewProps, "title" | "width"> & {
  /** HTML */
  body: string;
  /**
   * The default applies to undefined only, so a caller has to turn an empty name into undefined
   * first.
   */
  fontFamily?: string;
  /** The reader follows a link. */
  onLeave?: () => void;
};

/** Formatted text of the shop's editors, among the app's own. */
export function Article({ body, fontFamily = Fonts.type.gothamBook, onLeave, ...frame }: ArticleProps) {
  const scale = usePageScale();
  const openLink = useOpenLink(useNavigation());
  // onLeave runs first, so the caller can react before the link is opened.
  const follow = (link: string) => {
    onLeave?.();
    void openLink(completeLink(link));
  };
  return (
    <AutoHeightWebView {...frame} html={articleHtml({ body, fontFamily, scale })} onLinkPress={follow} />
  );
}
