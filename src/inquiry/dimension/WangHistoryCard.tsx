import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { useWrite } from '@/core/requests/useWrite';
import { Button } from '@/core/screen/Button';
import { Dialog } from '@/core/screen/Dialog';
import { Icon } from '@/core/screen/Icon';
import { Loaded } from '@/core/screen/Loaded';
import { PictureView } from '@/core/screen/PictureView';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { momentInFull } from '@/i18n/dayInFigures';
import { tpl } from '@/i18n/tpl';

import { FindingCard, FindingLines } from '../findings/FindingCard';
import { FindingTag } from '../findings/FindingTags';
import { useReloadOnFocus } from '../findings/useReloadOnFocus';
import { EmptyLine } from './EmptyLine';
import { deleteWangPhoto, wangHistory, type WangHistoryRecord } from './wwqCard';
import { WANG_PART_LABELS } from './wwqDimensions';

/** The photos taken of one part of the body, each with what was seen in it. */
export function WangHistoryCard({ part }: { part: string }) {
  const { t } = useSettings();
  const router = useSafeRouter();
  const photos = useResource(wangHistory(part));
  useReloadOnFocus(photos.reload);
  const [opened, setOpened] = useState<WangHistoryRecord>();
  const take = (
    <Touch onPress={router.to('/camera', { mode: part })} style={styles.take}>
      <Icon name="camera-outline" size={15} tone="primaryDeep" />
      <Text size="detail" weight="600" tone="primaryDeep">
        {tpl(t, '拍摄{part}', { part: t(WANG_PART_LABELS.get(part) ?? '') })}
      </Text>
    </Touch>
  );
  return (
    <FindingCard icon="images-outline" title={t('历史望诊记录')} extra={take}>
      <Loaded
        resource={photos}
        empty={
          <EmptyLine icon="image-outline" text={t('暂无历史记录，每次拍摄识别后将自动留存影像与分析')} />
        }
      >
        {(records) => (
          <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
            {records.map((record) => (
              <Touch key={record.id} onPress={() => setOpened(record)} style={styles.tile}>
                <PictureView source={record.imageUrl} contentFit="cover" style={styles.thumb} />
                <Text size="detail" weight="600" numberOfLines={1}>
                  {t(record.syndrome || record.partLabel)}
                </Text>
                <Text size="mark" tone="sub">
                  {momentInFull(record.createdAt)}
                </Text>
              </Touch>
            ))}
          </ScrollView>
        )}
      </Loaded>
      <WangRecordDialog part={part} record={opened} onClose={() => setOpened(undefined)} />
    </FindingCard>
  );
}

type WangRecordDialogProps = { part: string; record: WangHistoryRecord | undefined; onClose: () => void };

function WangRecordDialog({ part, record, onClose }: WangRecordDialogProps) {
  const { t } = useSettings();
  const removal = useWrite(
    async (photo: WangHistoryRecord) => {
      await deleteWangPhoto(photo);
      onClose();
    },
    { stale: [wangHistory(part)], onFailure: (reason) => showAlert(t('删除失败'), t(reason)) },
  );
  const askToRemove = (photo: WangHistoryRecord) =>
    showAlert(t('删除这张照片？'), t('照片和对它的说明会一并删除，不能恢复。'), [
      { text: t('取消'), style: 'cancel' },
      { text: t('删除'), style: 'destructive', onPress: () => void removal.run(photo) },
    ]);
  return (
    <Dialog open={!!record} label={t('历史望诊记录')} onClose={onClose}>
      {record && (
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.column}>
          <PictureView source={record.imageUrl} contentFit="cover" style={styles.photo} />
          <View style={styles.head}>
            <Text role="heading" size="heading" weight="700">
              {tpl(t, '{part}望诊分析', { part: t(record.partLabel) })}
            </Text>
            <Text size="note" tone="sub">
              {momentInFull(record.createdAt)}
            </Text>
          </View>
          {!!record.syndrome && (
            <View style={styles.head}>
              <FindingTag text={t(record.syndrome)} />
              {!!record.confidence && record.confidence > 0 && (
                <Text size="note" tone="sub">
                  {`${t('置信度')} ${Math.round(record.confidence)}%`}
                </Text>
              )}
            </View>
          )}
          {!!record.syndromeDesc && <Text size="body">{record.syndromeDesc}</Text>}
          <Seen title={t('望诊所见')} texts={record.findings} />
          <Seen title={t('调理建议')} texts={record.advice} />
          <Text size="note" tone="sub">
            {t('* 望诊分析由 AI 生成，仅供参考，不构成医疗诊断')}
          </Text>
        </ScrollView>
      )}
      {record && (
        <Button
          kind="danger"
          icon="trash-outline"
          label={t('删除')}
          busy={removal.isBusy}
          onPress={() => askToRemove(record)}
        />
      )}
      <Button kind="quiet" label={t('关闭')} onPress={onClose} />
    </Dialog>
  );
}

function Seen({ title, texts }: { title: string; texts: readonly string[] | null | undefined }) {
  if (!texts?.length) return null;
  return (
    <View style={styles.seen}>
      <Text size="body" weight="700">
        {title}
      </Text>
      <FindingLines texts={texts} />
    </View>
  );
}

const styles = StyleSheet.create({
  take: { minHeight: 44, marginVertical: -12, flexDirection: 'row', alignItems: 'center', gap: 5 },
  strip: { gap: 12 },
  tile: { width: 128, gap: 2 },
  thumb: { width: 128, height: 96, marginBottom: 4, borderRadius: 14 },
  column: { gap: 14 },
  photo: { width: '100%', height: 260, borderRadius: 18 },
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 10, rowGap: 4 },
  seen: { gap: 8 },
});
