import type { ComponentType } from "react";

/** Shows a PDF file of this device, as `files.download` gives it; fills its parent. */
export type PdfViewComponent = ComponentType<{ uri: string; onError?: (error: Error) => void }>;
