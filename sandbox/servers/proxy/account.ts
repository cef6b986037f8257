/*
 * Serves sign-in, registration and a customer's own record, addresses, payment instruments and
 * orders out of the shared `world`, with the stores mounted beside them. The order of registration
 * matters, because Hono runs matching handlers in that order: the two routes ahead of
 * `withSession` answer without a session, and the later ones find it in `c.get("session")`. A
 * second check then compares the id in the path with the session's. Changes to a customer go
 * through `withPerson`, which looks up the record and lets the handler write straight onto that
 * object.
 */
import { randomUUID } from "node:crypto";
import { type Context, Hono } from "hono";
import type { Address, Person, Session, World } from "../../store/types.ts";
import { sessionCookies } from "../sessionCookies.ts";
import { addressFields, missingField } from "./address.ts";
import {
  asRecord,
  asText,
  type Body,
  bodyOf,
  fault,
  type ProxyEnv,
  page,
  sessionOf,
  withSession,
} from "./fault.ts";
import { readCard } from "./instrument.ts";
import { storeService } from "./stores.ts";

const EMAIL = /^[^\s@]+@[^\s@]+\.[^\s@]+$/;
const SHORTEST_PASSWORD = 8;

export function accountService(world: World) {
  const app = new Hono<ProxyEnv>();

  // A session is opened, and a forgotten password asked for, without one.
  app.post("/customers/auth", async (c) => authenticate(world, c, await bodyOf(c)));
  app.post("/customers/password_reset", async (c) => {
    const { identification, type } = await bodyOf(c);
    // A text to look for and one of the two accepted types are both needed, so a type such as
    // "phone" gets a 400 even with an email beside it.
    if (!asText(identification) || !["email", "login"].includes(asText(type))) {
      return fault(c, 400, "MissingIdentificationException", "Escribe tu correo electrónico.");
    }
    // The same answer whether or not the account exists.
    return c.body(null, 204);
  });

  app.use("*", withSession(world));
  app.route("/stores", storeService(world));
  app.post("/sessions", (c) => {
    // Each cookie needs a header of its own; without `append` the next one would replace the one
    // before.
    for (const cookie of sessionCookies(c.get("session"))) c.header("set-cookie", cookie, { append: true });
    return c.json({});
  });
  app.post("/customers", async (c) => register(world, c, await bodyOf(c)));

  // Nobody sees or changes another customer.
  app.use("/customers/:id/*", async (c, next) =>
    c.req.param("id") === c.get("session").customerId ? next() : unknownCustomer(c),
  );
  app.get("/customers/:id", (c) => {
    const session = c.get("session");
    // A guest has no entry in `people`, so the lookup gives undefined and the document comes out
    // in its guest form instead of a 404.
    return c.json(customerDocument(session, world.people.all.get(session.customerId)));
  });
  app.get("/customers/:id/orders", (c) => c.json(page(c, world.orders.of(c.req.param("id")))));

  withPerson("patch", "/customers/:id", (c, person, body) => {
    const email = asText(body.email);
    // An empty email is ignored and the current one skips the checks, so a form may send it back
    // unchanged. Both refusals come before the first assignment, which leaves the whole record as
    // it was when the email is turned down.
    if (email && email !== person.email) {
      if (!EMAIL.test(email)) return fault(c, 400, "InvalidEmailException", "El correo no es válido.");
      if (world.people.byEmail(email)) return loginTaken(c);
      person.email = email;
    }
    // The test is for the key and not for a value: a field left out of the body stays as it is,
    // while one sent empty is still written.
    if ("first_name" in body) person.firstName = asText(body.first_name);
    if ("last_name" in body) person.lastName = asText(body.last_name);
    if ("c_firstName2" in body) person.secondName = asText(body.c_firstName2);
    if ("c_lastName2" in body) person.secondLastName = asText(body.c_lastName2);
    if ("phone_home" in body) person.phone = asText(body.phone_home);
    return c.json(customerDocument(c.get("session"), person));
  });
  withPerson("put", "/customers/:id/password", (c, person, body) => {
    if (body.current_password !== person.password) {
      return fault(c, 400, "InvalidPasswordException", "La contraseña actual no es correcta.");
    }
    // Anything but a string counts as empty and so fails the length check. Seven characters are
    // refused, eight pass.
    const password = typeof body.password === "string" ? body.password : "";
    if (password.length < SHORTEST_PASSWORD) return weakPassword(c);
    person.password = password;
    return c.body(null, 204);
  });
  withPerson("post", "/customers/:id/password_reset", (c) => c.body(null, 204));

  app.get("/customers/:id/addresses", (c) =>
    c.json(page(c, world.people.all.get(c.req.param("id"))?.addresses ?? [])),
  );
  withPerson("post", "/customers/:id/addresses", (c, person, body) => {
    const id = asText(body.address_id);
    // The client names the address itself, and that name is its id. It is asked for first; the
    // required fields are looked at once it is there.
    const lacking = id ? missingField(body) : "address_id";
    if (lacking) return fault(c, 400, "MissingAddressFieldException", `Falta el campo ${lacking}.`);
    if (person.addresses.some((address) => address.address_id === id)) {
      return fault(c, 400, "AddressAlreadyExistsException", "Ya tienes una dirección con ese nombre.");
    }
    // What the client sends overrides the two defaults, so an address without a country gets "MX".
    // The id is set last, from the text already checked for duplicates.
    const address = {
      country_code: "MX",
      preferred: false,
      ...addressFields(body),
      address_id: id,
    } as Address;
    person.addresses.push(address);
    keepOnePreferred(person, address);
    return c.json(address);
  });
  withPerson("patch", "/customers/:id/addresses/:address", (c, person, body) => {
    const address = person.addresses.find((candidate) => candidate.address_id === c.req.param("address"));
    if (!address) return unknownAddress(c);
    // The merged copy is checked before the stored address is touched. A body with just a city
    // passes, as the required fields come from the stored address, while an empty "last_name" is
    // refused and changes nothing. The id stays, because `addressFields` does not let "address_id"
    // through.
    const changed = { ...address, ...addressFields(body) };
    const lacking = missingField(changed);
    if (lacking) return fault(c, 400, "MissingAddressFieldException", `Falta el campo ${lacking}.`);
    // Written into the stored object instead of replacing it, because `keepOnePreferred`
    // recognises the address by identity.
    Object.assign(address, changed);
    keepOnePreferred(person, address);
    return c.json(address);
  });
  withPerson("delete", "/customers/:id/addresses/:address", (c, person) => {
    // An unchanged length means that no address had this id, which is how an unknown one is told
    // from a removed one.
    const left = person.addresses.filter((address) => address.address_id !== c.req.param("address"));
    if (left.length === person.addresses.length) return unknownAddress(c);
    person.addresses = left;
    return c.body(null, 204);
  });

  app.get("/customers/:id/payment_instruments", (c) =>
    c.json(page(c, world.people.all.get(c.req.param("id"))?.paymentInstruments ?? [])),
  );
  withPerson("post", "/customers/:id/payment_instruments", (c, person, body) => {
    const base = { payment_instrument_id: randomUUID(), payment_method_id: asText(body.payment_method_id) };
    if (base.payment_method_id === "Paypal") {
      if (!EMAIL.test(asText(body.c_paypalEmail))) {
        return fault(c, 400, "InvalidPaymentMethodIdException", "El correo de la cuenta no es válido.");
      }
      // A phone number that is missing, zero or not numeric becomes undefined, and JSON then
      // leaves the field out.
      const account = {
        ...base,
        c_paypalEmail: asText(body.c_paypalEmail),
        c_paypalPhoneNumber: Number(body.c_paypalPhoneNumber) || undefined,
      };
      person.paymentInstruments.push(account);
      return c.json(account);
    }
    // There are three outcomes: undefined for any other method, an object with `fault` for a
    // refused card, or the card to keep. Undefined has to be ruled out first, since `in` throws on
    // it.
    const card = base.payment_method_id === "CREDIT_CARD" ? readCard(world, body.payment_card) : undefined;
    if (!card) return fault(c, 400, "InvalidPaymentMethodIdException", "La forma de pago no existe.");
    if ("fault" in card) return fault(c, 400, card.fault, card.message);
    const instrument = { ...base, payment_card: card };
    person.paymentInstruments.push(instrument);
    return c.json(instrument);
  });
  withPerson("delete", "/customers/:id/payment_instruments/:instrument", (c, person) => {
    const left = person.paymentInstruments.filter(
      (instrument) => instrument.payment_instrument_id !== c.req.param("instrument"),
    );
    if (left.length === person.paymentInstruments.length) {
      return fault(c, 404, "PaymentInstrumentNotFoundException", "La forma de pago no existe.");
    }
    person.paymentInstruments = left;
    return c.body(null, 204);
  });

  /** Guests have a customer id but no record to change. */
  function withPerson(
    method: "post" | "put" | "patch" | "delete",
    path: string,
    handle: (c: Context<ProxyEnv>, person: Person, body: Body) => Response,
  ) {
    app.on(method.toUpperCase(), path, async (c) => {
      const person = world.people.all.get(c.get("session").customerId);
      return person ? handle(c, person, await bodyOf(c)) : unknownCustomer(c);
    });
  }

  return app;
}

