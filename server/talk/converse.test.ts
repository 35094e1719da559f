import { SAMPLE_USER } from '../sampleUser';
import { startTestServer } from '../testing/startTestServer';
import { PACE } from '../core/pace';

let server: Awaited<ReturnType<typeof startTestServer>>;
let token: string;
beforeAll(async () => {
  Object.assign(PACE, { thinkMs: 0, pieceMs: 0, blocksMs: 0 });
  server = await startTestServer();
  token = await server.signIn(SAMPLE_USER.phone);
});
// What people ask is learned before the first of them has to wait for it.
afterAll(() => server.remove());

const GO_ON = '请接着上文断点继续输出剩余内容，不要重复已输出内容，直至全部输出完整。';

/** What the app hears: the status, and the data of every event until the connection ends. */
async function ask(
  messages: { role: string; content: string }[],
  more: object = {},
  headers = { 'x-session': token },
) {
  const response = await fetch(`${server.url}/api/v1/chat`, {
    method: 'POST',
    headers,
    body: JSON.stringify({ messages, profile: '本人', lang: 'zh-CN', ...more }),
  });
  if (!response.ok) return { status: response.status, frames: [], said: '' };
  let text = '';
  let isBroken = false;
  try {
    for await (const bytes of response.body!) text += Buffer.from(bytes).toString();
  } catch {
    isBroken = true;
  }
  const events = text.split('\n\n').filter(Boolean);
  expect(events.every((event) => /^data: [^\n]+$/.test(event))).toBe(true);
  const data = events.map((event) => event.slice('data: '.length));
  const frames = data.filter((item) => item !== '[DONE]').map((item) => JSON.parse(item));
  return {
    status: 200,
    frames,
    isBroken,
    isDone: data.at(-1) === '[DONE]',
    said: frames.map(({ content = '' }) => content).join(''),
  };
}

const user = (content: string) => ({ role: 'user', content });
const storedIn = async (id: string) =>
  (await server.call(`/conversations/${id}/messages`, { token })).reply.data.messages;

test('an answer comes piece by piece in its order, and is kept', async () => {
  const { frames, isDone, said } = await ask([user('最近总是睡不踏实，怎样调理？')]);
  expect(isDone).toBe(true);
  const kinds = frames.map((frame) => Object.keys(frame).join());
  expect(kinds.filter((kind, index) => kind !== kinds[index - 1])).toEqual([
    'conversationId,userMessageId',
    'content',
    'generatingBlocks',
    'blocks',
    'assistantMessageId',
  ]);
  const [{ conversationId, userMessageId }] = frames;
  const [question, answer] = await storedIn(conversationId);
  expect(question).toMatchObject({
    id: userMessageId,
    role: 'user',
    content: '最近总是睡不踏实，怎样调理？',
  });
  expect(answer).toMatchObject({ id: frames.at(-1).assistantMessageId, content: said });
  expect(answer.blocks[0].acupoint.name).toBe('神门');
});

test('a cut answer goes on in the same message, in any language of the app', async () => {
  const asked = [user('演练：停下两次')];
  const first = await ask(asked);
  const { conversationId } = first.frames[0];
  let said = first.said;
  for (const goOn of [GO_ON, GO_ON]) {
    const next = await ask([...asked, { role: 'assistant', content: said }, user(goOn)], { conversationId });
    expect(next.frames[0]).toEqual({ conversationId });
    expect(next.frames.at(-1)).toEqual(first.frames.at(-1));
    said += next.said;
  }
  const messages = await storedIn(conversationId);
  expect(messages.map(({ role }: { role: string }) => role)).toEqual(['user', 'assistant']);
  expect(messages[1].content).toBe(said);
  expect(said).toMatch(/^知夏，躺下.+睡眠门诊或神经内科看看。$/s);
});

test('what is asked while an answer is given is answered within the talk and kept there', async () => {
  const { conversationId } = (await ask([user('牙疼')])).frames[0];
  const body = JSON.stringify({ conversationId, question: '脸肿了', messages: [user('脸肿了')] });
  const { summary, message } = (await server.call('/chat/parallel', { method: 'POST', token, body })).reply
    .data;
  expect(summary).toMatch(/牙/);
  expect((await storedIn(conversationId)).slice(2)).toMatchObject([
    { content: '脸肿了' },
    { id: message.id },
  ]);
});

test('failures: nothing is kept of a refused question, and all that was heard of a broken answer', async () => {
  const count = async () => (await server.call('/conversations', { token })).reply.data.length;
  const before = await count();
  expect((await ask([user('演练：开口前失败')])).status).toBe(503);
  expect(await count()).toBe(before);

  jest.spyOn(console, 'error').mockImplementation(() => {});
  const { frames, isBroken, said } = await ask([user('演练：说到一半断线')]);
  expect(isBroken).toBe(true);
  expect((await storedIn(frames[0].conversationId))[1].content).toContain(said);
});

