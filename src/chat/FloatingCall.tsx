import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { CornerCross } from '@/core/screen/press/CornerCross';
import { Icon } from '@/core/screen/Icon';
import { dragHandlers } from '@/core/screen/press/dragHandlers';
import { FloatingGround } from '@/core/screen/press/FloatingGround';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { fillOf } from '@/core/theme/skins';
import { WHITE } from '@/core/theme/tokens';

import { hangUpLeftCall } from './call/leftCall';

const WIDTH = 116;

/** The way back into a voice call that was left for the conversation, or its end. */
export function FloatingCall() {
  const { palette, t } = useSettings();
  const router = useSafeRouter();
  const { width } = useWindowDimensions();
  const [place, setPlace] = useState({ x: width - WIDTH, y: 200 });
  // Whoever leaves the conversation has no way back into its call.
  useEffect(() => hangUpLeftCall, []);
  const onMove = ({ moveX, moveY }: { moveX: number; moveY: number }) =>
    setPlace({ x: Math.min(Math.max(moveX - 50, 8), width - WIDTH), y: Math.max(moveY - 24, 60) });
  return (
    <FloatingGround>
      <View {...dragHandlers({ onMove })} style={[styles.frame, { left: place.x, top: place.y }]}>
        <Touch
          onPress={router.to('/voice-call')}
          style={[styles.pill, { backgroundColor: fillOf(palette.primary) }]}
        >
          <Icon name="call" size={16} color={WHITE} />
          <Text size="detail" weight="600" style={styles.light}>
            {t('返回通话')}
          </Text>
        </Touch>
        <CornerCross label={t('挂断')} onPress={hangUpLeftCall} />
      </View>
    </FloatingGround>
  );
}

const styles = StyleSheet.create({
  frame: { position: 'absolute' },
  pill: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 14,
    borderRadius: 24,
    boxShadow: '0 8px 24px rgba(60, 34, 140, 0.32)',
  },
  light: { color: WHITE },
});
