import { movedText } from './movedText';

const moved = (code: string, from: string, to: string) => movedText('Some.tsx', code, from, to);

test.each([
  [`t('早安')`, `t('晨安')`],
  ['const TEXTS = { 早安: zh(`早安`) }; TEXTS.早安;', `const TEXTS = { 晨安: zh('晨安') }; TEXTS.晨安;`],
  ['<Row title="早安"> 早安 </Row>', '<Row title="晨安"> 晨安 </Row>'],
  [`'早起 早安 早睡'.split(' ')`, `'早起 晨安 早睡'.split(' ')`],
])('a text that stands whole in %s is reworded', (code, reworded) => {
  expect(moved(code, '早安', '晨安')).toEqual({ code: reworded, changed: expect.any(Array), near: [] });
});

test('a longer text that holds it stays and is named', () => {
  const code = `t('早安。');\nfindByText(/早安/);\nt(\`早安\${name}\`);`;
  expect(moved(code, '早安', '晨安')).toEqual({ code, changed: [], near: [1, 2, 3] });
});

test('a text keeps the values that code writes into it, and is named where it stands filled', () => {
  const code = "say(`共${a.count}次，\n好`);\nfindByText('共3次，\\n好');";
  expect(moved(code, '共{n}次，\n好', '一共{n}回，\n好')).toEqual({
    code: "say(`一共${a.count}回，\\n好`);\nfindByText('共3次，\\n好');",
    changed: [1, 1],
    near: [3],
  });
});
