export type Modules = Readonly<Record<string, unknown>>;

type Factory = (...modules: unknown[]) => void;

/**
 * Runs a module of the form `define(names, factory)` and returns its exports. The code acts with all rights of
 * the app: only what passed `checkSignature` may come here.
 */
export function evaluate(code: string, modules: Modules) {
  const scope = globalThis as { define?: unknown };
  scope.define = (names: string[], factory: Factory) => {
    const exports = {};
    const find = (name: string) => {
      if (name === "exports") return exports;
      return Object.hasOwn(modules, name) ? modules[name] : undefined;
    };
    factory(...names.map(find));
    return exports;
  };
  try {
    // biome-ignore lint/security/noGlobalEval: running delivered code is this function's purpose
    return globalThis.eval(code) as { default?: unknown } | undefined;
  } finally {
    delete scope.define;
  }
}
