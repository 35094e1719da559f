import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { RichAIContent } from '@/chat/answer/RichAIContent';
import { cleanMessageContent } from '@/chat/answer/text/answerText';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { IconButton } from '@/core/screen/IconButton';
import { LongList } from '@/core/screen/lists/LongList';
import { Loaded } from '@/core/screen/Loaded';
import { AccentFill } from '@/core/screen/marks/AccentFill';
import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';
import { Text, useTypeSize } from '@/core/screen/Text';
import { useResponsive } from '@/core/theme/responsive';
import { WHITE } from '@/core/theme/tokens';
import { zh } from '@/i18n/zh';

import type { SavedMessage } from './favoritesApi';
import { FavoriteFooter } from './FavoriteFooter';
import { NothingSaved } from './NothingSaved';
import { fmtMsgTime } from './savedDates';
import { TopMenu } from './TopMenu';
import { useFavorite } from './useFavorite';

/** Of voice, pictures and files only the words were saved, which say little by themselves. */
const isShown = ({ content, msgType }: SavedMessage) => !!content && (!msgType || msgType === 'text');

/** A saved conversation, to be read and to be continued. */
export function FavoriteChatScreen() {
  const { t } = useSettings();
  const { gutter } = useResponsive();
  const router = useSafeRouter();
  const { favorite, askToRemove, isRemoving, canRemove } = useFavorite('chat');
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  const { title, conversationId, messages } = favorite.data ?? {};
  const shown = (messages ?? []).filter(isShown);
  const time = fmtMsgTime(shown[0]?.createdAt, t);
  return (
    <Screen>
      <PageHeader
        title={title ?? t('收藏的对话')}
        right={
          <IconButton icon="ellipsis-horizontal" label={t('更多操作')} onPress={() => setIsMenuOpen(true)} />
        }
      />
      <LongList
        data={shown}
        keyExtractor={(_, index) => String(index)}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingHorizontal: gutter + 16, paddingTop: 6 }}
        ListHeaderComponent={
          time ? (
            <Text size="note" tone="sub" style={styles.time}>
              {time}
            </Text>
          ) : null
        }
        renderItem={({ item }) => <SavedWords message={item} />}
        ListEmptyComponent={
          <Loaded resource={favorite}>
            {() => <NothingSaved icon="chatbubbles-outline" title={zh('该会话暂无可展示的消息')} />}
          </Loaded>
        }
      />
      <FavoriteFooter>
        <View style={styles.fill}>
          <Button
            icon="chatbubble-ellipses-outline"
            label={t('继续对话')}
            disabled={!conversationId || isRemoving}
            onPress={router.to('/chat', { conversationId })}
          />
        </View>
      </FavoriteFooter>
      <TopMenu
        open={isMenuOpen}
        label={t('取消收藏')}
        icon="star"
        disabled={!canRemove}
        onPress={askToRemove}
        onClose={() => setIsMenuOpen(false)}
      />
    </Screen>
  );
}

function SavedWords({ message: { role, content = '' } }: { message: SavedMessage }) {
  const { palette, t } = useSettings();
  const typeSize = useTypeSize();
  if (role === 'user') {
    return (
      <View style={[styles.bubble, styles.own]}>
        <AccentFill />
        <Text selectable style={styles.light}>
          {content}
        </Text>
      </View>
    );
  }
  return (
    <View
      style={[styles.bubble, styles.answer, { backgroundColor: palette.card, borderColor: palette.border }]}
    >
      <RichAIContent content={cleanMessageContent(content)} fontSize={typeSize('reading')} />
      <Text size="mark" tone="sub">
        {t('内容由AI生成')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  time: { textAlign: 'center', marginBottom: 14 },
  bubble: {
    overflow: 'hidden',
    gap: 10,
    marginBottom: 16,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderRadius: 22,
  },
  own: { alignSelf: 'flex-end', maxWidth: '86%', borderStartEndRadius: 6 },
  answer: { borderStartStartRadius: 6, borderWidth: StyleSheet.hairlineWidth },
  light: { color: WHITE },
});
