import { API_HOST } from '@/core/config/deployment';

import { dispatchOf } from './dispatchOf';

const claims = {
  v: 1,
  jti: '0123456789abcdef0123456789abcdef',
  uid: 'u1',
  tgt: 'family',
  sc: ['life'],
  dur: '30d',
  rel: '',
  dn: '知夏',
  iat: Date.now(),
  exp: Date.now() + 60_000,
};
const ticketOf = (more: object) =>
  `clauth:v1:${Buffer.from(JSON.stringify({ ...claims, ...more })).toString('base64url')}.tail`;

test.each([
  [ticketOf({}), 'screen /authorization-qr'],
  [ticketOf({ exp: 1 }), 'screen /authorization-qr'],
  ['clmirror:v1:0123456789ABCDEF', 'screen /viroza-auth'],
  ['clguardian:v1:login:0123456789ABCDEF', 'screen /guardian-auth'],
  ['clguardian:v1:login:0123456789abcdef', 'screen /guardian-auth'],
  ['https://a.guardian.chenglan.example/?qr_confirm=0123456789abcdef#x', 'screen /guardian-auth'],
  ['https://guardian.chenglan.example.evil.example/?qr_confirm=0123456789abcdef', 'card'],
  ['澄岚门店绑定:s1|澄岚堂', 'screen /store-bind'],
  ['澄岚家庭邀请: v2: u1 ', 'family'],
  ['澄岚家庭邀请:v2:', 'nothing'],
  ['澄岚家庭邀请: ', 'nothing'],
  ['澄岚家庭邀请:u1', 'old-invitation'],
  [`${API_HOST}/login?code=1`, 'sign-in'],
  ['chenglan-login:3f2a', 'sign-in'],
  [`${API_HOST}/authors/`, 'card'],
  ['https://a.example/auth?device=1', 'card'],
  ['{"name":"手环","category":"health"}', 'device'],
  [`${API_HOST}/r/zCeWck1Ee5f2y4cSxFewkHF5`, 'screen /store-report'],
  ['https://health.example/r/zCeWck1Ee5f2y4cSxFewkHF5', 'card'],
  ['LOGIN Device', 'card'],
])('%s goes to %s', (text, expected) => {
  const { to, ...rest } = dispatchOf(text);
  expect([to, 'path' in rest && rest.path].filter(Boolean).join(' ')).toBe(expected);
});
