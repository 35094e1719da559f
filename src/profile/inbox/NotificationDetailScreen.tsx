import { StyleSheet, View } from 'react-native';

import { useSafeSearchParams } from '@/core/navigation/safeRouter';
import type { ServerNotice } from '@/core/notices/barNotices';
import { noticeOf } from '@/core/notices/inbox';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { ServerError } from '@/core/requests/callServer';
import { useResource } from '@/core/requests/useResource';
import { Button } from '@/core/screen/Button';
import { Loaded } from '@/core/screen/Loaded';
import { Notice } from '@/core/screen/Notice';
import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';
import { Text } from '@/core/screen/Text';
import { CONTENT_MAX_W } from '@/core/theme/responsive';
import { useSilencing } from '@/social/people/useSilencing';

import { Sender } from './Sender';
import { fullTimeOf } from './timeOfNotice';

const NOT_FOUND = 404;

export function NotificationDetailScreen() {
  const { t } = useSettings();
  const { id = '' } = useSafeSearchParams<'/notification-detail'>();
  const notice = useResource(noticeOf(id), { enabled: id !== '' });
  const { data, error } = notice;
  const isGone = !id || (!data && error instanceof ServerError && error.status === NOT_FOUND);
  return (
    <Screen>
      <PageHeader title={t('消息详情')} />
      {isGone ? (
        <Notice icon="mail-open-outline" title={t('消息不存在或已删除')} />
      ) : (
        <Loaded resource={notice}>
          {(found) => (
            <View style={styles.page}>
              <Letter notice={found} />
              {found.about && <Silencing person={found.about} />}
            </View>
          )}
        </Loaded>
      )}
    </Screen>
  );
}

/** As it was written: in the sender's own words. */
function Letter({ notice }: { notice: ServerNotice }) {
  const { t, palette } = useSettings();
  const { title, summary, content = '', sender = '', created_at } = notice;
  const paragraphs = content.split('\n').filter((line) => line.trim());
  return (
    <View style={[styles.card, { backgroundColor: palette.card, borderColor: palette.border }]}>
      <Sender name={sender} time={fullTimeOf(t, created_at)} />
      <Text role="heading" size="title" weight="700">
        {title}
      </Text>
      {!!summary && <Text tone="sub">{summary}</Text>}
      {paragraphs.length > 0 && <View style={[styles.rule, { backgroundColor: palette.border }]} />}
      {paragraphs.map((paragraph, index) => (
        <Text key={index} selectable>
          {paragraph}
        </Text>
      ))}
    </View>
  );
}

/** Whoever is new in the family can be kept quiet from where one reads of them. */
function Silencing({ person }: { person: { id: string; name: string } }) {
  const { item } = useSilencing(person);
  const { t } = useSettings();
  return <Button kind="quiet" icon={item.icon} label={t(item.label)} onPress={item.run} />;
}

const styles = StyleSheet.create({
  page: {
    width: '100%',
    maxWidth: CONTENT_MAX_W,
    alignSelf: 'center',
    paddingHorizontal: 16,
    paddingTop: 8,
    gap: 16,
  },
  card: { padding: 20, gap: 12, borderWidth: 1, borderRadius: 22 },
  rule: { height: StyleSheet.hairlineWidth },
});
