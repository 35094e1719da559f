/*
 * Drives a running test server through its routes and REST tables, to check who can reach a child,
 * who is asked first and what is left after parting. `personOf` signs somebody in and opens their
 * family code, `join` lets a guest use a host's code, and `send` writes as one person and reads as
 * the other. The tests share one server and its records, so each uses phone numbers of its own.
 * Steps within a test build on one another: who joins first decides who is asked later. Where time
 * must pass, `Date.now` is mocked and restored afterwards.
 */
import { startTestServer } from '../testing/startTestServer';

/**
 * In seconds, as `accessSeconds` takes it; the clock jumps multiply by 1000 because `Date.now`
 * counts milliseconds. The longest jump is 18 days, within the 30 days that a login lasts.
 */
const DAY_SECONDS = 86_400;

let server: Awaited<ReturnType<typeof startTestServer>>;
beforeAll(async () => {
  // The logins outlast the wait below.
  server = await startTestServer({ accessSeconds: 30 * DAY_SECONDS });
});
afterAll(() => server.remove());

type Person = Awaited<ReturnType<typeof personOf>>;

/**
 * Without a profile the person has no nickname, which the test about silence relies on. The code
 * opened here is older than any later refusal, so a test that needs a newer one has to ask for
 * another invitation.
 */
async function personOf(phone: string, profile: object = {}) {
  const token = await server.signIn(phone);
  // Gives the parsed reply, whose `data` or `msg` the tests read; it does not throw on a refusal
  // by itself. The body key is left out altogether where there is nothing to send.
  const ask = async (method: string, path: string, body?: object) =>
    (await server.call(path, { method, token, ...(body && { body: JSON.stringify(body) }) })).reply;
  await ask('PUT', '/profile', profile);
  const { code } = (await ask('POST', '/life-archive/family/invitation', {})).data;
  // A code starts with its owner's id, followed by a dot, so the id needs no request of its own.
  const id = code.split('.')[0] as string;
  return { ask, code: code as string, id, token };
}

/**
 * `relation` is what the guest is to the host, so swapping the two people also changes the word.
 * The whole code goes into `inviterUserId`, not just the id before the dot.
 */
const join = (guest: Person, host: Person, relation: string, mayWait = true) =>
  guest.ask('POST', '/life-archive/family/accept-invite', { inviterUserId: host.code, relation, mayWait });

/** Whether a message is taken, and whether the other can read it. */
async function send(from: Person, to: Person, message: object = { content: '在吗' }) {
  // Built per token: the row is written with the sender's and read back with the receiver's, so
  // the second request shows what the receiver may see.
  const client = (token: string) => ({
    headers: { authorization: `Bearer ${token}`, 'content-type': 'application/json' },
  });
  const table = `${server.url}/rest/v1/zoderer_messages`;
  // Chosen here so that the receiver can look for exactly this row, whatever else the two have
  // written before.
  const id = crypto.randomUUID();
  const body = JSON.stringify({ id, sender_id: from.id, receiver_id: to.id, ...message });
  const { ok } = await fetch(table, { ...client(from.token), method: 'POST', body });
  const read = await fetch(`${table}?select=id,msg_type,read&id=eq.${id}`, client(to.token));
  const rows = (await read.json()) as { msg_type: string; read: boolean }[];
  // The type comes from what the receiver reads. A visible alert gives 'system', but an alert that
  // was taken and hidden gives 'text, unseen', because without a row the type falls back to
  // 'text'. A failed write gives 'refused' whatever was read.
  return ok ? (rows[0]?.msg_type ?? 'text') + (rows.length ? '' : ', unseen') : 'refused';
}

const ALERT = { content: '心率偏高', msg_type: 'system', alert_metric: 'heartRate', alert_value: 160 };
/** As apps send them that know only its words. */
const OLDER_ALERT = { content: '【澄岚健康预警】奶奶 体征异常\n紧急', msg_type: 'system' };

const titlesOf = async ({ ask }: Person) =>
  ((await ask('GET', '/notifications')).data as { title: string }[]).map(({ title }) => title);

/**
 * The first of January has always passed, so the person has fully reached that age on any day of
 * the year: in 2030, `bornAgo(10)` gives 2020年01月01日.
 */
