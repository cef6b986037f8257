/*
 * Holds the two language tables against the source code and against each other. One test looks for
 * keys that the code uses but no table has, another for texts that stand in one language, and the
 * last for placeholders that differ. Failures list the keys concerned.
 */
import { readdirSync, readFileSync } from "node:fs";
import { localTranslations } from "./localTranslations";

const en: Record<string, string> = localTranslations.resources.en;
const es: Record<string, string> = localTranslations.resources.es;
const keys = new Set([...Object.keys(en), ...Object.keys(es)]);

/** Meant to stand in one language: the content server has the other, or no screen shows them. */
const standAlone = {
  en: `
    _passwordUpdated add address_delete_success bag.summary.discount checkout_delivery_address_save_error
    checkout_error_billing_address_save_error checkout_error_card_expired
    checkout_error_fetching_delivery_methods checkout_error_save_address checkout_error_save_order
    checkout_error_save_payment_method checkout_error_selecting_delivery_method coupon_success
    credit.actions.delete credit.actions.markAsRead credit.actions.selectAll credit.detail.frozenTitle
    credit.help.howToAdd credit.help.howToPlay credit.help.whereMyCard error.occurred location_denied
    location_enable_message location_revoked map_direction_error password_reset_link_sent
    payment_instruments_enter_valid_card remove select shadowInventory startup_error_message
    store_locator_map_button user_auth_password_incorrect utils_error_get_phone`,
  es: `
    credit.help.Card1 credit.help.Card2 credit.help.Card3 credit.help.Card4 credit.help.Card5
    credit.help.Card6 permissions.camera.askMeLater permissions.camera.cancel permissions.camera.message
    permissions.camera.ok permissions.camera.title`,
};

/**
 * Paths are relative to the working directory, so the tests must run from the folder that holds
 * `App`.
 */
function sources() {
  const names = readdirSync("App", { recursive: true, encoding: "utf8" });
  // The lookbehind drops tests, generated code and type declarations: "map.ts" stays,
  // "i18n.web.test.tsx" goes.
  return names.filter((name) => /(?<!\.test|\.generated|\.d)\.tsx?$/.test(name));
}

test("every key that the app asks for has a text", () => {
  // First parts of dotted keys, such as "pdp" of "pdp.set.addToBag". They tell held keys from
  // other dotted strings, like file names.
  const groups = new Set([...keys].filter((key) => key.includes(".")).map((key) => key.split(".")[0]));
  // Texts with a count are asked for by their bare name: "items" counts as known through
  // "items_other".
  const isKnown = (key: string) => keys.has(key) || keys.has(`${key}_other`);
  const missing = sources().flatMap((name) => {
    const code = readFileSync(`App/${name}`, "utf8");
    // Finds literal keys in double quotes; a key put together at run time goes unseen here.
    const asked = [...code.matchAll(/(?:\bt\(\s*|i18nKey=\{?)"([^"]+)"/g)].map(([, key = ""]) => key);
    // Menus and tables hold keys that are translated where they are shown.
    const held = [...code.matchAll(/"([\w$]+)((?:\.\w+)+)"/g)]
      .filter(([, group]) => groups.has(group ?? ""))
      .map(([, group, rest]) => `${group}${rest}`);
    return [...asked, ...held].filter((key) => !isKnown(key)).map((key) => `${name}: ${key}`);
  });
  expect(missing).toEqual([]);
});

test("every text stands in both languages", () => {
  // Keys under "credit.benefits.navigation." may stand in one language without being listed.
  const onlyIn = (table: object, other: object) =>
    Object.keys(table).filter((key) => !(key in other) && !key.startsWith("credit.benefits.navigation."));
  const listed = (text: string) => text.trim().split(/\s+/);
  // Both sides must match exactly, so a key has to leave the list once the other language gets it.
  // The lists must be in the order of `sort()`, by character code: "_" and capitals come before
  // small letters.
  expect({ en: onlyIn(en, es).sort(), es: onlyIn(es, en).sort() }).toEqual({
    en: listed(standAlone.en),
    es: listed(standAlone.es),
  });
});

test("both languages fill in the same values", () => {
  // Sorted, since word order differs between languages: "{{a}} {{b}}" and "{{b}} {{a}}" both give
  // "{{a}},{{b}}". A format within the braces is compared too, and so is a value used twice.
  const values = (text = "") => (text.match(/\{\{.+?\}\}/g) ?? []).sort();
  const shared = Object.keys(en).filter((key) => key in es);
  expect(shared.filter((key) => `${values(en[key])}` !== `${values(es[key])}`)).toEqual([]);
});
