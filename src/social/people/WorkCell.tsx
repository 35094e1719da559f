import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { isWebAddress } from '@/core/navigation/addresses';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { PictureView } from '@/core/screen/PictureView';
import { useTypeSize } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { useResponsive } from '@/core/theme/responsive';
import { WHITE } from '@/core/theme/tokens';

import type { ZodererPost } from '../feed/feedRecords';
import { FeedText } from '../look/FeedLook';
import { feedStyles, useFeedColors } from '../look/feedColors';
import { PICTURE_SHADES } from '../look/qc';

import { fmtCount } from './fmtCount';

const HELD_MS = 380;

type WorkCellProps = { post: ZodererPost; onPress: () => void; onHold?: () => void };

/** One post in the grid of somebody's page. */
export function WorkCell({ post, onPress, onHold }: WorkCellProps) {
  const styles = useStyles();
  const { t, resolvedLanguage } = useSettings();
  const cover = [post.images[0], post.videoCover].find((uri) => !!uri && isWebAddress(uri));
  const isPrivate = post.visibility === 'private';
  const said = [
    post.topic && `# ${t(post.topic)}`,
    post.content,
    post.kind === 'checkin' && t('印记'),
    isPrivate && t('仅我可见'),
    `${t('点赞')} ${fmtCount(post.likeCount, resolvedLanguage)}`,
  ];
  return (
    <Touch
      aria-label={said.filter(Boolean).join(' · ')}
      onPress={onPress}
      delayLongPress={HELD_MS}
      onLongPress={onHold}
      style={styles.cell}
    >
      {cover ? (
        <PictureView
          source={{ uri: cover }}
          contentFit="cover"
          transition={150}
          style={StyleSheet.absoluteFill}
        />
      ) : (
        <WordCover post={post} />
      )}
      <LinearGradient aria-hidden colors={[PICTURE_SHADES.none, PICTURE_SHADES.deepest]} style={styles.foot}>
        <Icon name="heart" size={13} color={WHITE} />
        <FeedText look="metaText" style={styles.light}>
          {fmtCount(post.likeCount, resolvedLanguage)}
        </FeedText>
      </LinearGradient>
      {post.videoUrl && (
        <View style={styles.play}>
          <Icon name="play" size={11} color={WHITE} />
        </View>
      )}
      <View aria-hidden style={styles.flags}>
        {post.kind === 'checkin' && (
          <FeedText look="metaText" numberOfLines={1} style={[styles.flag, styles.mark]}>
            {t('印记')}
          </FeedText>
        )}
        {isPrivate && (
          <View style={[styles.flag, styles.private]}>
            <Icon name="lock-closed" size={10} color={WHITE} />
            <FeedText look="metaText" numberOfLines={1} style={[styles.light, styles.shrink]}>
              {t('仅我可见')}
            </FeedText>
          </View>
        )}
      </View>
    </Touch>
  );
}

const COLUMNS = 3;
const RATIO = 0.72;
const MOST_LINES = 5;
const LINE = 19;
/** For the flags above the words and the count below them. */
const [HEAD, FOOT] = [28, 24];

/** A post without a picture shows how it begins. */
function WordCover({ post: { topic, content } }: { post: ZodererPost }) {
  const colors = useFeedColors();
  const styles = useStyles();
  const { contentW } = useResponsive();
  const typeSize = useTypeSize();
  const { t } = useSettings();
  const room = contentW / COLUMNS / RATIO - typeSize(HEAD + FOOT + (topic ? LINE : 0));
  const lines = Math.min(MOST_LINES, Math.max(1, Math.floor(room / typeSize(LINE))));
  const padding = { paddingTop: typeSize(HEAD), paddingBottom: typeSize(FOOT) };
  return (
    <LinearGradient colors={[colors.dawn, colors.paper]} style={[styles.words, padding]}>
      {topic && (
        <FeedText look="metaText" numberOfLines={1} style={styles.topic}>
          {`# ${t(topic)}`}
        </FeedText>
      )}
      <FeedText look="tabText" numberOfLines={lines} style={styles.text}>
        {content}
      </FeedText>
    </LinearGradient>
  );
}

const useStyles = feedStyles((colors) =>
  StyleSheet.create({
    shrink: { flexShrink: 1 },
    cell: {
      aspectRatio: RATIO,
      margin: StyleSheet.hairlineWidth,
      overflow: 'hidden',
      backgroundColor: colors.paper,
    },
    words: { flex: 1, paddingHorizontal: 9 },
    topic: { color: colors.accentDeep, lineHeight: LINE },
    text: { color: colors.text, lineHeight: LINE },
    foot: {
      position: 'absolute',
      left: 0,
      right: 0,
      bottom: 0,
      flexDirection: 'row',
      alignItems: 'center',
      gap: 4,
      paddingHorizontal: 8,
      paddingTop: 16,
      paddingBottom: 6,
    },
    light: { color: WHITE },
    play: {
      position: 'absolute',
      top: 6,
      end: 6,
      width: 22,
      height: 22,
      borderRadius: 11,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: PICTURE_SHADES.deep,
    },
    flags: { position: 'absolute', top: 6, left: 6, right: 6, gap: 4, alignItems: 'flex-start' },
    flag: { overflow: 'hidden', paddingHorizontal: 6, paddingVertical: 1, borderRadius: 8, color: WHITE },
    mark: { backgroundColor: colors.accentFill },
    private: {
      maxWidth: '100%',
      flexDirection: 'row',
      alignItems: 'center',
      gap: 3,
      backgroundColor: PICTURE_SHADES.deep,
    },
  }),
);
