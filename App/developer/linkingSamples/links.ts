/*
 * Builds the sample links that a developer screen offers for trying out the app's linking. An
 * environment is first turned into a storefront origin, which is then put before a list of page
 * paths. A second, fixed list follows, which is the same for each environment.
 */
import { CMSAppEnvironments } from "@config/appConfig";
import { settings } from "@config/settings";
import { Routes } from "@routes/RootNavigation";

/**
 * The name is also the React key of the link's row, so names must differ across both lists.
 */
export type SampleLink = { name: string; url: string };

const videoSite = `${settings.videoService}/`;
const channel = `${settings.videoService}/@marvosa`;
/**
 * Stays on production whichever environment is active, unlike the pages in links.
 */
const restaurants = `${settings.storefrontProduction}/restaurantes.html`;
const benefit = "beneficios-tarjeta-marvosa";
const cardId = "3f9a1c5e7b2d4806a1c3e5f708192a3b";

/**
 * Holds just the environments that don't use the production storefront. Allowing undefined makes
 * the type checker ask for an answer when a lookup misses.
 */
const storefronts: Record<string, string | undefined> = {
  [CMSAppEnvironments.staging_development]: settings.storefrontDevelopment,
  [CMSAppEnvironments.staging_marvosastage]: settings.storefrontStaging,
};

/**
 * An environment missing from the table falls back to production, and so does one whose setting is
 * undefined, as ?? covers both.
 */
export const storefrontOf = (environment: string) =>
  storefronts[environment] ?? settings.storefrontProduction;

/** Links of every kind that the app may be given, on the storefront at this origin and on the app's own scheme. */
export function links(storefront: string): SampleLink[] {
  // Paths are appended to the origin as they stand. Each needs its leading slash, the origin must
  // not end in one, and a query has to be encoded already.
  const pages: [name: string, page: string][] = [
    [Routes.Home, "/"],
    [Routes.PLP, "/mujer/calzado/"],
    [Routes.PDP, "/p/marvosa-zapatilla-de-piel-43116529.html?cid=102004"],
    [Routes.Search, "/buscar?q=iphone-12"],
    [Routes.Bag, "/bolsa"],
    [Routes.Account, "/cuenta"],
    [Routes.Orders, "/ordenes"],
    [Routes.AddressBook, "/direcciones"],
    [Routes.AddNewOrEditAddress, "/on/demandware.store/Zurad-eruzuza-DE-Duva/es_MX/Address-AddAddress"],
    [Routes.PaymentOptions, "/wallet"],
    [Routes.StoreLocator, "/sucursales.html"],
    [Routes.Help, "/ayuda-contacto.html"],
    [Routes.FAQs, "/preguntas-frecuentes.html"],
  ];
  // ownLinks is declared further down, which works because this runs only when links is called; a
  // call while the module is still loading would throw. Each call returns a new array, with the
  // pages first.
  return [...pages.map(([name, page]) => ({ name, url: storefront + page })), ...ownLinks];
}

/**
 * On the web, links that start with the app's first linking prefix are opened by the app itself,
 * and the others go to openUrl. Elsewhere openUrl gets them all.
 */
const ownLinks: SampleLink[] = [
  { name: "BAG", url: "com.qzv.plenora://bag" },
  { name: "HOME", url: "com.qzv.plenora://home" },
  {
    name: " LISTA DE CATEGORIAS new (creo que ya funciona)",
    url: "com.qzv.plenora://shop/102/102005",
  },
  { name: "WISH LIST", url: "com.qzv.plenora://wishlist" },
  { name: "🚫 CUALQUIER RUTA", url: `com.qzv.plenora://?action=${benefit}` },
  { name: "VISTA WEB INTERNA", url: `com.qzv.plenora://webview?title=TITLE&url=${videoSite}` },
  { name: "HISTORIAL DE ORDENES", url: "com.qzv.plenora://orders" },
  { name: "NAVEGADOR EXTERNO", url: `com.qzv.plenora://link?url=${restaurants}` },
  { name: "App Scheme External browser - YouTube", url: `com.qzv.plenora://link?url=${channel}` },
  { name: "Alternative External browser - YouTube", url: channel },
  { name: "PLP SUBCATEGORIA", url: "com.qzv.plenora://plp/1010010301" },
  { name: "🚫 BUSQUEDA EN SLP", url: "com.marvosa://search/vestidos" },
  { name: "CONTENIDO QUE MUESTRA HTML DESDE SLUG", url: "com.qzv.plenora://content/privacy" },
  { name: "PESTAÑA DE REANUDAR EN EL CRÉDITO LOGIN", url: "com.qzv.plenora://credit/resume" },
  { name: "🚫 PESTAÑA DE PAGOS EN CRÉDITO LOGIN", url: "com.qzv.plenora://credit/paybill" },
  { name: "PESTAÑA DE CUENTA EN CRÉDITO LOGIN", url: "com.qzv.plenora://credit/account" },
  { name: "🚫 OTRA PESTAÑA EN CRÉDITO LOGIN", url: `com.qzv.plenora://credit/${benefit}` },
  { name: "LINK DE PRODUCTO/RENDER HOME", url: "com.qzv.plenora://products/30370319" },
  { name: "LINK DE PRODUCTO/RENDER CATEGORIAS", url: "com.qzv.plenora://shop/products/30370319" },
  { name: "MUJER CATEGORY", url: "com.qzv.plenora://shop/mujer" },
  { name: "MUJER CLP", url: "com.qzv.plenora://shop/mujer/102" },
  { name: "PAY CARD DL", url: `com.qzv.plenora://credit/paybill/${cardId}` },
];
