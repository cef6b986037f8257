import { Platform } from "react-native";
import PdfRendererView from "react-native-pdf-renderer";
import type { PdfViewComponent } from "./PdfView.types";

export const PdfView: PdfViewComponent = ({ uri, onError }) => (
  <PdfRendererView
    // Android's takes the address for a path: a blank in the file's name must not be "%20".
    source={Platform.OS === "android" ? decodeURIComponent(uri) : uri}
    onError={() => onError?.(new Error("The PDF file can't be shown."))}
  />
);
