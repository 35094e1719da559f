import { execFileSync } from 'node:child_process';
import { readFileSync } from 'node:fs';
import path from 'node:path';

import { toTraditional } from './traditional';

test.each([
  ['后台头发，公里 {n}', '後臺頭發，公裡 {n}'],
  ['沉香与床前的北斗', '沉香與牀前的北斗'],
  ['一上中人心 OK 👍', '一上中人心 OK 👍'],
])('%s becomes %s', (simplified, traditional) => {
  expect(toTraditional(simplified)).toBe(traditional);
  expect(toTraditional(traditional)).toBe(traditional);
});

test('the table is what its script prints', () => {
  const script = path.resolve('scripts/traditional-table.ts');
  const printed = execFileSync(process.execPath, [script], {
    encoding: 'utf8',
    stdio: ['ignore', 'pipe', 'ignore'],
  });
  expect(readFileSync(path.join(__dirname, 'traditionalTable.ts'), 'utf8')).toBe(printed);
});
