import { fetch } from 'expo/fetch';

import { aiComposeText } from './aiCompose';
import { openSseStream, type SseRequest } from './eventStream';

jest.mock('expo/fetch', () => ({ fetch: jest.fn() }));
jest.mock('@/core/session/identityHeaders', () => ({ identityHeaders: async () => ({}) }));

/** A reply that arrives in these pieces, and then ends, fails or stays open. */
function streams(pieces: (string | Uint8Array)[], end: 'close' | 'break' | 'hang' = 'close') {
  const left = pieces.map((piece) => (typeof piece === 'string' ? new TextEncoder().encode(piece) : piece));
  const body = new ReadableStream<Uint8Array>({
    pull(controller) {
      const next = left.shift();
      if (next) controller.enqueue(next);
      else if (end === 'close') controller.close();
      else if (end === 'break') controller.error(new Error('Software caused connection abort'));
    },
  });
  jest.mocked(fetch).mockResolvedValue({ ok: true, status: 200, body } as never);
}

async function read(request: SseRequest = {}, onMessage = (_data: string) => {}) {
  const calls: string[] = [];
  await openSseStream('/chat', request, {
    onMessage: (data) => {
      calls.push(data);
      onMessage(data);
    },
    onDone: () => calls.push('(done)'),
    onError: (error) => calls.push(`(${error.message})`),
  });
  return calls;
}

const HAN = new TextEncoder().encode('data: 气\n\n');

test.each([
  { name: 'frames in one piece', pieces: ['data: a\n\ndata: b\n\n'], data: ['a', 'b'] },
  {
    name: 'CR LF, mixed with LF',
    pieces: ['data: a\r\n\r\ndata: b\n\r\ndata: c\r\n\n'],
    data: ['a', 'b', 'c'],
  },
  { name: 'two data lines', pieces: ['data: a\ndata: b\n\n'], data: ['a\nb'] },
  { name: 'no space, two spaces', pieces: ['data:a\n\ndata:  b\n\n'], data: ['a', ' b'] },
  { name: 'comments and other fields', pieces: [': ping\n\nevent: x\nid: 7\ndata: 1\n\n \n\n'], data: ['1'] },
  { name: 'a last frame without its end', pieces: ['data: a\n\ndata: b'], data: ['a', 'b'] },
  { name: 'a cut between CR and LF', pieces: ['data: a\r\n\r', '\ndata: b\r', '\n\r\n'], data: ['a', 'b'] },
  { name: 'a cut within a character', pieces: [HAN.slice(0, 7), HAN.slice(7)], data: ['气'] },
])('reads $name', async ({ pieces, data }) => {
  streams(pieces);
  expect(await read()).toEqual([...data, '(done)']);
});

const CONNECTION_LOST = '(网络连接失败，请检查网络后重试)';

test('a stream that breaks, a refusal and a failing handler are each told once', async () => {
  streams(['data: a\n\n'], 'break');
  expect(await read()).toEqual(['a', CONNECTION_LOST]);
  jest.mocked(fetch).mockResolvedValue({ ok: false, status: 502, body: null } as never);
  expect(await read()).toEqual(['(HTTP 502)']);
  streams(['data: a\n\ndata: b\n\n']);
  const fail = () => {
    throw new Error('cannot draw');
  };
  expect(await read({}, fail)).toEqual(['a', '(cannot draw)']);
});

test('a stream with an end mark is over with it, and has broken off without it', async () => {
  streams(['data: a\n\ndata: [DONE]\n\n'], 'hang');
  expect(await read({ endMark: '[DONE]' })).toEqual(['a', '(done)']);
  streams(['data: a\n\n']);
  expect(await read({ endMark: '[DONE]' })).toEqual(['a', CONNECTION_LOST]);
});

test('after an abort nothing more is heard, not even what had already arrived', async () => {
  const controller = new AbortController();
  streams(['data: a\n\ndata: b\n\n']);
  expect(await read({ signal: controller.signal }, () => controller.abort())).toEqual(['a']);
});

test('a composition collects its text, and settles when it is aborted', async () => {
  const frames = ['{"conversationId":"7"}', '{"content":"你"}', '{"content":"好"}', '，plain ', '[DONE]'];
  streams([frames.map((frame) => `data: ${frame}\n\n`).join('')], 'hang');
  expect(await aiComposeText('问好')).toBe('你好，plain');

  const controller = new AbortController();
  jest.mocked(fetch).mockImplementation(async () => {
    controller.abort();
    throw controller.signal.reason;
  });
  await expect(aiComposeText('问好', { signal: controller.signal })).rejects.toMatchObject({
    name: 'AbortError',
  });
});
