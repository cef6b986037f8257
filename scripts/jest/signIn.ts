/*
 * Opens a session straight in the sandbox's world and stores it through setAuthCredentials, so no
 * login form or request takes part. The flag is true for a guest's session and false for a
 * customer's.
 */
import { setAuthCredentials } from "@domain/session";
import type { Sandbox } from "./sandbox";

/** Signs in a customer of the sandbox. */
export async function signIn({ world }: Pick<Sandbox, "world">, name = "ana") {
  const session = world.sessions.login(`${name}@marvosa.test`, "Marvosa#2027");
  if (!session) throw new Error(`The sandbox has no customer ${name}`);
  await setAuthCredentials(session, false);
  return session;
}

export async function signInGuest({ world }: Pick<Sandbox, "world">) {
  const session = world.sessions.openGuest("guest-1");
  await setAuthCredentials(session, true);
  return session;
}
