import { StyleSheet } from 'react-native';

import { Icon, type IconName } from '@/core/screen/Icon';
import { Touch } from '@/core/screen/Touch';
import { PAINT } from '@/core/theme/paints';
import { REACH } from '@/core/theme/responsive';
import { hexToRgba } from '@/core/theme/skins';
import { MK } from '@/store/kit/consolePalette';
import { ConsoleText } from '@/store/kit/ConsoleText';

const SURFACES = {
  green: hexToRgba(PAINT.coal, 0.72),
  gold: hexToRgba(PAINT.tobacco, 0.72),
  text: hexToRgba(PAINT.midnight, 0.72),
};

type StageButtonProps = {
  icon: IconName;
  label: string;
  /** Green is what runs by itself, gold what waits for the staff. */
  tone?: keyof typeof SURFACES;
  onPress?: () => void;
};

/** A small control over the picture. Without an action it only tells. */
export const StageButton = ({ icon, label, tone = 'text', onPress }: StageButtonProps) => (
  <Touch onPress={onPress} disabled={!onPress} style={[styles.button, { backgroundColor: SURFACES[tone] }]}>
    <Icon name={icon} size={16} color={MK[tone]} />
    <ConsoleText size="body" weight="500" tone={tone}>
      {label}
    </ConsoleText>
  </Touch>
);

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6 * REACH,
    minHeight: 44 * REACH,
    paddingHorizontal: 12 * REACH,
    borderRadius: 999,
    borderWidth: 1,
    borderColor: MK.lineSoft,
  },
});
