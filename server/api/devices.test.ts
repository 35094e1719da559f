import { startTestServer } from '../testing/startTestServer';

let server: Awaited<ReturnType<typeof startTestServer>>;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.remove());

test('a device is bound once, is its owner’s alone, and can be let go', async () => {
  const [token, stranger] = [await server.signIn('13900000011'), await server.signIn('13900000012')];
  const send = (method: string, path: string, body?: object, as = token) =>
    server.call(`/devices${path}`, { method, token: as, ...(body && { body: JSON.stringify(body) }) });
  const ring = { name: '曜衡戒指', model: 'yaoheng-r1', address: 'aa:bb:cc:00:11:22' };
  const { id } = (await send('POST', '', ring)).reply.data;
  expect((await send('POST', '', ring)).reply).toMatchObject({ code: 0, success: true, data: { id } });
  await send('PATCH', `/${id}`, { status: 'connected', name: '别的' });
  expect((await send('PATCH', `/${id}`, { status: 'offline' }, stranger)).status).toBe(404);
  expect((await send('GET', '')).reply.data).toMatchObject([
    { name: '曜衡戒指', address: 'AA:BB:CC:00:11:22', status: 'connected' },
  ]);
  await send('DELETE', `/${id}`);
  expect((await send('GET', '')).reply.data).toEqual([]);

  // The ring still holds the month of its last wearer.
  const soldAt = Date.now();
  const bindAnew = async () => {
    const { reply } = await send('POST', '', ring, stranger);
    return (await send('PATCH', `/${reply.data.id}`, { status: 'connected' }, stranger)).reply.data;
  };
  const first = await bindAnew();
  expect(first.wornSince).toBeGreaterThanOrEqual(soldAt);
  await send('DELETE', `/${first.id}`, undefined, stranger);
  expect((await bindAnew()).wornSince).toBe(first.wornSince);

  // Back on the first finger, it is no longer the other's, who hears of it.
  await send('POST', '', ring);
  expect((await send('GET', '', undefined, stranger)).reply.data).toEqual([]);
  const { reply } = await server.call('/notifications', { token: stranger });
  expect(JSON.stringify(reply.data)).toContain('另一个账号');
});

test('nobody takes the rings of many by their addresses', async () => {
  const [token, thief] = [await server.signIn('13900000013'), await server.signIn('13900000014')];
  const bind = async (as: string, number: number) => {
    const body = JSON.stringify({
      name: '曜衡戒指',
      model: 'yaoheng-r1',
      address: `aa:bb:cc:00:22:0${number}`,
    });
    return (await server.call('/devices', { method: 'POST', token: as, body })).status;
  };
  const rings = [1, 2, 3, 4, 5, 6];
  for (const ring of rings) await bind(token, ring);
  expect(await Promise.all(rings.map((ring) => bind(thief, ring)))).toEqual([200, 200, 200, 200, 200, 429]);
});
