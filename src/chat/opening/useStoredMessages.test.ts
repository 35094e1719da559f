import { renderHook, waitFor } from '@testing-library/react-native';

import { createConversation } from '../conversation/conversation';

import { useStoredMessages } from './useStoredMessages';

let mockToken: string | undefined;
jest.mock('expo-router', () => ({ useIsFocused: () => true }));
jest.mock('@/core/session/AuthProvider', () => ({
  useAuth: () => ({ isInitialized: true, session: mockToken && {} }),
}));
jest.mock('@/core/session/useSessionToken', () => ({ useSessionToken: () => mockToken }));
jest.mock('@/core/requests/callServer', () => ({
  callServer: async () => ({ messages: [null, { id: 'said', role: 'user', content: '在电话里说的' }] }),
}));

test('without a session nothing waits for stored messages', async () => {
  mockToken = undefined;
  const conversation = createConversation({ id: 'old' });
  await renderHook(() => useStoredMessages(conversation, { conversationId: 'old' }));
  expect(conversation.getState().history).toBe('here');
});

test('a chat without a conversation goes on in that of its call', async () => {
  mockToken = 'token';
  const conversation = createConversation();
  await renderHook(() => useStoredMessages(conversation, { conversationId: 'call', callEnded: '1' }));
  await waitFor(() => expect(conversation.getState().id).toBe('call'));
  expect(conversation.getState().messages).toMatchObject([{ content: '在电话里说的' }]);
});
