import { PEOPLE } from '../household/people';
import { SAMPLE_USER } from '../sampleUser';
import { startTestServer } from '../testing/startTestServer';

let server: Awaited<ReturnType<typeof startTestServer>>;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.remove());

const post = (body: object, token?: string) => ({ method: 'POST', body: JSON.stringify(body), token });

test('a friend with an account is of the type that their own pages show', async () => {
  const token = await server.signIn(SAMPLE_USER.phone);
  const joined = async (source: string) => {
    const invitation = post({ snapshot: { code: '木风', source } });
    const { code } = (await server.call('/match/sessions', invitation)).reply.data;
    const birth = { year: Number(born[0]), month: Number(born[1]), day: Number(born[2]), hour: 9 };
    const reply = await server.call(`/match/sessions/${code}/join`, post({ name: '知夏', birth }, token));
    return reply.reply.data.partnerSnapshot.code;
  };
  const born = PEOPLE.zhixia.birthTime.match(/\d+/g)!;
  const { constitution } = (await server.call('/life-archive/constitution', { token })).reply.data;
  const { innateConstitution } = (await server.call('/innate/profile', { token })).reply.data;
  expect(await joined('constitution')).toBe(constitution.code);
  expect(await joined('innate')).toBe(innateConstitution.code);
  expect(constitution.code).not.toBe(innateConstitution.code);
});

test('two friends meet over a link, once, and whoever opens it later sees the same', async () => {
  const token = await server.signIn(SAMPLE_USER.phone);
  const invitation = post({ snapshot: { code: '木风', title: '葛覃隐者' } }, token);
  const { code } = (await server.call('/match/sessions', invitation)).reply.data;
  const read = async () => (await server.call(`/match/sessions/${code}`)).reply.data;
  expect(await read()).toMatchObject({ status: 'waiting', creator_name: '知夏' });

  const join = (name: string, birth: object) =>
    server.call(`/match/sessions/${code}/join`, post({ name, birth }));
  expect((await join('阿澈', { year: 1990, month: 2, day: 30 })).reply.error).toMatch('这一天不存在');
  expect((await join('  ', { year: 1990, month: 2, day: 3 })).status).toBe(400);
  const joined = (await join(' 阿澈 ', { year: 1990, month: 2, day: 3, hour: 8 })).reply.data;
  expect(joined.partnerSnapshot.bazi.split(' ')).toHaveLength(4);
  expect(await read()).toMatchObject({ status: 'matched', partner_name: '阿澈', result: joined.result });
  expect((await join('别人', { year: 1991, month: 2, day: 3 })).reply.error).toBe('这份邀请已经完成配对');
  expect((await server.call('/match/sessions/NOSUCHCD')).reply).toMatchObject({
    code: 1,
    error: '配对邀请不存在',
  });

  // The friend has told their birth there, and the link may have gone from hand to hand.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 31 * 86_400_000);
  expect(await read()).toBeUndefined();
  clock.mockRestore();
});
