export type WebLink = { isLink: true; linkPath: string };

type Pieces = { scheme: string; form: string; address: string };

/**
 * Banners and push messages wrap their target in forms of their own. Gives the web address to open outside the
 * app, or a link that the app's navigation knows; any other link comes back as it is.
 */
export function getPath(link: string): WebLink | string {
  const [scheme = "", form, ...rest] = link.split("//");
  if (form === undefined) return link;
  const pieces = { scheme, form, address: rest.join("//") };
  return webLink(pieces) ?? canonicalAddress(pieces) ?? webView(pieces) ?? action(pieces) ?? link;
}

/** scheme://link?url=https://host/path */
function webLink({ form, address }: Pieces): WebLink | undefined {
  if (!address || form.split("?")[0] !== "link") return undefined;
  return { isLink: true, linkPath: `https://${address}` };
}

/** scheme://?canonical_url=https://host/category/subcategory, or …/search?q=term */
function canonicalAddress({ scheme, form, address }: Pieces) {
  const page = `https://${address}`;
  if (form.split("=")[0] !== "?canonical_url" || !URL.canParse(page)) return undefined;
  const { search, pathname } = new URL(page);
  if (search) return `${scheme}//search/${search.split("=")[1] ?? ""}`;
  return [`${scheme}//shop`, ...pathname.split("/").filter(Boolean)].join("/");
}

/** scheme://webview?title=Title//host/path */
function webView({ scheme, form, address }: Pieces) {
  const [name, query] = form.split("?");
  if (!address || name !== "webview" || query === undefined) return undefined;
  const title = query.replace(/&.*/s, "").replace(/^[^=]*=/, "");
  return `${scheme}//webview/${title}/${address}`;
}

/** scheme://?action=name */
function action({ scheme, form }: Pieces) {
  const parts = form.split("=");
  return parts.includes("?action") && parts[1] ? `${scheme}//action/${parts[1]}` : undefined;
}
