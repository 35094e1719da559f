import fs from 'node:fs';
import { SAMPLE_USER } from '../sampleUser';
import { startTestServer } from '../testing/startTestServer';

let server: Awaited<ReturnType<typeof startTestServer>>;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.remove());

const send = (method: string, body: unknown, token?: string) => ({
  method,
  body: JSON.stringify(body),
  token,
});

test('what a screen saves is there after a restart, for its owner alone', async () => {
  const [token, stranger] = [await server.signIn(SAMPLE_USER.phone), await server.signIn('13900000001')];
  await server.call('/settings/preferences', send('PUT', { theme: 'dark' }, token));
  await server.close();
  const { dataDir } = server;
  server = await startTestServer({ dataDir });

  const own = await server.call('/settings/preferences', { token });
  expect(own.reply).toEqual({ code: 0, success: true, data: { aiAddress: '知夏', theme: 'dark' } });
  expect((await server.call('/settings/preferences', { token: stranger })).reply.data).toEqual({});

  expect((await server.call('/settings/preferences')).status).toBe(401);
});

test('every screen tells the same of a person, and nothing of a relative who shares nothing', async () => {
  const [token, stranger] = [await server.signIn(SAMPLE_USER.phone), await server.signIn('13900000006')];
  const { members } = (await server.call('/life-archive/family', { token })).reply.data;
  const overview = async (memberId: string, as = token) =>
    (await server.call(`/life-archive/member-overview?memberId=${memberId}`, { token: as })).reply;
  for (const { id, name, authorized, lifeIndex } of members) {
    const { name: shown, lifeIndex: index } = await overview(id);
    expect([shown, index?.value ?? null]).toEqual([name, lifeIndex]);
    expect(authorized).toBe(lifeIndex !== null);
  }
  const report = (await server.call('/life-archive/life-index', { token })).reply.data;
  expect(report.lifeIndex).toBe(members[0].lifeIndex);
  expect(report.shichen[report.currentShichenIndex].score).toBe(report.lifeIndex);
  expect(await overview(members[1].id, stranger)).toMatchObject({ code: 1 });

  const join = (inviterUserId: string) =>
    server.call(
      '/life-archive/family/accept-invite',
      send('POST', { inviterUserId, relation: '同事' }, stranger),
    );
  const { code } = (await server.call('/life-archive/family/invitation', send('POST', {}, token))).reply.data;
  // Whose family it is anybody can know; only the code that was shown lets them in.
  expect((await join(SAMPLE_USER.id)).status).toBe(410);
  expect([(await join(code)).reply.data, (await join(code)).reply.data]).toMatchObject([
    { inviterName: '知夏', already: false },
    { inviterName: '知夏', already: true },
  ]);
  const notices = (await server.call('/notifications', { token })).reply.data as { content: string }[];
  expect(notices.filter(({ content }) => content.includes('同事'))).toHaveLength(1);
});

test('a new user is led on until the required fields are filled', async () => {
  const token = await server.signIn('13900000002');
  const claim = await server.call('/onboarding/track', send('POST', { event: 'profile.saved' }, token));
  expect(claim.reply.data).toMatchObject({
    profileDone: false,
    nextStep: 'profile',
    shouldRemindProfile: true,
  });
  const snoozed = await server.call('/onboarding/snooze', send('POST', { hours: 0 }, token));
  expect(snoozed.reply.data).toMatchObject({ snoozed: true, shouldRemindProfile: false });

  const profile = {
    nickname: '小满',
    gender: '女',
    birth_time: '公历 1995-05-21 06:00',
    birth_region: '四川省 成都市',
  };
  await server.call('/profile', send('PUT', profile, token));
  await server.call('/onboarding/track', send('POST', { event: 'scan.hand' }, token));
  // Told when its first part is over, long before there is a report.
  await server.call('/onboarding/track', send('POST', { event: 'inquiry.done' }, token));
  const state = await server.call('/onboarding', send('PUT', { step: 'welcome', done: true }, token));
  expect(state.reply.data).toMatchObject({
    missing: [],
    handDone: true,
    nextStep: 'inquiry',
    welcomeShown: true,
  });
});

test('an invite code registers as many accounts as it has places', async () => {
  const verify = async (code: string) =>
    (await server.call('/invite-codes/verify', send('POST', { code }))).reply.data;
  const token = await server.signIn('13900000003');
  const redeem = (code: string) => server.call('/invite-codes/redeem', send('POST', { code }, token));
  await redeem('澄岚问道');
  await redeem('澄岚问道');
  expect(await verify('澄岚问道')).toEqual({ valid: true, remaining: 9 });
  expect(await verify('岁岁平安')).toMatchObject({ reason: 'NOT_RELEASED', releaseAt: expect.any(String) });
  expect(await verify('春暖花开')).toMatchObject({ reason: 'USED_UP' });
  expect((await redeem('春暖花开')).status).toBe(409);
  expect(await verify('constructor')).toMatchObject({ reason: 'NOT_FOUND' });
});

