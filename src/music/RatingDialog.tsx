/*
 * Asks for one to five stars for the current track and sends them together with the position in
 * it. The choice is local state, but the track is not passed in: the title follows the player, and
 * the sending reads the player again. A reply closes the dialog and is thanked with an alert; a
 * failure leaves it to the user to try again.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { audioPlayer } from '@/core/player/audioPlayer';
import { useAudioPlayer } from '@/core/player/AudioPlayerProvider';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useWrite } from '@/core/requests/useWrite';
import { Announced } from '@/core/screen/Announced';
import { Button } from '@/core/screen/Button';
import { ButtonRow } from '@/core/screen/ButtonRow';
import { Dialog } from '@/core/screen/Dialog';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { PAINT } from '@/core/theme/paints';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import { rateTrack, RECOMMENDATIONS } from './musicApi';

/**
 * The order carries the meaning: the hint at index 0 belongs to one star, the last to five. The
 * length sets how many stars there are, and each hint is also a React key, so no two may be the
 * same.
 */
const HINTS = zh(['毫无感觉', '略有触动', '尚算平和', '颇觉舒畅', '大有裨益']);

/** Asks how the current track did. */
export function RatingDialog({ open, onClose }: { open: boolean; onClose: () => void }) {
  const { t } = useSettings();
  return (
    <Dialog open={open} label={t('此曲疗效如何？')} onClose={onClose}>
      <Rating onClose={onClose} />
    </Dialog>
  );
}

function Rating({ onClose }: { onClose: () => void }) {
  const { t, palette } = useSettings();
  const title = useAudioPlayer((player) => player.current?.title);
  // Starts at the highest mark, 5, so sending without touching a star gives full marks. It stays
  // between 1 and the number of hints, which keeps `HINTS[rating - 1]` within the list.
  const [rating, setRating] = useState(HINTS.length);
  // Recommendations are named as stale because feedback bears on them: the classic pieces show its
  // count.
  const send = useWrite(
    async () => {
      // Taken at the moment of sending, so the position is the one reached by then. If no track is
      // current, nothing is sent and the dialog stays open.
      const { current, position } = audioPlayer.getState();
      if (!current) return;
      const reply = await rateTrack({ title: current.title, trackId: current.id, position, rating });
      onClose();
      showAlert(t('反馈已记录'), t(reply?.tip || '将优化后续名方推荐'));
    },
    {
      stale: [RECOMMENDATIONS],
      otherwise: '请稍后重试',
      // A failed request never gets as far as `onClose`, so this alert appears with the dialog and
      // the chosen stars still in place.
      onFailure: (reason) => showAlert(t('提交失败'), t(reason)),
    },
  );
  return (
    <>
      <View style={styles.words}>
        <Text role="heading" size="heading" weight="700">
          {t('此曲疗效如何？')}
        </Text>
        <Text size="detail" tone="sub" numberOfLines={1}>
          {title}
        </Text>
      </View>
      <View role="radiogroup" aria-label={t('疗效')} style={styles.stars}>
        {HINTS.map((hint, index) => (
          <Touch
            key={hint}
            role="radio"
            aria-checked={rating === index + 1}
            aria-label={tpl(t, '{n} 颗星，{hint}', { n: index + 1, hint: t(hint) })}
            onPress={() => setRating(index + 1)}
            style={styles.star}
          >
            <Icon
              name={index < rating ? 'star' : 'star-outline'}
              size={30}
              color={index < rating ? PAINT.gold : palette.dim}
            />
          </Touch>
        ))}
      </View>
      <Announced isStanding size="body" weight="600" tone="primaryDeep" style={styles.hint}>
        {t(HINTS[rating - 1])}
      </Announced>
      <ButtonRow>
        <Button kind="quiet" label={t('稍后再说')} onPress={onClose} />
        <Button label={t('提交反馈')} busy={send.isBusy} onPress={send.run} />
      </ButtonRow>
    </>
  );
}

/**
 * Each star takes 48 by 48 around an icon of 30, which gives the finger more room than the
 * drawing.
 */
const styles = StyleSheet.create({
  words: { alignItems: 'center', gap: 4 },
  stars: { flexDirection: 'row', justifyContent: 'center', gap: 4 },
  star: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  hint: { textAlign: 'center' },
});
