import { StyleSheet, View } from 'react-native';

import { isWebAddress } from '@/core/navigation/addresses';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { UserAvatar } from '@/core/profiles/UserAvatar';
import { Icon, type IconName } from '@/core/screen/Icon';
import { IconButton } from '@/core/screen/IconButton';
import { Touch } from '@/core/screen/Touch';

import { MOST_IMAGES } from '../feed/contentRules';
import type { ZodererPost } from '../feed/feedRecords';
import { FeedText } from '../look/FeedLook';
import { fmtTime } from '../look/fmtTime';
import { NameDisc } from '../look/NameDisc';
import { useFeedColors, useQcStyles } from '../look/feedColors';

import { AromaBlock } from './AromaBlock';
import { KindLine } from './KindLine';
import { PostChips } from './PostChips';
import { PostPictures } from './PostPictures';
import { VideoPlayer } from './VideoPlayer';
import { VoiceBar } from './VoiceBar';

type OnPost = (post: ZodererPost) => void;

type PostCardProps = {
  post: ZodererPost;
  /** The user's own, which some authors share. */
  myConstitution: string | null;
  onPress: OnPost;
  onLike: OnPost;
  onComment: OnPost;
  onShare: OnPost;
  onAuthorPress: OnPost;
  onReport: OnPost;
};

/** One post over the whole width, for lists that show posts one below the other. */
export function PostCard({ post, myConstitution, onPress, ...on }: PostCardProps) {
  const qcStyles = useQcStyles();
  const { t } = useSettings();
  const { likedByMe, likeCount, commentCount } = post;
  return (
    <View style={qcStyles.card}>
      <View style={qcStyles.cardHead}>
        <Author post={post} myConstitution={myConstitution} onPress={() => on.onAuthorPress(post)} />
        <IconButton icon="ellipsis-horizontal" label={t('举报内容')} onPress={() => on.onReport(post)} />
      </View>
      <Touch onPress={() => onPress(post)}>
        {post.kind === 'aroma' ? (
          <AromaBlock content={post.content} />
        ) : (
          <FeedText look="content">{post.content}</FeedText>
        )}
        <Media post={post} />
        {/* They open with the post. */}
        <View style={styles.still}>
          <PostPictures images={post.images.slice(0, MOST_IMAGES)} />
        </View>
        <PostChips post={post} />
      </Touch>
      <View style={qcStyles.actionRow}>
        <Action
          icon={likedByMe ? 'heart' : 'heart-outline'}
          label={t('点赞')}
          count={likeCount}
          isOn={likedByMe}
          onPress={() => on.onLike(post)}
        />
        <Action
          icon="chatbubble-outline"
          label={t('评论')}
          count={commentCount}
          onPress={() => on.onComment(post)}
        />
        <Action icon="share-social-outline" label={t('分享')} onPress={() => on.onShare(post)} />
      </View>
    </View>
  );
}

type AuthorProps = Pick<PostCardProps, 'post' | 'myConstitution'> & { onPress: () => void };

function Author({ post: { author, kind, createdAt }, myConstitution, onPress }: AuthorProps) {
  const qcStyles = useQcStyles();
  const { t } = useSettings();
  const { nickname, avatarUrl, constitution } = author;
  return (
    <Touch onPress={onPress} style={styles.author}>
      {avatarUrl ? <UserAvatar uri={avatarUrl} name={nickname} size={40} /> : <NameDisc name={nickname} />}
      <View style={styles.fill}>
        <View style={qcStyles.metaRow}>
          <FeedText look="nickname" numberOfLines={1} style={styles.shrink}>
            {nickname}
          </FeedText>
          {!!constitution && constitution === myConstitution && (
            <FeedText look="tag">{t('同气相求')}</FeedText>
          )}
        </View>
        <KindLine kind={kind}>
          {['', fmtTime(t, createdAt), ...(constitution ? [t(constitution)] : [])].join(' · ')}
        </KindLine>
      </View>
    </Touch>
  );
}

/** At most one thing that plays. Addresses are other people's texts: nothing but the web is asked for them. */
function Media({ post }: { post: ZodererPost }) {
  const { kind, content, videoUrl, voiceUrl, voiceDurationMs } = post;
  if (videoUrl) return isWebAddress(videoUrl) && <VideoPlayer uri={videoUrl} />;
  if (!voiceUrl || !isWebAddress(voiceUrl)) return null;
  return kind === 'music' ? (
    <VoiceBar uri={voiceUrl} durationMs={voiceDurationMs} tone="music" title={content.split('\n')[0]} />
  ) : (
    <VoiceBar uri={voiceUrl} durationMs={voiceDurationMs} />
  );
}

type ActionProps = { icon: IconName; label: string; count?: number; isOn?: boolean; onPress: () => void };

const Action = ({ icon, label, count = 0, isOn, onPress }: ActionProps) => {
  const qcStyles = useQcStyles();
  const colors = useFeedColors();
  return (
    <Touch
      aria-label={count > 0 ? `${label} ${count}` : label}
      aria-pressed={isOn}
      onPress={onPress}
      style={[qcStyles.actionBtn, styles.act]}
    >
      <Icon name={icon} size={19} color={isOn ? colors.accent : colors.sub} />
      <FeedText look="actionText" style={isOn && qcStyles.actionTextActive}>
        {count > 0 ? count : label}
      </FeedText>
    </Touch>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1, minWidth: 0 },
  shrink: { flexShrink: 1 },
  author: { flex: 1, minWidth: 0, flexDirection: 'row', alignItems: 'center', gap: 10 },
  still: { pointerEvents: 'none' },
  act: { minHeight: 44 },
});
