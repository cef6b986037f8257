// A code generator plugin: the types of all fields that are asked for, where they are more than a text.
const { getNamedType, isEnumType, TypeInfo, visit, visitWithTypeInfo } = require("graphql");

exports.plugin = (schema, files) => {
  const types = new TypeInfo(schema);
  const asked = {};
  for (const { document } of files) {
    visit(
      document,
      visitWithTypeInfo(types, {
        Field({ name: { value } }) {
          const type = types.getType();
          const named = getNamedType(type);
          const written = isEnumType(named) ? String(type).replace(named.name, "String") : String(type);
          const parent = types.getParentType().name;
          if (written !== "String") asked[parent] = { ...asked[parent], [value]: written };
        },
      }),
    );
  }
  return `export const answerFields: Record<string, Record<string, string>> = ${JSON.stringify(asked)};`;
};
