import { VARIANT } from '@/core/config/variant';
import { getRuntimeLanguage } from '@/i18n/runtimeLanguage';
import { termDirective } from '@/i18n/termForms';

import { hearingOf } from '../conversation/answering';
import type { Conversation } from '../conversation/conversation';
import { nextMsgId, serverIdOf } from '../conversation/messageIds';
import type { ChatStreamRequest } from '../stream/chatRequest';
import { requestMessagesOf } from '../stream/requestMessages';
import { streamOnce } from '../stream/streamOnce';

import { callInstruction } from './callWords';

type Taking = { userName: string; onFailure: (error: unknown) => void };

/** Has the assistant reply to the user's last words. Gives the id of the reply, which grows from now on. */
export function sendTurn(conversation: Conversation, { userName, onFailure }: Taking): string {
  const { id: conversationId, messages, answering, asker } = conversation.getState();
  const asked = messages.at(-1)!;
  const { id, content } = asked;
  const question = { content, own: [id] };
  const instruction = { id: 'call', role: 'user', content: callInstruction(userName) } as const;
  const lang = getRuntimeLanguage();
  const request: ChatStreamRequest & { voiceMode: true; inCar?: true } = {
    messages: requestMessagesOf({ question, list: [instruction, ...messages], lang }),
    profile: asker.profile,
    ...(conversationId && { conversationId }),
    voiceMode: true,
    // It is asked again after the line was dead.
    ...(serverIdOf(asked) && { skipUserPersist: true }),
    ...(VARIANT === 'auto' && { inCar: true }),
    lang,
    aiSystemHint: termDirective(lang),
  };

  answering?.end.abort();
  const answerId = nextMsgId('ai');
  const end = new AbortController();
  conversation.add({ id: answerId, role: 'assistant', content: '' });
  conversation.setState({ answering: { id: answerId, end } });

  const receive = async () => {
    try {
      const onNews = hearingOf(conversation, { answerId, question });
      await streamOnce(request, { token: asker.token, signal: end.signal, onNews });
    } catch (error) {
      onFailure(error);
    }
    if (conversation.getState().answering?.end !== end) return;
    // An answer without a word would be waited for on the screen.
    conversation.rewrite((all) => all.filter((message) => message.id !== answerId || message.content));
    conversation.setState({ answering: undefined });
  };
  void receive();
  return answerId;
}
