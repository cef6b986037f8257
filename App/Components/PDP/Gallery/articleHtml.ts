import { generateAssetFontCss } from "./generateAssetFontCss";

/** A page of formatted text that looks like the app's own. Only the app itself runs scripts in it. */
export const articleHtml = ({ body, fontFamily }: { body: string; fontFamily: string }) =>
  `<!doctype html><html><head><meta http-equiv="Content-Security-Policy" content="script-src 'none'"><style>${generateAssetFontCss({ fontFileName: fontFamily })}
*{font-size:14px;line-height:22px;color:#181818;font-family:${fontFamily},sans-serif;margin:0px;padding:0px}
</style><meta name="viewport" content="width=device-width, initial-scale=1"></head><body>${body}</body></html>`;
