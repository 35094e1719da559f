import { useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { dragHandlers } from '@/core/screen/press/dragHandlers';
import { FloatingGround } from '@/core/screen/press/FloatingGround';
import { Text, useTypeSize } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { PAINT } from '@/core/theme/paints';
import { PaletteScope } from '@/core/theme/PaletteScope';
import { hexToRgba } from '@/core/theme/skins';

import { CALL_RED, NIGHT } from '../look/night';

import { STAGE_LABEL } from './stages';
import { useVirozaCall } from './virozaCall';
import type { VirozaLine } from './virozaContext';
import { VirozaOrb } from './VirozaOrb';

const WIDTH = 124;
const HEIGHT = 158;

type Place = { x: number; y: number };
type Drag = { dx: number; dy: number };

/** The mirror's session while the user is elsewhere: a small window that can be moved about. */
export function VirozaOverlay() {
  const { width, height } = useWindowDimensions();
  const isShown = useVirozaCall(({ phase }) => phase === 'mini');
  // It stays where it was left, for later sessions, too.
  const [place, setPlace] = useState<Place>({ x: width - WIDTH - 14, y: height - HEIGHT - 120 });
  const [position] = useState(() => new Animated.ValueXY(place));

  const onMove = ({ dx, dy }: Drag) => position.setValue({ x: place.x + dx, y: place.y + dy });
  const onDrop = ({ dx, dy }: Drag) => {
    const toValue = {
      x: Math.min(Math.max(place.x + dx, 8), Math.max(width - WIDTH - 8, 8)),
      y: Math.min(Math.max(place.y + dy, 60), Math.max(height - HEIGHT - 90, 60)),
    };
    setPlace(toValue);
    Animated.timing(position, { toValue, duration: 120, useNativeDriver: false }).start();
  };
  if (!isShown) return null;
  return (
    <FloatingGround>
      <Animated.View {...dragHandlers({ onMove, onDrop })} style={[styles.window, position.getLayout()]}>
        <PaletteScope dark={NIGHT}>
          <WindowContent />
        </PaletteScope>
      </Animated.View>
    </FloatingGround>
  );
}

function WindowContent() {
  const { t } = useSettings();
  const router = useSafeRouter();
  const { stage, lines, muted, restore, endCall } = useVirozaCall();
  const handleRestore = () => {
    restore();
    router.push('/viroza');
  };
  const { text, color } = STAGE_LABEL[stage];
  // The window keeps its size when the type grows.
  const isLargeType = useTypeSize()(11) > 13;
  return (
    <>
      <Touch onPress={handleRestore} style={styles.card}>
        <View style={[styles.stage, styles.top]}>
          <View style={[styles.dot, { backgroundColor: color }]} />
          <Text size="mark" numberOfLines={1} maxFontSizeMultiplier={1} style={styles.label}>
            {t(muted ? '已静音' : text)}
          </Text>
        </View>
        <VirozaOrb stage={stage} size={52} />
        <Text
          size="mark"
          tone="sub"
          numberOfLines={isLargeType ? 1 : 2}
          maxFontSizeMultiplier={1}
          style={styles.line}
        >
          {lineToShow(t, lines) ?? t('魔镜通话中…')}
        </Text>
        <View style={styles.stage}>
          <Icon name="expand-outline" size={11} tone="dim" />
          <Text size="mark" tone="sub" maxFontSizeMultiplier={1}>
            {t('点击恢复')}
          </Text>
        </View>
      </Touch>
      <Touch aria-label={t('挂断')} onPress={endCall} style={styles.hangUp}>
        <View style={styles.red}>
          <Icon name="call" size={11} />
        </View>
      </Touch>
    </>
  );
}

/** The mirror's last words; the user's own while it has said nothing. */
function lineToShow(t: (text: string) => string, lines: readonly VirozaLine[]): string | undefined {
  const line = lines.findLast(({ from }) => from === 'viroza') ?? lines.at(-1);
  return line && (line.from === 'user' ? `${t('你：')}${line.text}` : line.text);
}

const styles = StyleSheet.create({
  window: {
    position: 'absolute',
    width: WIDTH,
    height: HEIGHT,
    borderRadius: 22,
    boxShadow: '0 10px 34px rgba(111, 76, 220, 0.5)',
  },
  card: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 10,
    borderRadius: 22,
    borderWidth: 1,
    borderColor: hexToRgba(PAINT.crocus, 0.5),
    backgroundColor: PAINT.dusk,
  },
  stage: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  top: { alignSelf: 'stretch', paddingEnd: 18 },
  dot: { width: 6, height: 6, borderRadius: 3 },
  label: { flex: 1 },
  line: { textAlign: 'center' },
  // The hand needs more room than the eye.
  hangUp: {
    position: 'absolute',
    top: -4,
    end: -4,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  red: {
    width: 22,
    height: 22,
    borderRadius: 11,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: CALL_RED,
    transform: [{ rotate: '135deg' }],
  },
});
