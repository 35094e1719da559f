const path = require('node:path');

const { sourceIndex, SRC } = require('./sourceIndex');

/** camera.ts and camera.web.ts are one to those who import it. */
const withoutPlatform = (file) => file.replace(/(\.(web|android|ios|native))?\.tsx?$/, '');

/** An exported name is unique, so that the editor's import finds the right one. */
module.exports = {
  meta: {
    type: 'problem',
    schema: [],
    messages: { taken: '{{other}} exports "{{name}}" too. Give this one a name of its own.' },
  },
  create(context) {
    const own = withoutPlatform(context.filename);
    return {
      ExportNamedDeclaration({ declaration }) {
        const named = declaration?.declarations?.map(({ id }) => id) ?? [declaration?.id];
        for (const node of named) {
          const others = sourceIndex().exporters.get(node?.name) ?? [];
          const other = others.find((file) => withoutPlatform(file) !== own);
          if (other) {
            const data = { name: node.name, other: path.relative(path.dirname(SRC), other) };
            context.report({ node, messageId: 'taken', data });
          }
        }
      },
    };
  },
};
