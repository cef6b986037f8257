/*
 * Tests downloading and clearing against a disk that is a mere set of addresses, which the mocked
 * files add to and delete from. Names used in the mocks begin with `mock`, as jest demands of
 * variables in a hoisted factory.
 */
import { files } from "./files";

/**
 * One statement lies there from before, beside two files that clearing must leave alone.
 */
const mockDisk = new Set(["file:///documents/mayo.pdf", "file:///documents/mmkv", "file:///cache/photo.jpg"]);

let mockStatus = 200;

jest.mock("expo/fetch", () => ({
  fetch: async () => ({
    status: mockStatus,
    headers: [["content-type", "application/pdf"]],
    bytes: async () => [],
  }),
}));
jest.mock("expo-sharing", () => ({}));
jest.mock("expo-file-system", () => {
  class File {
    uri: string;
    constructor(...parts: (string | { uri: string })[]) {
      this.uri = parts.map((part) => (typeof part === "string" ? part : part.uri)).join("/");
    }
    get extension() {
      // With its dot, as ".pdf"; undefined for a name without one, such as "mmkv".
      return /\.\w+$/.exec(this.uri)?.[0];
    }
    write = () => mockDisk.add(this.uri);
    delete = () => mockDisk.delete(this.uri);
  }
  const folder = (uri: string) => ({
    uri,
    list: () => [...mockDisk].filter((file) => file.startsWith(uri)).map((file) => new File(file)),
  });
  return { File, Paths: { cache: folder("file:///cache"), document: folder("file:///documents") } };
});

test("a file that comes late takes no other's place, however alike their names are", async () => {
  const download = (url: string) => files.download(url, "mayo.pdf", { timeLimit: 1000 });
  const places = [];
  // "two" wants the name that "one" has and gets "mayo-2.pdf"; "one" asked again gets its former
  // place back.
  for (const card of ["one", "two", "one"]) places.push((await download(`https://shop.example/${card}`)).uri);
  expect(places).toEqual(["file:///cache/mayo.pdf", "file:///cache/mayo-2.pdf", "file:///cache/mayo.pdf"]);
  // A failed answer must not hand out the place that the same address had before.
  mockStatus = 500;
  expect(places).not.toContain((await download("https://shop.example/one")).uri);
  mockStatus = 200;
  await files.clear();
});

test("no statement stays on the phone, and nothing else goes with them", async () => {
  const { uri } = await files.download("https://shop.example/junio", "junio/2027.pdf", { timeLimit: 1000 });
  // The slash in the name becomes a hyphen, so the file lies directly in the cache and not in a
  // folder "junio".
  expect(uri).toBe("file:///cache/junio-2027.pdf");
  expect(mockDisk).toContain(uri);
  await files.clear();
  expect([...mockDisk]).toEqual(["file:///documents/mmkv", "file:///cache/photo.jpg"]);
});