const bornAgo = (years: number) => ({ birth_time: `公历 ${new Date().getFullYear() - years}年01月01日` });

test('mother and son who both joined grandmother reach one another, and a child’s family grows with its knowledge', async () => {
  // The stranger bears the same nickname as the mother. Her entry in grandmother's family already
  // has a user id, so `knownByHand` does not take the stranger for her when they join there later.
  const [grandmother, mother, son, stranger] = await Promise.all([
    personOf('13900000071', { nickname: '奶奶' }),
    personOf('13900000072', { nickname: '妈妈' }),
    personOf('13900000073', { nickname: '一禾', ...bornAgo(10) }),
    personOf('13900000074', { nickname: '妈妈' }),
  ]);
  await join(mother, grandmother, '女儿');
  // The son has no relatives yet, so `ask` finds nobody to decide and he enters at once. The
  // mother was there before him and becomes his relative without a request.
  expect((await join(son, grandmother, '孙子')).data).toMatchObject({ isWaiting: false });
  // Has to come before the later switch to 'standard': the family is told of leaving the form only
  // if the child was in it.
  await son.ask('PUT', '/settings/preferences', { appMode: 'child' });
  expect([await send(son, mother), await send(mother, son)]).toEqual(['text', 'text']);
  expect(
    (await son.ask('POST', '/vital-alerts/recipients', { userId: mother.id })).data.contacts,
  ).toMatchObject([{ state: 'told' }]);
  expect(await send(son, mother, ALERT)).toBe('system');

  expect((await join(son, stranger, '儿子')).data).toMatchObject({ isWaiting: true });
  // The same two people with host and guest swapped. Request ids are made of host and guest in
  // that order, so this is a second request beside the first, and both lie among the son's
  // records.
  expect((await join(stranger, son, '妈妈', false)).msg).toBe('已请孩子的家人确认，同意后会自动加入');
  expect(await send(stranger, son)).toBe('refused');
  const { data: requests } = await mother.ask('GET', '/life-archive/family/requests');
  expect(requests).toMatchObject([{ childName: '一禾' }, { childName: '一禾' }]);
  const answer = (by: Person, { id, childId }: { id: string; childId: string }, is: string) =>
    by.ask('PUT', `/life-archive/family/requests/${id}`, { childId, answer: is });
  // Who is not among the deciders gets the same words as for a request that does not exist.
  expect((await answer(stranger, requests[0], 'yes')).msg).toBe('没有找到这条记录');
  await answer(mother, requests[0], 'no');
  expect(await send(stranger, son)).toBe('refused');
  // The mother's no removed both requests, since one answer counts for whichever code was scanned.
  // The id that was read before is therefore gone.
  expect((await answer(grandmother, requests[1], 'yes')).msg).toBe('没有找到这条记录');
  const invited = (await grandmother.ask('POST', '/life-archive/family/invitation', {})).data;
  // The spread puts the new code over grandmother's first one. It was opened after the no, so the
  // son's family is asked about the stranger once more.
  await join(stranger, { ...grandmother, ...invited }, '女儿');
  await answer(mother, (await mother.ask('GET', '/life-archive/family/requests')).data[0], 'yes');
  expect(await send(stranger, son)).toBe('text');

  // One tap leads out of the form, and to no stranger.
  await son.ask('PUT', '/settings/preferences', { appMode: 'standard' });
  // The stranger has just become a relative by the mother's yes. Silencing a mere stranger would
  // not be told to the family.
  await son.ask('POST', '/people/silenced', { id: stranger.id });
  expect(await titlesOf(mother)).toEqual(
    expect.arrayContaining(['孩子的手机切换回了标准版', '孩子不再接收一位家人的消息']),
  );
  expect(await send(await personOf('13900000075'), son)).toBe('refused');

  // Deleting one's data parts nobody.
  await grandmother.ask('POST', '/safety/delete-data', {});
  expect([await send(mother, son), await send(grandmother, son)]).toEqual(['text', 'text']);
  // Nor does it when somebody else parts from one of them, unless they say so: both are told how they find each other again.
  const { members } = (await grandmother.ask('GET', '/life-archive/family')).data as {
    members: { id: string; communityId?: string; children?: string[] }[];
  };
  const member = members.find(({ communityId }) => communityId === mother.id)!;
  expect(member.children).toEqual(['一禾']);
  // Without `?children=part` this parts grandmother from the mother alone, and the son keeps his
  // mother.
  await grandmother.ask('DELETE', `/life-archive/family/${member.id}`);
  expect(await send(mother, son)).toBe('text');
});

