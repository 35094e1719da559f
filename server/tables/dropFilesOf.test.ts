import { startTestServer } from '../testing/startTestServer';

let server: Awaited<ReturnType<typeof startTestServer>>;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.remove());

const PIXEL = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
  'base64',
);

test('what is deleted takes its photos along, but for those that are shown elsewhere', async () => {
  const token = await server.signIn('13900000071');
  const ask = async (path: string, method: string, body?: object) =>
    (await server.call(path, { token, method, ...(body && { body: JSON.stringify(body) }) })).reply.data;
  const send = async (): Promise<{ key: string; url: string }> => {
    const body = new FormData();
    body.append('file', new File([PIXEL], 'photo.png', { type: 'image/png' }));
    return (await server.call('/upload', { token, method: 'POST', body })).reply.data;
  };
  const talk = async (photo: { key: string }) => {
    const messages = [{ role: 'user', content: '看看这个', msgType: 'image', imageKey: photo.key }];
    return (await ask('/chat/persist-quick', 'POST', { messages, title: '照片' })).conversationId as string;
  };
  const opens = async ({ url }: { url: string }) => (await fetch(url)).ok;

  const [sent, single, kept, marked] = [await send(), await send(), await send(), await send()];
  const [first, second] = [await talk(sent), await talk(single)];
  const [inBoth] = [await talk(kept), await talk(kept)];
  await ask(`/chat/${first}`, 'DELETE');
  await ask(`/chat/${inBoth}`, 'DELETE');
  const { messages } = await ask(`/conversations/${second}/messages`, 'GET');
  await ask(`/conversations/messages/${messages[0].id}`, 'DELETE');

  await ask('/cultivation/custom-tasks', 'POST', { tasks: [{ taskName: '按揉合谷' }] });
  const [task] = (await ask('/cultivation/custom-tasks', 'GET')).tasks;
  const date = new Date().toLocaleDateString('sv');
  await ask('/cultivation/marks', 'POST', { date, taskId: task.id, imageKeys: [marked.key] });
  expect(await opens(marked)).toBe(true);
  await ask(`/cultivation/custom-tasks/${task.id}`, 'DELETE');

  expect(await Promise.all([sent, single, kept, marked].map(opens))).toEqual([false, false, true, false]);
});
