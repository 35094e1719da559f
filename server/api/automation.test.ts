import { SAMPLE_USER } from '../sampleUser';
import { startTestServer } from '../testing/startTestServer';

let server: Awaited<ReturnType<typeof startTestServer>>;
let token: string;
beforeAll(async () => {
  server = await startTestServer();
  token = await server.signIn(SAMPLE_USER.phone);
});
afterAll(() => server.remove());

const ask = async (path: string, body?: object, as = token) => {
  const init = body && { method: 'POST', body: JSON.stringify(body) };
  const { status, reply } = await server.call(`/automation${path}`, { token: as, ...init });
  return { status, data: reply.data };
};
const ORDER = { app_key: 'ecommerce', capability_key: 'shopping.order' };

test('something is done only while it is granted, and what is risky only once confirmed', async () => {
  const task = { ...ORDER, intent: { keyword: '安神香' } };
  expect((await ask('/tasks', task)).status).toBe(403);

  const wish = { ...ORDER, duration: '30d' };
  expect((await ask('/grants', wish)).status).toBe(400);
  const { data: grant } = await ask('/grants', { ...wish, confirmHighRisk: true });
  expect((await ask('/grants?status=active')).data).toMatchObject([{ ...ORDER, id: grant.id }]);

  const { data: held } = await ask('/tasks', task);
  expect(held).toMatchObject({ need_confirm: true, preview: { hint: expect.any(String) } });
  const done = { status: 'success', result: { opened: 'https://shop.example' } };
  expect((await ask(`/tasks/${held.id}/finish`, done)).status).toBe(409);
  await ask(`/tasks/${held.id}/confirm`, {});
  expect((await ask(`/tasks/${held.id}/finish`, done)).data.status).toBe('success');

  const { data: late } = await ask('/tasks', task);
  const stranger = await server.signIn('13900000042');
  expect((await ask(`/grants/${grant.id}/revoke`, {}, stranger)).status).toBe(404);
  expect((await ask(`/grants/${grant.id}/revoke`, {})).status).toBe(200);
  expect((await ask('/grants?status=active')).data).toEqual([]);
  expect((await ask(`/tasks/${late.id}/confirm`, {})).status).toBe(403);

  const { data: audit } = await ask('/audit');
  expect(audit.map(({ action }: { action: string }) => action)).toEqual(
    ['deny', 'grant', 'create', 'confirm', 'finish', 'create', 'revoke', 'deny'].reverse(),
  );
});
