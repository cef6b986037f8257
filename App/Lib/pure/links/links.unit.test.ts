/*
 * Gives getPath one link of each wrapped form and compares the web link or app link that comes
 * out. Links that fit no form must come back unchanged. A last table shows which texts count as
 * addresses.
 */
import { getPath } from "./getPath";
import { isValidUrl } from "./isValidUrl";

const app = "com.qzv.plenora:";
const shop = "https://tienda.test";

// The http link comes out as https, because only what follows the second "//" is kept and the
// scheme is written anew.
test.each([
  [`${app}//link?url=${shop}/ayuda`, { isLink: true, linkPath: `${shop}/ayuda` }],
  [`${app}//link?url=http://tienda.test/ayuda`, { isLink: true, linkPath: `${shop}/ayuda` }],
  [`${app}//?canonical_url=${shop}/mujer/vestidos/`, `${app}//shop/mujer/vestidos`],
  [`${app}//?canonical_url=${shop}/buscar?q=sandalias`, `${app}//search/sandalias`],
  [`${app}//?canonical_url=${shop}/buscar?q=a&lang=es`, `${app}//search/a&lang`],
  [`${app}//?canonical_url=${shop}/`, `${app}//shop`],
  [`${app}//?canonical_url=${shop}/a?x=?action=login`, `${app}//search/?action`],
  [`${app}//webview?title=Ayuda//tienda.test/ayuda`, `${app}//webview/Ayuda/tienda.test/ayuda`],
  [`${app}//webview?title=Ayuda&x=1//tienda.test`, `${app}//webview/Ayuda/tienda.test`],
  [`${app}//?action=login`, `${app}//action/login`],
])("getPath(%p) is %p", (link, path) => {
  expect(getPath(link)).toEqual(path);
});

test.each([`${app}//products/123`, `${app}//?canonical_url=`, `${app}//link`, "bag", ""])(
  "%p stays as it is",
  (link) => {
    expect(getPath(link)).toBe(link);
  },
);

test.each([
  ["https://tienda.test/a", true],
  ["com.qzv.plenora://bag", true],
  ["bag", false],
  ["", false],
])("isValidUrl(%p) is %p", (text, valid) => {
  expect(isValidUrl(text)).toBe(valid);
});
