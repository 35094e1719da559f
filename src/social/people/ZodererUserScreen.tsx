import { showAlert } from '@/core/dialogs/showAlert';
import { useSafeRouter, useSafeSearchParams } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { usePages } from '@/core/requests/usePages';
import { useResource } from '@/core/requests/useResource';
import { PagedList } from '@/core/screen/lists/PagedList';
import { Notice } from '@/core/screen/Notice';
import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';
import { useResponsive } from '@/core/theme/responsive';

import type { ZodererPost } from '../feed/feedRecords';
import { memberProfileOf, MY_PROFILE_ID, showPublic, worksOf } from '../feed/feedResources';
import { publishMemoToFeed } from '../feed/publishing';
import { FeedLook } from '../look/FeedLook';
import { useFeedColors } from '../look/feedColors';

import { UserHead } from './UserHead';
import { WorkCell } from './WorkCell';

/** Somebody's page in the community; on one's own stands also what nobody else sees. */
export function ZodererUserScreen() {
  const colors = useFeedColors();
  const { t } = useSettings();
  const router = useSafeRouter();
  const { gutter } = useResponsive();
  const { userId = '' } = useSafeSearchParams<'/zoderer-user'>();
  const myId = useResource(MY_PROFILE_ID);
  const isKnown = myId.data !== undefined || !!myId.error;
  const isMe = isKnown ? myId.data === userId : undefined;
  const works = usePages(worksOf(userId, !!isMe), { enabled: isKnown && !!userId });
  const profile = useResource(memberProfileOf(userId), { enabled: !!userId });
  const isNobody = !userId || (isMe === false && profile.data === null && works.data?.length === 0);

  const publish = async (post: ZodererPost) => {
    if (await publishMemoToFeed(post.id)) showPublic(post.id);
    else showAlert(t('发布失败，请重试'));
  };
  const askToPublish = (post: ZodererPost) =>
    showAlert(t('发布到气场'), t('发布后同修可在气场「修心感悟」看到这条记忆'), [
      { text: t('取消'), style: 'cancel' },
      { text: t('查看'), onPress: router.to('/zoderer-post', { postId: post.id }) },
      { text: t('发布到气场'), onPress: () => void publish(post) },
    ]);
  if (isNobody) {
    return (
      <FeedLook>
        <Screen>
          <PageHeader title={t('同修主页')} />
          <Notice icon="person-outline" title={t('没有找到这位同修')} />
        </Screen>
      </FeedLook>
    );
  }
  return (
    <FeedLook>
      <Screen safeAreaEdges={['left', 'right']} backgroundColor={colors.cardSolid}>
        <PagedList
          list={{ ...works, isLoading: works.isLoading || !isKnown }}
          numColumns={3}
          ListHeaderComponent={
            <UserHead
              userId={userId}
              isMe={isMe}
              author={profile.data ?? works.data?.[0]?.author}
              loaded={works.data?.length}
            />
          }
          empty={<Notice icon="planet-outline" title={t('还没有发布过动态')} />}
          onEndReachedThreshold={0.4}
          keyExtractor={({ id }) => id}
          contentContainerStyle={{ paddingHorizontal: gutter, paddingBottom: 40 }}
          renderItem={({ item: post }) => (
            <WorkCell
              post={post}
              onPress={router.to('/zoderer-post', { postId: post.id })}
              // Of any other a slow press opens it, as a quick one does.
              onHold={isMe && post.visibility === 'private' ? () => askToPublish(post) : undefined}
            />
          )}
        />
      </Screen>
    </FeedLook>
  );
}
