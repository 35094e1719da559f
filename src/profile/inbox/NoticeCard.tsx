import { StyleSheet, View } from 'react-native';

import type { ServerNotice } from '@/core/notices/barNotices';
import { titleOfNotice } from '@/core/notices/titleOfNotice';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { IconButton } from '@/core/screen/IconButton';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { zh } from '@/i18n/zh';

import { Sender } from './Sender';
import { shortTimeOf } from './timeOfNotice';

const KINDS = new Map<string | undefined, string>(
  zh([
    ['cultivation', '节气描述'],
    ['archive', '档案动态'],
    ['activity', '活动速递'],
    ['system', '系统通知'],
    ['service', '服务通知'],
  ]),
);

type NoticeCardProps = { notice: ServerNotice; isUnread: boolean; onOpen: () => void; onMore: () => void };

export function NoticeCard({ notice, isUnread, onOpen, onMore }: NoticeCardProps) {
  const { palette, t } = useSettings();
  const { summary, category, sender, created_at } = notice;
  return (
    <View style={[styles.card, { backgroundColor: palette.card, borderColor: palette.border }]}>
      <Sender name={t(sender || '澄岚')} time={shortTimeOf(t, created_at)} isUnread={isUnread}>
        <IconButton icon="ellipsis-horizontal" label={t('更多操作')} onPress={onMore} />
      </Sender>
      <View style={styles.words}>
        <Text role="heading" size="heading" weight="700">
          {titleOfNotice(notice, t)}
        </Text>
        <Text size="note" weight="600" tone="primaryDeep">
          {t(KINDS.get(category) ?? '消息描述')}
        </Text>
        {!!summary && (
          <Text size="body" tone="sub" numberOfLines={2}>
            {t(summary)}
          </Text>
        )}
      </View>
      <Touch onPress={onOpen} style={[styles.open, { borderColor: palette.border }]}>
        <Text size="body" tone="primaryDeep" weight="600" style={styles.label}>
          {t('查看详情')}
        </Text>
        <Icon name="chevron-forward" size={15} tone="dim" />
      </Touch>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 20, borderWidth: 1, paddingHorizontal: 16, paddingTop: 14, marginBottom: 12 },
  words: { gap: 4, paddingVertical: 12 },
  open: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 46,
    borderTopWidth: StyleSheet.hairlineWidth,
  },
  label: { flex: 1 },
});
