import { useOpenLink } from "@hooks/useOpenLink";
import { AutoHeightWebView } from "@platform/AutoHeightWebView";
import { usePageScale } from "@platform/textScale";
import { useNavigation } from "@react-navigation/native";
import { completeLink } from "@routes/linking/urlToPath";
import { Fonts } from "@themes/Fonts";
import { articleHtml } from "./articleHtml";

type ArticleProps = {
  /** HTML */
  body: string;
  fontFamily?: string;
  width: number;
  /** The reader follows a link. */
  onLeave?: () => void;
};

/** Formatted text of the shop's editors, among the app's own. */
export function Article({ body, fontFamily = Fonts.type.gothamBook, width, onLeave }: ArticleProps) {
  const scale = usePageScale();
  const openLink = useOpenLink(useNavigation());
  const follow = (link: string) => {
    onLeave?.();
    void openLink(completeLink(link));
  };
  return (
    <AutoHeightWebView html={articleHtml({ body, fontFamily, scale })} width={width} onLinkPress={follow} />
  );
}
