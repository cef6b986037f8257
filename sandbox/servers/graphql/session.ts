/*
 * Opens, renews and closes sessions, and answers who the signed-in person is. The opening
 * mutations work from their input alone, while the others take the session from the context.
 * Passwords, tokens and their lifetimes are handled by world.sessions; the resolvers turn a
 * missing result into a refusal. Personal data is found through the session's customerId.
 */
import type { Session, World } from "../../store/types.ts";
import { refusal } from "./answers.ts";
import type { Input, SignedIn } from "./context.ts";

/** The operations that give a token, and so need none. */
export const openSessionMutations = (world: World) => ({
  guestLogin: (_: unknown, { id }: { id: string }) => world.sessions.openGuest(id),

  login(_: unknown, { input }: Input<{ userName: string; password: string; id: string }>) {
    // Input that can't be a sign-in is refused as BAD_REQUEST before any account is looked up.
    if (!input.userName.includes("@") || !input.password) {
      throw refusal("BAD_REQUEST", "Escribe tu correo y tu contraseña.");
    }
    const session = world.sessions.login(input.userName, input.password, input.id);
    // An unknown address and a wrong password get the same answer.
    if (!session) throw refusal("UNAUTHORIZED", "El correo o la contraseña no coinciden.");
    return session;
  },

  getToken(_: unknown, { input }: Input<{ id: string; refreshToken: string }>) {
    const session = world.sessions.refresh(input.id, input.refreshToken);
    if (!session) throw refusal("UNAUTHORIZED", "Tu sesión expiró. Inicia sesión de nuevo.");
    // The lifetime is sent as seconds left on the sandbox's clock, so shifting that clock moves it
    // too: 30 minutes left gives 1800.
    return {
      ...session,
      encUserId: Buffer.from(session.id).toString("base64url"),
      expiresIn: Math.round((session.expiresAt - world.clock.now().getTime()) / 1000),
    };
  },
});

export const sessionMutations = (world: World) => ({
  logout(_: unknown, { input }: Input<{ id: string }>, { session }: SignedIn) {
    // The id must name the session that makes the call, so a caller can't close another one.
    if (input.id !== session.id) throw refusal("BAD_REQUEST", "Esa sesión no es la tuya.");
    world.sessions.close(session);
    return true;
  },
});

export const sessionQueries = (world: World) => ({
  getUserInfo(_: unknown, _args: unknown, { session }: SignedIn) {
    const person = personOf(world, session);
    // Dropping empty parts before joining avoids a stray space when there is no second name. The
    // full name further down uses just the first name and first surname.
    const givenName = [person.firstName, person.secondName].filter(Boolean).join(" ");
    const familyName = [person.lastName, person.secondLastName].filter(Boolean).join(" ");
    return {
      customerId: person.customerId,
      email: person.email,
      familyName,
      givenName,
      name: `${person.firstName} ${person.lastName}`,
      sub: session.id,
      validated: true,
    };
  },

  getCreditProfile(_: unknown, _args: unknown, { session }: SignedIn) {
    const person = world.people.all.get(session.customerId);
    // A guest without a record and a customer without a card both get a successful answer with a
    // null profile, not a refusal. The cardholder flag is set when completeAddMarvosaCard links a
    // card.
    if (!person?.cardholder) return { creditProfile: null, message: "No card profile", status: "SUCCESS" };
    const { phone: cellPhone, email, firstName, lastName } = person;
    return { creditProfile: { cellPhone, email, firstName, lastName }, message: "OK", status: "SUCCESS" };
  },
});

/** Guests have a customer id, but no record. */
export function personOf(world: World, session: Session) {
  // Throws instead of returning undefined, so callers can read the record without a check of their
  // own.
  const person = world.people.all.get(session.customerId);
  if (!person) throw refusal("NOT_FOUND", "Inicia sesión para ver tus datos.");
  return person;
}
