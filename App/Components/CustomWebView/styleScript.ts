/** Hides what a storefront page brings and the app has already: header, footer, cookie banner. */
const STYLE = `
body { padding: 8px; }
.b-cookies, #DW-SFToolkit, .l-checkout-footer, .l-checkout-footer_links, .l-checkout-header,
.b-header.m-search-focused, .b-footer { display: none; }`;

/** Runs in the page, more than once: some pages ask for it again when they have changed themselves. */
export const styleScript = `(() => {
  try {
    if (document.getElementById("app-style")) return;
    const style = document.createElement("style");
    style.id = "app-style";
    style.textContent = ${JSON.stringify(STYLE)};
    document.head.append(style);
  } catch {
    window.ReactNativeWebView.postMessage(JSON.stringify({ error: true }));
  }
})();
true;`;
