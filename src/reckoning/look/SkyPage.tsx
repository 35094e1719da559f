import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState, type ReactNode } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';
import Svg, { Circle, Defs, RadialGradient, Stop } from 'react-native-svg';

import { useSettings } from '@/core/preferences/SettingsProvider';
import type { IconName } from '@/core/screen/Icon';
import { Icon } from '@/core/screen/Icon';
import { glide } from '@/core/screen/motion/motion';
import { HeaderRow, HeaderTitle } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';
import { Touch } from '@/core/screen/Touch';
import { PaletteScope } from '@/core/theme/PaletteScope';
import { CONTENT_MAX_W } from '@/core/theme/responsive';
import { GoldRings } from '@/persona/GoldRings';

import { skyOf } from './skies';

type SkyPageProps = {
  /** From the top down, instead of the sky's own. */
  colors?: readonly [string, string];
  header?: ReactNode;
  /** Which of the page's views it is: each begins at its top. */
  view: string;
  /** What was being reckoned is there, and comes up from below. */
  isRevealed: boolean;
  children: ReactNode;
};

/** A page under a sky of its own, whatever skin the app wears. */
export function SkyPage({ colors, header, view, isRevealed, children }: SkyPageProps) {
  const { isLight, gradient, palette } = skyOf(useSettings().resolvedTheme);
  const sky = colors ?? gradient;
  const offset = useRise(isRevealed);
  return (
    <PaletteScope {...{ [isLight ? 'light' : 'dark']: palette }}>
      <Screen backgroundColor={sky.at(-1)} statusBarStyle={isLight ? 'dark' : 'light'}>
        <LinearGradient colors={sky} style={StyleSheet.absoluteFill} />
        <Firmament />
        {header}
        <ScrollView key={view} showsVerticalScrollIndicator={false}>
          <Animated.View style={[styles.column, isRevealed && { transform: [{ translateY: offset }] }]}>
            {children}
          </Animated.View>
        </ScrollView>
      </Screen>
    </PaletteScope>
  );
}

const RINGS = [
  { r: 120, opacity: 0.42 },
  { r: 176, opacity: 0.3, isDotted: true },
  { r: 250, opacity: 0.2 },
] as const;

/** A light above the page, in thin rings. */
function Firmament() {
  const { palette, isDark } = useSettings();
  return (
    <View aria-hidden style={styles.firmament}>
      <Svg width={560} height={560} viewBox="-280 -280 560 560" style={styles.sky}>
        <Defs>
          <RadialGradient id="firmament">
            <Stop
              offset="0"
              stopColor={isDark ? palette.primaryDeep : '#FFFFFF'}
              stopOpacity={isDark ? 0.26 : 0.9}
            />
            <Stop offset="1" stopColor={palette.primary} stopOpacity={0} />
          </RadialGradient>
        </Defs>
        <Circle r={270} fill="url(#firmament)" />
        <GoldRings rings={RINGS} />
      </Svg>
    </View>
  );
}

const BELOW = 500;

/** How far below its place the page still is. */
function useRise(isRevealed: boolean) {
  const [offset] = useState(() => new Animated.Value(BELOW));
  useEffect(() => {
    if (isRevealed) glide(offset, 0, 500);
  }, [offset, isRevealed]);
  return offset;
}

type SkyHeaderProps = {
  title: string;
  /** Leaves the page, or goes back to its first view. */
  icon: Extract<IconName, 'close' | 'chevron-back'>;
  onPress: () => void;
  testID?: string;
  right?: ReactNode;
};

export function SkyHeader({ title, icon, onPress, testID, right }: SkyHeaderProps) {
  const { t } = useSettings();
  return (
    <HeaderRow
      before={
        <SkyButton
          icon={icon}
          label={icon === 'close' ? t('关闭') : t('返回')}
          onPress={onPress}
          testID={testID}
        />
      }
      after={right}
    >
      <HeaderTitle>{title}</HeaderTitle>
    </HeaderRow>
  );
}

type SkyButtonProps = { icon: IconName; label: string; onPress: () => void; testID?: string };

export function SkyButton({ icon, label, onPress, testID }: SkyButtonProps) {
  const { palette } = useSettings();
  return (
    <Touch
      aria-label={label}
      testID={testID}
      onPress={onPress}
      style={[styles.round, { backgroundColor: palette.primaryLight }]}
    >
      <Icon name={icon} size={21} />
    </Touch>
  );
}

const column = {
  width: '100%',
  maxWidth: CONTENT_MAX_W,
  alignSelf: 'center',
  paddingHorizontal: 16,
} as const;

const styles = StyleSheet.create({
  firmament: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: 380,
    alignItems: 'center',
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  sky: { marginTop: -180 },
  column: { ...column, gap: 12, paddingTop: 8, flexGrow: 1 },
  round: { width: 44, height: 44, borderRadius: 22, alignItems: 'center', justifyContent: 'center' },
});
