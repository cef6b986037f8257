import { TurboModuleRegistry } from "react-native";

/**
 * A vendor's SDK, loaded when it is first needed. Without its native part, its key or its configuration files
 * there is none, and its service stays off.
 */
export function vendor<Sdk>(nativePart: string, load: () => Sdk): () => Sdk | undefined {
  let sdk: Sdk | undefined;
  let tried = false;
  return () => {
    if (tried) return sdk;
    tried = true;
    try {
      // A package that fails while it loads ends the app, whoever would catch the error.
      if (TurboModuleRegistry.get(nativePart)) sdk = load();
    } catch {
      // Off.
    }
    return sdk;
  };
}
