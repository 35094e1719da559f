import { scopeLabels } from './grants';
import { parseGrantQr } from './grantQr';
import { grantExpiryText, isGrantActive } from './grantTime';

const NOW = Date.parse('2026-12-23T12:00:00Z');
const HOUR_MS = 3_600_000;
const endingIn = (ms: number) => ({ status: 'active', expires_at: new Date(NOW + ms).toISOString() });

test.each([
  [endingIn(0), true, '已过期'],
  [endingIn(-1), false, '已过期'],
  [endingIn(HOUR_MS / 2), true, '剩余 1 小时'],
  [endingIn(47 * HOUR_MS), true, '剩余 1 天'],
  [{ status: 'active', expires_at: null }, true, '长期有效'],
  [{ ...endingIn(HOUR_MS), status: 'revoked' }, false, '已撤销'],
])('%j holds: %s, %s', (grant, isActive, text) => {
  expect([isGrantActive(grant, NOW), grantExpiryText((text) => text, grant, NOW)]).toEqual([isActive, text]);
});

test('a scope is called as its kind of grantee knows it', () => {
  expect(scopeLabels('community', ['tizheng'])).toEqual(['体征趋势（统计级）']);
  expect(scopeLabels('family', ['tizheng', 'life_archive', 'new'])).toEqual(['体征趋势', '生命档案', 'new']);
});

test.each([
  ['澄岚授权:family:u1| 小禾 |x', { type: 'family', granteeId: 'u1', name: '小禾' }],
  ['澄岚授权:store', { type: 'store' }],
  ['澄岚授权:|小禾', null],
])('%s names %j', (text, expected) => expect(parseGrantQr(text)).toEqual(expected));
