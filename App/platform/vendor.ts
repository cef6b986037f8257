/**
 * A vendor's SDK, loaded when it is first needed. Without its native part, its key or its
 * configuration files the SDK throws: then there is none, and its service stays off.
 */
export function vendor<Sdk>(load: () => Sdk): () => Sdk | undefined {
  let sdk: Sdk | undefined;
  let tried = false;
  return () => {
    if (tried) return sdk;
    tried = true;
    try {
      sdk = load();
    } catch {
      // Off.
    }
    return sdk;
  };
}
