import { SAMPLE_USER } from '../../sampleUser';
import { startTestServer } from '../../testing/startTestServer';

let server: Awaited<ReturnType<typeof startTestServer>>;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.remove());

const SECTIONS = ['astronomy', 'geography', 'realtime', 'three-talent'];

test('every section is whole for whoever shares theirs, however little is known of them', async () => {
  const token = await server.signIn(SAMPLE_USER.phone);
  const { members } = (await server.call('/life-archive/family', { token })).reply.data;
  const read = (section: string, memberId: string, as = token) =>
    server.call(`/life-archive/${section}?memberId=${memberId}`, { token: as });
  for (const { id, authorized } of members) {
    for (const section of SECTIONS) {
      const { status, reply } = await read(section, id);
      expect([section, status]).toEqual([section, authorized ? 200 : 403]);
      if (!authorized) continue;
      expect(JSON.stringify(reply.data)).not.toMatch(/undefined|NaN/);
    }
  }
  const newcomer = await server.signIn('13900000021');
  expect((await read('realtime', 'self', newcomer)).reply.data).toMatchObject({
    emotions: { index: null, items: [] },
    vitalCards: [],
  });
  expect((await read('astronomy', 'self', newcomer)).reply.data.wuxing.radar).toEqual([]);
  expect((await read('geography', members[1].id, newcomer)).status).toBe(404);
});
