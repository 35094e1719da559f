import { StyleSheet, View } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Icon } from '@/core/screen/Icon';
import { Sheet } from '@/core/screen/Sheet';
import { Text } from '@/core/screen/Text';
import { useAuth } from '@/core/session/AuthProvider';
import { shareMarkToZoderer } from '@/social/feed/publishing';
import { useMyIdentity } from '@/social/feed/useMyIdentity';

import { fmtDateCN, markTimeOf, markTitleOf, type CultivationMark } from './cultivationMarks';
import { MarkHours, MarkPictures } from './MarkParts';

type MarkDetailProps = { mark: CultivationMark | undefined; onClose: () => void };

/** A mark as it was left, and its way into the community. */
export function MarkDetail({ mark, onClose }: MarkDetailProps) {
  const { t } = useSettings();
  return (
    <Sheet open={!!mark} title={mark ? t(markTitleOf(mark)) : ''} icon="bookmark" onClose={onClose}>
      {mark && <Detail mark={mark} onClose={onClose} />}
    </Sheet>
  );
}

function Detail({ mark, onClose }: { mark: CultivationMark; onClose: () => void }) {
  const { palette, t } = useSettings();
  const router = useSafeRouter();
  const { session } = useAuth();
  const me = useMyIdentity();
  const { taskId, taskName, meridian, timeRange, note, imageUrls, markDate, createdAt } = mark;

  const share = async () => {
    if (!session) return showAlert(t('请先登录'), t('登录后才能分享到气场'));
    try {
      const shared = { taskId, taskName, meridian, timeRange, note, imageUrls: [...imageUrls] };
      const { ok } = await shareMarkToZoderer(shared, me);
      if (!ok) return showAlert(t('分享失败'), t('印记内容不符合社区规范，请调整后重试'));
      onClose();
      showAlert(t('已分享到气场'), t('同道中人可在气场「养生打卡」话题下看到你的印记'), [
        { text: t('好的'), style: 'cancel' },
        { text: t('去气场看看'), onPress: () => router.navigate('/zoderer') },
      ]);
    } catch (error) {
      console.error('share mark failed:', error);
      showAlert(t('分享失败'), t('网络异常，请稍后重试'));
    }
  };
  return (
    <>
      <MarkHours mark={mark} />
      <View style={styles.date}>
        <Icon name="calendar-outline" size={16} tone="sub" />
        <Text size="detail" tone="sub">{`${fmtDateCN(markDate, t)} ${markTimeOf(createdAt)}`}</Text>
      </View>
      {!!note && (
        <View style={[styles.note, { backgroundColor: palette.primaryLight }]}>
          <Text size="note" weight="700" tone="sub">
            {t('当下感受')}
          </Text>
          <Text>{note}</Text>
        </View>
      )}
      <MarkPictures urls={imageUrls} size={240} />
      <Button icon="share-social-outline" label={t('分享到气场')} onPress={share} />
    </>
  );
}

const styles = StyleSheet.create({
  date: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  note: { gap: 4, padding: 14, borderRadius: 16 },
});