test('silence keeps out words, but no alert that somebody has agreed to; whoever wants none is shown as declined', async () => {
  // Neither gets a nickname, so that the number shown further down is the fallback for a missing
  // name.
  const [grandmother, aunt] = await Promise.all(
    ['13900000076', '13900000077'].map((phone) => personOf(phone)),
  );
  await join(aunt, grandmother, '女儿');
  const state = async () => (await grandmother.ask('GET', '/vital-alerts')).data.contacts[0].state;
  await grandmother.ask('POST', '/vital-alerts/recipients', { userId: aunt.id });
  expect((await aunt.ask('POST', '/people/silenced', { id: grandmother.id })).data).toEqual({
    takesAlerts: true,
    isStillTold: false,
  });
  const all = async () => {
    const sent = [];
    // One after the other, because the expected lists follow this order. `undefined` makes `send`
    // use its default words.
    for (const message of [undefined, ALERT, OLDER_ALERT]) sent.push(await send(grandmother, aunt, message));
    return sent;
  };
  expect([await state(), await all()]).toEqual(['told', ['text, unseen', 'system', 'text, unseen']]);
  // No tests, no flood, and no sentence for a name.
  expect(await send(grandmother, aunt, { ...ALERT, alert_metric: 'stress', alert_is_test: true })).toBe(
    'text, unseen',
  );
  // The very alert that came through a moment ago is now taken but not shown.
  expect(await send(grandmother, aunt, ALERT)).toBe('text, unseen');
  // She had no name, and still is not anybody.
  await grandmother.ask('PUT', '/profile', { nickname: '接电话不然我来你家' });
  const sendersOf = async (one: Person) => (await one.ask('GET', '/vital-alerts/senders')).data;
  // The new nickname is a whole sentence, so the aunt still reads the phone number with its middle
  // four digits hidden.
  expect(await sendersOf(aunt)).toMatchObject([{ name: '139****0076' }]);
  await grandmother.ask('POST', '/people/silenced', { id: aunt.id });
  await aunt.ask('POST', '/vital-alerts/recipients', { userId: grandmother.id });
  // Whose alerts one did not get yet are declined along with the rest, until one wants to hear of them again.
  expect(await sendersOf(grandmother)).toMatchObject([{ answer: 'no' }]);
  await grandmother.ask('DELETE', `/people/silenced/${aunt.id}`);
  expect(await sendersOf(grandmother)).toMatchObject([{ answer: 'yes' }]);
  await aunt.ask('PUT', `/vital-alerts/senders/${grandmother.id}`, { answer: 'no' });
  // The aunt still silences grandmother, so plain words are taken and stay unseen. Alerts are now
  // refused outright, which tells the sender that they do not arrive.
  expect([await state(), await all()]).toEqual(['declined', ['text, unseen', 'refused', 'refused']]);
});