test('an answer that is stopped before its first word is not kept', async () => {
  const stop = new AbortController();
  PACE.thinkMs = 300;
  const { body } = await fetch(`${server.url}/api/v1/chat`, {
    method: 'POST',
    headers: { 'x-session': token },
    body: JSON.stringify({ messages: [user('你好')] }),
    signal: stop.signal,
  });
  const { value } = await body!.getReader().read();
  const { conversationId } = JSON.parse(Buffer.from(value!).toString().slice('data: '.length));
  stop.abort();
  await new Promise((resolve) => setTimeout(resolve, 2 * PACE.thinkMs));
  PACE.thinkMs = 0;
  expect(await storedIn(conversationId)).toHaveLength(1);
});

test('an answer whose talk is deleted meanwhile comes to its end', async () => {
  PACE.thinkMs = 300;
  const { body } = await fetch(`${server.url}/api/v1/chat`, {
    method: 'POST',
    headers: { 'x-session': token },
    body: JSON.stringify({ messages: [user('你好')] }),
  });
  let text = '';
  for await (const bytes of body!) {
    if (!text) {
      const { conversationId } = JSON.parse(Buffer.from(bytes).toString().slice('data: '.length));
      await server.call(`/chat/${conversationId}`, { method: 'DELETE', token });
    }
    text += Buffer.from(bytes).toString();
  }
  PACE.thinkMs = 0;
  expect(text).toMatch(/\[DONE\]\s*$/);
});

test('nobody writes into or reads from a conversation of somebody else', async () => {
  const { conversationId, userMessageId } = (await ask([user('你好')])).frames[0];
  const stranger = await server.signIn('13900000021');
  const asStranger = { 'x-session': stranger };
  expect((await ask([user('你好')], { conversationId }, asStranger)).status).toBe(404);
  for (const [method, path, body] of [
    ['GET', `/conversations/${conversationId}/messages`],
    ['POST', `/conversations/${conversationId}/share`, {}],
    ['DELETE', `/conversations/messages/${userMessageId}`],
    ['DELETE', `/chat/${conversationId}`],
    ['POST', '/chat/persist-quick', { conversationId, title: '今日运气', messages: [user('今日运气')] }],
    ['POST', '/favorites', { type: 'chat', conversationId }],
  ] as const) {
    const { status } = await server.call(path, {
      method,
      body: body && JSON.stringify(body),
      token: stranger,
    });
    expect([path, status]).toEqual([path, 404]);
  }
  expect((await ask([user('你好')], {}, { 'x-session': 'expired' })).status).toBe(401);
});

test('a link shows what was said until it was made, without a session', async () => {
  const { conversationId } = (await ask([user('你好')])).frames[0];
  const share = await server.call(`/conversations/${conversationId}/share`, { method: 'POST', token });
  await ask([user('我有一件私事')], { conversationId });
  const { reply } = await server.call(`/conversations/share/${share.reply.data.token}`);
  expect(reply.data).toMatchObject({ title: '你好', messageCount: 2 });
});

test('what somebody says of their own health stands in their archive, unless they have switched it off', async () => {
  const noted = async (text: string) =>
    (await ask([user(text)])).frames.flatMap(({ blocks = [] }) =>
      blocks.filter(({ type }: { type: string }) => type === 'health-note'),
    );
  const past = async () =>
    (await server.call('/life-archive/health-records/past', { token })).reply.data.payload;
  const facts = [{ part: 'allergy', name: '开心果' }];
  expect(await noted('我对开心果过敏，请帮我记下来')).toEqual([{ type: 'health-note', facts }]);
  expect((await past()).customAllergies).toContainEqual({ name: '开心果', date: '' });
  expect(await noted('我对开心果过敏')).toEqual([]);
  expect(await noted('我好像对榴莲过敏')).toHaveLength(1);
  expect(await noted('我怀孕八周了')).toHaveLength(1);
  expect(JSON.stringify(await past())).toMatch('怀孕');
  expect(await noted('我上周流产了')).toMatchObject([{ isOver: true }]);
  expect(JSON.stringify(await past())).not.toMatch('怀孕');

  // Whoever has said no to it is asked no more in their talks.
  const choose = (healthUse: boolean) =>
    server.call('/safety/privacy', { method: 'PUT', token, body: JSON.stringify({ healthUse }) });
  await choose(false);
  expect(await noted('我对山竹过敏')).toEqual([]);
  await choose(true);

  const body = JSON.stringify({ settings: { auto_save: false } });
  await server.call('/life-archive/notification-settings', { method: 'PUT', token, body });
  expect(await noted('我对山竹过敏')).toEqual([]);
  expect(JSON.stringify(await past())).not.toMatch(/榴莲|山竹/);
});
