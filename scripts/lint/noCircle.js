const path = require('node:path');

const { sourceIndex, folderOf, ROOT } = require('./sourceIndex');

/** The shortest way by imports, both ends included. */
function wayBetween(from, to, imports) {
  const before = new Map([[from, undefined]]);
  for (const place of before.keys()) {
    if (place === to) {
      const way = [];
      for (let at = to; at; at = before.get(at)) way.unshift(at);
      return way;
    }
    for (const next of imports.get(place) ?? []) if (!before.has(next)) before.set(next, place);
  }
  return undefined;
}

/** No file needs itself, and no folder of src/ or server/, not even for their types. */
module.exports = {
  meta: {
    type: 'problem',
    schema: [],
    messages: {
      circle: 'This closes a circle: {{way}}. Move what both ends need into a file of its own.',
      folders: 'This closes a circle of folders: {{way}}. Move what both ends need down.',
    },
  },
  create(context) {
    const check = (node) => {
      const { fileNamed, imports, folderImports } = sourceIndex();
      const target = node.source && fileNamed(node.source.value, context.filename);
      if (!target) return;
      const report = (messageId, way) => context.report({ node, messageId, data: { way: way.join(' → ') } });

      const way = wayBetween(target, context.filename, imports);
      if (way)
        return report(
          'circle',
          [context.filename, ...way].map((file) => path.relative(ROOT, file)),
        );

      const folder = folderOf(context.filename);
      if (folderOf(target) === folder) return;
      const folders = wayBetween(folderOf(target), folder, folderImports);
      if (folders) report('folders', [folder, ...folders]);
    };
    return {
      ImportDeclaration: check,
      ImportExpression: check,
      ExportNamedDeclaration: check,
      ExportAllDeclaration: check,
    };
  },
};