test('a parent alone decides about their own people and whom they have cut off, and no stranger follows the last relative', async () => {
  const [mother, son, former, grandmother, husband, stranger] = await Promise.all([
    personOf('13900000051', { nickname: '妈妈' }),
    personOf('13900000052', { nickname: '一禾', ...bornAgo(10) }),
    personOf('13900000053', { nickname: '阿杰' }),
    personOf('13900000054', { nickname: '奶奶' }),
    personOf('13900000055', { nickname: '新郎' }),
    personOf('13900000056', { nickname: '路人' }),
  ]);
  // Opens a new code for each scan, so a refusal here cannot come from an old code. Gives the
  // names of those asked, or the message where the server sends no data.
  const scan = async (guest: Person, host: Person, relation: string) => {
    const { code } = (await host.ask('POST', '/life-archive/family/invitation', {})).data;
    const { data, msg } = await join(guest, { ...host, code }, relation);
    return data ? data.asked : msg;
  };
  const answer = async (is: string) => {
    // Takes the mother's first open request, so each step has to be answered before the next scan.
    // With none open the destructuring throws and the test fails there.
    const [{ id, childId }] = (await mother.ask('GET', '/life-archive/family/requests')).data;
    await mother.ask('PUT', `/life-archive/family/requests/${id}`, { childId, answer: is });
  };
  const leave = (one: Person, host: Person) => one.ask('DELETE', `/life-archive/family/joined/${host.id}`);

  expect(await scan(son, mother, '儿子')).toEqual([]);
  await scan(former, mother, '其他');
  await answer('yes');
  // The former partner is the son's relative by now, too, yet the mother alone is asked.
  expect(await scan(grandmother, son, '奶奶')).toEqual(['妈妈']);
  await answer('yes');
  expect(await scan(husband, mother, '老公')).toEqual(['妈妈']);
  await answer('yes');
  const { members } = (await mother.ask('GET', '/life-archive/family')).data;
  const { id } = members.find(({ communityId }: { communityId?: string }) => communityId === former.id);
  // With `?children=part` the former partner loses the son as well, which makes the next scan a
  // new request.
  await mother.ask('DELETE', `/life-archive/family/${id}?children=part`);
  expect(await scan(former, son, '爸爸')).toEqual(['妈妈']);
  await answer('no');
  // This code is newer than the no and still does not lift it: it is the child's own, and
  // `joinAsRelative` checks a child's refusals without regard to when the code was opened.
  expect(await scan(former, son, '爸爸')).toContain('没有同意');
  // Grandmother joined the son's family, but he is not in hers. Nobody has to be asked, and her
  // family opens no way to him.
  expect(await scan(former, grandmother, '其他')).toEqual([]);
  expect(await send(former, son)).toBe('refused');

  // On a lost phone nobody answers: the others can after a day.
  expect(await scan(stranger, son, '其他')).toEqual(['妈妈']);
  const asked = async () => (await grandmother.ask('GET', '/life-archive/family/requests')).data.length;
  expect(await asked()).toBe(0);
  const now = Date.now();
  // The request waits seven days, so it is still open after two, and grandmother is now among
  // those who may answer it.
  const later = jest.spyOn(Date, 'now').mockImplementation(() => now + 2 * DAY_SECONDS * 1000);
  expect(await asked()).toBe(1);
  later.mockRestore();

  // The mother leaves from the son's side although it was he who joined her. With grandmother gone
  // as well, he has no relative left.
  for (const one of [husband, mother]) await leave(one, one === husband ? mother : son);
  await leave(grandmother, son);
  expect(await scan(stranger, son, '爸爸')).toContain('请过一天再扫');
  // As a former relative she is let in at once, while the stranger before her has to wait out the
  // day.
  expect(await scan(mother, son, '妈妈')).toEqual([]);
  expect([await send(mother, son), await send(stranger, son)]).toEqual(['text', 'refused']);
});

