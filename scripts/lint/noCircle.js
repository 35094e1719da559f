const path = require('node:path');

const { sourceIndex, SRC } = require('./sourceIndex');

/** The shortest way by imports, both ends included. */
function wayBetween(from, to, imports) {
  const before = new Map([[from, undefined]]);
  for (const file of before.keys()) {
    if (file === to) {
      const way = [];
      for (let at = to; at; at = before.get(at)) way.unshift(at);
      return way;
    }
    for (const next of imports.get(file) ?? []) if (!before.has(next)) before.set(next, file);
  }
  return undefined;
}

/** No file needs itself, not even for its types. */
module.exports = {
  meta: {
    type: 'problem',
    schema: [],
    messages: { circle: 'This closes a circle: {{way}}. Move what both ends need into a file of its own.' },
  },
  create(context) {
    const check = (node) => {
      const { fileNamed, imports } = sourceIndex();
      const target = node.source && fileNamed(node.source.value, context.filename);
      const way = target && wayBetween(target, context.filename, imports);
      if (!way) return;
      const names = [context.filename, ...way].map((file) => path.relative(SRC, file));
      context.report({ node, messageId: 'circle', data: { way: names.join(' → ') } });
    };
    return { ImportDeclaration: check, ExportNamedDeclaration: check, ExportAllDeclaration: check };
  },
};
