/*
 * Pins which path of the app urlToPath gives for links and storefront pages, all looked up in one
 * small set of redirects, and which addresses isUniversalLink accepts.
 */
import { settings } from "@config/settings";
import type { Redirects } from "@domain/content/redirects";
import { isUniversalLink, urlToPath } from "./urlToPath";

const app = "com.qzv.plenora:";
const shop = "https://tienda.test";
/**
 * The key ending in a slash still matches, as keys lose it before they are compared. "/novedades"
 * stays as it is despite its redirect, because redirects are read only for pages that
 * CATEGORY_PAGE matches.
 */
const redirects: Redirects = {
  [`${shop}/mujer`]: { categoryId: "1", title: "Mujer" },
  [`${shop}/mujer/vestidos/`]: { categoryId: "12", title: "Vestidos y más" },
  [`${shop}/hombre`]: { categoryId: "2" },
  [`${shop}/novedades`]: { categoryId: "9", title: "Novedades" },
};

// A page that a rule knows loses its query, as "/bolsa?x=1" does; an unknown one keeps it.
test.each([
  [`${app}//bag`, "/bag"],
  [`${app}orders`, "/orders"],
  [`${app}//credit/resume?a=b`, "/credit/resume?a=b"],
  [`${app}//home/banner_override/time/77`, "home?time=77"],
  [`${app}//mujer/vestidos`, "plp/12/Vestidos y más"],
  [`${app}//webview/Ayuda/otra.test/p/vestido-42.html`, "/webview/Ayuda/otra.test/p/vestido-42.html"],
  [`${shop}/bolsa?x=1`, "bag"],
  [`${shop}/bolsa/x`, "/bolsa/x"],
  [`${shop}/mujer/`, "plp/1/Mujer"],
  [`${shop}/hombre`, "plp/2"],
  [`${shop}/mujer/zapatos`, "/mujer/zapatos"],
  [`${shop}/novedades`, "/novedades"],
  [`${shop}/p/vestido-largo-42.html`, "products/42"],
  [`${shop}/marca/p/vestido.html?color=rojo`, "products/vestido"],
  [`${shop}/mujer/vestidos/p/vestido-42.html`, "products/42"],
])("%s is %s", (url, navigationPath) => {
  expect(urlToPath(url, redirects)).toEqual({ navigationPath });
});

// The two longer hosts begin with the right address, so comparing beginnings would wrongly accept
// them.
test.each([
  [`${settings.storefrontProduction}/bolsa`, true],
  [`${settings.storefrontProduction}.evil.example/bolsa`, false],
  [`${settings.storefrontProduction}1/bolsa`, false],
  ["bolsa", false],
])("isUniversalLink(%p) is %p", (url, isOurs) => {
  expect(isUniversalLink(url)).toBe(isOurs);
});
