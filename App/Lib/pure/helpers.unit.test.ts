/*
 * Tries small pure helpers on tables of inputs and expected results, and the promise helpers on
 * promises that the tests settle or reject themselves. The cases don't depend on each other. The
 * emitter of server errors is shared by its module, so the last test takes its handler off again.
 */
import { GetCardType } from "@domain/paymentInstruments/cardBrands";
import { serverErrorEventEmitter } from "../serverErrorEventEmitter";
import { isEmptyObject } from "./isRecord";
import { joining, retryPromise } from "./promises";
import { regexp } from "./regexp";
import { camelize } from "./text/camelize";
import { capitalizeFirstLetterInLine } from "./text/capitalizeFirstLetterInLine";
import { ucFirst } from "./text/ucFirst";

// Two digits are enough for Amex, but the number that begins with 51 is a Master Card at 16 digits
// and gives an empty text at 15.
test.each([
  ["4", "Visa"],
  ["5100000000000000", "Master Card"],
  ["510000000000000", ""],
  ["2720990000000000", "Master Card"],
  ["37", "Amex"],
  ["6011", "Discover"],
  ["6441", "Discover"],
  ["36", "Diners"],
  ["300", "Diners - Carte Blanche"],
  ["3528", "JCB"],
])("GetCardType(%p) is %p", (number, brand) => {
  expect(GetCardType(number)).toBe(brand);
});

const { fullNameRegExp, emailRegExp, onlyDigits, name } = regexp;
// A sign in a full name needs a letter or a blank after it, which refuses "Ana-" and "Ana.-Maria".
// The thirty repeats with a digit at the end would keep an expression that backtracks badly busy
// for very long.
test.each([
  [
    fullNameRegExp,
    ["Ana Maria", "Ana  Maria", "O'Neil"],
    ["José", "Ana-", "Ana.-Maria", " Ana", `${"a ".repeat(30)}1`],
  ],
  [onlyDigits, ["0123"], ["", "12 34"]],
  [
    emailRegExp,
    ["ana+tienda@correo.mx", "a/b@correo.com.mx"],
    ["a@correo.mx", "ana@c.mx", "ana@correo.m", ".ana@correo.mx", `ana@${"a".repeat(320)}.mx`],
  ],
  [name, ["María-José", "Núñez"], ["Ma. José", "Ana2", ""]],
])("%s", (expression, accepted, refused) => {
  // Filtering, instead of one expectation for each text, puts the texts that went wrong into the
  // failure's message.
  expect(accepted.filter((text) => !expression.test(text))).toEqual([]);
  expect(refused.filter((text) => expression.test(text))).toEqual([]);
});

// "a_b" and "x_y" look like keys but are values, so they must survive. The date is no plain record
// and passes through unconverted.
test("camelize renames the keys at every level and keeps lists and values", () => {
  const day = new Date(0);
  expect(
    camelize({
      product_id: "a_b",
      c_firstName2: [{ "order-no": 1 }, { SKU: null }],
      sent_at: day,
      list: ["x_y"],
    }),
  ).toEqual({ productId: "a_b", cFirstName2: [{ orderNo: 1 }, { sku: null }], sentAt: day, list: ["x_y"] });
});

test("capital letters", () => {
  expect(ucFirst("cIUDAD de méxico")).toBe("Ciudad de méxico");
  expect(ucFirst(undefined)).toBe("");
  // Splitting at each blank leaves an empty piece between the two, and joining puts both blanks
  // back.
  expect(capitalizeFirstLetterInLine("ROJO  CLARO")).toBe("Rojo  Claro");
  expect(capitalizeFirstLetterInLine(undefined)).toBeUndefined();
});

test.each([
  [{}, true],
  [{ a: 1 }, false],
  [[], false],
  [new Date(), false],
  [null, false],
])("isEmptyObject(%p) is %p", (value, empty) => {
  expect(isEmptyObject(value)).toBe(empty);
});

test("retries as often as asked and tells the last failure", async () => {
  let attempts = 0;
  // Each failure carries its own number, so 6 proves both the count (one try and five retries) and
  // that the last reason is the one told.
  const failing = () => Promise.reject(++attempts);
  await expect(retryPromise(failing, 5, 0)).rejects.toBe(6);
  await expect(retryPromise(async () => "done", 0)).resolves.toBe("done");
});

test("a call joins the one that runs, unless that has another first argument", async () => {
  // Holds one resolver for each task that really started, so its length counts the runs and the
  // test decides when each ends.
  const answers: ((answer: string) => void)[] = [];
  const ask = joining((_who: string) => new Promise<string>((resolve) => answers.push(resolve)));
  const ofAna = [ask("ana"), ask("ana")];
  // Another key starts a second run, which takes the place of Ana's as the one to join.
  const ofBruno = ask("bruno");
  answers[0]?.("hers");
  expect(await Promise.all(ofAna)).toEqual(["hers", "hers"]);
  // Ana's run has ended by now, and its clean-up must not forget Bruno's: this call still joins
  // his, so the count stays at 2.
  void ask("bruno");
  expect(answers).toHaveLength(2);
  answers[1]?.("his");
  expect(await ofBruno).toBe("his");
  // Bruno's run is over and forgotten, so the same argument starts a third.
  void ask("bruno");
  expect(answers).toHaveLength(3);
});

test("server errors reach whoever listens, until they stop", () => {
  const handler = jest.fn();
  serverErrorEventEmitter.on("INTERNAL_SERVER_ERROR", handler);
  serverErrorEventEmitter.emit("INTERNAL_SERVER_ERROR");
  serverErrorEventEmitter.off("INTERNAL_SERVER_ERROR", handler);
  serverErrorEventEmitter.emit("INTERNAL_SERVER_ERROR");
  expect(handler).toHaveBeenCalledTimes(1);
});
