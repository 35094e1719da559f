import { startTestServer } from '../testing/startTestServer';

let server: Awaited<ReturnType<typeof startTestServer>>;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.remove());

async function personOf(phone: string) {
  const token = await server.signIn(phone);
  const ask = async (method: string, path: string, body?: object) =>
    (await server.call(path, { method, token, ...(body && { body: JSON.stringify(body) }) })).reply.data;
  const { code } = await ask('POST', '/life-archive/family/invitation', {});
  return { ask, code: code as string, id: code.split('.')[0] as string };
}

test('what a phone kept moves to the account once; a friend is asked, and a relative told, also after deleting their data', async () => {
  const [elder, son, friend] = await Promise.all(['13900000061', '13900000062', '13900000063'].map(personOf));
  // She is of his family, he is not of hers.
  const joining = { inviterUserId: son.code, relation: '妈妈' };
  await elder.ask('POST', '/life-archive/family/accept-invite', joining);
  const phone = {
    config: { heartRate: { warnHigh: 110, warnLow: 50 }, weight: { warnHigh: 1 } },
    contacts: [son, friend, { id: 'nobody' }].map(({ id }) => ({ userId: id, nickname: id })),
  };
  await elder.ask('POST', '/vital-alerts/phone', phone);
  const states = async () =>
    (await elder.ask('GET', '/vital-alerts')).contacts.map(({ state }: { state: string }) => state);
  expect(await states()).toEqual(['told', 'asked']);

  await elder.ask('DELETE', `/vital-alerts/recipients/${friend.id}`);
  // An old phone brings back nobody, and changes nothing.
  const late = await elder.ask('POST', '/vital-alerts/phone', {
    ...phone,
    config: { heartRate: { warnHigh: 100, warnLow: 45 }, stress: { warnHigh: 70 } },
  });
  // What both have set apart from the usual is laid together, and what the account has holds.
  const together = { heartRate: { warnHigh: 110, warnLow: 45 }, stress: { warnHigh: 70 } };
  expect(late).toMatchObject({ config: together, contacts: [{ userId: son.id }] });
  expect(late.config).not.toHaveProperty('weight');

  await elder.ask('POST', '/vital-alerts/recipients', { userId: friend.id });
  await friend.ask('PUT', `/vital-alerts/senders/${elder.id}`, { answer: 'yes' });
  await son.ask('POST', '/safety/delete-data', {});
  expect((await states()).sort()).toEqual(['told', 'told']);
  const asked = (await friend.ask('GET', '/notifications')) as { title: string }[];
  expect(asked.filter(({ title }) => title === '有人希望把健康预警发给您')).toHaveLength(1);
});
