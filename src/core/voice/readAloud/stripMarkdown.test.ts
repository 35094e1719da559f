import { stripMarkdown } from './stripMarkdown';

test('an answer is heard without its marks, and keeps its lines', () => {
  const answer = [
    '## 舌象分析',
    '[[FIGURE]]',
    '',
    '- 舌质**淡红**，苔*薄白*',
    '> 出自 `灵枢`',
    '---',
    '| 时辰 | 宜 |',
    '|---|:---:|',
    '| 子时 | 睡 |',
    '1. 早睡',
  ].join('\n');
  expect(stripMarkdown(answer)).toBe(
    '舌象分析\n\n• 舌质淡红，苔薄白\n出自 灵枢\n\n  时辰  宜  \n  子时  睡  \n1. 早睡',
  );
});
