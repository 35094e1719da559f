import { StyleSheet, View } from 'react-native';

import { Icon, type IconName } from '@/core/screen/Icon';
import { PAINT } from '@/core/theme/paints';
import { REACH } from '@/core/theme/responsive';
import { hexToRgba } from '@/core/theme/skins';
import { WHITE } from '@/core/theme/tokens';
import { TYPE } from '@/core/theme/type';

import { MK } from './consolePalette';
import { ConsoleText } from './ConsoleText';

/**
 * Gold is what is current or asks for action, green what is confirmed or linked, red what runs out,
 * mute what is neutral or missing, purple plain information.
 */
const TONES = {
  purple: { tone: 'purple', backgroundColor: hexToRgba(PAINT.crocus, 0.16) },
  gold: { tone: 'gold', backgroundColor: MK.goldSoft },
  green: { tone: 'green', backgroundColor: MK.greenSoft },
  red: { tone: 'red', backgroundColor: MK.redSoft },
  mute: { tone: 'sub', backgroundColor: hexToRgba(WHITE, 0.08) },
} as const;

type PillProps = { text: string; tone?: keyof typeof TONES; icon?: IconName; size?: number };

export function Pill({ text, tone = 'purple', icon, size = TYPE.detail }: PillProps) {
  const { tone: color, backgroundColor } = TONES[tone];
  return (
    <View style={[styles.pill, { backgroundColor, paddingHorizontal: size * REACH }]}>
      {icon && <Icon name={icon} size={size} color={MK[color]} />}
      <ConsoleText size={size} weight="500" tone={color} numberOfLines={1} style={styles.text}>
        {text}
      </ConsoleText>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5 * REACH,
    paddingVertical: 4 * REACH,
    maxWidth: '100%',
    borderRadius: 999,
  },
  text: { flexShrink: 1 },
});
