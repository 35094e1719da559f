import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { inflateRawSync } from 'node:zlib';
import { createClient } from '@supabase/supabase-js';
import { AUTH_PUBLIC_KEY } from '@/core/config/deployment';
import { openDatabase } from '../core/database';
import { SAMPLE_USER } from '../sampleUser';
import { PEOPLE } from '../household/people';
import { startTestServer } from '../testing/startTestServer';

let server: Awaited<ReturnType<typeof startTestServer>>;
beforeAll(async () => {
  server = await startTestServer({ accessSeconds: 30 * 86_400 });
});
afterAll(() => server.remove());

const { email, password, phone } = SAMPLE_USER;
const DAY_MS = 86_400_000;

async function signIn(secret = password, installation = 'phone-0001') {
  const headers = { 'x-anon-id': installation };
  const { auth } = createClient(server.url, AUTH_PUBLIC_KEY, {
    auth: { autoRefreshToken: false, persistSession: false },
    global: { headers },
  });
  const { data, error } = await auth.signInWithPassword({ email, password: secret });
  if (error) throw error;
  return data.session!.access_token;
}

async function ask(token: string, path: string, { installation = 'phone-0001', ...init }: Sent = {}) {
  const { status, reply } = await server.call(`/safety${path}`, {
    token,
    method: init.method ?? (init.body ? 'POST' : 'GET'),
    ...(init.body && { body: JSON.stringify(init.body) }),
    headers: { 'x-anon-id': installation },
  });
  return { status, data: reply.data, message: reply.message };
}
type Sent = { method?: string; body?: object; installation?: string };
type Device = { id: string; device_name: string; is_current: boolean; is_trusted: boolean };

const tableOf = (token: string, table: string) =>
  createClient(server.url, AUTH_PUBLIC_KEY, { accessToken: async () => token }).from(table);

const travel = (ms: number) => {
  const now = Date.now() + ms;
  return jest.spyOn(Date, 'now').mockImplementation(() => now);
};

test('a strange login can be seen, reported and is then out, while this device stays', async () => {
  const [here, thief] = [await signIn(), await signIn(password, 'phone-0666')];
  const notices = async () =>
    JSON.stringify((await server.call('/notifications', { token: here })).reply.data);
  expect(await notices()).toContain('您的账号刚刚在「Android设备 2」登录。');
  const report = { body: { device: '红米手机', platform: 'android' } };
  await ask(here, '/login-report', report);
  await ask(thief, '/login-report', { ...report, installation: 'phone-0666' });

  expect(await notices()).toContain('您的账号刚刚在「红米手机 2」登录。');
  const devices = (await ask(here, '/devices')).data as Device[];
  expect(devices[0]).toMatchObject({ device_name: '红米手机', is_current: true });
  expect(devices.find(({ device_name }) => device_name === '红米手机 2')).toMatchObject({
    is_current: false,
    is_trusted: false,
  });

  const logs = (await ask(here, '/login-logs')).data as { id: string; device: string }[];
  const idOf = (name: string) => logs.find(({ device }) => device === name)!.id;
  expect((await ask(here, `/login-logs/${idOf('红米手机')}/report`, { body: {} })).status).toBe(409);
  expect((await ask(here, `/login-logs/${idOf('红米手机 2')}/report`, { body: {} })).status).toBe(200);
  expect([(await ask(thief, '/account')).status, (await ask(here, '/account')).status]).toEqual([401, 200]);

  const husband = await server.signIn(PEOPLE.shenChuan.phone);
  expect((await ask(husband, `/devices/${devices[0].id}`, { method: 'DELETE' })).status).toBe(404);
  expect((await ask(here, `/devices/${devices[0].id}`, { method: 'DELETE' })).status).toBe(409);
});

