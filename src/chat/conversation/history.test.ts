import { callServer } from '@/core/requests/callServer';

import { createConversation } from './conversation';
import { mergeHistory } from './history';

jest.mock('@/core/requests/callServer');

const idOf = (number: number) => String(number).padStart(36, '0');
const kept = Array.from({ length: 1200 }, (_, number) => ({
  id: idOf(number),
  role: 'user',
  content: `${number}`,
  created_at: new Date(number * 1000).toISOString(),
}));

type Options = { query: { limit: number; before?: string } };
jest.mocked(callServer).mockImplementation(async (_, options) => {
  const { limit, before = 'Z' } = (options as Options).query;
  return { messages: kept.filter(({ created_at }) => created_at < before).slice(-limit) };
});

test('a long conversation is read whole at first, and later from its end', async () => {
  const conversation = createConversation({ id: 'c1' });
  const read = async () => {
    jest.mocked(callServer).mockClear();
    await mergeHistory(conversation, { id: 'c1' });
    expect(conversation.getState().messages.map(({ id }) => id)).toEqual(kept.map(({ id }) => id));
    return jest.mocked(callServer).mock.calls.length;
  };
  expect(await read()).toBe(4);

  const { messages } = conversation.getState();
  expect(await read()).toBe(1);
  expect(conversation.getState().messages).toBe(messages);

  // Another device has said something and taken something back.
  kept.push({ ...kept[0], id: idOf(1200), created_at: new Date(1_200_000).toISOString() });
  kept.splice(1150, 1);
  expect(await read()).toBe(1);
});
