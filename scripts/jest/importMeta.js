// The sandbox is written as ES modules, Jest runs them as CommonJS: import.meta becomes what Node gives there.
module.exports = ({ template }) => {
  const build = template.expression(
    '({ dirname: __dirname, filename: __filename, url: require("node:url").pathToFileURL(__filename).href })',
  );
  return { visitor: { MetaProperty: (path) => path.replaceWith(build()) } };
};
