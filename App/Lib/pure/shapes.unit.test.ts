/*
 * Judges whole answers against one record shape that uses most kinds of field. Wrong optional
 * fields and list items must vanish without harming the rest, while an answer without its needed
 * id must throw.
 */
import { flag, id, json, judge, listOf, number, oneOf, record, tableOf, text, words } from "./shapes";

/**
 * Only the outer id is needed, and it is a plain text. The parts use the id shape, which also
 * limits the length to 4000.
 */
const shape = record(
  { id: text },
  {
    name: words,
    price: number,
    isNew: flag,
    look: oneOf("a", "b"),
    sizes: listOf(text),
    parts: listOf(record({ id })),
    texts: tableOf(text),
    written: json(listOf(number)),
  },
);

// Fields that the shape doesn't name, such as "own", stay as they came. "1,200" is dropped because
// Number gives NaN for it, and the repeated "long " makes 4995 characters, too many for a part's
// id.
test.each<[string, object, object]>([
  [
    "a name that comes as HTML writes it",
    { id: "A &amp; B", name: "Hilo &amp; Aguja, &quot;D&#39;Ana&quot; &lt;b&gt;" },
    { id: "A &amp; B", name: `Hilo & Aguja, "D'Ana" &lt;b&gt;` },
  ],
  [
    "good as it is",
    { id: "1", name: "", price: 0, isNew: false, look: "b", sizes: [], own: { a: [null] } },
    { id: "1", name: "", price: 0, isNew: false, look: "b", sizes: [], own: { a: [null] } },
  ],
  [
    "wrong in each field",
    {
      id: 7,
      name: {},
      price: "1,200",
      isNew: 1,
      look: "c",
      sizes: "M",
      parts: {},
      texts: [],
      written: "<p>",
    },
    { id: "7" },
  ],
  [
    "wrong inside its lists",
    {
      id: "1",
      sizes: [null, "M", []],
      parts: [null, {}, "a", { id: "2" }, { id: "long ".repeat(999) }],
      texts: { a: "A", b: null },
    },
    { id: "1", sizes: ["M"], parts: [{ id: "2" }], texts: { a: "A" } },
  ],
  [
    "written in texts and numbers",
    { id: 1, name: 2, price: "4447.5" },
    { id: "1", name: "2", price: 4447.5 },
  ],
  ["blank where a number belongs", { id: "1", price: " " }, { id: "1" }],
  ["null in each field", { id: "1", name: null, price: null, parts: null, written: null }, { id: "1" }],
  ["a text that holds JSON", { id: "1", written: "[1,null,2]" }, { id: "1", written: [1, 2] }],
])("an answer that is %s", (_, answer, expected) => {
  expect(judge(answer, shape)).toEqual(expected);
});

// A refused field has to be absent, not undefined: a spread copies undefined as well, and would
// wipe out "Ana" and 5.
test("what is nothing replaces nothing", () => {
  expect({ name: "Ana", price: 5, ...judge({ id: "1", name: null, price: "?" }, shape) }).toMatchObject({
    name: "Ana",
    price: 5,
  });
});

// The first five are no plain records; the last two are, but lack a usable id.
test.each([null, undefined, "<html>", [], [{ id: "1" }], {}, { id: null }])("%j is no answer", (answer) => {
  expect(() => judge(answer, shape)).toThrow("Invalid api response");
});
