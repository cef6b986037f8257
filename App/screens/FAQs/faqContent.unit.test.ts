/*
 * Checks which texts yield an FAQ record and which sections a search finds. The cases pass through
 * readFaqContent and findSections with no mocks.
 */
import { findSections, readFaqContent } from "./faqContent";

const record = (answer: string) =>
  JSON.stringify({ askedQuestions: [{ title: "Envíos", data: [{ q: "¿Cuánto?", a: answer }] }] });

test.each<[string, string | undefined, string]>([
  [`<p>${record("Mucho")}</p>`, "Mucho", "the editor's paragraph"],
  [record("<b>Muy</b> poco"), "Muy poco", "markup in an answer"],
  ["<p>Pronto</p>", undefined, "a plain text"],
  ['{"askedQuestions":null}', undefined, "a record without questions"],
  ["null", undefined, "no record"],
])("%p holds the answer %p: %s", (code, answer) => {
  // The chain gives undefined when the record is refused as well as when an answer is missing, so
  // the three undefined rows expect no throw either.
  expect(readFaqContent(code)?.askedQuestions[0]?.data?.[0]?.a).toBe(answer);
});

test("a question without an answer is one, and so is an answer without a question", () => {
  const data = [{ q: "¿Cuánto?" }, { a: "Mucho" }];
  expect(readFaqContent(JSON.stringify({ askedQuestions: [{ data }] }))?.askedQuestions).toEqual([{ data }]);
});

test.each([
  ["PAGOS ", ["Pagos y promociones"], "a keyboard adds capitals and a blank"],
  ["", ["Pagos y promociones", undefined], "no search"],
  ["tarjeta", [], "a word of an answer"],
])("the search for %p finds %p: %s", (search, titles) => {
  // The second section has no title: it is read as "", which the empty search matches and
  // "tarjeta" doesn't.
  const sections = [
    { title: "Pagos y promociones", data: [{ q: "¿Cómo?", a: "Con tarjeta" }] },
    { title: undefined },
  ];
  expect(findSections(sections, search).map(({ title }) => title)).toEqual(titles);
});
