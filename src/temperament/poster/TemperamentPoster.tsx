import type { ImageSource } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Defs, RadialGradient, Stop } from 'react-native-svg';

import { Text } from '@/core/screen/Text';
import { quoted } from '@/i18n/joined';
import { tpl } from '@/i18n/tpl';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { PictureView } from '@/core/screen/PictureView';
import { PAINT } from '@/core/theme/paints';
import { blendHex, hexToRgba } from '@/core/theme/skins';
import { WHITE, BLACK } from '@/core/theme/tokens';

import { posterBackgroundFor } from './posterBackground';
import { tintColor } from './posterColors';
import { serifStyle } from './serif';
import { onOneLine } from './temperamentCaption';

type Picture = ImageSource | number;
type Pairing = { code: string; name: string; desc?: string; reason?: string };

/** The content of a card. What the card itself does not show completes it for those who pass it on. */
export type TemperamentPosterData = {
  code: string;
  name: string;
  title: string;
  subName?: string;
  element: string;
  /** Six hex digits. */
  colorHex: string;
  particleColor: string;
  verse: string;
  verseSource?: string;
  persona: string;
  /** From 0 to 100. */
  radar: readonly { name: string; value: number }[];
  tags: readonly string[];
  luckyColor: string;
  luckyNumber: string;
  soulMate: Pairing;
  nemesis: Pairing;
  lifeIndex?: number;
  avatarSource?: Picture;
  /** A figure on the server, for want of one in the app. */
  avatarUri?: string;
  background?: Picture;
  fontsLoaded: boolean;
};

/** One of the twenty-five types as a picture to keep or to send. It is as wide as its place. */
export function TemperamentPoster({ d }: { d: TemperamentPosterData }) {
  const { t } = useSettings();
  const tint = { color: tintColor(d.colorHex) };
  const pale = { color: blendHex(d.colorHex, WHITE, 0.72) };
  const hairline = <View style={[styles.hairline, { backgroundColor: pale.color }]} />;
  const serif = serifStyle(d.fontsLoaded);
  const figure = d.avatarSource ?? d.avatarUri;
  const verse = onOneLine(t, d.verse);
  return (
    <View style={styles.card}>
      <PictureView
        source={d.background ?? posterBackgroundFor(d.code, d.element)}
        contentFit="cover"
        cachePolicy="memory-disk"
        style={StyleSheet.absoluteFill}
      />
      <LinearGradient
        colors={[hexToRgba(PAINT.soot, 0.34), hexToRgba(PAINT.soot, 0.56), hexToRgba(PAINT.soot, 0.84)]}
        locations={[0, 0.46, 1]}
        style={[StyleSheet.absoluteFill, styles.scrim]}
      />
      <View style={styles.brand}>
        {hairline}
        <Text size="detail" style={[styles.brandText, serif, tint]}>
          {t('澄岚 · 气质')}
        </Text>
        {hairline}
      </View>
      {d.lifeIndex !== undefined && (
        <Text size="note" style={pale}>
          {`${t('生命指数')} ${d.lifeIndex}`}
        </Text>
      )}
      <View style={styles.glow}>
        <Glow color={d.colorHex} />
        <View style={[styles.figure, { borderColor: tint.color }]}>
          {figure ? (
            <PictureView source={figure} contentFit="contain" transition={200} style={styles.fill} />
          ) : (
            <Text size="figure" style={[serifStyle(d.fontsLoaded, '900'), tint]}>
              {d.element}
            </Text>
          )}
        </View>
      </View>
      <Text size="display" style={[styles.title, serifStyle(d.fontsLoaded, '900')]}>
        {d.title}
      </Text>
      {!!d.subName && (
        <Text size="body" style={[styles.centred, serif, tint]}>
          {d.subName}
        </Text>
      )}
      {!!verse && (
        <Text numberOfLines={2} style={[styles.centred, styles.verse, serif, pale]}>
          {quoted(t, verse)}
        </Text>
      )}
      {!!d.verseSource && (
        <Text size="note" style={[styles.centred, styles.faded, pale]}>
          {`—— ${t(d.verseSource)}`}
        </Text>
      )}
      <Text size="mark" style={[styles.centred, styles.foot, styles.faded, pale]}>
        {tpl(t, '{name} 的气质卡 · 阴阳二十五人', { name: d.title })}
      </Text>
    </View>
  );
}

const FIGURE = 128;
const GLOW = 24;

/** Drawn, because a shadow is missing from the picture that a browser makes of the card. */
function Glow({ color }: { color: string }) {
  const id = useId();
  const radius = FIGURE / 2 + GLOW;
  return (
    <Svg width={2 * radius} height={2 * radius} style={StyleSheet.absoluteFill}>
      <Defs>
        <RadialGradient id={id}>
          <Stop offset={FIGURE / 2 / radius} stopColor={color} stopOpacity={0.7} />
          <Stop offset="1" stopColor={color} stopOpacity={0} />
        </RadialGradient>
      </Defs>
      <Circle cx={radius} cy={radius} r={radius} fill={`url(#${id})`} />
    </Svg>
  );
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: 12,
    borderRadius: 24,
    overflow: 'hidden',
    paddingHorizontal: 22,
    paddingTop: 26,
    paddingBottom: 20,
    backgroundColor: PAINT.umber,
  },
  scrim: { pointerEvents: 'none' },
  brand: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  brandText: { letterSpacing: 4 },
  hairline: { width: 30, height: StyleSheet.hairlineWidth },
  figure: {
    width: FIGURE,
    height: FIGURE,
    borderRadius: FIGURE / 2,
    borderWidth: 2,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: hexToRgba(PAINT.soot, 0.55),
  },
  glow: { padding: GLOW, marginVertical: 10 - GLOW },
  fill: { width: '100%', height: '100%' },
  title: {
    color: PAINT.cream,
    letterSpacing: 8,
    textAlign: 'center',
    textShadowColor: hexToRgba(BLACK, 0.45),
    textShadowOffset: { width: 0, height: 2 },
    textShadowRadius: 8,
  },
  centred: { textAlign: 'center' },
  verse: { marginTop: 4, letterSpacing: 1 },
  faded: { opacity: 0.85 },
  foot: { marginTop: 14 },
});
