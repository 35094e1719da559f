import ts from 'typescript';

/** What a move makes of a file: its new code, the lines it changed, and those that hold the text within a longer one. */
export type MovedFile = { code: string; changed: number[]; near: number[] };

const NAME = /^[\p{L}_$][\p{L}\p{N}_$]*$/u;
const PLACE = /\{\w+\}/;
const escaped = (text: string) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
const fixedParts = (text: string) => text.split(PLACE);
const placesOf = (text: string) => text.match(new RegExp(PLACE, 'g')) ?? [];

/**
 * Renames a text wherever a file writes it whole: as a string, a key, a template with values, between tags, or as an
 * item of a list that the code splits. A longer text that holds it stays as it is.
 */
export function movedText(file: string, code: string, from: string, to: string): MovedFile {
  const result: MovedFile = { code, changed: [], near: [] };
  const parts = fixedParts(from);
  // Most files do not hold the text, and parsing them all takes its time.
  const plain = parts.flatMap((part) => part.split(/[\s'"`\\]/)).sort((a, b) => b.length - a.length)[0];
  if (!code.includes(plain)) return result;

  // Few signs between values, as in "{name}：{value}", say nothing of what a template means.
  const isTelling = parts.join('').replace(/[^\p{L}]/gu, '').length > 1;
  const holds = new RegExp(parts.map(escaped).join(isTelling ? '.+?' : PLACE.source), 'su');
  const item = new RegExp(`(?<![^\\s|:])${escaped(from)}(?![^\\s|:])`, 'gu');
  const edits: { start: number; end: number; text: string }[] = [];

  if (file.endsWith('.txt')) {
    for (const { index } of code.matchAll(item))
      edits.push({ start: index, end: index + from.length, text: to });
    return { code: applied(code, edits), changed: edits.map(({ start }) => lineAt(code, start)), near: [] };
  }

  const source = ts.createSourceFile(file, code, ts.ScriptTarget.Latest, true);
  const replace = (node: ts.Node, text: string, start = node.getStart(source)) =>
    edits.push({ start, end: node.end, text });
  const noteNear = (node: ts.Node) => result.near.push(lineAt(code, node.getStart(source)));

  const visit = (node: ts.Node): void => {
    if (joinedText(node) === from) {
      replace(node, literalFor(node, to));
    } else if (ts.isStringLiteralLike(node)) {
      if (isSplit(node) && item.test(node.text)) replace(node, literal(node.text.replace(item, () => to)));
      else if (holds.test(node.text)) noteNear(node);
    } else if (ts.isIdentifier(node) && node.text === from) {
      const { parent } = node;
      if (ts.isPropertyAccessExpression(parent) && !NAME.test(to))
        replace(node, `${parent.questionDotToken ? '?.' : ''}[${literal(to)}]`, parent.expression.end);
      else if (isKey(node) || ts.isPropertyAccessExpression(parent)) replace(node, keyFor(to));
      else noteNear(node);
    } else if (ts.isJsxText(node) && node.text.trim() === from) {
      const start = node.pos + node.text.indexOf(from);
      edits.push({
        start,
        end: start + from.length,
        text: /[{}<>&\n]|^\s|\s$/.test(to) ? `{${literal(to)}}` : to,
      });
    } else if (ts.isTemplateExpression(node)) {
      const pieces = [node.head, ...node.templateSpans.map((span) => span.literal)];
      const isSame = isTelling && pieces.map((piece) => piece.text).join('{}') === parts.join('{}');
      if (isSame && placesOf(from).join() === placesOf(to).join()) {
        const next = fixedParts(to);
        pieces.forEach((piece, at) => {
          const text = next[at].replace(/[\\`]|\$(?=\{)/g, '\\$&').replaceAll('\n', '\\n');
          replace(piece, `${at ? '}' : '`'}${text}${at < pieces.length - 1 ? '${' : '`'}`);
        });
      } else if (holds.test(pieces.map((piece) => piece.text).join('{n}'))) noteNear(node);
      node.templateSpans.forEach((span) => visit(span.expression));
    } else {
      if ((ts.isJsxText(node) || ts.isRegularExpressionLiteral(node)) && holds.test(node.text))
        noteNear(node);
      ts.forEachChild(node, visit);
    }
  };
  visit(source);
  result.code = applied(code, edits);
  result.changed = edits.map(({ start }) => lineAt(code, start));
  return result;
}

const lineAt = (code: string, place: number) => code.slice(0, place).split('\n').length;

const applied = (code: string, edits: readonly { start: number; end: number; text: string }[]) =>
  [...edits]
    .sort((a, b) => b.start - a.start)
    .reduce((text, edit) => text.slice(0, edit.start) + edit.text + text.slice(edit.end), code);

/** A string, also a long one that stands in pieces. */
function joinedText(node: ts.Node): string | undefined {
  if (ts.isStringLiteralLike(node)) return node.text;
  if (!ts.isBinaryExpression(node) || node.operatorToken.kind !== ts.SyntaxKind.PlusToken) return undefined;
  const [left, right] = [joinedText(node.left), joinedText(node.right)];
  return left === undefined || right === undefined ? undefined : left + right;
}

/** In the quotes of our format, also where a file is kept from it. */
const literal = (text: string) =>
  text.includes("'") ? JSON.stringify(text) : `'${JSON.stringify(text).slice(1, -1).replaceAll('\\"', '"')}'`;
const keyFor = (text: string) => (NAME.test(text) ? text : literal(text));

const isKey = (node: ts.Node) =>
  (ts.isPropertyAssignment(node.parent) || ts.isPropertySignature(node.parent)) && node.parent.name === node;

function literalFor(node: ts.Node, text: string): string {
  if (isKey(node)) return keyFor(text);
  // Between the quotes of an attribute a backslash is a backslash.
  if (ts.isJsxAttribute(node.parent)) return /["\\\n&]/.test(text) ? `{${literal(text)}}` : `"${text}"`;
  return literal(text);
}

/** "甲 乙 丙".split(' '), also where the list goes on behind a plus. */
function isSplit({ parent }: ts.Node): boolean {
  if (ts.isPropertyAccessExpression(parent)) return /^(split|trim)$/.test(parent.name.text);
  return (ts.isBinaryExpression(parent) || ts.isParenthesizedExpression(parent)) && isSplit(parent);
}