test('a new password takes the old one, and ends every other login', async () => {
  const [here, other] = [await signIn(), await signIn()];
  const change = (currentPassword: string, newPassword: string) =>
    ask(here, '/change-password', { body: { currentPassword, newPassword } });
  expect((await change('a-guess', 'a-new-secret')).status).toBe(403);
  expect((await change(password, 'Ein-neues-9-Wort')).status).toBe(200);
  expect([(await ask(other, '/account')).status, (await ask(here, '/account')).status]).toEqual([401, 200]);
  expect((await ask(here, '/account')).data).toMatchObject({ passwordStrength: 'strong' });
  await expect(signIn()).rejects.toThrow();
  expect((await change('Ein-neues-9-Wort', password)).status).toBe(200);
});

test('a new phone number counts once its code was typed, and then opens the account', async () => {
  const [token, phone] = [await server.signIn('13900000023'), '13900000024'];
  const profile = async () => (await server.call('/profile', { token })).reply.data.phone;
  const put = (path: string, body: object) =>
    server.call(path, { token, method: 'PUT', body: JSON.stringify(body) });
  expect((await put('/profile', { phone })).status).toBe(409);
  const codeToCurrent = async (current: string) => {
    await ask(token, '/phone/code', { body: {} });
    return server.lastMessage(current)!.code;
  };

  await ask(token, '/phone/code', { body: { phone } });
  expect((await put('/safety/phone', { phone, code: 'a-guess' })).status).toBe(403);
  expect(await profile()).toBe('13900000023');
  const { code } = server.lastMessage(phone)!;
  // Whoever found the phone unlocked has a number of their own, but not the account's.
  expect((await put('/safety/phone', { phone, code })).status).toBe(403);
  const currentCode = await codeToCurrent('13900000023');
  expect((await put('/safety/phone', { phone, code, currentCode })).status).toBe(200);
  expect(await profile()).toBe(phone);
  const signedIn = await server.call('/profile', { token: await server.signIn(phone) });
  expect(signedIn.reply.data.phone).toBe(phone);

  // The number of another account.
  await ask(token, '/phone/code', { body: { phone: PEOPLE.shenChuan.phone } });
  const theirs = { phone: PEOPLE.shenChuan.phone, code: server.lastMessage(PEOPLE.shenChuan.phone)!.code };
  const refused = await put('/safety/phone', { ...theirs, currentCode: await codeToCurrent(phone) });
  expect(refused.status).toBe(409);
});

test('an account is cancelled after seven days, also in the families that it joined, unless its user signs in', async () => {
  const first = await server.signIn('13900000021');
  await ask(first, '/account/cancel', { body: {} });
  expect((await ask(first, '/account')).data.cancelRequest).toMatchObject({
    effectiveAt: expect.any(String),
  });
  const second = await server.signIn('13900000021');
  expect((await ask(second, '/account')).data.cancelRequest).toBeNull();

  const withPassword = await signIn();
  const family = (path = '', token = withPassword, body?: object) =>
    server.call(`/life-archive/family${path}`, {
      token,
      ...(body && { method: 'POST', body: JSON.stringify(body) }),
    });
  const { code } = (await family('/invitation', withPassword, {})).reply.data;
  await family('/accept-invite', second, { inviterUserId: code, relation: '姐姐' });
  const relatives = async () => (await family()).reply.data.members.length;
  const before = await relatives();

  const openStore = async (token: string) => {
    const body = JSON.stringify({ store_name: '听雨轩' });
    return (await server.call('/store-members/create', { token, method: 'POST', body })).reply.data.reused;
  };
  await openStore(second);

  const { inviterId: sender_id } = (
    await family('/accept-invite', withPassword, {
      inviterUserId: (await family('/invitation', second, {})).reply.data.code,
      relation: '妹妹',
    })
  ).reply.data;
  const words = { sender_id, receiver_id: SAMPLE_USER.id, content: '汤在锅里' };
  await tableOf(second, 'zoderer_messages').insert(words);

  await ask(second, '/account/cancel', { body: {} });
  const clock = travel(7 * DAY_MS + 1000);
  expect((await ask(second, '/account')).status).toBe(401);
  // Whoever gets the number next does not get the store with it.
  expect(await openStore(await server.signIn('13900000021'))).toBe(false);
  expect(await relatives()).toBe(before - 1);
  // What they wrote to somebody is that one's.
  const select = '*, from:zoderer_profiles!zoderer_messages_sender_id_fkey(nickname)';
  const { data } = await tableOf(await signIn(), 'zoderer_messages')
    .select(select)
    .match(words);
  expect(data).toMatchObject([{ ...words, from: { nickname: '对方已注销' } }]);
  // Where there is a password, an old login cancels nothing.
  expect((await ask(withPassword, '/account/cancel', { body: {} })).status).toBe(403);
  clock.mockRestore();
});

