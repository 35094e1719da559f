import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { showToast } from '@/core/dialogs/toast';
import { toggled } from '@/core/form/Choices';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import type { ServerNotice } from '@/core/notices/barNotices';
import { deleteNotice, INBOX, markNoticeRead, NOTICES } from '@/core/notices/inbox';
import { useNoticePermission } from '@/core/notices/useNoticePermission';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { markStale } from '@/core/requests/resource';
import { usePages } from '@/core/requests/usePages';
import { Icon } from '@/core/screen/Icon';
import { PagedList } from '@/core/screen/lists/PagedList';
import { Notice } from '@/core/screen/Notice';
import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';
import { Text } from '@/core/screen/Text';
import { TextLink } from '@/core/screen/TextLink';
import { Touch } from '@/core/screen/Touch';
import { CONTENT_MAX_W } from '@/core/theme/responsive';

import { NoticeActions } from './NoticeActions';
import { NoticeCard } from './NoticeCard';
import { placeOfNotice } from './placeOfNotice';

/** The user's inbox. */
export function NotificationsScreen() {
  const { t } = useSettings();
  const router = useSafeRouter();
  const inbox = usePages(NOTICES);
  const [chosen, setChosen] = useState<ServerNotice>();
  const [read, setRead] = useState<readonly string[]>([]);
  const [deleted, setDeleted] = useState<readonly string[]>([]);
  const notices = inbox.data?.filter(({ id }) => !deleted.includes(id));

  const open = (notice: ServerNotice) => {
    setRead((ids) => [...ids, notice.id]);
    // Unread on the service, it is unread here when the list comes again.
    markNoticeRead(notice.id).then(
      () => markStale(INBOX),
      () => {},
    );
    const { path, params } = placeOfNotice(notice);
    router.push(path, params);
  };

  const remove = async ({ id }: ServerNotice) => {
    setDeleted((ids) => [...ids, id]);
    try {
      await deleteNotice(id);
      await markStale(INBOX);
    } catch {
      setDeleted((ids) => toggled(ids, id));
      showToast({ kind: 'error', title: t('删除失败，请重试') });
    }
  };

  return (
    <Screen scrollable>
      <PageHeader
        title={t('消息')}
        right={<TextLink label={t('管理')} onPress={router.to('/notification-settings')} />}
      />
      <View style={styles.page}>
        <PermissionBanner />
        <PagedList
          list={{ ...inbox, data: notices }}
          empty={<Notice icon="notifications-outline" title={t('暂无消息')} />}
          keyExtractor={({ id }) => id}
          contentContainerStyle={styles.list}
          renderItem={({ item }) => (
            <NoticeCard
              notice={item}
              isUnread={!item.read && !read.includes(item.id)}
              onOpen={() => open(item)}
              onMore={() => setChosen(item)}
            />
          )}
          extraData={read}
        />
      </View>
      <NoticeActions notice={chosen} onClose={() => setChosen(undefined)} onDelete={remove} />
    </Screen>
  );
}

function PermissionBanner() {
  const { palette, t } = useSettings();
  const { isGranted, ask } = useNoticePermission();
  if (isGranted !== false) return null;
  return (
    <Touch onPress={ask} style={[styles.banner, { backgroundColor: palette.primaryLight }]}>
      <Icon name="notifications-outline" size={22} tone="primaryDeep" />
      <View style={styles.words}>
        <Text size="body" weight="700">
          {t('开启系统通知')}
        </Text>
        <Text size="note" tone="sub">
          {t('澄岚开着时，新消息也显示在手机通知栏；没开时，打开就能看到')}
        </Text>
      </View>
      <Text size="body" weight="700" tone="primaryDeep">
        {t('去授权')}
      </Text>
    </Touch>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, width: '100%', maxWidth: CONTENT_MAX_W, alignSelf: 'center' },
  list: { paddingHorizontal: 16, paddingTop: 8, paddingBottom: 40 },
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 16,
    marginVertical: 6,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderRadius: 18,
  },
  words: { flex: 1, gap: 2 },
});
