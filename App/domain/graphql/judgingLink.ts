/*
 * Reads each answer by a shape built from its document and the table of field types, so that who
 * asks gets the promised types or an error. The link takes the shape from shapeOf, which has
 * readDocument build it at a document's first answer and keeps it. Within a shape, recordOf
 * handles objects and typed their fields; they call each other down to the scalars.
 */
import { ApolloLink } from "@apollo/client";
import {
  flag,
  id,
  judge,
  listOf,
  number,
  record,
  type Shape,
  tableOf,
  text,
  textOrNone,
  words,
} from "@lib/pure/shapes";
import type { DocumentNode, FieldNode, SelectionNode } from "graphql";
import { map } from "rxjs";
import { answerFields } from "./answerFields.generated";

const asIs: Shape<unknown> = (value) => value;
const graphqlErrors = listOf(
  record({ message: textOrNone }, { extensions: tableOf(asIs), path: listOf(asIs) }),
);

/** Holds each answer to the schema's promise. One without data that tells of no error is a failure. */
export const judgingLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    map((answer): ApolloLink.Result => {
      const shape = shapeOf(operation.query);
      const errors = graphqlErrors(answer.errors);
      if (!errors?.length) return { data: judge(answer.data, shape) };
      // With errors told, data that doesn't fit is no failure of its own: what can be read goes
      // along, or null.
      return { data: shape(answer.data) ?? null, errors } as ApolloLink.Result;
    }),
  ),
);

type Answer = Record<string, unknown>;
/**
 * Weak, so that a document nobody holds any more takes its shape with it.
 */
const shapes = new WeakMap<DocumentNode, Shape<Answer>>();

function shapeOf(document: DocumentNode) {
  const shape = shapes.get(document) ?? readDocument(document);
  shapes.set(document, shape);
  return shape;
}

/** Without the commas between its thousands: whoever counts with it would stumble over them. */
const decimal: Shape<string> = (value) => {
  // "1,234.50" becomes "1234.50" and stays text; number only checks it, so "-" gives undefined.
  const written = text(value)?.replaceAll(",", "");
  return number(written) === undefined ? undefined : written;
};
const scalars: Record<string, Shape<unknown>> = {
  Boolean: flag,
  Decimal: decimal,
  Float: number,
  ID: id,
  Int: number,
  Words: words,
};

function typeOf(type: string, field: string) {
  // Goes by the field's name, as in brandName or label, and counts only where the table has no
  // type for the field.
  const isRead = /name$|^(label|displayValue|calloutMsg)$/i.test(field) || type === "SpecificationAttribute";
  return answerFields[type]?.[field] ?? (isRead ? "Words" : "String");
}

function readDocument({ definitions }: DocumentNode): Shape<Answer> {
  /** A field may be asked for in several places, each time with other parts. */
  function fieldsIn(selections: readonly SelectionNode[]): FieldNode[] {
    return selections.flatMap((selection) => {
      if (selection.kind === "Field") return selection;
      if (selection.kind === "InlineFragment") return fieldsIn(selection.selectionSet.selections);
      const fragment = definitions.find(
        (node) => node.kind === "FragmentDefinition" && node.name.value === selection.name.value,
      );
      return fragment && "selectionSet" in fragment ? fieldsIn(fragment.selectionSet.selections) : [];
    });
  }

  function recordOf(type: string, selections: readonly SelectionNode[]) {
    const parts = new Map<string, { name: string; selections: SelectionNode[] }>();
    for (const { alias, name, selectionSet } of fieldsIn(selections)) {
      // The alias, if there is one, is the key in the answer, while the type hangs on the real
      // name.
      const key = (alias ?? name).value;
      const part = parts.get(key) ?? { name: name.value, selections: [] };
      part.selections.push(...(selectionSet?.selections ?? []));
      parts.set(key, part);
    }
    const fields = [...parts].map(([key, part]): [string, Shape<unknown>] => {
      // Filled in from the schema, whatever the server sent.
      if (part.name === "__typename") return [key, () => type];
      return [key, typed(typeOf(type, part.name), part.selections)];
    });
    return record(Object.fromEntries(fields));
  }

  /** As on the server, null takes the place of what can't be; where the schema forbids it, of what is around. */
  function typed(type: string, selections: SelectionNode[]): Shape<unknown> {
    // A type that may be null is read as its strict twin, with null for undefined.
    if (!type.endsWith("!")) {
      const value = typed(`${type}!`, selections);
      return (it) => value(it) ?? null;
    }
    // "[Product!]!" loses its first and its last two characters and leaves "Product!", the type of
    // an entry.
    if (type.startsWith("[")) return listOf(typed(type.slice(1, -2), selections));
    const name = type.slice(0, -1);
    // Names without a shape of their own, such as those of enums, are read as text.
    return selections.length ? recordOf(name, selections) : (scalars[name] ?? text);
  }

  const operation = definitions.find((node) => node.kind === "OperationDefinition");
  if (!operation) throw new Error("A document without an operation");
  return recordOf(operation.operation === "query" ? "Query" : "Mutation", operation.selectionSet.selections);
}
