import { activityFromDeepLink } from '../activity/activityLinks';
import { isAllowedWebUrl, isOpenableWebUrl, withAppSource } from '../activity/webAddresses';

import { placeOfNotice } from './placeOfNotice';

test.each([
  ['chenglan://activity?activityId=a&CODE=%20ab12%20', '/officer-invite', { code: 'AB12' }],
  ['chenglan://activity?activityId=spring_1&ch=push', '/activity', { activityId: 'spring_1', ch: 'push' }],
  ['https://a.example/x?a=1', '/web', { url: 'https://a.example/x?a=1&from=app', title: '标题' }],
  ['chenglan://activity?activityId=a.b', '/notification-detail', { id: 'n1' }],
  ['chenglan://vital-alert', '/vital-alert', undefined],
  ['tel:123', '/notification-detail', { id: 'n1' }],
  [undefined, '/notification-detail', { id: 'n1' }],
])('%s leads to %s', (deeplink, path, params) => {
  expect(placeOfNotice({ id: 'n1', title: '标题', deeplink })).toEqual({ path, params });
});

test('the parameters of an activity come through whole, and no more of them than a screen can show', () => {
  const paramsOf = (query: string) => activityFromDeepLink(` CHENGLAN://ACTIVITY?${query} `)?.params;
  expect(paramsOf('activityId=%20a%20&code=X9&x=%E4%B8%AD&y=%E4&z&z=2#q=1')).toEqual({
    x: '中',
    y: '%E4',
    z: '2',
  });
  const many = Array.from({ length: 40 }, (_, index) => `k${index}=${'v'.repeat(600)}`).join('&');
  const kept = Object.values(paramsOf(`activityId=a&${many}`) ?? {});
  expect([kept.length, kept[0].length]).toEqual([32, 512]);
});

test('only pages of ours are shown in the app', () => {
  const addresses = [
    'https://chenglan.example/a',
    'https://www.CHENGLAN.example',
    'http://chenglan.example',
    'https://notchenglan.example',
    'https://chenglan.example@evil.example',
  ];
  expect(addresses.map(isAllowedWebUrl)).toEqual([true, true, false, false, false]);
  expect([' HTTPS://A.EXAMPLE ', 'http://', 'ftp://a', '//a.example'].map(isOpenableWebUrl)).toEqual([
    true,
    false,
    false,
    false,
  ]);
  expect(withAppSource('https://a.example?xfrom=1')).toBe('https://a.example?xfrom=1&from=app');
  expect(withAppSource('https://a.example?from=x')).toBe('https://a.example?from=x');
});
