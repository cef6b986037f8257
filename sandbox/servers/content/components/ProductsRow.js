// Renders the app component that the content names, with its props.
define(["exports", "react", "@components"], (exports, React, components) => {
  const { component, props } = CONTENT;
  exports.default = () => React.createElement(components[component], props);
});
