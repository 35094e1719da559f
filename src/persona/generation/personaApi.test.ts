import { openSseStream, type SseHandlers } from '@/core/requests/eventStream';
import { signedExchange } from '@/core/requests/signedExchange';

import { deleteStory, fetchMyStories, generateComicStory, type PersonaGenEvent } from './personaApi';
import { EMPTY_PERSONA_RUN, withPersonaEvent } from './personaRun';

jest.mock('@/core/session/identityHeaders', () => ({ identityHeaders: async () => ({}) }));
jest.mock('@/core/requests/eventStream', () => ({ openSseStream: jest.fn() }));
jest.mock('@/core/requests/signedExchange', () => ({ signedExchange: jest.fn() }));

const REQUEST = { partner: { code: '水岳' }, theme: 'meet', style: 'guofeng', note: '' };

async function hear(stream: (handlers: SseHandlers) => void, listen = (_: PersonaGenEvent) => {}) {
  jest.mocked(openSseStream).mockImplementation(async (_url, _request, handlers) => stream(handlers));
  const heard: PersonaGenEvent[] = [];
  await generateComicStory(REQUEST, 'token', (event) => {
    heard.push(event);
    listen(event);
  });
  return heard;
}

test('a painting is heard to its end, whatever is no event and whatever cannot be shown', async () => {
  const stream = ({ onMessage }: SseHandlers) =>
    ['{"type":"log","text":"一"}', 'oops', '{"type":"progress"}', '{"type":"log","text":"二"}'].map(
      onMessage,
    );
  const heard = await hear(stream, () => {
    throw new Error('The screen is gone.');
  });
  const run = heard.reduce(withPersonaEvent, { ...EMPTY_PERSONA_RUN, percent: 40 });
  expect(run).toEqual({ stages: [], logs: ['一', '二'], percent: 40, error: '' });
});

test('a refused painting is one event', async () => {
  const heard = await hear(({ onError }) => onError?.(new Error('HTTP 401')));
  expect(heard).toEqual([{ type: 'error', message: 'HTTP 401' }]);
});

test('other calls tell of a refusal by its status, and no id leads elsewhere', async () => {
  const reply = (status: number, text: string) =>
    jest.mocked(signedExchange).mockResolvedValue({ ok: status < 300, status, text, json: undefined });
  reply(200, '{}');
  expect(await fetchMyStories('token')).toEqual([]);
  reply(401, '{"msg":"请先登录"}');
  await expect(deleteStory('../me', 'token')).rejects.toThrow(/^HTTP 401$/);
  expect(jest.mocked(signedExchange).mock.lastCall?.[0]).toMatch(/\/persona\/story\/\.\.%2Fme$/);
});