function authenticate(world: World, c: Context, { type }: Body) {
  const session = sessionFor(world, asText(type), c.req.header("authorization"));
  if (!session)
    return fault(c, 401, "AuthenticationFailedException", "El usuario o la contraseña no coinciden.");
  // The new token goes out in a response header, while the body carries the customer document.
  c.header("authorization", `Bearer ${session.token}`);
  return c.json(customerDocument(session, world.people.all.get(session.customerId)));
}

/**
 * Picks the session by the kind of sign-in: "guest" opens one under a fresh random id, "refresh"
 * goes by the session that the header already names, and "credentials" reads a Basic header.
 * Another type, or a header of another scheme, gives undefined, which `authenticate` answers with
 * a 401.
 */
function sessionFor(world: World, type: string, header: string | undefined): Session | undefined {
  if (type === "guest") return world.sessions.openGuest(randomUUID());
  if (type === "refresh") return sessionOf(world, header);
  const pair = type === "credentials" && header?.match(/^Basic (.+)$/i)?.[1];
  if (!pair) return undefined;
  const text = Buffer.from(pair, "base64").toString();
  // Splits at the first colon, so the password may hold colons itself: "ana:pa:ss" gives the login
  // "ana" and the password "pa:ss".
  const colon = text.indexOf(":");
  return world.sessions.login(text.slice(0, colon), text.slice(colon + 1));
}

