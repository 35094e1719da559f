import { cleanMessageContent, splitAtFigure, splitTitle } from './answerText';
import { parseTableRow, splitSegments } from './segments';
import { settleEnd } from './settleEnd';

test.each([
  ['舌象分析报告：\n舌质淡红', { title: '舌象分析', body: '舌质淡红' }],
  ['面象分析', { title: '面象分析', body: '' }],
  ['舌象分析：舌质淡红', { body: '舌象分析：舌质淡红' }],
])('%j carries its title in a line of its own', (content, parts) => {
  expect(splitTitle(content)).toEqual(parts);
});

test('a text is cut at its first figure marker and shows none', () => {
  expect(splitAtFigure('甲\n[[FIGURE]]\n乙[[FIGURE]]丙')).toEqual({ lead: '甲', rest: '乙丙' });
  expect(cleanMessageContent('甲[[FIGURE]]\n\n\n\n乙')).toBe('甲\n\n乙');
});

/** One entry a segment; a table by the cells of its lines. */
const outline = (text: string) =>
  splitSegments(text).map((segment) =>
    segment.kind === 'table' ? segment.text.split('\n').map(parseTableRow) : segment.text,
  );

test.each([
  [
    '前\n| 甲 | 乙 |\n|:-:|--|\n| 1 | **2**\n后',
    [
      '前',
      [
        ['甲', '乙'],
        [':-:', '--'],
        ['1', '2'],
      ],
      '后',
    ],
  ],
  ['| 甲 | 乙 |\n|::|::|', ['| 甲 | 乙 |\n|::|::|']],
  ['说明\n| 甲 |', ['说明\n| 甲 |']],
  ['一\n\n## 二\n三\n### 四', ['一', '## 二\n三', '### 四']],
])('%j is cut into its segments', (text, segments) => {
  expect(outline(text)).toEqual(segments);
});

const ANSWER = `先说结论：**不要紧**，多睡一会儿。

## 怎么吃
- 宜：**山药**、小米
- 忌：生冷

| 食材 | 功效 |
|---|---|
| 山药 | 健脾 |
| 莲子 | **安神** |

1. 早睡
2. 早起

[[FIGURE]]
就这些。`;

test('while an answer grows, what stands before its last segment stays as it is', () => {
  const whole = splitSegments(ANSWER);
  for (let length = 1; length <= ANSWER.length; length += 1) {
    const now = splitSegments(settleEnd(ANSWER.slice(0, length)));
    expect(now.slice(0, -1)).toEqual(whole.slice(0, Math.max(0, now.length - 1)));
    const end = now.at(-1)?.text.replace('[[FIGURE]]', '') ?? '';
    expect(end).not.toMatch(/\[|(^|\n)\s*(#+|[-*|]|\d+\.?)\s*$|(?<!\*)\*$/);
    expect(end.split('**').length % 2).toBe(1);
  }
});
