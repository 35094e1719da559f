import { VARIANT } from '@/core/config/variant';
import { byWriters } from '@/core/navigation/writtenByApp';
import { audioPlayer, type AudioTrack } from '@/core/player/audioPlayer';
import { isChildPrivate } from '@/core/preferences/prefsStore';
import { useReadAloud } from '@/core/voice/readAloud/readAloud';

import { detectBuyIntent, executeBuyIntent } from '../answer/intents/buyIntent';
import { detectPlayIntent, refusesMusic } from '../answer/intents/detectPlayIntent';
import { executePlayIntent, type IntentResult } from '../answer/intents/playIntent';

import type { Conversation } from './conversation';
import { isInDanger } from './inDanger';
import { nextMsgId } from './messageIds';

/** Plays or looks for what the user's words wish for, beside their answer, and tells of it in a message of its own. */
export async function grantWish(conversation: Conversation, message: string): Promise<void> {
  const text = byWriters(message).user;
  if (!text || isInDanger(conversation.getState().messages)) return;
  const id = nextMsgId('assistant');
  const tell = ({ ok, message }: IntentResult, sign: string) =>
    message && conversation.add({ id, role: 'assistant', content: `${ok ? sign : 'ℹ️'} ${message}` });

  if (refusesMusic(text)) {
    if (useReadAloud.getState().playingId) useReadAloud.getState().stopSpeaking();
    return audioPlayer.getState().stopAndClear();
  }
  const play = detectPlayIntent(text);
  if (play) {
    // The mirror has no player over its screens: there the message that tells of the music also ends it.
    const playTrack =
      VARIANT === 'viroza'
        ? ({ url }: AudioTrack) => useReadAloud.getState().play(id, url)
        : audioPlayer.getState().play;
    return void tell(await executePlayIntent(play, playTrack), '🎵');
  }
  const buy = isChildPrivate() ? undefined : detectBuyIntent(text);
  if (buy) tell(await executeBuyIntent(buy), '🛍️');
}
