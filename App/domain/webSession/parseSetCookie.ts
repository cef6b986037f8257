import type { WebCookie } from "@platform/webCookies.types";

/** A comma stands between two cookies only where a name and "=" follow: the one inside a date doesn't. */
const BETWEEN_COOKIES = /,(?=\s*[^=;,]+=)/;

/** The cookies of one "set-cookie" value, which may join several. */
export function parseSetCookie(header: string): WebCookie[] {
  const texts = header.split(BETWEEN_COOKIES).map((text) => text.trim());
  return texts.filter(Boolean).map(parseCookie);
}

function parseCookie(text: string): WebCookie {
  const [pair = "", ...attributes] = text.split(";");
  const [name, value] = pair.includes("=") ? halves(pair) : ["", pair];
  const cookie: WebCookie = { name, value };
  for (const attribute of attributes) {
    const [key, setting] = halves(attribute);
    switch (key.toLowerCase()) {
      case "expires": {
        const date = new Date(setting);
        // As in a browser, a date that can't be read leaves a cookie without an end.
        if (!Number.isNaN(date.getTime())) cookie.expires = date.toISOString();
        break;
      }
      case "max-age":
        if (/^-?\d+$/.test(setting)) cookie.maxAge = Number(setting);
        break;
      case "path":
        cookie.path = setting;
        break;
      case "domain":
        cookie.domain = setting;
        break;
      case "secure":
        cookie.secure = true;
        break;
      case "httponly":
        cookie.httpOnly = true;
        break;
      case "samesite":
        cookie.sameSite = setting.toLowerCase() as WebCookie["sameSite"];
    }
  }
  return cookie;
}

/** What stands before and after the first "=". */
function halves(text: string): [string, string] {
  const [before = "", ...after] = text.split("=");
  return [before.trim(), after.join("=").trim()];
}
