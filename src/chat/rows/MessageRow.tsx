import { memo, type ReactNode } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { AccentFill } from '@/core/screen/marks/AccentFill';
import { OnlyHeard } from '@/core/screen/OnlyHeard';
import { MenuDots } from '@/core/screen/press/MenuDots';
import { Text } from '@/core/screen/Text';
import { WHITE } from '@/core/theme/tokens';
import { tpl } from '@/i18n/tpl';

import { useChatViewState } from '../chatView';
import { isUnbegun } from '../conversation/answering';
import type { ChatMessage } from '../conversation/chatMessage';
import { useMessage } from '../conversation/useConversation';
import { useMessageMenu } from '../menus/useMessageMenu';

import { AnswerFooter } from './AnswerFooter';
import { MessageBody } from './MessageBody';

const LONG_PRESS_MS = 500;

/** One message. It draws itself anew when it changes, not when others do. */
export const MessageRow = memo(function MessageRow({ id }: { id: string }) {
  const message = useMessage(id);
  if (!message) return null;
  return message.role === 'user' ? <Said message={message} /> : <Answer message={message} />;
});

function Said({ message }: { message: ChatMessage }) {
  const { palette, t } = useSettings();
  const textSize = useChatViewState((view) => view.textSize);
  const openMenu = useMessageMenu(message);
  const isBare = message.msgType === 'image' || message.msgType === 'file';
  // A photo and what was said with it are stored as one.
  const caption = message.msgType === 'image' && !/^\[.*\]$/.test(message.content) && message.content;
  return (
    <View style={[styles.row, styles.said]}>
      {message.queued && (
        <View style={styles.queued}>
          <ActivityIndicator size="small" color={palette.primary} />
          <Text size="note" tone="sub">
            {t('排队中 · 分析结束后一并解读')}
          </Text>
        </View>
      )}
      <View style={styles.line}>
        {isBare ? (
          <OnlyHeard>{t('我的消息')}</OnlyHeard>
        ) : (
          <MenuDots label={t('我的消息')} onPress={openMenu} />
        )}
        <Held openMenu={isBare ? undefined : openMenu}>
          <View style={[styles.bubble, styles.saidBubble, !isBare && styles.padded]}>
            {!isBare && <AccentFill />}
            <MessageBody message={message} />
          </View>
        </Held>
      </View>
      {caption && (
        <View style={[styles.bubble, styles.saidBubble, styles.padded]}>
          <AccentFill />
          <Text size={textSize} style={styles.light}>
            {caption}
          </Text>
        </View>
      )}
    </View>
  );
}

function Answer({ message }: { message: ChatMessage }) {
  const { palette, t } = useSettings();
  const openMenu = useMessageMenu(message);
  const isSelecting = useChatViewState(({ selectingId }) => selectingId === message.id);
  return (
    // An answer has its full width from the first word on: lines that stand do not move.
    <View style={[styles.row, isUnbegun(message) && styles.unbegun]}>
      <OnlyHeard>{tpl(t, '{name}的消息', { name: t('澄岚') })}</OnlyHeard>
      <Held openMenu={isSelecting || !message.content ? undefined : openMenu}>
        <View
          style={[
            styles.bubble,
            styles.answerBubble,
            styles.padded,
            { backgroundColor: palette.card, borderColor: palette.border },
          ]}
        >
          <MessageBody message={message} />
          <AnswerFooter message={message} />
        </View>
      </Held>
    </View>
  );
}

/** A long press on a message opens its menu. What lies in it stays within a screen reader's reach. */
function Held({ openMenu, children }: { openMenu?: () => void; children: ReactNode }) {
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      delayLongPress={LONG_PRESS_MS}
      onLongPress={openMenu}
      style={styles.held}
    >
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { paddingBottom: 16 },
  said: { alignItems: 'flex-end', gap: 6 },
  unbegun: { alignItems: 'flex-start' },
  queued: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  light: { color: WHITE },
  line: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: 10 },
  held: { flexShrink: 1, maxWidth: '100%', cursor: 'auto' },
  bubble: { borderRadius: 22, overflow: 'hidden' },
  padded: { paddingVertical: 12, paddingHorizontal: 16 },
  saidBubble: { borderStartEndRadius: 6, maxWidth: 460 },
  answerBubble: { gap: 10, borderStartStartRadius: 6, borderWidth: StyleSheet.hairlineWidth },
});
