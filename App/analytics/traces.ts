import { traces } from "@platform/traces";

export const TraceName = {
  CATEGORIES_LOAD: "Load Categories",
  REFRESH_BAG: "Refresh Bag",
  ADD_PRODUCT_TO_BAG: "Add Product to Bag",
  UPDATE_PRODUCT_IN_BAG: "Update Product in Bag",
  LOGIN: "Login",
  PRODUCT_SEARCH: "Product Search",
  PLP: "PLP",
  PDP: "PDP",
  LOAD_STATEMENT_PDF: "Load Statement PDF",
  GENERATE_STATEMENT_PDF: "Generate Statement PDF",
} as const;
export type TraceName = (typeof TraceName)[keyof typeof TraceName];

/** A trace that isn't started yet. */
export const getTrace = (name: TraceName) => traces.create(name);

/** A running trace. What is never stopped is never reported. */
export async function startTrace(name: TraceName) {
  const trace = traces.create(name);
  await trace.start();
  return trace;
}

/** Measures how smoothly a screen is drawn. */
export async function startScreenTrace(screenName: string) {
  const trace = traces.createForScreen(screenName);
  await trace.start();
  return trace;
}
