/*
 * Opens, renews and ends the sessions of guests and customers, all in memory. Guest opening,
 * sign-in and renewal all end in `open`, which files a new session under both of its tokens.
 * Expiry is judged against the world's clock when a token is used, so shifting that clock ages
 * sessions without any timer.
 */
import { randomUUID } from "node:crypto";
import type { Session, Sessions, World } from "./types.ts";

const TOKEN_LIFE = 30 * 60_000;
const REFRESH_TOKEN_LIFE = 90 * 86_400_000;

export function createSessions(world: World): Sessions {
  const byToken = new Map<string, Session>();
  const byRefreshToken = new Map<string, { session: Session; expiresAt: number }>();
  // Remembers each guest's customer id by session id, so that `login` can name the guest whose
  // bags are to be merged.
  const customerOfGuest = new Map<string, string>();

  function open(who: Omit<Session, "token" | "refreshToken" | "expiresAt">): Session {
    const now = world.clock.now().getTime();
    const session: Session = {
      ...who,
      token: randomUUID(),
      refreshToken: randomUUID(),
      expiresAt: now + TOKEN_LIFE,
    };
    byToken.set(session.token, session);
    byRefreshToken.set(session.refreshToken, { session, expiresAt: now + REFRESH_TOKEN_LIFE });
    return session;
  }

  return {
    openGuest(id) {
      const customerId = `bc${randomUUID().replaceAll("-", "")}`;
      customerOfGuest.set(id, customerId);
      return open({ id, customerId, guest: true });
    },
    login(email, password, id) {
      const person = world.people.byEmail(email);
      if (person?.password !== password) return;
      return open({
        id: person.customerNo,
        customerId: person.customerId,
        guest: false,
        guestCustomerId: id && customerOfGuest.get(id),
      });
    },
    refresh(id, refreshToken) {
      const found = byRefreshToken.get(refreshToken);
      // Checked before the deletion: a call with the wrong id leaves the token usable for its own
      // session.
      if (found?.session.id !== id) return;
      // From here on the token is spent, even if it turns out to have expired.
      byRefreshToken.delete(refreshToken);
      if (found.expiresAt <= world.clock.now().getTime()) return;
      const { customerId, guest, guestCustomerId } = found.session;
      return open({ id, customerId, guest, guestCustomerId });
    },
    of(authorization) {
      const session = byToken.get(authorization?.match(/^Bearer (.+)$/i)?.[1] ?? "");
      if (session && session.expiresAt > world.clock.now().getTime()) return session;
    },
    close(session) {
      byToken.delete(session.token);
      byRefreshToken.delete(session.refreshToken);
    },
    // By default refresh tokens survive, so clients can still renew their sessions.
    expireAll(options) {
      byToken.clear();
      if (options?.refreshTokensToo) byRefreshToken.clear();
    },
  };
}
