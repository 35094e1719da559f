import { isQrTicket } from './qrTickets';

const CLAIMS = {
  v: 1,
  jti: '0123456789abcdef0123456789abcdef',
  tgt: 'family',
  sc: ['tizheng'],
  dur: '30d',
  rel: '',
  dn: '妈妈',
  iat: Date.now(),
  exp: Date.now() + 60_000,
};
const encoded = (claims: object) => Buffer.from(JSON.stringify(claims)).toString('base64url');
const BODY = encoded(CLAIMS);

test.each([
  [`clauth:v1:${BODY}.tail`, true],
  [`clauth:v1:${BODY}=.tail`, false],
  [`clauth:v1:${BODY}.`, false],
  [`clauth:v1:.tail`, false],
  [`clauth:v1:${BODY}.more.tail`, false],
  [`clauth:v1:${encoded({ ...CLAIMS, exp: CLAIMS.exp / 1000 })}.tail`, false],
  [`clauth:v1:${encoded({ ...CLAIMS, sc: [1] })}.tail`, false],
  [`clauth:v1:${encoded({ ...CLAIMS, password: 'x' })}.tail`, false],
])('%s is a ticket: %s', (text, expected) => expect(isQrTicket(text)).toBe(expected));
