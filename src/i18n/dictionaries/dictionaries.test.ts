import { LOCALE_DICTS } from './localeDicts';
import { faultOf } from './textFaults';

test('no translation loses a value, a line or a blank that its source has', async () => {
  for (const [tag, load] of Object.entries(LOCALE_DICTS)) {
    const rows = Object.entries(await load());
    const broken = rows.filter(([source, text]) => faultOf(source, text, tag));
    expect({ tag, broken }).toEqual({ tag, broken: [] });
  }
});

test('whoever reads only the heart of the app in their language reads the same heart', async () => {
  const { 'zh-TW': _, ...abroad } = LOCALE_DICTS;
  const tables = await Promise.all(Object.values(abroad).map((load) => load()));
  const hearts = tables.map((table) => new Set(Object.keys(table))).filter(({ size }) => size < 1000);
  expect(hearts[0].size).toBe(701);
  for (const heart of hearts) expect(heart).toEqual(hearts[0]);
});
