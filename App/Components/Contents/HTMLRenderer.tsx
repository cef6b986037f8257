import RenderHTML, { type RenderHTMLProps } from "@native-html/render";
import { Fonts } from "@themes/Fonts";

type HTMLRendererProps = RenderHTMLProps & { fontFamily?: string; fontSize?: number };

const paragraph = { margin: 0 };
/** Android finds no bolder face of a family by itself: it would take the system's. */
const strong = { fontFamily: "GothamBold", fontWeight: "normal" } as const;
const faces: string[] = [...Object.values(Fonts.type), strong.fontFamily];

/** Formatted text from the servers, as native text. */
export function HTMLRenderer({
  fontFamily = Fonts.type.gothamBook,
  fontSize = Fonts.size.small,
  ...props
}: HTMLRendererProps) {
  const body = { fontFamily, fontSize, lineHeight: Fonts.size.medium, color: "#181818" };
  const tagsStyles = { p: paragraph, body, b: strong, strong };
  return <RenderHTML systemFonts={[...faces, fontFamily]} tagsStyles={tagsStyles} {...props} />;
}
