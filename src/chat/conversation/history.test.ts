import { showAlert } from '@/core/dialogs/showAlert';
import { callServer } from '@/core/requests/callServer';

import { createConversation } from './conversation';
import { mergeHistory } from './history';
import { clearConversation } from './removing';

jest.mock('@/core/requests/callServer');
jest.mock('expo-audio', () => ({}));
jest.mock('@/core/dialogs/showAlert', () => ({ showAlert: jest.fn() }));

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

test('a cleared screen stays empty, goes on, and the server keeps what was said', async () => {
  const conversation = createConversation({ id: 'c1' });
  await mergeHistory(conversation, { id: 'c1' });
  clearConversation(conversation);
  jest.mocked(showAlert).mock.calls[0][2]!.at(-1)!.onPress!();
  kept.push({ ...kept[0], id: idOf(1201), created_at: new Date(1_201_000).toISOString() });
  await mergeHistory(conversation, { id: 'c1' });
  expect(conversation.getState()).toMatchObject({ id: 'c1', messages: [{ id: idOf(1201) }] });
  expect(jest.mocked(callServer).mock.calls.every(([, options]) => !options?.method)).toBe(true);

  const reopened = createConversation({ id: 'c1' });
  await mergeHistory(reopened, { id: 'c1' });
  expect(reopened.getState().messages).toHaveLength(kept.length);
});
