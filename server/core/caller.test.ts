import { Hono } from 'hono';
import { noteCaller, originOf, presentCaller, widerNetworkOf } from './caller';

const app = new Hono().get('/', noteCaller, (c) => c.json([presentCaller(), originOf(c)]));
const askFrom = async (remoteAddress: string) => {
  const headers = { 'x-forwarded-for': '198.51.100.1, 203.0.113.7', 'x-forwarded-proto': 'https' };
  const env = { incoming: { socket: { remoteAddress } } };
  return (await app.request('http://clinic.test:8080/', { headers }, env)).json();
};
afterEach(() => delete process.env.PROXY);

test('only the proxy that is named tells who calls, and by which scheme', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation(() => {});
  expect(await askFrom('::ffff:127.0.0.1')).toEqual(['127.0.0.1', 'http://clinic.test:8080']);
  process.env.PROXY = '127.0.0.1, 10.0.0.2';
  expect(await askFrom('::ffff:127.0.0.1')).toEqual(['203.0.113.7', 'https://clinic.test:8080']);
  expect(await askFrom('10.0.0.3')).toEqual(['10.0.0.3', 'http://clinic.test:8080']);
  expect(log.mock.calls).toEqual([[expect.stringContaining('127.0.0.1 passes requests on')]]);
});

test('who has countless addresses is one caller, in a network that may be wider still', async () => {
  const [caller] = await askFrom('2001:db8:7:1::5');
  expect([caller, widerNetworkOf(caller)]).toEqual(['2001:db8:7:1', '2001:db8:7']);
  expect(widerNetworkOf('203.0.113.7')).toBe('203.0.113.7');
});
