/*
 * Runs the downloads against a faked server, faked blob addresses and a faked share sheet.
 * `requests` holds what was asked of the server and `removed` the files given up, both fresh for
 * each test. The session token is stored every time, so a request without it shows that it was
 * held back, not that there was none.
 */
import { settings } from "@config/settings";
import { records } from "@platform/records";
import { setToken } from "@storage/secure";
import { downloadAndSharePDF, downloadPDF } from "./downloads";

const statement = `${settings.functionsProduction}statement/v1/card/05-2027`;
const elsewhere = "https://files.example/contract.pdf?token=1";
/**
 * The cookie is there to prove that error reports leave it out.
 */
const pdf = { "content-type": "application/pdf", "set-cookie": "session=secret" };

let requests: Request[];
let removed: string[];

function answerWith(status: number, headers: Record<string, string>) {
  globalThis.fetch = async (input, init) => {
    // Reading a kept file back is no request to the server, so it isn't recorded.
    if (String(input).startsWith("blob:")) return new Response("%PDF");
    requests.push(new Request(input, init));
    return new Response("%PDF", { status, headers });
  };
}

function shareSheet(outcome: "shared" | "dismissed") {
  const share = async () => {
    // Browsers reject with an `AbortError` when the shopper closes the share sheet.
    if (outcome === "dismissed") throw new DOMException("Share canceled", "AbortError");
  };
  Object.assign(navigator, { canShare: () => true, share });
}

beforeEach(async () => {
  requests = [];
  removed = [];
  records.errors.length = 0;
  URL.createObjectURL = () => "blob:file";
  URL.revokeObjectURL = (uri) => removed.push(uri);
  jest.spyOn(console, "warn").mockImplementation();
  await setToken("access");
});

test("a statement is asked for with the session and kept", async () => {
  answerWith(200, pdf);
  await expect(downloadPDF(statement, "mayo.pdf")).resolves.toMatchObject({ uri: "blob:file" });
  expect(requests[0]?.headers.get("authorization")).toBe("Bearer access");
  expect(removed).toEqual([]);
});

// Status and type must both fit, and the type exactly: even a charset behind "application/pdf" is
// refused.
test.each([
  [200, { "content-type": "text/html", "set-cookie": "session=secret" }],
  [200, { "content-type": "application/pdf; charset=utf-8" }],
  [401, pdf],
])("an answer of %i with %j is no statement", async (status, headers) => {
  answerWith(status, headers);
  // The caller gets the bare message; the status goes to the crash monitor alone.
  await expect(downloadPDF(statement, "mayo.pdf")).rejects.toThrow(/^File not in PDF format or corrupted$/);
  expect(removed).toEqual(["blob:file"]);
  expect(records.errors.map(String).join()).toContain(`"status":${status}`);
  expect(records.errors.map(String).join()).not.toContain("secret");
});

/**
 * `downloadAndSharePDF` doesn't wait for its end, so this promise settles on whichever comes
 * first, the removal of the file or `onError`.
 */
const shareContract = () =>
  new Promise((end) => {
    const steps: string[] = [];
    URL.revokeObjectURL = (uri) => end([...steps, `removed ${uri}`]);
    downloadAndSharePDF(
      elsewhere,
      () => steps.push("shown"),
      (error) => end([...steps, String(error)]),
    );
  });

test("the contract is shared without showing the session to its server, then removed", async () => {
  answerWith(200, pdf);
  shareSheet("shared");
  await expect(shareContract()).resolves.toEqual(["shown", "removed blob:file"]);
  expect(requests[0]?.headers.has("authorization")).toBe(false);
});

// The dismissal throws before the removal is reached; otherwise the steps would end with "removed
// blob:file".
test("a contract that isn't shared stays", async () => {
  answerWith(200, pdf);
  shareSheet("dismissed");
  await expect(shareContract()).resolves.toEqual(["shown", "Error: User did not share"]);
});

test("an error page is never shared", async () => {
  answerWith(200, { "content-type": "text/html" });
  const onShown = jest.fn();
  const error = await new Promise((onError) => downloadAndSharePDF(elsewhere, onShown, onError));
  expect(String(error)).toBe("Error: File not in PDF format or corrupted");
  expect(onShown).not.toHaveBeenCalled();
  // The file is removed before the error is thrown, so it is already gone when `onError` runs.
  expect(removed).toEqual(["blob:file"]);
});
