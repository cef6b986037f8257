/** What the vendors' services would have got from this page. Tests read it, in the page as `__marvosa`. */
export const records = {
  events: [] as { name: string; params: Record<string, unknown> }[],
  metaEvents: [] as { name: string; params: Record<string, string> }[],
  userProperties: {} as Record<string, string | undefined>,
  traces: [] as { name: string; attributes: Record<string, string>; milliseconds: number }[],
  errors: [] as unknown[],
  /** What only developers can open. */
  actions: {} as Record<string, () => void>,
};

Object.assign(globalThis, { __marvosa: records });
