import { StyleSheet, View } from 'react-native';

import { useSafeSearchParams } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { momentOf } from '@/core/requests/replyFields';
import { useResource } from '@/core/requests/useResource';
import { LongList } from '@/core/screen/lists/LongList';
import { AccentFill } from '@/core/screen/marks/AccentFill';
import { Button } from '@/core/screen/Button';
import { Breath } from '@/core/screen/motion/Breath';
import { Notice } from '@/core/screen/Notice';
import { Screen } from '@/core/screen/Screen';
import { Text, useTypeSize } from '@/core/screen/Text';
import { useResponsive } from '@/core/theme/responsive';
import { WHITE } from '@/core/theme/tokens';
import { momentInList } from '@/i18n/dayInFigures';

import { RichAIContent } from '../answer/RichAIContent';
import { cleanMessageContent } from '../answer/text/answerText';

import { sharedConversationOf, type SharedConversation, type SharedMessage } from './sharedConversation';

/** A conversation that somebody has given away as a link: to be read, by anybody. */
export function ShareConversationScreen() {
  const { t } = useSettings();
  const { gutter } = useResponsive();
  const { token = '' } = useSafeSearchParams<`/share/${string}`>();
  const shared = useResource(sharedConversationOf(token), { enabled: !!token });
  const { data, error } = shared;
  // What can no longer be had is no longer shown.
  const messages = error ? [] : (data?.messages ?? []).filter(({ content }) => wordsOf(content));
  return (
    <Screen>
      <LongList
        data={messages}
        keyExtractor={({ id }) => id}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingHorizontal: gutter + 16, paddingTop: 18 }}
        ListHeaderComponent={<Heading shared={data} />}
        renderItem={({ item }) => <MessageOfShare message={item} />}
        ListEmptyComponent={
          error ? (
            <Notice icon="cloud-offline-outline" title={t('分享内容不存在或已失效')}>
              <Button kind="quiet" icon="refresh" label={t('打开链接')} onPress={shared.reload} />
            </Notice>
          ) : data ? (
            <Notice icon="chatbubbles-outline" title={t('这段对话没有消息')} />
          ) : (
            <Breath />
          )
        }
        ListFooterComponent={<Origin />}
      />
    </Screen>
  );
}

const wordsOf = (content?: string) => cleanMessageContent(content ?? '');

/** Such as "03-09 21:05"; empty where the service sent no moment. */
function fmtTime(value: unknown): string {
  const moment = momentOf(value);
  return moment ? momentInList(moment) : '';
}

function Heading({ shared }: { shared?: SharedConversation }) {
  const { t, palette } = useSettings();
  const { title, messageCount, sharedAt } = shared ?? {};
  const time = fmtTime(sharedAt);
  return (
    <View style={styles.heading}>
      <View style={[styles.chip, { backgroundColor: palette.primaryLight }]}>
        <View style={[styles.dot, { backgroundColor: palette.primary }]} />
        <Text size="note" weight="600" tone="primaryDeep">
          {t('对话分享')}
        </Text>
      </View>
      <Text role="heading" size="title" weight="700" numberOfLines={2}>
        {title || t('对话分享')}
      </Text>
      {time !== '' && (
        <Text size="detail" tone="sub">
          {`${messageCount ?? 0} ${t('条消息')} · ${time}`}
        </Text>
      )}
    </View>
  );
}

function MessageOfShare({ message }: { message: SharedMessage }) {
  const { palette } = useSettings();
  const typeSize = useTypeSize();
  const words = wordsOf(message.content);
  const time = fmtTime(message.created_at);
  const isOwn = message.role === 'user';
  return (
    <View style={[styles.row, isOwn && styles.own]}>
      {isOwn ? (
        <View style={[styles.bubble, styles.ownBubble]}>
          <AccentFill />
          <Text selectable style={styles.light}>
            {words}
          </Text>
        </View>
      ) : (
        <View
          style={[
            styles.bubble,
            styles.answer,
            { backgroundColor: palette.card, borderColor: palette.border },
          ]}
        >
          <RichAIContent content={words} blocks={message.blocks ?? []} fontSize={typeSize('reading')} />
        </View>
      )}
      {time !== '' && (
        <Text size="mark" tone="sub" style={styles.time}>
          {time}
        </Text>
      )}
    </View>
  );
}

function Origin() {
  const { t, palette } = useSettings();
  return (
    <View style={[styles.origin, { borderColor: palette.border }]}>
      <View aria-hidden style={styles.seal}>
        <AccentFill />
        <Text size="detail" weight="700" style={styles.light}>
          {t('澄')}
        </Text>
      </View>
      <Text size="detail" tone="sub" style={styles.shrink}>
        {t('来自「澄岚」AI生命助手')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { alignItems: 'flex-start', gap: 8, paddingBottom: 20 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 12,
  },
  dot: { width: 6, height: 6, borderRadius: 3 },
  row: { gap: 4, paddingBottom: 16 },
  own: { alignItems: 'flex-end' },
  bubble: { overflow: 'hidden', paddingVertical: 12, paddingHorizontal: 16, borderRadius: 22 },
  ownBubble: { maxWidth: '86%', borderStartEndRadius: 6 },
  answer: { borderStartStartRadius: 6, borderWidth: StyleSheet.hairlineWidth },
  time: { marginHorizontal: 6 },
  light: { color: WHITE },
  origin: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    marginTop: 12,
    paddingVertical: 20,
    borderTopWidth: StyleSheet.hairlineWidth,
  },
  seal: {
    width: 26,
    height: 26,
    borderRadius: 8,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
  },
  shrink: { flexShrink: 1 },
});
