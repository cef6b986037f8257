import RenderHTML, { type RenderHTMLProps } from "@native-html/render";
import { Fonts } from "@themes/Fonts";

type HTMLRendererProps = RenderHTMLProps & { fontFamily?: string; fontSize?: number };

const paragraph = { margin: 0 };
const faces: string[] = Object.values(Fonts.type);

/** Formatted text from the servers, as native text. */
export function HTMLRenderer({
  fontFamily = Fonts.type.gothamBook,
  fontSize = Fonts.size.small,
  ...props
}: HTMLRendererProps) {
  const body = { fontFamily, fontSize, lineHeight: Fonts.size.medium, color: "#181818" };
  return <RenderHTML systemFonts={[...faces, fontFamily]} tagsStyles={{ p: paragraph, body }} {...props} />;
}