test('a friend’s code brings its gift to whoever is newer than that friend', async () => {
  const [friend, newcomer] = [await server.signIn('13900000031'), await server.signIn('13900000032')];
  const codeOf = async (token: string) =>
    (await server.call('/fubao/invite-code', { token })).reply.data.code as string;
  const bind = async (token: string, code: string) =>
    (await server.call('/fubao/invite/bind', send('POST', { code }, token))).status;
  expect(await bind(friend, await codeOf(newcomer))).toBe(409);
  expect(await bind(newcomer, await codeOf(friend))).toBe(200);
  // A relative registers with the code that their invitation names, and may give it twice.
  const verified = await server.call('/invite-codes/verify', send('POST', { code: await codeOf(friend) }));
  expect(verified.reply.data).toEqual({ valid: true });
  expect(await bind(newcomer, await codeOf(friend))).toBe(200);
  expect((await server.call('/fubao/invite-code', { token: friend })).reply.data.totalInvited).toBe(1);
  const relative = await server.signIn('13900000033');
  const redeemed = { code: (await codeOf(friend)).toLowerCase() };
  expect((await server.call('/invite-codes/redeem', send('POST', redeemed, relative))).status).toBe(200);
  expect((await server.call('/fubao/invite-code', { token: friend })).reply.data.totalInvited).toBe(2);
});

test('an upload is what its bytes say, and never a page of ours', async () => {
  const token = await server.signIn('13900000004');
  const upload = async (content: BlobPart, name: string, type: string) => {
    const body = new FormData();
    body.append('file', new File([content], name, { type }));
    const { reply } = await server.call('/upload', { method: 'POST', body, token });
    return { ...reply.data, file: await fetch(reply.data.url) };
  };
  const png = await upload(Uint8Array.from([0x89, 0x50, 0x4e, 0x47]), encodeURI('照片.jpg'), 'image/jpeg');
  expect(png).toMatchObject({ mimeType: 'image/png', category: 'image', name: '照片.jpg' });
  expect(png.file.headers.get('content-disposition')).toBe('inline');

  const svg = await upload('<svg onload="steal()"/>', '../../photo.svg', 'image/svg+xml');
  expect(svg.url).toMatch(/\/uploads\/[0-9a-f]{48}\.txt$/);
  expect(Object.fromEntries(svg.file.headers)).toMatchObject({
    'content-type': 'text/plain; charset=utf-8',
    'content-disposition': 'attachment',
    'content-security-policy': 'sandbox',
    'x-content-type-options': 'nosniff',
  });
});

test('anyone may read about a type; one’s own constitution has one name everywhere', async () => {
  const { data } = (await server.call('/life-archive/temperament?key=muJun')).reply;
  expect(data).toMatchObject({ code: '木君', source: 'specified', constitution: '木形之人' });
  expect((await server.call('/life-archive/temperament')).reply.data).toEqual({ needInquiry: true });

  const { email, password } = SAMPLE_USER;
  const { data: login } = await server.client().auth.signInWithPassword({ email, password });
  const token = login.session!.access_token;
  const own = (await server.call('/life-archive/temperament', { token })).reply.data;
  expect(login.user!.user_metadata.constitution).toBe(own.constitution);
  const profiles = server.client().from('zoderer_profiles').select('constitution');
  expect((await profiles.eq('user_id', SAMPLE_USER.id)).data).toEqual([{ constitution: own.constitution }]);
});

test.each(['zh-CN', 'ja-JP', 'de-DE', 'ar-SA'])(
  'in %s a type has both a build and a manner',
  async (lang) => {
    const headers = { 'x-lang': lang };
    const { data } = (await server.call('/life-archive/temperament?key=muJun', { headers })).reply;
    expect(data.physicalTraits.map(({ value }: { value: string }) => !!value)).toEqual(Array(6).fill(true));
  },
);

test('what a guest measures is answered and not kept: the next one uses the same mirror', async () => {
  const measure = async (headers: Record<string, string>) => {
    const ask = async (path: string, init?: RequestInit) =>
      (await fetch(`${server.url}/api/v1/wen-diagnosis${path}`, { ...init, headers })).json();
    const measured = await ask('/voice-measure', { method: 'POST', body: '{"emotion":"平静"}' });
    expect(measured.data.id).toEqual(expect.any(String));
    return (await ask('/latest')).data?.id === measured.data.id;
  };
  expect(await measure({ 'x-anon-id': 'mirror-one' })).toBe(false);
  expect(await measure({ 'x-session': await server.signIn('13900000005') })).toBe(true);
});

