const ERROR =
  "#checkout-main > div > div.l-checkout-content.col-sm-7 > div.b-alert.m-error.error-message-alert > p";

/**
 * Runs in each page of the checkout and tells the first error that the storefront shows there. The page writes
 * the text first and then uncovers it, so only a changed attribute counts.
 */
export const errorObserver = `(() => {
  const observer = new MutationObserver((changes) => {
    if (!changes.some(({ type }) => type === "attributes")) return;
    const text = document.querySelector(${JSON.stringify(ERROR)})?.textContent.trim();
    if (!text) return;
    observer.disconnect();
    window.ReactNativeWebView.postMessage(JSON.stringify({ checkoutErrorMessage: text }));
  });
  observer.observe(document, { attributes: true, childList: true, subtree: true });
})();`;

/** The error in a message of the page; most messages tell something else. */
export function checkoutErrorIn(message: string): string | undefined {
  try {
    const text = JSON.parse(message)?.checkoutErrorMessage;
    return typeof text === "string" && text ? text : undefined;
  } catch {
    return undefined;
  }
}
