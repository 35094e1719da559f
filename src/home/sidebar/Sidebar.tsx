import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import { titleOfNotice } from '@/core/notices/titleOfNotice';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon, type IconName } from '@/core/screen/Icon';
import { layersGone } from '@/core/screen/layers/leaving';
import { CountBadge } from '@/core/screen/marks/CountBadge';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { hexToRgba } from '@/core/theme/skins';
import { tpl } from '@/i18n/tpl';

import { useHistory } from './conversations';
import type { HistoryEntry, HistoryGroup } from './historyGroups';
import type { SidebarNotice } from './notices';

type SidebarProps = {
  notices: readonly SidebarNotice[];
  unread: number;
  collapsed: readonly HistoryGroup[];
  onToggle: (group: HistoryGroup) => void;
  onClose: () => void;
};

/** Notices, earlier conversations, and the ways to archive and settings. */
export function Sidebar({ notices, unread, collapsed, onToggle, onClose }: SidebarProps) {
  const { t } = useSettings();
  const { top, bottom } = useSafeAreaInsets();
  const router = useSafeRouter();
  const history = useHistory();

  const open: typeof router.push = (path, params) => {
    onClose();
    void layersGone().then(() => router.push(path, params));
  };

  return (
    <View style={[styles.sidebar, { paddingTop: top + 14 }]}>
      <View style={styles.head}>
        <Touch aria-label={t('关于澄岚')} onPress={() => open('/settings-about')} style={styles.brand}>
          <Image source={require('../../../assets/brand/logo.png')} style={styles.logo} />
          <Text size="title" weight="300" style={styles.name}>
            {t('澄岚')}
          </Text>
        </Touch>
        <SidebarAction icon="document-text-outline" label={t('档案')} onPress={() => open('/life-archive')} />
        <SidebarAction icon="settings-outline" label={t('设置')} onPress={() => open('/settings')} />
      </View>
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { paddingBottom: bottom + 24 }]}
      >
        <View style={styles.section}>
          <Text role="heading" size="detail" weight="600" tone="sub">
            {t('通知消息')}
          </Text>
          <Touch onPress={() => open('/notifications')} style={styles.inbox}>
            <Text size="note" tone="sub">
              {t('有新消息')}
            </Text>
            <CountBadge count={unread} />
            <Icon name="chevron-forward" size={14} tone="dim" />
          </Touch>
        </View>
        {notices.map((notice) => (
          <Touch
            key={notice.id}
            onPress={() => open('/notification-detail', { id: notice.id })}
            style={styles.row}
          >
            <View style={[styles.seal, { backgroundColor: hexToRgba(notice.color, 0.14) }]}>
              <Icon name={notice.icon} size={16} color={notice.color} />
            </View>
            <Text numberOfLines={1} style={styles.title}>
              {titleOfNotice(notice, t)}
            </Text>
            <Text size="note" tone="sub">
              {notice.time}
            </Text>
          </Touch>
        ))}

        <View style={[styles.section, styles.next]}>
          <Text role="heading" size="detail" weight="600" tone="sub">
            {t('历史对话')}
          </Text>
        </View>
        {history.map((entry) => {
          const isCollapsed = collapsed.includes(entry.group);
          return (
            <View key={entry.id}>
              {entry.date && (
                <Touch
                  aria-expanded={!isCollapsed}
                  onPress={() => onToggle(entry.group)}
                  style={styles.group}
                >
                  <Text size="detail" weight="600" tone="primaryDeep">
                    {t(entry.date)}
                  </Text>
                  <Icon name={isCollapsed ? 'chevron-down' : 'chevron-up'} size={14} tone="primaryDeep" />
                </Touch>
              )}
              {!isCollapsed && (
                <HistoryRow entry={entry} onPress={() => open('/chat', { conversationId: entry.convId })} />
              )}
            </View>
          );
        })}
      </ScrollView>
    </View>
  );
}

type SidebarActionProps = { icon: IconName; label: string; onPress: () => void };

function SidebarAction({ icon, label, onPress }: SidebarActionProps) {
  const { palette } = useSettings();
  return (
    <Touch onPress={onPress} style={styles.action}>
      <View style={[styles.seal, { backgroundColor: palette.primaryLight }]}>
        <Icon name={icon} size={20} tone="primaryDeep" />
      </View>
      <Text size="mark" tone="sub">
        {label}
      </Text>
    </Touch>
  );
}

function HistoryRow({ entry, onPress }: { entry: HistoryEntry; onPress: () => void }) {
  const { t, resolvedLanguage } = useSettings();
  return (
    <Touch onPress={onPress} style={styles.row}>
      <Text numberOfLines={1} style={styles.title}>
        {t(entry.title)}
      </Text>
      <Text size="note" tone="sub">
        {entry.time || dayLabel(entry.subDate ?? '', resolvedLanguage, t)}
      </Text>
    </Touch>
  );
}

/** A weekday is a word; month and day are numbers in a sentence of the user's language. */
function dayLabel(subDate: string, language: string, t: (text: string) => string): string {
  if (language === 'zh-CN') return subDate;
  const day = /^(\d+)月(\d+)日$/.exec(subDate);
  return day ? tpl(t, '{m}月{d}日', { m: day[1], d: day[2] }) : t(subDate);
}

const styles = StyleSheet.create({
  sidebar: { flex: 1 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 14, paddingHorizontal: 20, paddingBottom: 14 },
  brand: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10 },
  logo: { width: 48, height: 48 },
  name: { letterSpacing: 4 },
  action: { minWidth: 44, alignItems: 'center', gap: 3 },
  content: { paddingHorizontal: 20 },
  section: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 44 },
  next: { marginTop: 14 },
  inbox: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 44 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48 },
  seal: { width: 32, height: 32, borderRadius: 16, alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1 },
  group: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 44 },
});
