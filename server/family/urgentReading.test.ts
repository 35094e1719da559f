import { startTestServer } from '../testing/startTestServer';

let server: Awaited<ReturnType<typeof startTestServer>>;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.remove());

test.each([
  ['the mother has joined her daughter', '1390000006'],
  ['the daughter has joined her mother', '1390000007'],
])(
  'a typed 192/124 is told once to the relative who may read it, and to nobody else: %s',
  async (_, phone) => {
    const [mother, daughter] = [await server.signIn(`${phone}1`), await server.signIn(`${phone}2`)];
    const [host, guest] = phone.endsWith('6') ? [daughter, mother] : [mother, daughter];
    const ask = async (token: string, path: string, method = 'GET', body?: object) =>
      (await server.call(path, { token, method, ...(body && { body: JSON.stringify(body) }) })).reply.data;
    const { code } = await ask(host, '/life-archive/family/invitation', 'POST', {});
    await ask(guest, '/life-archive/family/accept-invite', 'POST', { inviterUserId: code, relation: '家人' });
    const measure = (systolic: number, diastolic: number) =>
      ask(mother, '/vital-checkups/single', 'POST', {
        metric: 'bloodPressure',
        observed: { systolic, diastolic, source: 'manual' },
      });
    const told = async () =>
      (await ask(daughter, '/notifications')).filter(({ title }: { title: string }) =>
        title.startsWith('家人的读数'),
      );

    await measure(192, 124);
    expect(await told()).toEqual([]);
    await ask(mother, '/safety/privacy', 'PUT', { familyView: 'all' });
    await measure(118, 76);
    expect(await told()).toEqual([]);
    await measure(192, 124);
    await measure(190, 122);
    expect(await told()).toMatchObject([{ content: expect.stringContaining('192/124') }]);
    const { members } = await ask(daughter, '/life-archive/family');
    const overview = await server.call(`/life-archive/member-overview?memberId=${members[1].id}`, {
      token: daughter,
    });
    expect([members[1].authorized, overview.status]).toEqual([true, 200]);
  },
);
