/*
 * Checks sessions from the client's side: persisted queries, token lifetimes, failed sign-ins, the
 * link to a guest and the ownership of wishlists. Time passes by shifting the world's clock, so
 * expiry is tested without waiting. The order of calls matters within a test, since many steps
 * rely on a token or list made by an earlier one. Changing client.token or calling signIn changes
 * who makes the next request.
 */
import { createHash } from "node:crypto";
import { GRAPHQL, startClient } from "./testClient.ts";

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;

const LOGIN = "mutation($input: LoginInput!) { login(input: $input) { id token refreshToken customerId } }";
const GET_TOKEN =
  "mutation($input: GetTokenInput!) { getToken(input: $input) { id token refreshToken expiresIn } }";
const GUEST = 'mutation { guestLogin(id: "guest-1") { id token refreshToken customerId } }';
const ME = "{ getUserInfo { name email } }";
/**
 * Here the code sits directly under refused, whereas payment errors nest it inside a response
 * body.
 */
const unauthorized = { refused: { code: "UNAUTHORIZED" } };

test("a document is asked for once, then its digest is enough; mutations never go by address", async () => {
  const { request } = startClient("ana");
  // The digest covers the exact text of ME, so even a changed space would make it a different
  // document.
  const sha256Hash = createHash("sha256").update(ME).digest("hex");
  const extensions = { persistedQuery: { version: 1, sha256Hash } };
  // Sends the digest without any query text, so the server can answer only from what it has
  // stored.
  const byDigest = async () =>
    (await request(`${GRAPHQL}?extensions=${encodeURIComponent(JSON.stringify(extensions))}`)).json();
  // Sends whatever text it is given along with ME's digest, which is how the mismatch below comes
  // about.
  const post = async (query: string) =>
    (
      await request(GRAPHQL, {
        method: "POST",
        headers: { "content-type": "application/json" },
        body: JSON.stringify({ query, extensions }),
      })
    ).json();

  // This has to run before the text is posted, while the server doesn't know the digest yet.
  expect(await byDigest()).toMatchObject({
    errors: [{ message: "PersistedQueryNotFound", extensions: { code: "PERSISTED_QUERY_NOT_FOUND" } }],
  });
  expect(await post("{ getUserInfo { email } }")).toMatchObject({
    errors: [{ extensions: { code: "PERSISTED_QUERY_MISMATCH" } }],
  });
  const answer = { data: { getUserInfo: { name: "Ana Torres", email: "ana@marvosa.test" } } };
  expect(await post(ME)).toEqual(answer);
  // The same request that failed at first now succeeds, because the matching post in between
  // stored the text.
  expect(await byDigest()).toEqual(answer);
  expect((await request(`${GRAPHQL}?query=${encodeURIComponent(GUEST)}`)).status).toBe(405);
});

test("a token works for half an hour, a refresh token once and for 90 days", async () => {
  const client = startClient();
  const { ask, world } = client;
  expect(await ask(ME)).toMatchObject(unauthorized);

  // The capital letter in the address is deliberate input: the account is found all the same.
  const first = await ask(LOGIN, { userName: "Ana@marvosa.test", password: "Marvosa#2027", id: "x" });
  client.token = first.token;
  expect(await ask(ME)).toMatchObject({ name: "Ana Torres" });
  // Exactly 30 minutes is already too late; the token doesn't last through its final instant.
  world.clock.shift(30 * MINUTE);
  expect(await ask(ME)).toMatchObject(unauthorized);

  const old = { id: first.id, refreshToken: first.refreshToken };
  // A wrong id is refused without using up the refresh token, which still works on the next line.
  expect(await ask(GET_TOKEN, { ...old, id: "somebody else" })).toMatchObject(unauthorized);
  const second = await ask(GET_TOKEN, old);
  expect(second).toMatchObject({ id: first.id, expiresIn: 1800 });
  // Renewing replaced the refresh token, so the old one is refused even though its 90 days aren't
  // over.
  expect(await ask(GET_TOKEN, old)).toMatchObject(unauthorized);
  client.token = second.token;
  expect(await ask(ME)).toMatchObject({ name: "Ana Torres" });

  // The 90 days count from the second token, issued just before, and the limit itself is again too
  // late.
  world.clock.shift(90 * DAY);
  expect(await ask(GET_TOKEN, { id: second.id, refreshToken: second.refreshToken })).toMatchObject(
    unauthorized,
  );
});

// The first two rows share a code, so the answer doesn't tell whether the address exists. The
// third has no "@" and is refused before the password is compared.
test.each([
  ["ana@marvosa.test", "wrong", "UNAUTHORIZED"],
  ["nobody@marvosa.test", "Marvosa#2027", "UNAUTHORIZED"],
  ["ana", "Marvosa#2027", "BAD_REQUEST"],
])("%s with the password %s cannot sign in: %s", async (userName, password, code) => {
  expect(await startClient().ask(LOGIN, { userName, password, id: "x" })).toMatchObject({
    refused: { code },
  });
});

test("a sign-in remembers whose guest bag it may take over", async () => {
  const { ask, world } = startClient();
  const guest = await ask(GUEST);
  // Passing the guest session's id to login is what ties the two together; the new session then
  // carries the guest's customer id.
  const { token } = await ask(LOGIN, {
    userName: "bruno@marvosa.test",
    password: "Marvosa#2027",
    id: guest.id,
  });
  expect(world.sessions.of(`Bearer ${token}`)).toMatchObject({
    customerId: "abBruno0002",
    guestCustomerId: guest.customerId,
  });
});

test("each customer reaches only the own wishlist, and a product is in it once", async () => {
  const client = startClient("carla");
  const { ask, world } = client;
  const read =
    "query($input: GetCustomerWishlistInput!) { getCustomerWishlist(input: $input) { id customerProductListItems { id productId } } }";
  const add =
    "mutation($input: AddProductToWishlistInput!) { addProductToWishlist(input: $input) { id productId } }";
  const remove =
    "mutation($input: RemoveProductFromWishlistInput!) { removeProductFromWishlist(input: $input) }";
  const customerId = "abCarla0003";
  const [productId] = world.catalogue.products.keys();

  // Reading without a wishlistId gives the customer's list, whose id the later calls need.
  const { id: wishlistId } = await ask(read, { customerId });
  const item = await ask(add, { customerId, wishlistId, productId });
  // Adding the product again returns the same item with the same id, and the list below still
  // holds one entry.
  expect(await ask(add, { customerId, wishlistId, productId })).toEqual(item);
  expect(await ask(read, { customerId, wishlistId })).toEqual({
    id: wishlistId,
    customerProductListItems: [item],
  });

  client.signIn("bruno");
  const missing = { refused: { code: "NOT_FOUND" } };
  // Bruno tries Carla's customer id, then his own with her list, then a removal. Each is answered
  // as if the list didn't exist.
  expect(await ask(read, { customerId, wishlistId })).toMatchObject(missing);
  expect(await ask(read, { customerId: "abBruno0002", wishlistId })).toMatchObject(missing);
  expect(await ask(remove, { customerId, wishlistId, itemId: item.id })).toMatchObject(missing);

  client.signIn("carla");
  // The removal succeeds for the owner, which also shows that Bruno's attempt left the item in
  // place.
  expect(await ask(remove, { customerId, wishlistId, itemId: item.id })).toBe(true);
});
