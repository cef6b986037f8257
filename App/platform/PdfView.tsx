import PdfRendererView from "react-native-pdf-renderer";
import type { PdfViewComponent } from "./PdfView.types";

export const PdfView: PdfViewComponent = ({ uri, onError }) => (
  <PdfRendererView source={uri} onError={() => onError?.(new Error("The PDF file can't be shown."))} />
);
