/*
 * Shows the current track of the shared player with its progress, and offers to post it, to rate
 * it or to play and pause it. With no current track the card is gone, its dialog and sheet
 * included. A post is fixed when its button is pressed, whereas the rating dialog looks up the
 * current track for itself.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAudioPlayer } from '@/core/player/AudioPlayerProvider';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { latePart } from '@/core/screen/frame/latePart';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Pane } from '@/core/screen/Pane';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { tpl } from '@/i18n/tpl';
import { shareMusicToZoderer } from '@/social/sharing/creationShare';

import { PlayButton, PlayProgress } from './playerParts';
import { RatingDialog } from './RatingDialog';

/**
 * The import sits inside a function, so the sheet's module is not loaded along with this one but
 * when `latePart` calls for it.
 */
const ShareToZodererSheet = latePart(
  async () => (await import('@/social/sharing/ShareToZodererSheet')).ShareToZodererSheet,
);

/** The track that plays, with what can be done about it. */
export function PlayerCard() {
  const { t } = useSettings();
  const current = useAudioPlayer((player) => player.current);
  const [isRating, setIsRating] = useState(false);
  /** Stays with the track for which it was opened, whatever plays meanwhile. */
  const [post, setPost] = useState<{ trackId: number; content: string }>();
  // Kept apart from `post` so that closing just hides the sheet: it stays mounted with its text,
  // and the next press replaces both.
  const [isPosting, setIsPosting] = useState(false);
  // Must come after the hooks above, since a return before them would change their number when a
  // track starts or ends.
  if (!current) return null;

  const { id, title, subtitle } = current;
  // Takes the id as an argument because the `typeof` check at the button has narrowed it to a
  // number there. Tracks with another kind of id get no such button.
  const offerPost = (trackId: number) => {
    const content = tpl(t, '正在听「{title}」\n{sub}\n五音疗愈 · 一曲一方，同气相求，以平为期。', {
      title,
      sub: subtitle,
    });
    // The id and text are stored together. If track 7 is opened for posting and track 8 begins,
    // the submit still shares 7 with the words written for 7.
    setPost({ trackId, content });
    setIsPosting(true);
  };
  return (
    <Pane>
      <View>
        <Text weight="700" numberOfLines={1}>
          {title}
        </Text>
        <Text size="note" tone="sub" numberOfLines={1}>
          {subtitle}
        </Text>
      </View>
      <PlayProgress />
      <View style={styles.actions}>
        {typeof id === 'number' && (
          <SmallAction icon="planet-outline" label={t('气场')} onPress={() => offerPost(id)} />
        )}
        <SmallAction icon="star-outline" label={t('疗效')} onPress={() => setIsRating(true)} />
        <View style={styles.space} />
        <PlayButton size={56} />
      </View>
      <RatingDialog open={isRating} onClose={() => setIsRating(false)} />
      {post && (
        <ShareToZodererSheet
          visible={isPosting}
          defaultContent={post.content}
          hint={t('这段音乐会随帖子一起发布，同修点开即可收听')}
          onSubmit={(content, visibility) => shareMusicToZoderer(post.trackId, visibility, content)}
          onClose={() => setIsPosting(false)}
        />
      )}
    </Pane>
  );
}

function SmallAction({ icon, label, onPress }: { icon: IconName; label: string; onPress: () => void }) {
  const { palette } = useSettings();
  return (
    <Touch onPress={onPress} style={[styles.action, { backgroundColor: palette.primaryLight }]}>
      <Icon name={icon} size={16} tone="primaryDeep" />
      <Text size="detail" weight="600" tone="primaryDeep">
        {label}
      </Text>
    </Touch>
  );
}

/**
 * `space` takes up the free width and so pushes the play button to the far end of the row.
 */
const styles = StyleSheet.create({
  actions: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  action: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 44,
    paddingHorizontal: 16,
    borderRadius: 22,
  },
  space: { flex: 1 },
});
