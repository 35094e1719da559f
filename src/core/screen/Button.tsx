import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { hexToRgba } from '../theme/skins';

import { WHITE } from '../theme/tokens';
import { TYPE } from '../theme/type';
import { Icon, type IconName } from './Icon';
import { AccentFill } from './marks/AccentFill';
import { Text } from './Text';
import { Touch } from './Touch';

type ButtonProps = {
  label: string;
  /** While the promise that it returns is pending, the button is busy by itself. */
  onPress: () => unknown;
  kind?: 'primary' | 'quiet' | 'danger';
  icon?: IconName;
  busy?: boolean;
  disabled?: boolean;
  /** How much larger it is where somebody has little time to find it. */
  scale?: number;
  testID?: string;
};

export function Button({
  label,
  onPress,
  kind = 'primary',
  icon,
  busy = false,
  scale = 1,
  ...touch
}: ButtonProps) {
  const { palette } = useSettings();
  const [isPending, setIsPending] = useState(false);
  const isBusy = busy || isPending;

  const press = () => {
    if (isBusy) return;
    const work = onPress();
    if (!(work instanceof Promise)) return;
    setIsPending(true);
    void work.finally(() => setIsPending(false));
  };

  const tone = kind === 'danger' ? 'danger' : 'primaryDeep';
  const color = kind === 'primary' ? WHITE : palette[tone];
  const wash = kind === 'danger' ? hexToRgba(palette.danger, 0.1) : palette.primaryLight;
  const turning = <ActivityIndicator size={18} color={color} />;
  return (
    <Touch
      aria-label={label}
      aria-busy={isBusy}
      {...touch}
      onPress={press}
      style={[
        styles.button,
        scale > 1 && { minHeight: HEIGHT * scale, borderRadius: (HEIGHT * scale) / 2 },
        kind !== 'primary' && { backgroundColor: wash },
      ]}
    >
      {kind === 'primary' && <AccentFill />}
      {/* The label keeps its place, so that the button does not change its width. */}
      <View style={[styles.content, isBusy && !icon && styles.hidden]}>
        {icon && (isBusy ? turning : <Icon name={icon} size={18 * scale} color={color} />)}
        <Text
          size={scale > 1 ? TYPE.body * scale : undefined}
          weight="600"
          tone={tone}
          style={[styles.label, kind === 'primary' && { color }]}
        >
          {label}
        </Text>
      </View>
      {isBusy && !icon && <View style={styles.cover}>{turning}</View>}
    </Touch>
  );
}

const HEIGHT = 50;

const styles = StyleSheet.create({
  button: {
    minHeight: HEIGHT,
    borderRadius: HEIGHT / 2,
    paddingHorizontal: 24,
    paddingVertical: 10,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  content: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  label: { flexShrink: 1, textAlign: 'center' },
  hidden: { opacity: 0 },
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