test('guests leave the last of the room to those who have an account, and files leave it to words', async () => {
  const keep = async (headers: Record<string, string>) => {
    const body = JSON.stringify({ messages: [{ role: 'user', content: '你好' }] });
    return (await server.call('/chat/persist-quick', { method: 'POST', headers, body })).status;
  };
  const token = await server.signIn('13900000006');
  const room = jest.spyOn(fs, 'statfsSync').mockReturnValue({ bavail: 1000, bsize: 4096 } as fs.StatsFs);
  expect([await keep({ 'x-anon-id': 'mirror-one' }), await keep({ 'x-session': token })]).toEqual([507, 200]);
  const photo = new FormData();
  photo.append('file', new File([new Uint8Array([0xff, 0xd8, 0xff])], 'photo.jpg'));
  expect((await server.call('/upload', { method: 'POST', token, body: photo })).status).toBe(507);
  room.mockRestore();
  expect(await keep({ 'x-anon-id': 'mirror-one' })).toBe(200);
});

test('a body that cannot be read is refused in words', async () => {
  for (const [body, status] of [
    ['{', 400],
    ['[1]', 400],
    [String.raw`{"message":{"toStrin\u0067":1}}`, 400],
    [`{"a":${'['.repeat(1000)}${']'.repeat(1000)}}`, 400],
    [JSON.stringify({ stack: 'x'.repeat(30_000) }), 413],
    [`"${'x'.repeat(2 ** 23)}"`, 413],
    [`{"a":[${'[],'.repeat(30_000)}0]}`, 413],
    [new FormData(), 415],
  ] as const) {
    const { reply, ...answer } = await server.call('/crash-reports', { method: 'POST', body });
    expect(answer.status).toBe(status);
    expect(reply).toMatchObject({ code: 1, error: expect.any(String) });
  }
  const page = new URLSearchParams({ name: 'x'.repeat(2 ** 21) });
  const applied = await fetch(`${server.url}/season/apply`, { method: 'POST', body: page });
  expect(applied.status).toBe(413);
});

test('odd days, counts and names are refused or passed over, and nobody else notices', async () => {
  const token = await server.signIn(SAMPLE_USER.phone);
  const signal = send('POST', { type: 'constructor', payload: {} }, token);
  const endlessWord = send('POST', { answers: [{ q: '', a: 'x'.repeat(20_000) }] }, token);
  const odd = [
    ['/life-archive/metric/heartRate?date=9999-12-31', 400],
    ['/life-archive/module/bazi?date=9999-12-31', 400],
    ['/cultivation/marks?limit=-1', 400],
    ['/notifications/read', 400, send('POST', { ids: [{ toString: 1 }] }, token)],
    ['/evolution/signals', 200, signal],
    ['/inquiry/analyze', 422, endlessWord],
    ['/evolution/profile', 200],
  ] as const;
  const statuses = odd.map(async ([path, , init]) => (await server.call(path, init ?? { token })).status);
  expect(await Promise.all(statuses)).toEqual(odd.map(([, status]) => status));
});

test('one-shot texts come from the glossary and from what people wrote', async () => {
  const compose = async (lang: string, content: string) => {
    const messages = [{ role: 'user', content }];
    const body = JSON.stringify({ messages, lang, ephemeral: true });
    return (await fetch(`${server.url}/api/v1/chat`, { method: 'POST', body })).text();
  };
  expect(await compose('fr-FR', '["气虚","没有这句"]')).toBe(
    `data: ${JSON.stringify({ content: '["qì xū","没有这句"]' })}\n\ndata: [DONE]\n\n`,
  );
  const lines = await compose(
    'zh-CN',
    '当前时辰：午时\n请据此写一条此刻最适合我的正念引导语，只给两行纯文字。',
  );
  expect(lines).toMatch(/^data: \{"content":"[\u4e00-\u9fff]{2,5}\\n[\u4e00-\u9fff]{8,15}"\}\n\n/);
  expect(await compose('zh-CN', '写一首诗')).toBe('data: [DONE]\n\n');
});

test('the home tells the weather of the place that it is asked for, and of no other', async () => {
  const now = async (place: string) => (await server.call(`/home/now${place}`)).reply.data;
  expect(await now('?lat=39.9042&lon=116.4074')).toMatchObject({ weatherCity: 'Beijing' });
  const nowhere = await now('');
  expect(nowhere.lunar.text).toBeTruthy();
  expect(nowhere).not.toHaveProperty('weather');
});
