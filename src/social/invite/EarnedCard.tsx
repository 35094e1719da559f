/*
 * Announces the reward of a share and fades the card in while it rises. One animated value from 0
 * to 1 drives both effects, and a new reward object starts it over. The figures come ready from
 * the reward; nothing is calculated here.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Announced } from '@/core/screen/Announced';
import { Button } from '@/core/screen/Button';
import { Icon } from '@/core/screen/Icon';
import { glide } from '@/core/screen/motion/motion';
import { Text } from '@/core/screen/Text';
import { hexToRgba } from '@/core/theme/skins';
import { T } from '@/core/theme/tokens';
import { tpl } from '@/i18n/tpl';
import type { FubaoShareReward } from '@/points/pointsApi';

const RISE = 16;
const RISE_MS = 400;

/** What a share brought. */
export function EarnedCard({ earned, onOpenPoints }: { earned: FubaoShareReward; onOpenPoints: () => void }) {
  const { t, palette } = useSettings();
  // Created through the initializer function, so a single value lives on across renders.
  const [presence] = useState(() => new Animated.Value(0));
  // Each share has its own arrival.
  useEffect(() => {
    // After an earlier share the value rests at 1. Without this reset the glide would run from 1
    // to 1 and the next reward would appear with no movement.
    presence.setValue(0);
    glide(presence, 1, RISE_MS);
  }, [earned, presence]);
  // When remaining is 0, the closing line that invites another share is left out.
  const { reward, totalZeri, remaining } = earned;
  // At a presence of 0.25 the card is a quarter opaque and still 12 points below its place; at 1
  // it has arrived.
  const translateY = presence.interpolate({ inputRange: [0, 1], outputRange: [RISE, 0] });
  return (
    <Animated.View
      style={[styles.card, { backgroundColor: palette.card, opacity: presence, transform: [{ translateY }] }]}
    >
      <Icon name="checkmark-circle" size={40} color={T.success} />
      <Announced size="heading" weight="700" style={styles.centred}>
        {tpl(t, '分享成功，+{n} 福气已到账', { n: reward })}
      </Announced>
      <Text size="detail" tone="sub">
        {tpl(t, '当前总福气 {n}', { n: totalZeri })}
      </Text>
      <Button kind="quiet" label={t('前往vizi查看全部')} onPress={onOpenPoints} />
      {remaining > 0 && (
        <Text size="note" tone="sub" style={styles.centred}>
          {tpl(t, '今日还可再分享 {n} 次，继续积福', { n: remaining })}
        </Text>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: 8,
    padding: 20,
    borderRadius: 22,
    borderWidth: 1,
    borderColor: hexToRgba(T.success, 0.3),
  },
  centred: { textAlign: 'center' },
});
