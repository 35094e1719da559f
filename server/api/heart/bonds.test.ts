import { startTestServer } from '../../testing/startTestServer';

let server: Awaited<ReturnType<typeof startTestServer>>;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.remove());

const send = (path: string, token: string, body: object = {}) =>
  server.call(`/heart/bonds/${path}`, { method: 'POST', body: JSON.stringify(body), token });

test('a code binds two people once, and guessing one ends soon', async () => {
  const [ann, ben, eve] = await Promise.all(
    ['13900000011', '13900000012', '13900000013'].map((phone) => server.signIn(phone)),
  );
  const { code } = (await send('invite', ann)).reply;
  expect(code).toMatch(/^\d{6}$/);
  expect((await send('accept', ann, { code })).status).toBe(400);
  const [first, second] = await Promise.all([send('accept', ben, { code }), send('accept', eve, { code })]);
  expect([first.status, second.status].sort()).toEqual([200, 400]);

  const { bonds } = (await server.call('/heart/bonds/summary', { token: ann })).reply;
  expect(bonds).toEqual([{ bondId: expect.any(String), bound: true }]);
  const [{ bondId }] = bonds;
  const stranger = first.status === 200 ? eve : ben;
  expect((await send('revoke', stranger, { bondId })).status).toBe(404);

  const guesses = ['000000', '000001', '000002', '000003', '000004', '000005'];
  const statuses: number[] = [];
  for (const guess of guesses) statuses.push((await send('accept', stranger, { code: guess })).status);
  expect(statuses.at(-1)).toBe(429);

  expect((await send('revoke', ann, { bondId })).status).toBe(200);
  expect((await server.call('/heart/bonds/summary', { token: ann })).reply.bonds).toEqual([]);
});

test('an acceptance that comes again, because its answer got lost, gets the same one', async () => {
  const [ann, ben] = await Promise.all(['13900000014', '13900000015'].map((phone) => server.signIn(phone)));
  const { code } = (await send('invite', ann)).reply;
  const headers = { 'idempotency-key': 'accept-0123456789' };
  const accept = () =>
    server.call('/heart/bonds/accept', {
      method: 'POST',
      body: JSON.stringify({ code }),
      token: ben,
      headers,
    });
  const [first, meanwhile] = await Promise.all([accept(), accept()]);
  expect(first).toEqual({ status: 200, reply: { bondId: expect.any(String) } });
  expect([meanwhile, await accept()]).toEqual([first, first]);
});
