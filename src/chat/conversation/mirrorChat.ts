import { useVirozaCall } from '@/calls/mirror/virozaCall';
import { callServer } from '@/core/requests/callServer';
import { getRuntimeLanguage } from '@/i18n/runtimeLanguage';
import { tg } from '@/i18n/translate';

import type { Conversation } from './conversation';
import { nextMsgId } from './messageIds';

/** Writes to the mirror, which answers as it would speak. */
export async function sendVirozaReply(conversation: Conversation, text: string): Promise<void> {
  const { id, isMirrorReplying } = conversation.getState();
  if (!id || isMirrorReplying) return;
  conversation.setState({ isMirrorReplying: true });
  conversation.add({ id: nextMsgId('user'), role: 'user', content: text });
  const reply = await mirrorReply({ conversationId: id, userText: text, lang: getRuntimeLanguage() });
  if (reply?.reply) {
    conversation.add({ id: nextMsgId('viroza'), role: 'assistant', content: reply.reply });
    // A mirror that is there says it, too.
    useVirozaCall.getState().speakFromChat(reply.reply, reply.audioUrl);
  } else {
    const content = tg('魔镜这会儿信号不太好，稍后再试试～');
    conversation.add({ id: nextMsgId('viroza-err'), role: 'assistant', content });
  }
  conversation.setState({ isMirrorReplying: false });
}

async function mirrorReply(body: { conversationId: string; userText: string; lang: string }) {
  try {
    return await callServer<{ reply?: string; audioUrl?: string } | null>('/viroza/reply', { body });
  } catch (error) {
    console.error('viroza reply error:', error);
    return undefined;
  }
}
