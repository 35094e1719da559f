const { existsSync, readdirSync } = require('node:fs');
const path = require('node:path');

const { pureModule } = require('./pureModule');

const I18N = path.resolve(module.path, '../../src/i18n');
const SRC = path.dirname(I18N);
const HAN = /\p{Script=Han}/u;

/** The functions that show a text, and the place of the text among their arguments. */
const TEXT_PLACE = { t: 0, tg: 0, tpl: 1, zh: 0 };

/** The console of the store's mirror and its report are in Chinese alone. */
const SPEAKS_CHINESE = /[\\/]store[\\/](?!membership)/;

let english;
let readAt = 0;

function hasEnglish(text) {
  // An editor lints for hours while the dictionaries grow.
  if (Date.now() - readAt > 1000) {
    const folder = path.join(I18N, 'dictionaries/en');
    english = Object.assign(
      {},
      ...readdirSync(folder).flatMap((file) => Object.values(pureModule(path.join(folder, file)))),
    );
    readAt = Date.now();
  }
  return Object.hasOwn(english, text);
}

/** A feature's dictionary is named like its folder: store/membership has storeMembership.ts. */
function dictionaryOf(file) {
  const [feature, part] = path.relative(SRC, file).split(path.sep);
  const name = feature === 'store' ? `store${part[0].toUpperCase()}${part.slice(1)}` : feature;
  const dictionary = `src/i18n/dictionaries/en/${name}.ts`;
  return existsSync(path.resolve(SRC, '..', dictionary))
    ? dictionary
    : `a new ${dictionary}, which enUS.ts gathers`;
}

/** The texts that an expression may come to, each with its place. */
function textsIn(node) {
  switch (node?.type) {
    case 'Literal':
      return typeof node.value === 'string' ? [{ node, text: node.value }] : [];
    case 'TemplateLiteral':
      return node.expressions.length ? [] : [{ node, text: node.quasis[0].value.cooked }];
    case 'ConditionalExpression':
      return [node.consequent, node.alternate].flatMap(textsIn);
    case 'LogicalExpression':
      return [node.left, node.right].flatMap(textsIn);
    case 'BinaryExpression': {
      // A long text that is written in pieces.
      const [left, right] = [textsIn(node.left), textsIn(node.right)];
      return node.operator === '+' && left.length === 1 && right.length === 1
        ? [{ node, text: left[0].text + right[0].text }]
        : [];
    }
    case 'ArrayExpression':
      return node.elements.flatMap(textsIn);
    case 'ObjectExpression':
      return node.properties.flatMap((property) => textsIn(property.value ?? property.argument));
    case 'CallExpression':
      return node.callee.name in TEXT_PLACE ? [] : node.arguments.flatMap(textsIn);
    case 'MemberExpression':
      return textsIn(node.object);
    case 'SpreadElement':
      return textsIn(node.argument);
    case 'TSAsExpression':
    case 'TSSatisfiesExpression':
    case 'TSNonNullExpression':
      return textsIn(node.expression);
    default:
      return [];
  }
}

/** Every text that the app shows has an English one: all other languages fall back on it. */
module.exports = {
  meta: {
    type: 'problem',
    schema: [],
    messages: { missing: 'No English for "{{text}}". Write it in {{dictionary}}.' },
  },
  create(context) {
    const check = (place) => {
      for (const { node, text } of textsIn(place)) {
        if (!HAN.test(text) || hasEnglish(text)) continue;
        const data = { text: JSON.stringify(text).slice(1, -1), dictionary: dictionaryOf(context.filename) };
        context.report({ node, messageId: 'missing', data });
      }
    };
    return {
      CallExpression({ callee, arguments: values }) {
        if (callee.name in TEXT_PLACE) check(values[TEXT_PLACE[callee.name]]);
      },
      // A part that translates what it is given.
      JSXAttribute({ value }) {
        if (!SPEAKS_CHINESE.test(context.filename)) check(value);
      },
    };
  },
};
