import { ScrollView, StyleSheet, View } from 'react-native';

import { isWebAddress } from '@/core/navigation/addresses';
import { useSafeRouter, useSafeSearchParams } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { Icon } from '@/core/screen/Icon';
import { IconButton } from '@/core/screen/IconButton';
import { Loaded } from '@/core/screen/Loaded';
import { Notice } from '@/core/screen/Notice';
import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';
import { Touch } from '@/core/screen/Touch';
import { useResponsive } from '@/core/theme/responsive';
import { bracketed } from '@/i18n/joined';

import { ZODERER_MEDICAL_DISCLAIMER, type ZodererPost } from '../feed/feedRecords';
import { postOf, switchLike } from '../feed/feedResources';
import { useMyIdentity } from '../feed/useMyIdentity';
import { DeliveryMark } from '../look/DeliveryMark';
import { FeedLook, FeedText } from '../look/FeedLook';
import { NameDisc } from '../look/NameDisc';
import { useFeedColors, useQcStyles } from '../look/feedColors';

import { CommentThread } from './CommentThread';
import { KindLine } from './KindLine';
import { PostChips } from './PostChips';
import { PostPictures } from './PostPictures';
import { reportPost } from './reportPost';
import { VideoPlayer } from './VideoPlayer';
import { DetailVoiceBar } from './VoiceBar';

/** One post with all that belongs to it. */
export function ZodererPostScreen() {
  const { t } = useSettings();
  const { postId = '' } = useSafeSearchParams<'/zoderer-post'>();
  const post = useResource(postOf(postId));
  const { gutter } = useResponsive();
  const shown = post.data;
  return (
    <FeedLook>
      <Screen>
        <PageHeader
          title={t('动态详情')}
          right={
            shown && (
              <IconButton
                icon="ellipsis-horizontal"
                label={t('举报内容')}
                onPress={() => reportPost(shown, t)}
              />
            )
          }
        />
        <ScrollView contentContainerStyle={[styles.page, { paddingHorizontal: gutter + 16 }]}>
          <Loaded
            resource={post}
            isEmpty={(found) => !found}
            empty={<Notice icon="document-outline" title={t('动态不存在或已删除')} />}
          >
            {(found) => found && <PostPage post={found} />}
          </Loaded>
        </ScrollView>
      </Screen>
    </FeedLook>
  );
}

function PostPage({ post }: { post: ZodererPost }) {
  const qcStyles = useQcStyles();
  const colors = useFeedColors();
  const { t } = useSettings();
  const router = useSafeRouter();
  const me = useMyIdentity();
  const { author, likedByMe, likeCount, videoUrl, voiceUrl } = post;
  const openAuthor = () => router.push('/zoderer-user', { userId: author.id });
  return (
    <>
      <Touch onPress={openAuthor} style={[qcStyles.cardHead, styles.author]}>
        {author.avatarUrl ? (
          <View style={qcStyles.avatar}>
            <Icon name="person" size={20} tone="primaryDeep" />
          </View>
        ) : (
          <NameDisc name={author.nickname} />
        )}
        <View style={styles.fill}>
          <FeedText look="nickname" numberOfLines={1}>
            {author.nickname}
          </FeedText>
          <DeliveryMark of={post.delivery} />
          <KindLine kind={post.kind}>{author.constitution ? ` · ${t(author.constitution)}` : ''}</KindLine>
        </View>
      </Touch>
      <View style={qcStyles.card}>
        <FeedText look="content" selectable>
          {post.content}
        </FeedText>
        {videoUrl && isWebAddress(videoUrl) && <VideoPlayer uri={videoUrl} hasSound />}
        {voiceUrl && isWebAddress(voiceUrl) && (
          <DetailVoiceBar uri={voiceUrl} durationMs={post.voiceDurationMs} />
        )}
        <PostPictures images={post.images} />
        <PostChips post={post} />
        <View style={qcStyles.actionRow}>
          <Touch
            aria-label={[t('点赞'), likeCount].join(' ')}
            aria-pressed={likedByMe}
            onPress={() => void switchLike(post)}
            style={[qcStyles.actionBtn, styles.act]}
          >
            <Icon
              name={likedByMe ? 'heart' : 'heart-outline'}
              size={20}
              color={likedByMe ? colors.accent : colors.sub}
            />
            <FeedText look="actionText" style={likedByMe && qcStyles.actionTextActive}>
              {likeCount}
            </FeedText>
          </Touch>
          <Touch onPress={openAuthor} style={[qcStyles.actionBtn, styles.act]}>
            <Icon name="person-outline" size={18} tone="sub" />
            <FeedText look="actionText">{t('主页')}</FeedText>
          </Touch>
        </View>
      </View>
      <View style={qcStyles.card}>
        <FeedText look="nickname" role="heading">
          {bracketed(t, t('评论'), post.commentCount)}
        </FeedText>
        <CommentThread post={post} me={me} />
      </View>
      <FeedText look="disclaimer">{t(ZODERER_MEDICAL_DISCLAIMER)}</FeedText>
    </>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1, minWidth: 0 },
  page: { flexGrow: 1, paddingTop: 6, paddingBottom: 40 },
  author: { minHeight: 44 },
  act: { minWidth: 44, minHeight: 44 },
});
