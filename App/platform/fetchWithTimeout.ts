import { inTime } from "./inTime";

/** For answers in text or JSON. Their body is there too: a line can stall in the middle of it. */
export const fetchWithTimeout = (url: RequestInfo | URL, options: RequestInit = {}, milliseconds = 30_000) =>
  inTime(
    milliseconds,
    async (signal) => {
      const response = await fetch(url, { ...options, signal });
      const { status, statusText, headers } = response;
      return new Response((await response.text()) || null, { status, statusText, headers });
    },
    options.signal,
  );
