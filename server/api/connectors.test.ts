import { startTestServer } from '../testing/startTestServer';

let server: Awaited<ReturnType<typeof startTestServer>>;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.remove());

test('an authorization belongs to one account, is replaced by the next and can be taken back twice', async () => {
  const ann = await server.signIn('13900000051');
  const ben = await server.signIn('13900000052');
  const allow = (connectorKey: string, scopes: string[]) =>
    server.call('/connectors/authorizations', {
      method: 'POST',
      token: ann,
      body: JSON.stringify({ connectorKey, scopes }),
    });
  const listOf = async (token: string) =>
    (await server.call('/connectors/authorizations', { token })).reply.data.authorizations;

  await allow('taobao', ['search', 'order']);
  await allow('taobao', ['search', 'search']);
  expect((await allow('../taobao', [])).status).toBe(400);
  expect(await listOf(ann)).toEqual([
    { connectorKey: 'taobao', scopes: ['search'], authorizedAt: expect.any(String) },
  ]);
  expect(await listOf(ben)).toEqual([]);

  const revoke = (token?: string) =>
    server.call('/connectors/authorizations/taobao', { method: 'DELETE', token });
  expect((await revoke()).status).toBe(401);
  await revoke(ben);
  expect(await listOf(ann)).toHaveLength(1);
  expect([(await revoke(ann)).status, (await revoke(ann)).status]).toEqual([200, 200]);
  expect(await listOf(ann)).toEqual([]);
});

test('a run is taken from anybody', async () => {
  const body = JSON.stringify({ id: 'cx_1', appKey: 'jd', actionKey: 'search', status: 'web', at: 1 });
  expect((await server.call('/connectors/executions', { method: 'POST', body })).status).toBe(200);
});
