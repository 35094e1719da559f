const path = require('node:path');

const { pureModule } = require('./pureModule');

const ROLES = path.resolve(module.path, '../../src/core/theme/type.ts');

/** The parts that take the size of a text; for all others it is that of a picture. */
const TEXTS = /^(Announced|ConsoleNews|ConsoleText|Ink|MetricFigures|Pill|Price|Text|TextLink|Typewriter)$/;

/** Nothing is written smaller: such a number makes a size larger or smaller. */
const SMALLEST = 8;

/** The numbers that an expression makes a size of; what it compares is none. */
function sizesIn(node) {
  switch (node?.type) {
    case 'Literal':
      return typeof node.value === 'number' && node.value >= SMALLEST ? [node] : [];
    case 'JSXExpressionContainer':
    case 'TSAsExpression':
      return sizesIn(node.expression);
    case 'ConditionalExpression':
      return [node.consequent, node.alternate].flatMap(sizesIn);
    case 'BinaryExpression':
    case 'LogicalExpression':
      return [node.left, node.right].flatMap(sizesIn);
    default:
      return [];
  }
}

/** A text's size is one of the theme's roles. */
module.exports = {
  meta: {
    type: 'problem',
    schema: [],
    messages: {
      unnamed: 'Say what the text is for: {{role}} is the nearest role in core/theme/type.ts ({{points}}).',
    },
  },
  create(context) {
    const check = (place, nameOf) => {
      for (const node of sizesIn(place)) {
        const distance = ([, points]) => Math.abs(Math.log(points / node.value));
        const [role, points] = Object.entries(pureModule(ROLES).TYPE).sort(
          (a, b) => distance(a) - distance(b),
        )[0];
        context.report({ node, messageId: 'unnamed', data: { role: nameOf(role), points } });
      }
    };
    return {
      JSXAttribute({ name, value, parent }) {
        if (name.name === 'size' && TEXTS.test(parent.name.name)) check(value, (role) => `size="${role}"`);
      },
      Property({ key, value }) {
        if (key.name === 'fontSize') check(value, (role) => `TYPE.${role}`);
      },
    };
  },
};
