/*
 * Checks that a question asked before the script arrives fails once its asker has left, and that
 * the next one goes through.
 */
import { openSandbox } from "../../../scripts/jest/sandbox";
import { signIn } from "../../../scripts/jest/signIn";
import { clearStoredData } from "../session";
import { loadClient } from "./laterClient.web";

/**
 * Open until the test resolves it; jest.mock's factory may use it for its prefix mock.
 */
const mockArrival = Promise.withResolvers<void>();
jest.mock("@platform/laterScript", () => ({ laterScript: () => ({ loadAhead: () => mockArrival.promise }) }));

test("what Ana asks before the client is there isn't asked in the name of the next one", async () => {
  await signIn(openSandbox());
  const question = loadClient().then(() => "asked", String);
  await clearStoredData();
  mockArrival.resolve();
  expect(await question).toMatch("has left");
  expect(await loadClient().then(() => "asked")).toBe("asked");
});
