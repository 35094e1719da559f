import { useEffect, useRef } from 'react';

import { useReadAloud } from '@/core/voice/readAloud/readAloud';
import { tg } from '@/i18n/translate';

import { changeChatSetting, useChatSettings } from '../chatSettings';
import { useChatViewState } from '../chatView';
import { say } from '../conversation/say';
import { useConversation, useConversationState } from '../conversation/useConversation';

/** Reads each answer aloud once it is finished, if the user wants that. */
export function useAutoRead() {
  const conversation = useConversation();
  const autoRead = useChatSettings((settings) => settings.autoRead);
  const isRecording = useChatViewState(({ recording }) => recording !== 'idle');
  const newestId = useConversationState(({ answering, messages }) =>
    answering
      ? undefined
      : // What was found beside an answer stands behind it, and the answer itself is still to be read.
        messages.findLast(
          ({ role, content, isBeside }) => role === 'assistant' && content.trim() && !isBeside,
        )?.id,
  );
  const handled = useRef<string>(undefined);

  useEffect(() => {
    if (!newestId || isRecording || handled.current === newestId) return;
    // Also while it is off: an answer that was there before is not read when it is turned on.
    handled.current = newestId;
    // Music that was asked for plays in the name of its message.
    if (useReadAloud.getState().playingId === newestId) return;
    const newest = conversation.getState().messages.find(({ id }) => id === newestId);
    if (autoRead && newest) void useReadAloud.getState().speakMessage(newestId, newest.content);
  }, [conversation, newestId, isRecording, autoRead]);

  useEffect(() => () => useReadAloud.getState().release(), []);
}

export function toggleAutoRead(): void {
  const autoRead = !useChatSettings.getState().autoRead;
  changeChatSetting('autoRead', autoRead);
  if (!autoRead) useReadAloud.getState().stopSpeaking();
  say(tg(autoRead ? '已开启自动朗读，AI 回复会自动播放' : '已关闭自动朗读'));
}
