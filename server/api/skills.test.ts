/*
 * Leads one skill through its whole life against a running test server. It is a single test
 * because each step needs what the one before left behind: the draft's id, then the run's, then
 * the memory's.
 */
import { SAMPLE_USER } from '../sampleUser';
import { startTestServer } from '../testing/startTestServer';

let server: Awaited<ReturnType<typeof startTestServer>>;
let token: string;
beforeAll(async () => {
  server = await startTestServer();
  token = await server.signIn(SAMPLE_USER.phone);
});
afterAll(() => server.remove());

/**
 * A body, even an empty object, makes the call a POST; without one it is a GET. The default of as
 * is read at each call, hence after beforeAll has set token.
 */
const ask = (path: string, body?: object, as = token) =>
  server.call(`/skills${path}`, { token: as, ...(body && { method: 'POST', body: JSON.stringify(body) }) });

test('a task becomes a draft, is agreed to, runs, learns and leaves with all that was kept of it', async () => {
  const { data: draft } = (await ask('/auto-generate', { task: '每天晚上九点半提醒我泡脚' })).reply;
  expect(draft).toMatchObject({ name: '泡脚', status: 'draft', category: 'health', run_count: 0 });
  expect(draft.summary).toContain('21:30');
  expect((await ask(`/${draft.id}/enable`, {})).reply.data.status).toBe('enabled');
  expect((await ask('/match?q=泡脚')).reply.data).toHaveLength(1);

  const { runId } = (await ask(`/${draft.id}/run`, { input: '' })).reply.data;
  const finish = { status: 'success', trace: [{ step: 1, thought: '想' }], result: {}, latency_ms: 12 };
  // Finishing twice plays a repeated request: the counts below must still be 1.
  for (let time = 0; time < 2; time += 1) await ask(`/runs/${runId}/finish`, finish);
  expect((await ask(`/${draft.id}`)).reply.data).toMatchObject({ run_count: 1, success_count: 1 });
  expect((await ask(`/${draft.id}/runs`)).reply.data).toMatchObject([{ status: 'success', latency_ms: 12 }]);
  const [memory] = (await ask(`/${draft.id}/memories`)).reply.data;
  expect(memory).toMatchObject({ kind: 'episode' });

  const remove = (as: string) => server.call(`/skills/${draft.id}`, { method: 'DELETE', token: as });
  const stranger = await server.signIn('13900000041');
  expect((await ask('', undefined, stranger)).reply.data).toEqual([]);
  // For another user the skill does not exist, so the answer is 404, and the owner can still
  // remove it afterwards.
  expect((await remove(stranger)).status).toBe(404);
  expect((await remove(token)).status).toBe(200);
  // Removing the skill must have taken its memory along, so there is nothing left to delete.
  const forgotten = await server.call(`/skills/memories/${memory.id}`, { method: 'DELETE', token });
  expect(forgotten.status).toBe(404);
  expect((await server.call('/skills')).status).toBe(401);
});
