import { LinearGradient } from 'expo-linear-gradient';
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { initialOf } from '@/core/profiles/avatarUri';
import { Icon } from '@/core/screen/Icon';
import { PictureView } from '@/core/screen/PictureView';
import { Touch } from '@/core/screen/Touch';
import { PAINT } from '@/core/theme/paints';
import { WHITE } from '@/core/theme/tokens';
import { TYPE } from '@/core/theme/type';

import type { ZodererPost } from '../feed/feedRecords';

import { coverHeight, coverOf, summaryOf } from './feedCover';
import { FeedText } from './FeedLook';
import { feedStyles, useFeedColors } from './feedColors';
import { PICTURE_SHADES } from './qc';

type FeedCardProps = {
  post: ZodererPost;
  /** The width of the column in which it stands. */
  colWidth: number;
  t: (text: string) => string;
  onPress: () => void;
  onLike: () => void;
  onAuthorPress: () => void;
};

const HEART = PAINT.coral;

/** One post in a column of the community: what it shows, a few words of it, whose it is and who likes it. */
export const FeedCard = memo(function FeedCard({
  post,
  colWidth,
  t,
  onPress,
  onLike,
  onAuthorPress,
}: FeedCardProps) {
  const colors = useFeedColors();
  const styles = useStyles();
  const { author, likedByMe, likeCount } = post;
  const summary = summaryOf(post.content);
  // Without a picture the words themselves are what the card shows.
  const hasPicture = ['picture', 'video'].includes(coverOf(post).kind);
  const heart = likedByMe ? HEART : colors.muted;
  return (
    <View style={styles.card}>
      <Touch onPress={onPress}>
        <Cover post={post} summary={summary} colWidth={colWidth} t={t} />
        {hasPicture && summary !== '' && (
          <FeedText look="content" numberOfLines={2} style={styles.summary}>
            {summary}
          </FeedText>
        )}
      </Touch>
      <View style={styles.foot}>
        <Touch aria-label={author.nickname || t('澄岚道友')} onPress={onAuthorPress} style={styles.author}>
          <View style={styles.initial}>
            <FeedText look="avatarText" style={styles.initialText}>
              {initialOf(author.nickname)}
            </FeedText>
          </View>
          <FeedText look="actionText" numberOfLines={1} style={styles.shrink}>
            {author.nickname}
          </FeedText>
        </Touch>
        <Touch
          aria-label={likeCount > 0 ? `${t('喜欢')} ${likeCount}` : t('喜欢')}
          aria-pressed={likedByMe}
          onPress={onLike}
          style={styles.like}
        >
          <Icon name={likedByMe ? 'heart' : 'heart-outline'} size={16} color={heart} />
          {likeCount > 0 && (
            <FeedText look="actionText" style={likedByMe && { color: colors.danger }}>
              {likeCount}
            </FeedText>
          )}
        </Touch>
      </View>
    </View>
  );
});

type CoverProps = Pick<FeedCardProps, 'post' | 'colWidth' | 't'> & { summary: string };

function Cover({ post, summary, colWidth, t }: CoverProps) {
  const styles = useStyles();
  const colors = useFeedColors();
  const cover = coverOf(post);
  if (cover.kind === 'picture') return <PictureCover key={cover.uri} uri={cover.uri} colWidth={colWidth} />;
  if (cover.kind === 'video') {
    return (
      <View style={[styles.cover, styles.video]}>
        <Icon name="play-circle" size={46} color={WHITE} />
        {cover.length !== '' && (
          <FeedText look="metaText" style={styles.length}>
            {cover.length}
          </FeedText>
        )}
      </View>
    );
  }
  return (
    <LinearGradient colors={[colors.dawn, colors.paper]} style={styles.words}>
      {post.topic && (
        <FeedText look="tag" numberOfLines={1} style={styles.topic}>
          {`# ${t(post.topic)}`}
        </FeedText>
      )}
      <FeedText look="content" numberOfLines={4} style={styles.quote}>
        {summary}
      </FeedText>
      {cover.voice !== undefined && (
        <View style={styles.voice}>
          <Icon name="headset-outline" size={14} tone="primaryDeep" />
          <FeedText look="actionText" style={{ color: colors.accentDeep }}>
            {[t('语音笔记'), cover.voice].filter(Boolean).join(' · ')}
          </FeedText>
        </View>
      )}
    </LinearGradient>
  );
}

const UNMEASURED_H = 200;

/** Width by height of the pictures seen so far: a card that comes back into view has its height at once. */
const ratios = new Map<string, number>();

function PictureCover({ uri, colWidth }: { uri: string; colWidth: number }) {
  const styles = useStyles();
  const [ratio, setRatio] = useState(() => ratios.get(uri));
  return (
    <PictureView
      source={{ uri }}
      contentFit="cover"
      transition={150}
      recyclingKey={uri}
      onLoad={({ source: { width, height } }) => {
        if (width <= 0 || height <= 0) return;
        ratios.set(uri, width / height);
        setRatio(width / height);
      }}
      style={[styles.cover, { height: ratio ? coverHeight(colWidth, ratio) : UNMEASURED_H }]}
    />
  );
}

const useStyles = feedStyles((colors) =>
  StyleSheet.create({
    card: {
      overflow: 'hidden',
      borderRadius: 14,
      borderWidth: StyleSheet.hairlineWidth,
      borderColor: colors.line,
      backgroundColor: colors.card,
    },
    cover: { width: '100%', height: UNMEASURED_H, backgroundColor: colors.wash },
    video: { alignItems: 'center', justifyContent: 'center', backgroundColor: PICTURE_SHADES.film },
    length: {
      position: 'absolute',
      end: 8,
      bottom: 8,
      overflow: 'hidden',
      paddingHorizontal: 7,
      paddingVertical: 2,
      borderRadius: 9,
      color: WHITE,
      backgroundColor: PICTURE_SHADES.deep,
    },
    words: { minHeight: 168, padding: 12, gap: 8 },
    topic: { alignSelf: 'flex-start', maxWidth: '100%' },
    quote: { flexShrink: 1, fontSize: TYPE.body, lineHeight: 21 },
    voice: { flexDirection: 'row', alignItems: 'center', gap: 5, marginTop: 'auto' },
    summary: { fontSize: TYPE.detail, lineHeight: 19, paddingHorizontal: 10, paddingTop: 9 },
    foot: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: 8,
      paddingHorizontal: 10,
    },
    author: { flex: 1, minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 6 },
    initial: {
      width: 22,
      height: 22,
      borderRadius: 11,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: colors.accentSoft,
    },
    initialText: { fontSize: TYPE.mark },
    shrink: { flexShrink: 1 },
    like: {
      minWidth: 44,
      minHeight: 44,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'flex-end',
      gap: 4,
    },
  }),
);
