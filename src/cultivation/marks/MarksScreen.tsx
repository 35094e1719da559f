import { use, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { ResourceOwner } from '@/core/requests/queryClient';
import { usePages } from '@/core/requests/usePages';
import { Button } from '@/core/screen/Button';
import { Icon } from '@/core/screen/Icon';
import { IconButton } from '@/core/screen/IconButton';
import { PagedList } from '@/core/screen/lists/PagedList';
import { Breath } from '@/core/screen/motion/Breath';
import { Notice } from '@/core/screen/Notice';
import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { useRoomForWords, WORDS_ROW } from '@/core/screen/text/useRoomForWords';
import { CONTENT_MAX_W } from '@/core/theme/responsive';
import { GOLD_LINE } from '@/core/theme/tokens';
import { tpl } from '@/i18n/tpl';

import { fmtDateCN, markTimeOf, MARKS, markTitleOf, type CultivationMark } from './cultivationMarks';
import { MarkDetail } from './MarkDetail';
import { MarkHours, MarkPictures } from './MarkParts';

/** All that somebody left after their practice, the latest first. */
export function MarksScreen() {
  const { t } = useSettings();
  const router = useSafeRouter();
  // Nobody has marks before they sign in.
  const marks = usePages(MARKS, { enabled: use(ResourceOwner) !== null });
  const [opened, setOpened] = useState<CultivationMark>();
  const write = () => router.navigate('/cultivation');
  return (
    <Screen safeAreaEdges={['top', 'left', 'right']} scrollable>
      <PageHeader
        title={t('印记')}
        right={<IconButton icon="create-outline" label={t('去留印记')} onPress={write} />}
      />
      <View style={styles.column}>
        {marks.isLoading ? (
          <Breath words={t('印记加载中…')} />
        ) : marks.error && !marks.data ? (
          <Notice
            icon="cloud-offline-outline"
            title={t('印记加载失败')}
            text={t('网络异常，请检查网络后重试')}
          >
            <Button kind="quiet" icon="refresh" label={t('重试')} onPress={marks.reload} />
          </Notice>
        ) : (
          <PagedList
            list={{ ...marks, data: marks.data ?? [] }}
            renderItem={({ item }) => <MarkCard mark={item} onPress={() => setOpened(item)} />}
            keyExtractor={({ id }) => id}
            ListHeaderComponent={<Summary total={marks.latest?.total ?? 0} onWrite={write} />}
            empty={
              <Notice
                icon="bookmark-outline"
                title={t('还没有印记')}
                text={t('去灵境完成一次修炼，留下第一个印记吧')}
              >
                <Button label={t('去留印记')} onPress={write} />
              </Notice>
            }
            moreLabel={t('加载更多')}
            end={t('— 已展示全部印记 —')}
            contentContainerStyle={styles.list}
          />
        )}
      </View>
      <MarkDetail mark={opened} onClose={() => setOpened(undefined)} />
    </Screen>
  );
}

function Summary({ total, onWrite }: { total: number; onWrite: () => void }) {
  const { palette, t } = useSettings();
  const words = useRoomForWords();
  return (
    <View style={styles.summary}>
      <View style={[styles.card, styles.count, { backgroundColor: palette.card }]}>
        <View style={words}>
          <Text role="heading" size="heading" weight="700">
            {t('修炼印记')}
          </Text>
          <Text size="detail" tone="sub">
            {total > 0
              ? tpl(t, '已累计留印 {n} 次，坚持见证每一次修炼', { n: total })
              : t('每次修炼后留下印记，记录当下感受')}
          </Text>
        </View>
        {/* Below an empty page's words stands the same button. */}
        {total > 0 && <Button kind="quiet" label={t('去留印记')} onPress={onWrite} />}
      </View>
      <Text size="detail" weight="600" tone="sub">
        {t('已保存的记录')}
      </Text>
    </View>
  );
}

function MarkCard({ mark, onPress }: { mark: CultivationMark; onPress: () => void }) {
  const { palette, t } = useSettings();
  const { note, imageUrls, markDate, createdAt } = mark;
  return (
    <Touch
      onPress={onPress}
      style={[styles.card, { backgroundColor: palette.card, borderColor: palette.border }]}
    >
      <View style={styles.head}>
        <Icon name="bookmark" size={18} tone="primary" />
        <View style={styles.grow}>
          <Text size="heading" weight="700">
            {t(markTitleOf(mark))}
          </Text>
          <MarkHours mark={mark} />
        </View>
        <View>
          <Text size="note" tone="sub" style={styles.end}>
            {fmtDateCN(markDate, t)}
          </Text>
          <Text size="note" tone="sub" style={styles.end}>
            {markTimeOf(createdAt)}
          </Text>
        </View>
      </View>
      {!!note && (
        <Text size="body" numberOfLines={2}>
          {note}
        </Text>
      )}
      <MarkPictures urls={imageUrls} size={96} />
      <View style={styles.foot}>
        <Text size="detail" weight="600" tone="primaryDeep">
          {t('查看详情')}
        </Text>
        <Icon name="chevron-forward" size={14} tone="primaryDeep" />
      </View>
    </Touch>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, width: '100%', maxWidth: CONTENT_MAX_W, alignSelf: 'center' },
  list: { paddingHorizontal: 16, paddingBottom: 40 },
  summary: { gap: 14, paddingTop: 6, paddingBottom: 10 },
  card: { gap: 10, marginBottom: 12, padding: 16, borderRadius: 22, borderWidth: StyleSheet.hairlineWidth },
  count: { ...WORDS_ROW, marginBottom: 0, borderColor: GOLD_LINE },
  head: { flexDirection: 'row', gap: 10 },
  grow: { flex: 1, minWidth: 0 },
  end: { textAlign: 'right' },
  foot: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 3 },
});
