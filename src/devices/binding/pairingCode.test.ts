import { findCatalogDevice } from '../catalogue/deviceCatalogue';
import { scaleFound } from './deviceRadios';
import { validateQrPayload } from './pairingCode';
import { recognizeScaleBrand, registrationOf } from './registration';

test.each([
  [
    'volai-scale',
    ['volai-ab12cd', ' FG2508WB ', '123456789012', 'https://x.cn/BodyScale?1'],
    ['volai-ab1', '1234567890123'],
  ],
  ['yaoheng-ring', ['yaoheng-000123', '1234567890123', 'http://x.cn/ring'], ['yaoheng', 'FG2508WB']],
  ['sannuo-glucose', ['GA3-2024-0001'], ['ga3-2024-0001', 'GA3 2024 0001', 'GA3-202']],
])('%s is paired by its own codes', (key, own, others) => {
  for (const code of own) expect([code, validateQrPayload(code, key)]).toEqual([code, true]);
  for (const code of others) expect([code, validateQrPayload(code, key)]).toEqual([code, false]);
});

test.each([
  ['MI Scale 2', '小米'],
  ['HUAWEI keep', 'Keep'],
  ['沃莱秤', '沃莱科技'],
  ['QN-Scale', '通用标准 BLE 秤'],
])('the scale %s is of %s', (name, brand) => {
  expect(recognizeScaleBrand(name).brand).toBe(brand);
});

test('a weight that is sent near by becomes a device to choose', () => {
  const reading = { address: 'aa:bb:cc:00:11:22', weight: 72.46, stabilized: false };
  expect(scaleFound(reading)).toEqual({
    address: 'AA:BB:CC:00:11:22',
    name: '体脂秤 · 实时 72.5kg',
    rssi: -60,
  });
  // The weight is nobody's business in the account's list.
  expect(registrationOf(findCatalogDevice('volai-scale')!, scaleFound(reading)!)).toMatchObject({
    name: '智能体脂秤 · 体脂秤',
    model: '体脂秤',
  });
  expect(scaleFound({ ...reading, weight: 0 })?.name).toBe('体脂秤');
  // Who stands on it does not take its make away.
  const heard = scaleFound(reading, new Map([['AA:BB:CC:00:11:22', 'YUNMAI-Scale']]))!;
  expect(registrationOf(findCatalogDevice('volai-scale')!, heard).brand).toBe('云麦');
  expect(scaleFound({ ...reading, address: 'scale' })).toBeNull();
});
