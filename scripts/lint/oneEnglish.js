const { readdirSync } = require('node:fs');
const path = require('node:path');

const { pureModule } = require('./pureModule');

/** What two features say in Chinese with the same words, they say in English with the same words. */
module.exports = {
  meta: {
    type: 'problem',
    schema: [],
    messages: { differs: '{{other}} says "{{text}}" for this: say the same, or leave it to that file.' },
  },
  create(context) {
    const folder = path.dirname(context.filename);
    const others = readdirSync(folder)
      .filter((name) => name !== path.basename(context.filename))
      .map((name) => ({ name, texts: Object.values(pureModule(path.join(folder, name)))[0] }));
    return {
      Property({ key, value }) {
        const source = key.name ?? key.value;
        const other = others.find(
          ({ texts }) => Object.hasOwn(texts, source) && texts[source] !== value.value,
        );
        if (!other) return;
        context.report({
          node: value,
          messageId: 'differs',
          data: { other: other.name, text: other.texts[source] },
        });
      },
    };
  },
};
