import { DEVICE_CATALOG, matchCatalogByRecord } from './deviceCatalogue';

test.each([
  [{ name: '', brand: '澄岚', model: 'MuChuan-B1' }, 'muchuan-band'],
  [{ name: '', brand: '澄岚' }, 'yaoheng-ring'],
  [{ name: '', brand: '小米' }, 'xiaomi-health'],
  [{ name: '', brand: '小米', model: '体脂秤 2 / S400' }, 'volai-scale'],
  [{ name: 'Keep', brand: 'apple' }, 'keep-app'],
  [{ name: '智能' }, 'yaoheng-ring'],
  [{ name: ' ', brand: ' ' }, undefined],
])('%o is %s', (record, key) => {
  expect(matchCatalogByRecord(record)?.key).toBe(key);
});

test('a bound device finds its own row again', () => {
  for (const row of DEVICE_CATALOG) expect(matchCatalogByRecord(row)).toBe(row);
});
