import { fontAddress } from "@platform/fontAddress";

/** Gives a page inside the app a font that comes with the app. */
export const generateAssetFontCss = ({
  fontFileName,
  extension = "ttf",
}: {
  fontFileName: string;
  extension?: string;
}) =>
  `@font-face{font-family:'${fontFileName}';src:local('${fontFileName}'),url('${fontAddress(fontFileName, extension)}')}`;
