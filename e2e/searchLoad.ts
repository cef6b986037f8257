/*
 * Measures how long product searches take at a fixed rate. It starts a sandbox as a child process,
 * gets a guest token and sends the query once in full; after that, requests name it by digest only
 * and leave on schedule, whether or not earlier ones have been answered. The child is killed when
 * the run ends, also on failure.
 */
import { spawn } from "node:child_process";
import { createHash } from "node:crypto";
import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import { setTimeout as wait } from "node:timers/promises";
import { parse, print, separateOperations } from "graphql";

const PORT = 4790;
const ENDPOINT = `http://localhost:${PORT}/functions/apolloServer/graphql`;
const root = join(import.meta.dirname, "..");
const documents = join(root, "App/domain/graphql");
const sources = readdirSync(documents).filter((name) => name.endsWith(".graphql"));
const operations = parse(sources.map((name) => readFileSync(join(documents, name), "utf8")).join("\n"));
/** With its fragments, which other files share. */
const query = print(separateOperations(operations).ProductSearch ?? operations);
const inputs = [
  { query: "vestido" },
  { query: "reloj", sort: "price-low-to-high" },
  { query: "zapatos", offset: 26 },
  { offset: 0 },
  { offset: 104 },
];

async function ask(init: RequestInit, search = "") {
  const answer = await fetch(ENDPOINT + search, init);
  const { data, errors } = (await answer.json()) as {
    data?: Record<string, { token?: string }>;
    errors?: unknown;
  };
  if (!data) throw new Error(`The sandbox refused a search: ${JSON.stringify(errors)}`);
  return data;
}

const post = (body: object, headers = {}) =>
  ask({
    method: "POST",
    headers: { "content-type": "application/json", ...headers },
    body: JSON.stringify(body),
  });

async function startSandbox() {
  const sandbox = spawn(process.execPath, ["sandbox/index.ts", "--port", String(PORT)], {
    cwd: root,
    stdio: "ignore",
  });
  // 600 tries with 100 ms between them give the child at least a minute to come up; a refused
  // connection counts as not yet.
  for (let tries = 0; tries < 600; tries++) {
    const up = await fetch(`http://localhost:${PORT}/sandbox/api/state`).catch(() => undefined);
    if (up?.ok) return sandbox;
    await wait(100);
  }
  sandbox.kill();
  throw new Error("The sandbox did not start.");
}

/** Searches as the app does, by the digest of a known document. Gives the waiting times, shortest first. */
export async function measureSearches({ perSecond, seconds }: { perSecond: number; seconds: number }) {
  const sandbox = await startSandbox();
  try {
    const login = await post({ query: 'mutation { guestLogin(id: "bench") { token } }' });
    const headers = { authorization: `Bearer ${login.guestLogin?.token}` };
    const extensions = {
      persistedQuery: { version: 1, sha256Hash: createHash("sha256").update(query).digest("hex") },
    };
    // Sends text and digest together, so that the server can keep the text; the searches below
    // carry the digest alone.
    await post({ query, variables: { input: { limit: 26 } }, extensions }, headers);

    const search = async (number: number) => {
      // The inputs take turns: number 7 gives 7 % 5 = 2, so “zapatos” from offset 26 with the
      // limit of 26.
      const variables = { input: { limit: 26, ...inputs[number % inputs.length] } };
      const fields = { variables: JSON.stringify(variables), extensions: JSON.stringify(extensions) };
      const begun = performance.now();
      await ask({ headers }, `?${new URLSearchParams(fields)}`);
      return performance.now() - begun;
    };
    const begun = performance.now();
    const answers: Promise<number>[] = [];
    while (answers.length < perSecond * seconds) {
      // At 50 per second, 30 ms after the start 1.5 are due, so the loop goes on until two are
      // sent. A late timer is made up for by sending several at once.
      const due = ((performance.now() - begun) / 1000) * perSecond;
      while (answers.length < due) answers.push(search(answers.length));
      await wait(1);
    }
    return (await Promise.all(answers)).sort((a, b) => a - b);
  } finally {
    sandbox.kill();
  }
}
