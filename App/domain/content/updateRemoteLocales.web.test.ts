import i18n from "@locales/i18n";
import { AsyncStorageKeys, getAsyncStorageItem } from "@storage";
import { openSandbox } from "../../../scripts/jest/sandbox";
import { updateRemoteLocales } from "./updateRemoteLocales";

const answer = (body: unknown) => {
  globalThis.fetch = async () => Response.json(body);
};
const field = (value: string) => ({ config: { Localization: { value } } });

beforeEach(() => {
  for (const language of ["es", "en"]) i18n.removeResourceBundle(language, "translation");
});

test("the content server's texts are installed", async () => {
  openSandbox();
  await updateRemoteLocales({});
  expect(i18n.t("updateScreen.title")).toBe("Estrenamos versión");
  expect(i18n.t("search")).toBe("Buscar");
  expect(getAsyncStorageItem(AsyncStorageKeys.supportedLanguages)).toBe('["es","en"]');
});

test("only what is a language is installed, and nothing is mixed in", async () => {
  answer(field('{"resources":{"es":{"search":"Busca"},"keyList":{"a":"b"},"fr":{}}}'));
  await updateRemoteLocales({});
  expect([i18n.t("search"), i18n.t("retry")]).toEqual(["Busca", "retry"]);
  expect(i18n.hasResourceBundle("keyList", "translation")).toBe(false);
  expect(getAsyncStorageItem(AsyncStorageKeys.supportedLanguages)).toBe('["es","fr"]');
});

const offline = () => {
  globalThis.fetch = () => Promise.reject(new TypeError("Network request failed"));
};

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
