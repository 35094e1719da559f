import { useEffect, useRef, useState } from 'react';
import { Animated, Text, type StyleProp, type TextStyle } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { glide } from '@/core/screen/motion/motion';
import { useClock } from '@/core/screen/presence/useClock';
import { useScreenTitle } from '@/core/screen/presence/useScreenTitle';
import { useTypeSize } from '@/core/screen/Text';
import { FadingLetters } from '@/core/screen/text/FadingLetters';
import { PAINT } from '@/core/theme/paints';
import { useResponsive } from '@/core/theme/responsive';
import { TYPE } from '@/core/theme/type';
import { isZhLang } from '@/i18n/languageGroups';

import { initialMindful, type MindfulContext } from './mindfulLines';
import { nextMindful } from './nextMindful';

type GradientTextProps = {
  fontSize?: number;
  style?: StyleProp<TextStyle>;
  mindfulCtx?: MindfulContext;
  /** Long lines are drawn smaller to fit. */
  maxWidth?: number;
};

const STAYS_MS = 15 * 60_000;
const FADE_MS = 400;

/** The home's title: two lines of guidance for this moment. New ones come every quarter of an hour, and when the moment changes. */
export function GradientText({
  fontSize = TYPE.heading,
  style,
  mindfulCtx = {},
  maxWidth,
}: GradientTextProps) {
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

  const colors = isDark
    ? { from: PAINT.crocus, to: PAINT.lilacWhite }
    : { from: PAINT.violet, to: PAINT.dusk };
  const lines = isZhLang(mindfulCtx.lang) ? pair.map(t) : pair;
  const title = useScreenTitle(t('澄岚'));
  return (
    // Its letters are many texts to the eye, and one to the ear.
    <Animated.View {...title} accessible aria-label={lines.join('\n')} style={{ opacity: presence }}>
      {lines.map((line, row) => {
        const size = fittedSize(line, { smallest: 0.72 * fontSize, largest, maxWidth });
        return (
          <Text
            key={row}
            aria-hidden
            numberOfLines={1}
            allowFontScaling={false}
            style={[{ fontSize: size, lineHeight: size * 1.4, fontWeight: 'bold' }, style]}
          >
            <FadingLetters text={line} {...colors} steady={0.1} />
          </Text>
        );
      })}
    </Animated.View>
  );
}

/** Characters that are as wide as high: of Chinese, Japanese and Korean. */
const WIDE = /[\u2E80-\u9FFF\uAC00-\uD7AF\uFF00-\uFFEF]/;

type Limits = { smallest: number; largest: number; maxWidth?: number };

function fittedSize(line: string, { smallest, largest, maxWidth }: Limits): number {
  const width = [...line].reduce((sum, character) => sum + (WIDE.test(character) ? 1 : 0.55), 0);
  return maxWidth && width ? Math.min(largest, Math.max(smallest, maxWidth / (width * 1.06))) : largest;
}
