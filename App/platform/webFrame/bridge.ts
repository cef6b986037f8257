/** Gives a page of ours what a phone's web view gives it. The sandbox's pages bring the same by themselves. */
const BRIDGE = `<script>(() => {
  const tell = (text) => parent.postMessage(text, "*");
  window.ReactNativeWebView = { postMessage: tell };
  addEventListener("message", (event) => {
    if (event.source !== parent || event.data?.type !== "inject") return;
    event.stopImmediatePropagation();
    const script = document.createElement("script");
    script.textContent = event.data.script;
    document.head.append(script);
  });
  addEventListener("click", (event) => {
    const href = event.target.closest("a[href]")?.getAttribute("href");
    if (href === undefined || /^javascript:/i.test(href) || event.defaultPrevented) return;
    event.preventDefault();
    if (!/^(#|$)/.test(href)) return tell(JSON.stringify({ type: "follow", url: href }));
    // The browser would look for the place at the app's own address, and open the app there.
    (document.getElementById(href.slice(1)) ?? document.documentElement).scrollIntoView();
  });
})();</script>`;

export function withBridge(html: string) {
  const start = /<head[^>]*>/i.exec(html) ?? /^\s*(<!doctype[^>]*>)?/i.exec(html);
  const end = start ? start.index + start[0].length : 0;
  return html.slice(0, end) + BRIDGE + html.slice(end);
}

export const inject = (frame: HTMLIFrameElement | null, script: string) =>
  frame?.contentWindow?.postMessage({ type: "inject", script }, "*");

/** Where a page's message says that its reader wants to go, or that it has gone. Any text may come from a page. */
export function readNotice(text: string): { type?: string; url: string; title?: string } {
  try {
    const notice = JSON.parse(text);
    if (typeof notice?.url === "string") return notice;
  } catch {}
  return { url: "" };
}
