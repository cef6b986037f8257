/*
 * Answers a slug with a small HTML page or with a link to one. The fixed pages are tried first,
 * then the questions and the bank promotions, and at last the pages that depend on a product's
 * category. Fixed pages and guarantees pass through readable, which adds fonts and styles from the
 * world's origin, while the questions and the care advice go out without them. A slug that nothing
 * matches gives undefined, and the server decides what the app gets then.
 */
import type { Product, World } from "../../store/types.ts";
import { faq } from "./faq.ts";
import { cardTerms, orderTracking, payments, privacy, returns, shipping, termsOfService } from "./pages.ts";

type RemoteContent = { id: string; name: string; code: string; external: boolean; url?: string };

/**
 * The cart's help rows in screens.ts and the link inside the returns page use these slugs, so a
 * renamed key has to change there too.
 */
const pages: Record<string, [name: string, body: string]> = {
  "terms-of-service": ["Términos y condiciones", termsOfService],
  "terms-of-service-credit": ["Términos de tu tarjeta", cardTerms],
  privacy: ["Aviso de privacidad", privacy],
  shipping: ["Envío y entrega", shipping],
  payments: ["Pagos y promociones", payments],
  returns: ["Cambios y devoluciones", returns],
  "order-tracking": ["Sigue tu pedido", orderTracking],
};

/** The app shows a page in a bare document, so it brings its own type. */
const readable = ({ origin }: World, body: string) =>
  `<style>
@import "${origin}/storefront/fonts.css";
main{font:15px/1.6 Montserrat,sans-serif;color:#181818}
h2{font-size:16px;line-height:1.4;margin:28px 0 8px}
p,ul{margin:0 0 12px}ul{padding-left:20px}li{margin-bottom:6px}a{color:inherit}
</style><main>${body}</main>`;

/** Undefined when there is no such page. */
export function remoteContent(world: World, slug: string): RemoteContent | undefined {
  // hasOwn keeps inherited names out: a slug such as "constructor" would otherwise find a member
  // of Object's prototype and pass for a page.
  const page = Object.hasOwn(pages, slug) && pages[slug];
  if (page) return { id: slug, name: page[0], code: readable(world, page[1]), external: false };
  if (slug === "faq") {
    // Once the tags are stripped, bare JSON is left for the app to parse.
    return { id: slug, name: "Preguntas frecuentes", code: `<p>${JSON.stringify(faq)}</p>`, external: false };
  }
  if (slug === "bank-promotions") {
    const url = `${world.origin}/promociones-bancarias.html`;
    return { id: slug, name: "Promociones bancarias", code: "", external: true, url };
  }
  return productPage(world, slug);
}

/** Clothes have a page on their care, devices and furniture one on their guarantee. */
function productPage(world: World, slug: string): RemoteContent | undefined {
  // "product-content-12" gives the kind "content-" and the id "12"; "product-12" leaves the kind
  // undefined. The empty array stands in for a failed match, so that destructuring doesn't throw.
  const [, kind, id = ""] = /^product-(content-)?(.+)$/.exec(slug) ?? [];
  const product = world.catalogue.find(id)?.product;
  if (!product) return;
  // The boundary accepts "mujer-ropa" and "mujer-ropa-vestidos" but not "mujer-ropas". A care slug
  // for anything but clothes falls through both conditions and ends as undefined.
  if (kind && /-ropa\b/.test(product.categoryId)) {
    return { id: slug, name: "Cuidado de la prenda", code: care(product), external: false };
  }
  if (!kind && /^(electronica|hogar|relojes)/.test(product.categoryId)) {
    return {
      id: slug,
      name: "Garantía y servicio",
      code: readable(world, guarantee(product)),
      external: false,
    };
  }
}

const care = ({ name }: Product) =>
  `<p>Para que tu ${safe(name.toLowerCase())} dure más:</p><ul><li>Lava con agua fría y colores similares.</li><li>Seca a la sombra, sin secadora.</li><li>Plancha a temperatura baja, por el revés.</li></ul>`;

const guarantee = ({ name, brand }: Product) =>
  `<p>${safe(name)}, de ${safe(brand)}, tiene un año de garantía contra defectos de fabricación.</p><h2>Cómo hacerla válida</h2><p>Lleva tu producto a <a href="com.qzv.plenora://store_locator">cualquiera de nuestras tiendas</a> con tu número de pedido. Lo revisamos en un máximo de 15 días y, si no tiene reparación, lo cambiamos por uno nuevo.</p>`;

/**
 * Names and brands come from the catalogue and land inside HTML, so these signs become numeric
 * references. A single pass keeps the ampersands it writes from being escaped again.
 */
const safe = (text: string) => text.replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`);
