/*
 * Hands the file's address to a borderless frame, where the browser shows it.
 */
import type { CSSProperties } from "react";
import type { PdfViewComponent } from "./PdfView.types";

export const PdfView: PdfViewComponent = ({ uri }) => <iframe src={uri} title="PDF" style={fill} />;

const fill: CSSProperties = { flex: 1, border: 0 };
