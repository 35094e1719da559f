import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { ButtonRow } from '@/core/screen/ButtonRow';
import { Dialog } from '@/core/screen/Dialog';
import { Icon } from '@/core/screen/Icon';
import { IconButton } from '@/core/screen/IconButton';
import { PictureView } from '@/core/screen/PictureView';
import { Plaque } from '@/core/screen/Plaque';
import { Text } from '@/core/screen/Text';
import { tpl } from '@/i18n/tpl';
import type { ComicStorySummary } from '@/persona/generation/personaApi';

type MyStoriesProps = {
  stories: readonly ComicStorySummary[];
  onPublish: (id: string) => unknown;
  onDelete: (id: string) => unknown;
};

/** What the user has had painted. */
export function MyStories({ stories, onPublish, onDelete }: MyStoriesProps) {
  const { t, palette } = useSettings();
  const [leaving, setLeaving] = useState<string>();
  const remove = () => {
    setLeaving(undefined);
    if (leaving) void onDelete(leaving);
  };
  return (
    <Plaque title={t('我的作品')} icon="albums-outline">
      {stories.map(({ id, title, coverUrl, partnerName, panelCount, visibility, postId }) => (
        <View key={id} style={styles.row}>
          <PictureView
            source={coverUrl ? { uri: coverUrl } : undefined}
            contentFit="cover"
            style={[styles.cover, { backgroundColor: palette.primaryLight }]}
          />
          <View style={styles.words}>
            <Text weight="700" numberOfLines={2}>
              {title || t('未命名作品')}
            </Text>
            <Text size="detail" tone="sub">
              {[
                partnerName,
                tpl(t, '{n} 格', { n: panelCount }),
                visibility === 'public' || postId ? t('已发布') : t('未发布'),
              ]
                .filter(Boolean)
                .join(' · ')}
            </Text>
          </View>
          {postId ? (
            <View accessible aria-label={t('已发布')} style={styles.mark}>
              <Icon name="checkmark-circle" size={22} tone="safe" />
            </View>
          ) : (
            <IconButton
              icon="share-social-outline"
              label={t('发布到气场')}
              onPress={() => void onPublish(id)}
            />
          )}
          <IconButton icon="trash-outline" label={t('删除')} onPress={() => setLeaving(id)} />
        </View>
      ))}
      <Dialog open={!!leaving} label={t('删除这幅作品？')} onClose={() => setLeaving(undefined)}>
        <View style={styles.question}>
          <Text role="heading" size="heading" weight="700">
            {t('删除这幅作品？')}
          </Text>
          <Text size="body" tone="sub">
            {t('删除后不可恢复；已发布到气场的动态不受影响')}
          </Text>
        </View>
        <ButtonRow>
          <Button kind="quiet" label={t('取消')} onPress={() => setLeaving(undefined)} />
          <Button kind="danger" label={t('删除')} onPress={remove} />
        </ButtonRow>
      </Dialog>
    </Plaque>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 72 },
  cover: { width: 51, height: 68, borderRadius: 10 },
  words: { flex: 1, gap: 2 },
  mark: { width: 34, alignItems: 'center' },
  question: { gap: 8 },
});