test('an export holds its owner’s data for a day, a deletion leaves nothing of them', async () => {
  const here = await signIn();
  const newExport = async () => {
    await ask(here, '/export-data', { body: { format: 'csv' } });
    return (await ask(here, '/privacy')).data.exportTask.url as string;
  };
  const old = await newExport();
  const clock = travel(DAY_MS + 1000);
  await ask(here, '/privacy');
  expect((await fetch(old)).status).toBe(410);
  clock.mockRestore();

  const paper = '病理报告：未见异常';
  const form = new FormData();
  form.append('file', new File([paper], '病理报告.txt'));
  await server.call('/life-archive/attachments', { token: here, method: 'POST', body: form });

  const filesKept = () => readdirSync(join(server.dataDir, 'uploads')).length;
  const before = filesKept();
  await Promise.all([newExport(), newExport()]);
  const url = await newExport();
  expect(filesKept()).toBe(before + 1);
  const file = await fetch(url);
  expect(file.headers.get('content-disposition')).toMatch('attachment');
  const archive = Buffer.from(await file.arrayBuffer());
  const start = 30 + archive.readUInt16LE(26) + archive.readUInt16LE(28);
  const told = inflateRawSync(archive.subarray(start)).toString();
  expect(archive.includes(paper)).toBe(true);
  expect(told).toMatch('知夏');
  expect(told).toMatch('气场动态');
  expect(told).not.toMatch('seal-key');

  expect((await ask(here, '/delete-data', { body: {} })).status).toBe(200);
  expect((await fetch(url)).status).toBe(404);
  const db = openDatabase(server.dataDir);
  expect(db.prepare('SELECT * FROM answers WHERE owner = ?').all(SAMPLE_USER.id)).toEqual([]);
  db.close();
  const { reply } = await server.call('/profile', { token: here });
  expect(JSON.stringify(reply)).not.toMatch('知夏');
  expect((await ask(here, '/account')).data).toMatchObject({
    emailBound: true,
    phone: `${phone.slice(0, 3)}****0001`,
  });
});

test('somebody’s deleted data leave them their place in a store and their peace, and others what they wrote to them', async () => {
  const [owner, staff] = [await signIn(), await server.signIn(PEOPLE.shenChuan.phone)];
  const as = (token: string) => async (path: string, body?: object) =>
    (await server.call(path, { token, ...(body && { method: 'POST', body: JSON.stringify(body) }) })).reply
      .data;
  const [{ store_id }] = (await as(owner)('/store-members/mine')).stores;
  const { code } = await as(owner)('/store-members/invite', { store_id });
  await as(staff)('/store-members/join', { code });

  const { id: receiver_id } = PEOPLE.shenChuan;
  const written = { sender_id: SAMPLE_USER.id, receiver_id, content: '明天见' };
  await tableOf(owner, 'zoderer_messages').insert(written);

  await as(staff)('/people/silenced', { id: SAMPLE_USER.id });
  const silenced = await as(staff)('/people/silenced');
  await ask(staff, '/delete-data', { body: {} });
  expect(silenced).toMatchObject([{ id: SAMPLE_USER.id }]);
  expect(await as(staff)('/people/silenced')).toEqual(silenced);
  expect((await as(staff)('/store-members/mine')).stores).toMatchObject([{ store_id }]);
  const kept = await tableOf(owner, 'zoderer_messages').select().match(written);
  expect(kept.data).toMatchObject([written]);
});
