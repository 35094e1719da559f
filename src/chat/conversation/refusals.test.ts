import { showAlert } from '@/core/dialogs/showAlert';

import type { ChatMessage } from './chatMessage';
import { createConversation } from './conversation';
import { judgeAnswer, toggleFavorite } from './reactions';
import { deleteMessage } from './removing';

jest.mock('@/core/dialogs/showAlert');
jest.mock('@/core/voice/readAloud/readAloud', () => ({ useReadAloud: { getState: () => ({}) } }));
jest.mock('@/core/telemetry/signals', () => ({ reportSignal: async () => Promise.reject(new Error()) }));
jest.mock('@/core/requests/callServer', () => ({
  callServer: async () => {
    throw new Error('no network');
  },
}));

test('what the server does not take stays as it was', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const conversation = createConversation();
  const answer: ChatMessage = {
    id: 'a'.repeat(36),
    role: 'assistant',
    content: '早睡',
    favorited: true,
    favoriteId: 'star',
  };
  conversation.add(answer, { id: 'next', role: 'user', content: '好' });
  const before = conversation.getState().messages;

  await toggleFavorite(conversation, answer);
  await judgeAnswer(conversation, answer, 'liked');
  deleteMessage(conversation, answer);
  const [, , buttons] = jest.mocked(showAlert).mock.calls[0];
  buttons!.at(-1)!.onPress!();
  await new Promise((resolve) => setTimeout(resolve));
  expect(conversation.getState().messages).toEqual(before);
});
