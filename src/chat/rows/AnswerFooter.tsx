import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { MenuDots } from '@/core/screen/press/MenuDots';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';

import { looksLikeWellnessPlan } from '../answer/wellnessPlan';
import { useChatView } from '../chatView';
import type { ChatMessage } from '../conversation/chatMessage';
import { useIsForDanger } from '../conversation/inDanger';
import { useConversationState, useIsAnswering } from '../conversation/useConversation';
import { useMessageMenu } from '../menus/useMessageMenu';

import { AnswerActions } from './AnswerActions';
import { AskAgain, GoOn } from './Unfinished';

/** What stands below an answer while none is being given. */
export function AnswerFooter({ message }: { message: ChatMessage }) {
  const { palette, t } = useSettings();
  const view = useChatView();
  const openMenu = useMessageMenu(message);
  const isAnswering = useIsAnswering();
  const isForDanger = useIsForDanger(message.id);
  const isLast = useConversationState(({ messages }) => messages.at(-1)?.id === message.id);
  if (isAnswering) return null;
  if (message.unanswered) return <AskAgain message={message} isLast={isLast} />;
  if (!message.content) return null;
  return (
    <View>
      {message.brokenOff && <GoOn message={message} />}
      {!isForDanger && !message.isOfCalendar && looksLikeWellnessPlan(message.content) && (
        <Touch
          onPress={() => view.open({ kind: 'plan', text: message.content })}
          style={[styles.plan, { backgroundColor: palette.primaryLight }]}
        >
          <Icon name="calendar-outline" size={16} tone="primaryDeep" />
          <Text size="detail" weight="600" tone="primaryDeep" style={styles.words}>
            {t('检测到可执行方案，加入养生日历')}
          </Text>
          <Icon name="chevron-forward" size={14} tone="primaryDeep" />
        </Touch>
      )}
      <View style={styles.note}>
        <Text size="mark" tone="sub" style={styles.words}>
          {t('内容由AI生成，仅作参考')}
        </Text>
        {!isLast && <MenuDots label={t('消息操作')} onPress={openMenu} />}
      </View>
      {isLast && <AnswerActions message={message} />}
    </View>
  );
}

const styles = StyleSheet.create({
  plan: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginBottom: 8,
    paddingVertical: 6,
    paddingHorizontal: 14,
    borderRadius: 16,
  },
  note: { flexDirection: 'row', alignItems: 'center' },
  words: { flex: 1 },
});
