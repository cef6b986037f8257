/*
 * Tests the statement and contract files through requests to the whole sandbox. The months come
 * from the GraphQL answer and are then asked from the file server, so the test fails if the two
 * stop agreeing on them.
 */
import { startClient } from "./graphql/testClient.ts";

const DETAILS =
  '{ getMarvosaCardDetails(input: { cardToken: "sc-vanta-4417" }) { cardDetails { statements } } }';

test("each month of the list has a statement, and only its holder gets it", async () => {
  const client = startClient("ana");
  const { statements } = (await client.ask(DETAILS)).cardDetails;
  expect(statements).toHaveLength(24);
  const statement = (month: string) => client.request(`/functions/statement/v1/sc-vanta-4417/${month}`);

  const types = [];
  for (const month of statements) {
    const answer = await statement(month);
    expect(answer.status).toBe(200);
    types.push(answer.headers.get("content-type"));
  }
  // One month is down: a web page that looks like success.
  expect(types.filter((type) => type !== "application/pdf")).toEqual([expect.stringContaining("text/html")]);

  // An unlisted month and another customer's card get the same 404; only a missing session gives
  // 401.
  expect((await statement("01-1999")).status).toBe(404);
  client.signIn("bruno");
  expect((await statement(statements[0])).status).toBe(404);
  client.token = "";
  expect((await statement(statements[0])).status).toBe(401);
});

test("the contract is a complete PDF file", async () => {
  const answer = await startClient("carla").request("/files/contract.pdf?token=sandbox");
  const file = await answer.text();
  expect(file.startsWith("%PDF-")).toBe(true);
  // Readers find everything through the table that the last number points to.
  const table = Number(/startxref\n(\d+)\n%%EOF\n$/.exec(file)?.[1]);
  // Matches the entries in use, marked n. The free entry that opens the table is marked f and left
  // out, so index 0 belongs to object 1.
  const offsets = [...file.slice(table).matchAll(/^(\d{10}) 00000 n /gm)].map(([, offset]) => Number(offset));
  expect(offsets.length).toBeGreaterThan(5);
  offsets.forEach((offset, index) => {
    expect(file.slice(offset).startsWith(`${index + 1} 0 obj\n`)).toBe(true);
  });
});
