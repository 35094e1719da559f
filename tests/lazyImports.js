/** Jest runs files as CommonJS, where `import()` does not exist. */
module.exports = ({ template }) => {
  // As in the bundles, what is no ES module, such as a table in JSON, is its own default.
  const load = template.expression(
    'Promise.resolve().then(() => require(SOURCE)).then((found) => found.__esModule ? found : { ...found, default: found })',
  );
  return {
    visitor: {
      CallExpression(path) {
        if (path.get('callee').isImport()) path.replaceWith(load({ SOURCE: path.node.arguments[0] }));
      },
    },
  };
};
