import type { Session } from "../../store/types.ts";
import { refusal } from "./answers.ts";

export type Context = { session?: Session };
export type SignedIn = { session: Session };
export type Input<Fields> = { input: Fields };

// biome-ignore lint/suspicious/noExplicitAny: what a resolver takes is the schema's affair
type Resolvers = Record<string, (source: any, args: any, context: any) => unknown>;

/** Lets only requests with a valid token through to these resolvers. */
export function signedIn(resolvers: Resolvers): Resolvers {
  return Object.fromEntries(
    Object.entries(resolvers).map(([name, resolve]) => [
      name,
      (source, args, context: Context) => {
        if (!context.session) throw refusal("UNAUTHORIZED", "Tu sesión expiró. Inicia sesión de nuevo.");
        return resolve(source, args, context);
      },
    ]),
  );
}
