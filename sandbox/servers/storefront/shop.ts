/*
 * Shows the catalogue as plain web pages: a home page with the top categories, the bag, and one
 * catch-all that resolves a path to a product or a category. The catch-all tries the product
 * first, then the category paths, and otherwise answers 404. Shelves, grids and prices come from
 * the helpers below, which read the world on each request.
 */
import { Hono } from "hono";
import { html } from "hono/html";
import { picture, productPage, skusOf } from "../../store/catalogue/facts.ts";
import type { Category, Product, World } from "../../store/types.ts";
import { categoryPaths } from "../content/categories.ts";
import { basketOf, CONTROLLERS, money, page, visitorOf } from "./page.ts";

/** What a link to the shop's site shows where it doesn't open the app: shelves and products. */
export function shop(world: World) {
  const app = new Hono();

  app.get("/", (context) => {
    // An id without a category behind it yields an empty list, which `flatMap` drops.
    const top = world.catalogue.topLevel.flatMap((id) => world.catalogue.categories.get(id) ?? []);
    return page(
      context,
      "Inicio",
      html`<main><h1>Bienvenido a Marvosa</h1><nav class="menu">${shelves(world, top)}</nav></main>`,
    );
  });

  app.get("/bolsa", (context) => {
    const lines = basketOf(world, visitorOf(world, context))?.lines ?? [];
    // Each line becomes its product, so two sizes of one dress show that dress twice, and
    // quantities don't appear.
    const products = lines.flatMap(({ skuId }) => world.catalogue.find(skuId)?.product ?? []);
    return page(
      context,
      "Bolsa",
      html`<main><h1>Tu bolsa</h1>${
        products.length
          ? html`${grid(world, products)}<a class="button" href="${CONTROLLERS}/Checkout-Begin">Comprar ahora</a>`
          : html`<p>Tu bolsa está vacía.</p>`
      }</main>`,
    );
  });

  // Registered last, because it matches any path and would otherwise answer for the home page and
  // the bag.
  app.get("*", (context) => {
    const { path } = context.req;
    // The id is what stands between the last hyphen and ".html": `/p/vestido-largo-12345.html`
    // gives "12345". An id with a hyphen in it would be cut short.
    const product = world.catalogue.find(/\/p\/(?:.*-)?([^-/]+)\.html$/.exec(path)?.[1] ?? "")?.product;
    if (product) return page(context, product.name, details(world, product));

    const found = categoryPaths(world).find((entry) => `/${entry.path}` === path);
    if (!found) {
      return page(
        context,
        "No encontrado",
        html`<main class="narrow centred"><h1>No encontramos esta página</h1><a class="button" href="/">Ir al inicio</a></main>`,
        404,
      );
    }
    const { category } = found;
    const children = category.children.flatMap((id) => world.catalogue.categories.get(id) ?? []);
    // Asks for the first 24 products without filters; the page offers no way to further ones.
    const { products } = world.catalogue.search({
      categoryId: category.id,
      refinements: {},
      offset: 0,
      limit: 24,
    });
    return page(
      context,
      category.name,
      html`<main><h1>${category.name}</h1><nav class="menu">${shelves(world, children)}</nav><br>${grid(world, products)}</main>`,
    );
  });

  return app;
}

function shelves(world: World, categories: Category[]) {
  // The paths are gathered once per call rather than searched for each category. A category
  // without a path links to the home page.
  const paths = new Map(categoryPaths(world).map(({ category, path }) => [category.id, path]));
  return categories.map(({ id, name }) => html`<a href="/${paths.get(id) ?? ""}">${name}</a>`);
}

/**
 * Shows the SKU with the lowest price, with its own list price struck through only if that is
 * higher: 800 against 1000 shows both, 800 against 800 just one. A product without SKUs gets no
 * price.
 */
const price = (world: World, product: Product) => {
  const cheapest = skusOf(world, product).toSorted((one, other) => one.price - other.price)[0];
  if (!cheapest) return "";
  return html`${cheapest.price < cheapest.listPrice ? html`<s>${money(cheapest.listPrice)}</s> ` : ""}<strong>${money(cheapest.price)}</strong>`;
};

const grid = (world: World, products: Product[]) =>
  html`<ul class="products">${products.map(
    (product) => html`<li><a href="${productPage(world, product)}">
<img src="${picture(world, product, 400)}" alt="" loading="lazy">${product.brand}<br>${product.name}<br>${price(world, product)}</a></li>`,
  )}</ul>`;

/**
 * The button's link uses the app's own URL scheme, so it works only where the app is installed.
 */
const details = (world: World, product: Product) => html`<main class="narrow">
<img src="${picture(world, product, 800)}" alt="${product.name}" width="800" height="1000" style="height:auto">
<p>${product.brand}</p><h1>${product.name}</h1><p>${price(world, product)}</p><p>${product.shortDescription}</p>
<a class="button" href="com.qzv.plenora://products/${product.id}">Ver en la app</a></main>`;
