/*
 * Draws the social inbox as one flat list, with conversations first and notices after them, each
 * group under its own heading. The inbox resource feeds rowsOf, which turns both groups into keyed
 * rows; the list then picks a component by the property that a row carries. Loaded data is also
 * passed to inboxIsSeen, so showing the screen is what reports it as seen. Pressing a row leads to
 * a chat, a post or a person's page.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { Button } from '@/core/screen/Button';
import { Icon, type IconName } from '@/core/screen/Icon';
import { PagedList } from '@/core/screen/lists/PagedList';
import { Notice } from '@/core/screen/Notice';
import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';
import { useResponsive } from '@/core/theme/responsive';

import { SOCIAL_INBOX, inboxIsSeen, type Inbox } from '../feed/feedResources';
import type { ZodererNotification } from '../feed/feedRecords';
import { FeedLook, FeedText } from '../look/FeedLook';
import { useFeedColors } from '../look/feedColors';
import type { DmConversation } from '../messages/dmRecords';

import { ConversationRow, NoticeRow } from './inboxRows';

type HeadingRow = { key: string; heading: string; icon: IconName; unread: number };
/**
 * The property beside key tells the three shapes apart. It must be written second, straight after
 * key, in each row literal: getItemType takes Object.keys(row)[1] as the type, giving 'heading',
 * 'conversation' or 'notice'.
 */
type Row =
  HeadingRow | { key: string; conversation: DmConversation } | { key: string; notice: ZodererNotification };

/** Who has written to the user, and what others did with their posts. To look at it is to have read it. */
export function ZodererNotificationsScreen() {
  const { t } = useSettings();
  const router = useSafeRouter();
  const { gutter } = useResponsive();
  const inbox = useResource(SOCIAL_INBOX);
  const { data } = inbox;
  // Runs again whenever data becomes a different object, and does nothing while there is none. The
  // result is not awaited, so drawing the list does not depend on it.
  useEffect(() => {
    if (data) void inboxIsSeen(data);
  }, [data]);

  return (
    <FeedLook>
      <Screen>
        <PageHeader title={t('消息')} />
        <PagedList<Row>
          list={{ ...inbox, data: data && rowsOf(data, t) }}
          empty={
            <Notice icon="notifications-off-outline" title={t('还没有互动，去气场打个招呼吧')}>
              <Button label={t('去气场看看')} onPress={() => router.navigate('/zoderer')} />
            </Notice>
          }
          keyExtractor={({ key }) => key}
          getItemType={(row) => Object.keys(row)[1]}
          contentContainerStyle={{ paddingHorizontal: gutter + 16 }}
          renderItem={({ item: row }) => {
            if ('heading' in row) return <Heading row={row} />;
            if ('conversation' in row) {
              // router.to is called while rendering and what it returns serves as the press
              // handler, unlike router.push below, which is wrapped in a function so that it runs
              // on the press.
              const { peer } = row.conversation;
              return (
                <ConversationRow
                  conversation={row.conversation}
                  onPress={router.to('/zoderer-chat', { peerId: peer.id, peerName: peer.nickname })}
                />
              );
            }
            // Neither of the other two properties was found, so this row is a notice. One with a
            // postId opens that post; one without, such as a notice not tied to a post, opens the
            // page of the person who acted.
            const { postId, actor } = row.notice;
            return (
              <NoticeRow
                notice={row.notice}
                onPress={() =>
                  postId
                    ? router.push('/zoderer-post', { postId })
                    : router.push('/zoderer-user', { userId: actor.id })
                }
              />
            );
          }}
        />
      </Screen>
    </FeedLook>
  );
}

/**
 * Takes t as an argument because it is a plain function and may not call hooks. The conversation
 * prefix keeps a peer's id from colliding with a notice's id among the list keys. Unread is a sum
 * of messages for conversations but a count of rows for notices: conversations with 2, 0 and 3
 * unread give 5, while three notices of which one is read give 2.
 */
function rowsOf({ conversations, notices }: Inbox, t: (text: string) => string): Row[] {
  // Without this, two bare headings would fill the list and its empty notice would not appear.
  // When just one group is empty, its heading still stands.
  if (conversations.length + notices.length === 0) return [];
  return [
    {
      key: 'conversations',
      heading: t('好友对话'),
      icon: 'chatbubbles-outline',
      unread: conversations.reduce((sum, { unread }) => sum + unread, 0),
    },
    ...conversations.map((conversation) => ({ key: `with ${conversation.peer.id}`, conversation })),
    {
      key: 'notices',
      heading: t('互动通知'),
      icon: 'notifications-outline',
      unread: notices.filter(({ read }) => !read).length,
    },
    ...notices.map((notice) => ({ key: notice.id, notice })),
  ];
}

/**
 * The number is left out at zero, so a group with nothing unread shows just its icon and name.
 */
const Heading = ({ row: { heading, icon, unread } }: { row: HeadingRow }) => {
  const colors = useFeedColors();
  return (
    <View style={styles.heading}>
      <Icon name={icon} size={17} tone="primaryDeep" />
      <FeedText look="nickname" role="heading">
        {heading}
      </FeedText>
      {unread > 0 && (
        <FeedText look="nickname" style={{ color: colors.danger }}>
          {unread}
        </FeedText>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingTop: 16, paddingBottom: 10 },
});
