import { useEffect, useEffectEvent, useRef } from 'react';

import type { ChatRouteParams } from '@/core/navigation/chatRoute';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { useToday } from '@/core/screen/presence/useClock';
import { dayOn } from '@/cultivation/cultivationResources';

import { changeChatSetting, readChatSettings } from '../chatSettings';
import type { Conversation } from '../conversation/conversation';
import { nextMsgId } from '../conversation/messageIds';

import { tasksToHear } from './tasksToHear';

/** Begins with what is still to be done today. Whoever wants to hear that hears the answers to it, too. */
export function useTasksAloud(conversation: Conversation, { tasksAloud }: Partial<ChatRouteParams>) {
  const { t } = useSettings();
  const { data: day, error, isTrying } = useResource(dayOn(useToday()), { enabled: !!tasksAloud });
  const isTold = useRef(false);
  const tell = useEffectEvent(async () => {
    if (isTold.current) return;
    isTold.current = true;
    const content = day ? tasksToHear(day, new Date(), t) : t('没读到今天的安排，请稍后再试。');
    await readChatSettings();
    changeChatSetting('autoRead', true);
    conversation.add({ id: nextMsgId('assistant'), role: 'assistant', content, isOfCalendar: true });
  });
  const isKnown = !!day || (!!error && !isTrying);
  useEffect(() => {
    if (tasksAloud && isKnown) void tell();
  }, [tasksAloud, isKnown]);
}
