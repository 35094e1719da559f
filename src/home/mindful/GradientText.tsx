import { useEffect, useRef, useState } from 'react';
import { Animated, Text as NativeText, type StyleProp, type TextStyle } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { glide } from '@/core/screen/motion/motion';
import { useClock } from '@/core/screen/presence/useClock';
import { useTypeSize } from '@/core/screen/Text';
import { useResponsive } from '@/core/theme/responsive';
import { isZhLang } from '@/i18n/languageGroups';

import { initialMindful, nextMindful, type MindfulContext } from './mindfulLines';

type GradientTextProps = {
  fontSize?: number;
  style?: StyleProp<TextStyle>;
  mindfulCtx?: MindfulContext;
  /** Long lines are drawn smaller to fit. */
  maxWidth?: number;
};

const STAYS_MS = 15 * 60_000;
const FADE_MS = 400;

/** Two lines of guidance for this moment. New ones come every quarter of an hour, and when the moment changes. */
export function GradientText({ fontSize = 18, style, mindfulCtx = {}, maxWidth }: GradientTextProps) {
  const { isDark, t } = useSettings();
  const largest = useTypeSize()(fontSize) * useResponsive().fontScaleSafe;
  const [pair, setPair] = useState(() => initialMindful(mindfulCtx, 1));
  const [openedAt] = useState(Date.now);
  const turn = useClock(() => Math.floor((Date.now() - openedAt) / STAYS_MS));
  const shown = useRef('');
  const [presence] = useState(() => new Animated.Value(1));
  const moment = JSON.stringify(mindfulCtx);

  useEffect(() => {
    const occasion = `${turn} ${moment}`;
    // Whoever comes back finds the lines that they left.
    if (occasion === shown.current) return;
    let isWanted = true;
    void nextMindful(JSON.parse(moment) as MindfulContext, turn).then((next) => {
      if (!isWanted) return;
      shown.current = occasion;
      // While the app starts the moment is still being learned: that is no change to notice.
      if (!turn) return setPair(next);
      glide(presence, 0, FADE_MS, () => {
        setPair(next);
        glide(presence, 1, FADE_MS);
      });
    });
    return () => {
      isWanted = false;
    };
  }, [moment, turn, presence]);

  const [from, to] = isDark ? ['#A98FFF', '#F3EEFF'] : ['#6F4DEA', '#1E1033'];
  const lines = isZhLang(mindfulCtx.lang) ? pair.map(t) : pair;
  return (
    <Animated.View style={{ opacity: presence }}>
      {lines.map((line, row) => {
        const size = fittedSize(line, { smallest: 0.72 * fontSize, largest, maxWidth });
        const letters = line.match(LETTERS) ?? [];
        return (
          <NativeText
            key={row}
            numberOfLines={1}
            allowFontScaling={false}
            style={[{ fontSize: size, lineHeight: size * 1.4, fontWeight: 'bold' }, style]}
          >
            {letters.map((letter, i) => (
              <NativeText
                key={i}
                style={{ color: lerpColor(from, to, shadeAt(i / (letters.length - 1 || 1))) }}
              >
                {letter}
              </NativeText>
            ))}
          </NativeText>
        );
      })}
    </Animated.View>
  );
}

/** Signs that are written on a letter stay with it. */
const LETTERS = /\P{M}\p{M}*/gu;

/** The first tenth of a line keeps its colour. */
const shadeAt = (place: number) => Math.max(0, (place - 0.1) / 0.9);

/** Blends two colours of the form "#7853fd". */
function lerpColor(from: string, to: string, fraction: number): string {
  const channel = (color: string, at: number) => parseInt(color.slice(at, at + 2), 16);
  const blended = [1, 3, 5].map((at) => {
    const start = channel(from, at);
    return Math.round(start + (channel(to, at) - start) * fraction);
  });
  return `#${blended.map((value) => value.toString(16).padStart(2, '0')).join('')}`;
}

/** Characters that are as wide as high: of Chinese, Japanese and Korean. */
const WIDE = /[\u2E80-\u9FFF\uAC00-\uD7AF\uFF00-\uFFEF]/;

type Limits = { smallest: number; largest: number; maxWidth?: number };

function fittedSize(line: string, { smallest, largest, maxWidth }: Limits): number {
  const width = [...line].reduce((sum, character) => sum + (WIDE.test(character) ? 1 : 0.55), 0);
  return maxWidth && width ? Math.min(largest, Math.max(smallest, maxWidth / (width * 1.06))) : largest;
}
