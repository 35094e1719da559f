import { StyleSheet, View } from 'react-native';

import type { ServerNotice } from '@/core/notices/barNotices';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Row } from '@/core/screen/settingsKit';
import { Sheet } from '@/core/screen/Sheet';

type NoticeActionsProps = {
  notice: ServerNotice | undefined;
  onClose: () => void;
  onDelete: (notice: ServerNotice) => void;
};

/** What can be done with one notice, and with notices at all. */
export function NoticeActions({ notice, onClose, onDelete }: NoticeActionsProps) {
  const { palette, t } = useSettings();
  const router = useSafeRouter();
  const card = [styles.card, { borderColor: palette.border }];
  const closing = (then: () => void) => () => {
    onClose();
    then();
  };
  return (
    <Sheet open={!!notice} title={t(notice?.sender || '澄岚')} onClose={onClose}>
      {notice && (
        <>
          <View style={card}>
            <Row icon="trash-outline" label={t('删除')} danger onPress={closing(() => onDelete(notice))} />
            <Row
              icon="flag-outline"
              label={t('反馈与投诉')}
              last
              onPress={closing(() => router.push('/feedback'))}
            />
          </View>
          <View style={card}>
            <Row icon="time-outline" label={t('查看历史消息')} onPress={onClose} />
            <Row
              icon="options-outline"
              label={t('消息管理')}
              last
              onPress={closing(() => router.push('/notification-settings'))}
            />
          </View>
          <Button kind="quiet" label={t('取消')} onPress={onClose} />
        </>
      )}
    </Sheet>
  );
}

const styles = StyleSheet.create({ card: { borderWidth: 1, borderRadius: 18, overflow: 'hidden' } });
