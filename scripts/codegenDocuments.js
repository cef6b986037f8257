// A code generator plugin: each operation as a typed document with its hooks, each fragment written once.
const { visit } = require("graphql");
const { pascal } = require("./codegenConstants");

const camel = (name) => name[0].toLowerCase() + name.slice(1);
/**
 * Writes a node as plain JSON; undefined from the replacer drops loc, its position in the source
 * file.
 */
const literal = (node) => JSON.stringify(node, (key, value) => (key === "loc" ? undefined : value));
const document = (definitions, data, variables) =>
  `{ kind: "Document", definitions: [${definitions}] } as unknown as TypedDocumentNode<${data}, ${variables}>`;

function hooks(operation, name, type) {
  if (operation.operation === "mutation") {
    // The options are spread after client, so a caller can put another client in its place.
    return `export const use${type} = (options?: useMutation.Options<Type.${type}, Type.${type}Variables>) => useMutation(${name}Document, { client: apolloClient, ...options });`;
  }
  // An operation without variables can be asked for with no options at all; one that declares some
  // makes options a required argument.
  const optional = operation.variableDefinitions.length ? "" : "?";
  return [
    `export const use${type} = (options${optional}: QueryOptions<Type.${type}, Type.${type}Variables>) => useQuery(${name}Document, options);`,
    `export const use${name}LazyQuery = (options?: LazyQueryOptions<Type.${type}, Type.${type}Variables>) => useLazyQuery(${name}Document, options);`,
  ].join("\n");
}

exports.plugin = (_, files) => {
  const definitions = files.flatMap((file) => file.document.definitions);
  const fragments = new Map(
    definitions.filter((node) => node.kind === "FragmentDefinition").map((node) => [node.name.value, node]),
  );

  /** The fragments that a definition needs, each once: a server refuses a document that repeats one. */
  function needed(definition, found = new Set()) {
    visit(definition, {
      FragmentSpread({ name: { value } }) {
        // The set is shared with the recursion and marked before it: where A spreads B and B
        // spreads C, A needs both B and C, and a fragment met again is not walked twice.
        if (found.has(value)) return;
        found.add(value);
        needed(fragments.get(value), found);
      },
    });
    return [...found].map(camel);
  }

  // These constants are not exported and must come first in content, because the exported
  // documents read them as soon as the generated module loads.
  const shared = [...fragments].map(([name, node]) => `const ${camel(name)} = ${literal(node)};`);
  const exported = definitions.map((node) => {
    const name = pascal(node.name.value);
    if (node.kind === "FragmentDefinition") {
      const parts = [camel(name), ...needed(node)];
      return `export const ${name}FragmentDoc = ${document(parts, `Type.${name}Fragment`, "unknown")};`;
    }
    // GetProduct with the operation query becomes GetProductQuery, and its variables
    // GetProductQueryVariables; both must exist under those names in operations.generated.
    const type = name + pascal(node.operation);
    const parts = [literal(node), ...needed(node)];
    return `export const ${name}Document = ${document(parts, `Type.${type}`, `Type.${type}Variables`)};\n${hooks(node, name, type)}`;
  });

  return {
    prepend: [
      'import type { TypedDocumentNode } from "@apollo/client";',
      'import { useMutation } from "@apollo/client/react";',
      'import { apolloClient } from "./client";',
      'import type * as Type from "./operations.generated";',
      'import { type LazyQueryOptions, type QueryOptions, useLazyQuery, useQuery } from "./queryHooks";',
      "export { apolloClient };",
    ],
    content: [...shared, ...exported].join("\n"),
  };
};