test('whoever leaves late grandmother’s family keeps the others, and a former partner is parted from alone', async () => {
  const [grandmother, mother, father, son, former] = await Promise.all([
    personOf('13900000081', { nickname: '奶奶' }),
    personOf('13900000082', { nickname: '妈妈' }),
    personOf('13900000083', { nickname: '爸爸' }),
    personOf('13900000084', { nickname: '一禾', ...bornAgo(10) }),
    personOf('13900000085', { nickname: '阿杰' }),
  ]);
  // One by one, with the son last: he finds the others there as his first relatives. Had he come
  // earlier, those after him would have needed his family's consent.
  for (const one of [mother, father, former, son]) await join(one, grandmother, '亲戚');
  const tell = (from: Person, to: Person) => from.ask('POST', '/vital-alerts/recipients', { userId: to.id });
  await tell(mother, father);
  await tell(father, former);
  await tell(son, mother);
  const tie = async (from: Person, to: Person) => (await from.ask('GET', `/people/${to.id}`)).data.tie;
  const part = (one: Person, other: Person) => one.ask('DELETE', `/life-archive/family/joined/${other.id}`);

  // Neither is the host of the other; both came by grandmother's code. The route therefore has to
  // part just this pair within her family.
  await part(mother, former);
  expect([await tie(former, mother), await tie(mother, father), await tie(former, son)]).toEqual([
    'stranger',
    'relative',
    'relative',
  ]);

  const now = Date.now();
  const later = jest.spyOn(Date, 'now').mockImplementation(() => now + 10 * DAY_SECONDS * 1000);
  await part(mother, grandmother);
  expect([await tie(mother, grandmother), await tie(mother, father), await tie(son, mother)]).toEqual([
    'stranger',
    'relative',
    'relative',
  ]);
  expect(await titlesOf(father)).toContain('有人退出了家庭，和您仍是家人');
  // Grandmother's own word still keeps somebody from the child, who reads nothing of it any more.
  const { ticket } = (
    await son.ask('POST', '/authorization/qr/issue', {
      target: 'family',
      scopes: ['alert'],
      duration: 'long',
    })
  ).data;
  await former.ask('POST', '/authorization/qr/redeem', { ticket });
  const received = async () => (await former.ask('GET', '/authorization/received')).data.length;
  expect(await received()).toBe(1);
  const { members } = (await grandmother.ask('GET', '/life-archive/family')).data;
  const member = members.find(({ communityId }: { communityId?: string }) => communityId === former.id);
  await grandmother.ask('DELETE', `/life-archive/family/${member.id}?children=part`);
  // 'barred' is more than 'stranger': somebody's word keeps the two apart. What the son had
  // granted by his ticket ends with it.
  expect([await tie(former, son), await received()]).toEqual(['barred', 0]);
  // Whom a grown-up tells of alerts is their own choice.
  const told = async () => (await father.ask('GET', '/vital-alerts')).data.contacts;
  expect(await told()).toMatchObject([{ state: 'told' }]);
  const silenced = await father.ask('POST', '/people/silenced', { id: former.id });
  // The two flags look in opposite directions: the father gets no alerts from the former partner,
  // who is still told of the father's until the next request ends that.
  expect(silenced.data).toEqual({ takesAlerts: false, isStillTold: true });
  await father.ask('DELETE', `/people/${former.id}/insight`);
  expect(await told()).toEqual([]);
  // The mock outlives the test otherwise, and the following ones would run ten days ahead.
  later.mockRestore();
});

test('no stranger reads or writes to a child by a code, a heart bond or an answer in the community', async () => {
  const [child, stranger] = await Promise.all([
    personOf('13900000086', { nickname: '一禾', ...bornAgo(10) }),
    personOf('13900000087', { nickname: '路人' }),
  ]);
  const offer = { target: 'family', scopes: ['alert'], duration: 'long' };
  const { ticket } = (await child.ask('POST', '/authorization/qr/issue', offer)).data;
  const REFUSED = { msg: '孩子的账号只和家人互相联系' };
  // The same kind of ticket worked for a relative in the test before; here it fails for want of a
  // tie.
  expect(await stranger.ask('POST', '/authorization/qr/redeem', { ticket })).toMatchObject(REFUSED);
  expect(await child.ask('POST', '/heart/bonds/invite', {})).toMatchObject(REFUSED);

  const table = async (by: Person, name: string, row?: object) => {
    const headers = { authorization: `Bearer ${by.token}`, 'content-type': 'application/json' };
    // Without a row this stays undefined, and spreading it adds nothing, so the request is a plain
    // GET that gives the rows. With one it is a POST of which only the success is given.
    const init = row && { method: 'POST', body: JSON.stringify(row) };
    const reply = await fetch(`${server.url}/rest/v1/${name}`, { headers, ...init });
    return row ? reply.ok : ((await reply.json()) as object[]);
  };
  for (const one of [child, stranger]) await table(one, 'zoderer_profiles', { user_id: one.id });
  const post = { id: crypto.randomUUID(), author_id: stranger.id, content: '打卡', kind: 'chat' };
  expect(await table(stranger, 'zoderer_posts', post)).toBe(true);
  const answer = { author_id: stranger.id, content: '放学在校门口等你', reply_to: child.id };
  await table(stranger, 'zoderer_comments', { ...answer, id: crypto.randomUUID(), post_id: post.id });
  // Whether the comment itself was stored does not matter here; what counts is that the child gets
  // no notice of it.
  expect(await table(child, 'zoderer_notifications')).toEqual([]);
});

