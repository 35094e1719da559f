import { useReadAloud } from '@/core/voice/readAloud/readAloud';

import { detectBuyIntent, executeBuyIntent } from '../answer/intents/buyIntent';
import { detectPlayIntent, executePlayIntent, type IntentResult } from '../answer/intents/playIntent';

import type { Conversation } from './conversation';
import { nextMsgId } from './messageIds';

/** Plays or looks for what the words wish for, beside their answer, and tells of it in a message of its own. */
export async function grantWish(conversation: Conversation, text: string): Promise<void> {
  const id = nextMsgId('assistant');
  const tell = ({ ok, message }: IntentResult, sign: string) =>
    message && conversation.add({ id, role: 'assistant', content: `${ok ? sign : 'ℹ️'} ${message}` });

  const play = detectPlayIntent(text);
  if (play) {
    // The message that tells of the music is also where it is ended.
    return void tell(await executePlayIntent(play, ({ url }) => useReadAloud.getState().play(id, url)), '🎵');
  }
  const buy = detectBuyIntent(text);
  if (buy) tell(await executeBuyIntent(buy), '🛍️');
}
