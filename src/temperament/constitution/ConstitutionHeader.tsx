import { LinearGradient } from 'expo-linear-gradient';
import { Animated, Pressable, StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { useScreenTitle } from '@/core/screen/presence/useScreenTitle';
import { Text } from '@/core/screen/Text';
import { PAINT } from '@/core/theme/paints';
import { hexToRgba } from '@/core/theme/skins';
import { WHITE } from '@/core/theme/tokens';
import { DigitalHumanAvatar } from '@/persona/digitalHuman';
import { codeBelowTitle } from '@/persona/typeCaption';

import { serifStyle } from '../poster/serif';
import { RINGS_SIZE, StarDots, ThinRings, useBreath } from '../TypeSky';

import type { ConstitutionPersona } from './constitutionApi';
import { useLook } from './ConstitutionLook';

export const HEADER_END = PAINT.dusk;

type ConstitutionHeaderProps = {
  persona: ConstitutionPersona;
  isInnate: boolean;
  fontsLoaded: boolean;
  onWallpaper: () => void;
};

/** The user's type under the stars, and what the type is called. */
export function ConstitutionHeader({ persona, isInnate, fontsLoaded, onWallpaper }: ConstitutionHeaderProps) {
  const { t } = useSettings();
  const { colors } = useLook();
  const title = useScreenTitle(t(persona.title));
  const breath = useBreath(2400);
  const between = (from: number, to: number) =>
    breath.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
  return (
    <LinearGradient colors={[PAINT.twilight, HEADER_END]} style={styles.header}>
      <StarDots />
      <View style={styles.stage}>
        <ThinRings />
        <Animated.View
          style={[
            styles.halo,
            { backgroundColor: colors.glow, opacity: between(0.55, 0.95) },
            { transform: [{ scale: between(1, 1.12) }] },
          ]}
        />
        <Animated.View style={{ transform: [{ scale: between(1, 1.045) }] }}>
          <Pressable
            role="button"
            aria-label={t('长按数字人可保存壁纸')}
            delayLongPress={350}
            onLongPress={onWallpaper}
            style={[styles.frame, { borderColor: colors.glow }]}
          >
            <DigitalHumanAvatar
              names={[persona.code, persona.name]}
              contentFit="cover"
              contentPosition="top"
              style={styles.figure}
            />
          </Pressable>
        </Animated.View>
      </View>
      <View style={styles.names}>
        <Text {...title} size="display" style={[styles.light, styles.title, serifStyle(fontsLoaded)]}>
          {t(persona.title)}
        </Text>
        <Text size="body" style={styles.light}>
          {[codeBelowTitle(t, persona), persona.englishName]
            .filter((text) => text !== t(persona.title))
            .join(' · ')}
        </Text>
        {isInnate && (
          <View style={styles.badge}>
            <Text size="note" style={styles.light}>
              {t('先天 · 八字排盘推定')}
            </Text>
          </View>
        )}
        <Text size="note" style={styles.hint}>
          {t('长按数字人可保存壁纸')}
        </Text>
      </View>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  header: { minHeight: 400, alignItems: 'center', paddingTop: 70, paddingBottom: 40 },
  stage: { height: 196, alignItems: 'center', justifyContent: 'center', overflow: 'visible' },
  halo: { position: 'absolute', width: 150, height: 150, borderRadius: 75 },
  frame: {
    width: 148,
    height: 148,
    borderRadius: 74,
    borderWidth: 2,
    overflow: 'hidden',
    backgroundColor: PAINT.nightIris,
  },
  figure: { width: '100%', height: '150%' },
  names: { width: RINGS_SIZE, maxWidth: '92%', alignItems: 'center', gap: 4 },
  light: { color: WHITE, textAlign: 'center' },
  title: { letterSpacing: 5 },
  badge: {
    marginTop: 2,
    paddingHorizontal: 12,
    paddingVertical: 2,
    borderRadius: 12,
    backgroundColor: hexToRgba(WHITE, 0.14),
  },
  hint: { color: hexToRgba(WHITE, 0.62), marginTop: 4 },
});
