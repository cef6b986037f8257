import { PlainWebView } from "@components/CustomWebView/PlainWebView";
import { settings } from "@config/settings";

/** The storefront's own questions: those of the shop that is open, whatever environment the app works with. */
export const FAQsWeb = () => (
  <PlainWebView url={`${settings.storefrontProduction}/preguntas-frecuentes.html`} />
);
