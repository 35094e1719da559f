const COLOR = /^(#[\da-f]{3,8}|rgba?\([\d\s.,%]+\))$/i;

/** A drawing keeps its colours where it is drawn. */
const DRAWN =
  /^(Circle|Ellipse|G|Line|Lines|Path|Polygon|Polyline|RadialGradient|Rect|Stop|Svg|SvgText|TSpan)$/;

function isDrawn(node) {
  for (let at = node.parent; at; at = at.parent) {
    if (at.type === 'JSXOpeningElement') return DRAWN.test(at.name.name);
    if (at.type === 'BlockStatement') return false;
  }
  return false;
}

/** A screen writes no colours: by night, and in another skin, nobody would find them. */
module.exports = {
  meta: {
    type: 'problem',
    schema: [],
    messages: {
      written:
        "Take {{color}} from useSettings().palette, which turns with the theme. What never turns has a name in core/theme/paints.ts or in the feature's own palette, a .ts file.",
    },
  },
  create(context) {
    const check = (node, text) => {
      if (typeof text === 'string' && COLOR.test(text) && !isDrawn(node))
        context.report({ node, messageId: 'written', data: { color: text } });
    };
    return {
      Literal: (node) => check(node, node.value),
      TemplateLiteral: (node) =>
        check(node, node.expressions.length ? undefined : node.quasis[0].value.cooked),
    };
  },
};
