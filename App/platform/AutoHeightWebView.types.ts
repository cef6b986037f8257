import type { JSX } from "react";

export type AutoHeightWebViewProps = {
  /** The page's text. */
  html: string;
  /** What a browser calls the frame around it. Phones read the text itself. */
  title?: string;
  width: number;
  /** A link never opens in the page's place. Gives it as written, mere paths too. */
  onLinkPress: (link: string) => void;
};

/** A page of text as high as what it holds, to stand among other things that scroll. */
export type AutoHeightWebViewComponent = (props: AutoHeightWebViewProps) => JSX.Element;
