// A code generator plugin: the enums that no operation names, and the operations that are sent as text, past the client.
const { print } = require("graphql");

/** GetProduct stays, GUEST_LOGIN becomes Guest_Login, as the types are named. */
const pascal = (name) =>
  name.replace(
    /[^_]+/g,
    (word) => word[0].toUpperCase() + (/[a-z]/.test(word) ? word.slice(1) : word.slice(1).toLowerCase()),
  );
exports.pascal = pascal;

exports.plugin = (schema, files, { unusedEnums = [], sentAsText = [] }) => {
  const enums = unusedEnums.map((name) => {
    const members = schema
      .getType(name)
      .getValues()
      .map(({ value }) => `${pascal(value)}: "${value}"`);
    return `export const ${name} = { ${members.join(", ")} } as const;\nexport type ${name} = (typeof ${name})[keyof typeof ${name}];`;
  });
  const texts = files
    .flatMap((file) => file.document.definitions)
    .filter(({ name }) => sentAsText.includes(name.value))
    .map((node) => `export const ${pascal(node.name.value)}Text = ${JSON.stringify(print(node))};`);
  return [...enums, ...texts].join("\n");
};
