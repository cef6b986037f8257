/*
 * Tells the GraphQL code generator to make four TypeScript files from one schema and the app's
 * `.graphql` documents, each file with its own plugins. `codegenConstants.js` serves two of them:
 * in the first it follows the operation types, in the second it runs alone with `sentAsText`.
 * Decimal and ID are typed as strings, so a Decimal has to be converted before anyone calculates
 * with it.
 */
import type { CodegenConfig } from "@graphql-codegen/cli";

/** `npm run codegen` writes the app's typed GraphQL documents and hooks anew. */
const config: CodegenConfig = {
  schema: "sandbox/schema.graphql",
  documents: "App/domain/graphql/*.graphql",
  generates: {
    "App/domain/graphql/operations.generated.ts": {
      plugins: ["typescript-operations", "./scripts/codegenConstants.js"],
      config: {
        enumType: "const",
        nonOptionalTypename: true,
        skipTypeNameForRoot: true,
        scalars: { Decimal: "string", ID: "string" },
        unusedEnums: ["CacheControlScope", "CommercialOperationResultType"],
      },
    },
    "App/domain/graphql/sessionTexts.generated.ts": {
      plugins: ["./scripts/codegenConstants.js"],
      config: { sentAsText: ["GetToken", "GUEST_LOGIN"] },
    },
    "App/domain/graphql/documents.generated.ts": { plugins: ["./scripts/codegenDocuments.js"] },
    "App/domain/graphql/answerFields.generated.ts": { plugins: ["./scripts/codegenAnswers.js"] },
  },
};

export default config;
