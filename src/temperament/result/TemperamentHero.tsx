import { Animated, StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { hexToRgba } from '@/core/theme/skins';
import { GOLD_LINE, WHITE } from '@/core/theme/tokens';
import { DigitalHumanAvatar } from '@/persona/digitalHuman';
import { codeBelowTitle } from '@/persona/typeCaption';

import { serifStyle } from '../poster/serif';
import { RINGS_SIZE, StarDots, ThinRings, useBreath } from '../TypeSky';

import { titleOf, type TemperamentResult } from './temperamentApi';

type TemperamentHeroProps = { result: TemperamentResult; fontsLoaded: boolean };

/** The type's figure under the stars, and what it is called. */
export function TemperamentHero({ result, fontsLoaded }: TemperamentHeroProps) {
  const { t } = useSettings();
  const breath = useBreath(1800);
  const { code, key, element, elegantName, fullName, deruDazName = '', form = '', formRole = '' } = result;
  const breathing = {
    transform: [{ scale: breath.interpolate({ inputRange: [0, 1], outputRange: [1, 1.04] }) }],
  };
  const chips = [
    `${t(element)}${t('形')}`,
    `${t(deruDazName)}${t('之人')}`,
    `${t(form)} · ${formRole.split(' ')[0]}`,
  ];
  return (
    <View style={styles.hero}>
      <StarDots />
      <View style={styles.stage}>
        <ThinRings />
        <Animated.View
          style={[
            styles.glow,
            { backgroundColor: `${result.colorHex}4D`, boxShadow: `0 0 36px ${result.colorHex}4D` },
            breathing,
          ]}
        />
        <Animated.View style={breathing}>
          <DigitalHumanAvatar
            names={[code, key, elegantName]}
            alt={t(titleOf(result))}
            style={styles.figure}
          />
        </Animated.View>
      </View>
      <Text size="display" style={[styles.title, serifStyle(fontsLoaded)]}>
        {t(titleOf(result))}
      </Text>
      <Text size="body" tone="sub" style={styles.centred}>
        {`${codeBelowTitle(t, { code, name: elegantName, title: titleOf(result) })} · ${t(fullName)}`}
      </Text>
      <View style={styles.chips}>
        {chips.map((chip) => (
          <View key={chip} style={styles.chip}>
            <Text size="detail">{chip}</Text>
          </View>
        ))}
      </View>
      <Svg width={96} height={8} viewBox="0 0 96 8" aria-hidden>
        <Path d="M2 5Q26 0 48 4T94 3Q60 7 48 6T2 5Z" fill={GOLD_LINE} />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  hero: { minHeight: 476, alignItems: 'center', justifyContent: 'flex-end', gap: 6, paddingBottom: 46 },
  stage: { width: RINGS_SIZE, height: RINGS_SIZE, alignItems: 'center', justifyContent: 'center' },
  glow: { position: 'absolute', width: 158, height: 158, borderRadius: 79 },
  figure: { width: 218, height: 270 },
  title: { textAlign: 'center', letterSpacing: 6 },
  centred: { textAlign: 'center' },
  chips: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8, marginVertical: 4 },
  chip: {
    paddingHorizontal: 12,
    paddingVertical: 3,
    borderRadius: 13,
    borderWidth: 1,
    borderColor: hexToRgba(WHITE, 0.22),
    backgroundColor: hexToRgba(WHITE, 0.08),
  },
});
