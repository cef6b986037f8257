import { generateAssetFontCss } from "./generateAssetFontCss";

type Article = { body: string; fontFamily: string; scale?: number };

const POLICY = "script-src 'none'; frame-src 'none'; object-src 'none'";

/**
 * A page of formatted text that looks like the app's own. Only the app itself runs scripts in it, and a `<meta>` of the
 * text, which could lead elsewhere without a tap, is none.
 */
export const articleHtml = ({ body, fontFamily, scale = 1 }: Article) =>
  `<!doctype html><html><head><meta http-equiv="Content-Security-Policy" content="${POLICY}"><style>${generateAssetFontCss({ fontFileName: fontFamily })}
*{font-size:${14 * scale}px;line-height:${22 * scale}px;color:#181818;font-family:${fontFamily},sans-serif;margin:0px;padding:0px}
iframe,object,embed{display:none}
</style><meta name="viewport" content="width=device-width, initial-scale=1"></head><body>${body.replace(/<meta/gi, "<x-meta")}</body></html>`;
