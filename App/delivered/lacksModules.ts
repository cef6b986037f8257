import type { RemoteContext } from "./RemoteProvider";

const NAMES = /^\s*define\(\s*\[([^\]]*)\]/;

/** Whether code has to wait for modules that are still to come. */
export function lacksModules(code: string | undefined, { dependenciesMap, loadMissing }: RemoteContext) {
  if (!code || !loadMissing) return false;
  const names = NAMES.exec(code)?.[1]?.match(/[^\s"',]+/g);
  return !names?.every((name) => name === "exports" || Object.hasOwn(dependenciesMap, name));
}
