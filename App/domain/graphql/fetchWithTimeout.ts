/** Fetches; when told to `limit`, no longer than `milliseconds`. */
export async function fetchWithTimeout(
  url: RequestInfo | URL,
  options: RequestInit = {},
  milliseconds: number,
  limit: boolean,
): Promise<Response> {
  if (!limit) return fetch(url, options);

  const controller = new AbortController();
  const abort = () => controller.abort();
  // The request gets our own signal below, so the caller's abort has to be passed on to it.
  options.signal?.addEventListener("abort", abort);

  let timer: ReturnType<typeof setTimeout> | undefined;
  const timeout = new Promise<never>((_, reject) => {
    timer = setTimeout(() => {
      // Rejected before the abort, so that the race ends with this message and not with the error
      // of an aborted request.
      reject(new Error("Request timeout"));
      abort();
    }, milliseconds);
  });
  try {
    return await Promise.race([fetch(url, { ...options, signal: controller.signal }), timeout]);
  } finally {
    clearTimeout(timer);
    options.signal?.removeEventListener("abort", abort);
  }
}
