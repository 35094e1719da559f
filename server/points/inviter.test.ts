import { startTestServer } from '../testing/startTestServer';

let server: Awaited<ReturnType<typeof startTestServer>>;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.remove());

test('an invitation brings its points once the newcomer has a phone number, which nobody can make up', async () => {
  const friend = await server.signIn('13900000031');
  const invitations = async () => (await server.call('/fubao/invite-code', { token: friend })).reply.data;
  const login = { email: 'newcomer@chenglan.example', password: 'a-long-secret-7' };
  const { auth } = server.client();
  await auth.signUp(login);
  await fetch(server.lastMessage(login.email)!.link!, { redirect: 'manual' });
  const { data } = await auth.signInWithPassword(login);
  const send = async (method: string, path: string, body: object) =>
    (await server.call(path, { method, token: data.session!.access_token, body: JSON.stringify(body) }))
      .reply;

  const { code } = await invitations();
  const bound = await send('POST', '/fubao/invite/bind', { code });
  expect(bound.data).toEqual({ welcomeReward: 0, inviterReward: 0 });
  expect(await invitations()).toMatchObject({ todayInvited: 0, totalInvited: 1 });

  const phone = '13900000032';
  await send('POST', '/safety/phone/code', { phone });
  const { password } = login;
  await send('PUT', '/safety/phone', { phone, code: server.lastMessage(phone)!.code, password });
  expect((await invitations()).todayInvited).toBe(1);
  const { summary } = (await server.call('/fubao/details', { token: data.session!.access_token })).reply.data;
  expect(summary.totalZeri).toBe(20);
});
