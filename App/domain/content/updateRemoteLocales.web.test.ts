/*
 * Runs updateRemoteLocales against content that arrives, fails or stays pending, and checks the
 * text that i18n gives, the languages written to storage and the calls of onFinished. Storage and
 * the installed bundles outlive a test, so both are emptied before the next one.
 */
import i18n from "@locales/i18n";
import { AsyncStorageKeys, getAsyncStorageItem, storage } from "@storage";
import { openSandbox } from "../../../scripts/jest/sandbox";
import { updateRemoteLocales } from "./updateRemoteLocales";

const answer = (body: unknown) => {
  globalThis.fetch = async () => Response.json(body);
};
const field = (value: string) => ({ config: { Localization: { value } } });

beforeEach(() => {
  // A kept answer from an earlier test would count as known texts, and the update would no longer
  // wait for the server.
  storage.clearAll();
  for (const language of ["es", "en"]) i18n.removeResourceBundle(language, "translation");
});

test("the content server's texts are installed", async () => {
  openSandbox();
  await updateRemoteLocales({});
  expect(i18n.t("updateScreen.title")).toBe("Estrenamos versión");
  expect(i18n.t("search")).toBe("Buscar");
  expect(getAsyncStorageItem(AsyncStorageKeys.supportedLanguages)).toBe('["es","en"]');
});

test("only what is a language is installed; what it lacks, the app has in the same language", async () => {
  // "keyList" is dropped because its name contains "key", while "fr" counts as a language even
  // without a single text.
  answer(field('{"resources":{"es":{"search":"Busca"},"en":{"retry":"Again"},"keyList":{"a":"b"},"fr":{}}}'));
  await updateRemoteLocales({});
  const told = ["search", "retry", "items", "nobody's key", "constructor"].map((key) =>
    i18n.t(key, { count: 2 }),
  );
  expect(told).toEqual(["Busca", "Reintentar", "2 elementos", "nobody's key", "constructor"]);
  expect(i18n.hasResourceBundle("keyList", "translation")).toBe(false);
  expect(getAsyncStorageItem(AsyncStorageKeys.supportedLanguages)).toBe('["es","en","fr"]');
});

const offline = () => {
  globalThis.fetch = () => Promise.reject(new TypeError("Network request failed"));
};

// What can't be read falls back to the languages of the app's own texts. An empty field is read as
// "{}", which is a valid answer without languages, hence "[]".
test.each([
  ["no network", offline, '["en","es"]'],
  ["no such field", () => answer({ config: {} }), '["en","es"]'],
  ["broken JSON", () => answer(field("{")), '["en","es"]'],
  ["an empty field", () => answer(field("")), "[]"],
  ["no resources", () => answer(field("{}")), "[]"],
])("with %s the app's own texts stand in", async (_cause, arrange, languages) => {
  arrange();
  const onFinished = jest.fn();
  await updateRemoteLocales({ onFinished });
  expect(i18n.t("search")).toBe("Buscar");
  expect(getAsyncStorageItem(AsyncStorageKeys.supportedLanguages)).toBe(languages);
  expect(onFinished).toHaveBeenCalledTimes(1);
});

const later = <Value>() => {
  let settle = (_: Value) => {};
  const value = new Promise<Value>((resolve) => {
    settle = resolve;
  });
  return { value, settle };
};

test("a later start has the last texts at once, and the new ones when they come", async () => {
  answer(field('{"resources":{"es":{"search":"Busca"}}}'));
  await updateRemoteLocales({});
  i18n.removeResourceBundle("es", "translation"); // the app ends

  const { value, settle } = later<Response>();
  globalThis.fetch = () => value;
  const onFinished = jest.fn();
  const update = updateRemoteLocales({ onFinished });
  // With kept texts nothing is awaited before onFinished, so it has been called by the time the
  // update hands back its promise.
  expect(onFinished).toHaveBeenCalledTimes(1);
  expect(i18n.t("search")).toBe("Busca");

  settle(Response.json(field('{"resources":{"es":{"search":"Encuentra"}}}')));
  await update;
  expect(i18n.t("search")).toBe("Encuentra");

  offline();
  // Only storage can bring the text back now, which shows that the second answer replaced the
  // first one there.
  i18n.removeResourceBundle("es", "translation");
  await updateRemoteLocales({});
  expect(i18n.t("search")).toBe("Encuentra");
});

test("a first start waits two seconds for the content server's texts", async () => {
  jest.useFakeTimers();
  globalThis.fetch = () => new Promise(() => {});
  const onFinished = jest.fn();
  // Not awaited, because with a fetch that never settles the update doesn't end either.
  void updateRemoteLocales({ onFinished });
  await jest.advanceTimersByTimeAsync(1900);
  expect(onFinished).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(100);
  expect(onFinished).toHaveBeenCalledTimes(1);
  expect(i18n.t("search")).toBe("Buscar");
  jest.useRealTimers();
});
