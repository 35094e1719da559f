import { cleanHeading, parseInline, parseMarkdown } from './markdownBlocks';

/** A short form that reads like the text: one entry a block. */
const outline = (content: string) =>
  parseMarkdown(content).map((block) => {
    if (block.kind === 'rule') return '---';
    if (block.kind === 'paragraph') return block.text;
    if (block.kind === 'heading') return `${'#'.repeat(block.level)} ${block.text}`;
    return block.items.map(({ num, text }) => `${num ?? '-'} ${text}`);
  });

test.each([
  ['## 饮食建议 多吃温热食物', ['## 饮食建议', '多吃温热食物']],
  ['1. 早睡 2. 早起 4. 散步', [['1 早睡', '2 早起 4. 散步']]],
  ['## 今天 - 喝水 - 散步', ['## 今天', ['- 喝水', '- 散步']]],
  ['体温 36.5 度，正常', ['体温 36.5 度，正常']],
  ['一句 ## 不拆\n第二行', ['一句 ## 不拆\n第二行']],
  ['##### 五级', ['##### 五级']],
  ['* * *\n***', [['- * *'], '---']],
  ['- 甲\n2) 乙\n丙\n丁', [['- 甲'], ['2 乙'], '丙\n丁']],
])('%j reads as its blocks', (content, blocks) => {
  expect(outline(content)).toEqual(blocks);
});

test('a heading keeps the letters of every script and loses its decorations', () => {
  const titles = ['一、饮食：', 'Питание и сон!', 'Qì xū', '⚠️ 注意 1️⃣', 'स्वास्थ्य'];
  expect(titles.map(cleanHeading)).toEqual(['一饮食', 'Питание и сон', 'Qì xū', '注意 1', 'स्वास्थ्य']);
});

test('only double stars make a span bold', () => {
  expect(parseInline('**注意**：*少*食')).toEqual([
    { text: '注意', bold: true },
    { text: '：*少*食', bold: false },
  ]);
});