test('who joins a child’s family by grandmother’s code is no relative of the child before another one agrees', async () => {
  const [grandmother, mother, son, swindler, father] = await Promise.all([
    personOf('13900000061', { nickname: '奶奶' }),
    personOf('13900000062', { nickname: '妈妈' }),
    personOf('13900000063', { nickname: '一禾', ...bornAgo(10) }),
    personOf('13900000064', { nickname: '放学我来接你' }),
    personOf('13900000065', { nickname: '爸爸' }),
  ]);
  await join(mother, grandmother, '女儿');
  await join(son, grandmother, '孙子');
  // Two grown-ups need nobody's consent, so he is in grandmother's family at once. `asked` names
  // whose word is still missing for the son.
  expect((await join(swindler, grandmother, '妈妈')).data).toMatchObject({
    isWaiting: false,
    asked: ['妈妈'],
  });
  const requestsOf = async (one: Person) => (await one.ask('GET', '/life-archive/family/requests')).data;
  const answer = async (is: string) => {
    const [{ id, childId }] = await requestsOf(mother);
    await mother.ask('PUT', `/life-archive/family/requests/${id}`, { childId, answer: is });
  };
  expect([await send(swindler, son), await requestsOf(grandmother)]).toEqual(['refused', []]);
  await answer('no');
  // He hears it as often as he asks, and nobody else does.
  expect((await join(swindler, son, '妈妈')).msg).toBe(
    '孩子的家人没有同意。如有疑问，请直接联系孩子的父母。',
  );
  // He is in the family already, and this code is older than the no, so nothing is asked again.
  expect((await join(swindler, grandmother, '妈妈')).data).toMatchObject({ already: true, asked: [] });
  expect([await send(swindler, son), await requestsOf(mother)]).toEqual(['refused', []]);
  // Whom a relative invites anew is asked for anew.
  const invited = (await grandmother.ask('POST', '/life-archive/family/invitation', {})).data;
  expect((await join(swindler, { ...grandmother, ...invited }, '妈妈')).data.asked).toEqual(['妈妈']);
  await answer('no');
  // The swindler's nickname is a sentence meant for the child. After a no the son's notice names
  // nobody, so the words do not reach him that way.
  expect(JSON.stringify((await son.ask('GET', '/notifications')).data)).not.toContain('放学');

  await join(father, grandmother, '女婿');
  expect((await father.ask('GET', '/life-archive/family')).data.waitsFor).toEqual(['妈妈']);
  // The swindler's request went with the last no, so the first one open is the father's.
  await answer('yes');
  expect(await send(father, son)).toBe('text');
  const now = Date.now();
  // Records are never older than those of the test before.
  const later = jest.spyOn(Date, 'now').mockImplementation(() => now + 18 * DAY_SECONDS * 1000);
  const { members } = (await grandmother.ask('GET', '/life-archive/family')).data;
  for (const one of [father, swindler]) {
    const { id } = members.find(({ communityId }: { communityId?: string }) => communityId === one.id);
    await grandmother.ask('DELETE', `/life-archive/family/${id}?children=part`);
  }
  expect([await send(father, son), await titlesOf(father)]).toEqual([
    'refused',
    expect.arrayContaining(['有一位家人联系不到了']),
  ]);
  expect(await titlesOf(mother)).toContain('孩子少了一位家人');
  // Who has long been a child's relative comes back by its own code.
  const { code } = (await son.ask('POST', '/life-archive/family/invitation', {})).data;
  // The mother's no is 18 days old and has outlived its week, so he is asked about again instead
  // of being refused at once. Unlike the father, he was never the son's relative.
  expect((await join(swindler, { ...son, code }, '妈妈')).data).toMatchObject({ isWaiting: true });
  expect((await join(father, { ...son, code }, '爸爸')).data).toMatchObject({ isWaiting: false });
  expect(await send(father, son)).toBe('text');
  later.mockRestore();
});
