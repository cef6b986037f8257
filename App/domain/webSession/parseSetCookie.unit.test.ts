/*
 * Holds the parser to a header that joins two cookies, and to headers that are empty, lack a name
 * or have an unreadable date.
 */
import { parseSetCookie } from "./parseSetCookie";

test("two cookies in one header, the first with a comma in its date", () => {
  // Only the first "=" divides, so the value keeps its closing "=="; "%3B" and "%zz" stay
  // undecoded.
  const header =
    "dwsid=a%3Bb==; Expires=Wed, 21 Oct 2026 07:28:00 GMT; Path=/; HttpOnly; SameSite=Lax, sid=%zz; secure; domain=shop.test";

  expect(parseSetCookie(header)).toEqual([
    {
      name: "dwsid",
      value: "a%3Bb==",
      expires: "2026-10-21T07:28:00.000Z",
      path: "/",
      httpOnly: true,
      sameSite: "lax",
    },
    { name: "sid", value: "%zz", secure: true, domain: "shop.test" },
  ]);
});

test.each([
  ["", []],
  ["alone", [{ name: "", value: "alone" }]],
  ["sid=1; expires=soon; path=/", [{ name: "sid", value: "1", path: "/" }]],
  ["sid=; Max-Age=0", [{ name: "sid", value: "", maxAge: 0 }]],
])("%p", (header, cookies) => {
  expect(parseSetCookie(header)).toEqual(cookies);
});
