type Headers = Record<string, unknown>;

/** Of a new session only these headers count; its body is empty. */
export const mapSessionResponse = (_body: unknown, headers: Headers) => ({
  headers: {
    expires: headers.expires,
    "cache-control": headers["cache-control"],
    date: headers.date,
    "set-cookie": headers["set-cookie"],
    custom: { "x-dw-request-base-id": headers["x-dw-request-base-id"] },
  },
  data: {},
});

export type ShopSession = ReturnType<typeof mapSessionResponse>;