/**
 * Checks the email, the last name and the password in that order and reports the first failure.
 * `login` goes before `email` when both are sent. A login already in use shows as an empty result
 * of `people.register`, before any basket has changed hands.
 */
function register(world: World, c: Context<ProxyEnv>, body: Body) {
  const customer = asRecord(body.customer);
  const email = asText(customer.login) || asText(customer.email);
  const password = typeof body.password === "string" ? body.password : "";
  if (!EMAIL.test(email)) return fault(c, 400, "InvalidEmailException", "El correo no es válido.");
  if (!asText(customer.last_name)) return fault(c, 400, "MissingLastNameException", "Falta el apellido.");
  if (password.length < SHORTEST_PASSWORD) return weakPassword(c);
  const person = world.people.register({
    email,
    password,
    firstName: asText(customer.first_name),
    lastName: asText(customer.last_name),
    phone: asText(customer.phone_home),
  });
  if (!person) return loginTaken(c);
  // Who registers takes along what they have put into the basket as a guest.
  const { guest, customerId } = c.get("session");
  // Moving the baskets has to wait until the new id exists. No session is opened here for the new
  // customer.
  if (guest) for (const basket of world.baskets.of(customerId)) basket.customerId = person.customerId;
  return c.json(customerDocument({ customerId: person.customerId, guest: false }, person));
}

/**
 * Whether there is a person decides the form, not the session's `guest` flag; the session lends
 * its id to the guest form alone. The single stored phone fills both phone fields, and the email
 * is also the login.
 */
function customerDocument(session: Pick<Session, "customerId" | "guest">, person: Person | undefined) {
  if (!person) return { _v: "21.2", auth_type: "guest", customer_id: session.customerId };
  return {
    _v: "21.2",
    auth_type: "registered",
    customer_id: person.customerId,
    customer_no: person.customerNo,
    creation_date: person.createdAt,
    email: person.email,
    enabled: true,
    first_name: person.firstName,
    c_firstName2: person.secondName,
    last_name: person.lastName,
    c_lastName2: person.secondLastName,
    login: person.email,
    phone_home: person.phone,
    phone_mobile: person.phone,
  };
}

/**
 * Keeps at most one address preferred. With A preferred and B just changed to preferred, the loop
 * leaves A false and B true; a change that is not preferred leaves the others alone. `changed`
 * must be the very object in the list, as a copy would match nothing and clear them all.
 */
function keepOnePreferred(person: Person, changed: Address) {
  if (!changed.preferred) return;
  for (const address of person.addresses) address.preferred = address === changed;
}

const unknownCustomer = (c: Context) =>
  fault(c, 404, "CustomerNotFoundException", "El cliente no existe o no es el de la sesión.");
const unknownAddress = (c: Context) => fault(c, 404, "AddressNotFoundException", "La dirección no existe.");
const loginTaken = (c: Context) =>
  fault(c, 400, "LoginAlreadyInUseException", "Ya existe una cuenta con ese correo.");
const weakPassword = (c: Context) =>
  fault(c, 400, "InvalidPasswordException", "La contraseña debe tener al menos 8 caracteres.");
