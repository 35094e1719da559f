import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg';

import { clockOf } from '@/almanac/calendarDays';

/** Drawn, because a mirror's system font may have no thin weight. Each is 100 high. */
const GLYPHS: Record<string, { width: number; path: string }> = {
  0: { width: 60, path: 'M30 2C46 2 58 20 58 50S46 98 30 98 2 80 2 50 14 2 30 2Z' },
  1: { width: 30, path: 'M4 18 26 2V98' },
  2: { width: 60, path: 'M4 28C4 12 15 2 30 2S56 12 56 27C56 40 48 50 38 61L4 98H58' },
  3: {
    width: 60,
    path: 'M6 18C10 8 18 2 30 2 44 2 54 11 54 24S44 47 28 47C46 47 58 57 58 72S46 98 30 98C16 98 6 91 2 79',
  },
  4: { width: 60, path: 'M44 98V2L2 70H58' },
  5: { width: 60, path: 'M52 2H13L8 46C14 39 22 36 31 36 47 36 58 49 58 67S46 98 30 98C16 98 6 91 2 80' },
  6: { width: 60, path: 'M45 2C21 27 2 44 2 68 2 86 14 98 30 98S58 86 58 68 46 39 31 39C19 39 9 46 4 57' },
  7: { width: 60, path: 'M2 2H58L21 98' },
  8: {
    width: 60,
    path: 'M30 2C43 2 53 11 53 24S43 46 30 46 7 37 7 24 17 2 30 2ZM30 46C46 46 58 57 58 72S46 98 30 98 2 87 2 72 14 46 30 46Z',
  },
  9: { width: 60, path: 'M15 98C39 73 58 56 58 32 58 14 46 2 30 2S2 14 2 32 14 61 29 61C41 61 51 54 56 43' },
  ':': { width: 4, path: 'M2 34V34.1M2 68V68.1' },
};
const GAP = 24;
const MARGIN = 4;

type ClockFaceProps = { now: Date; height: number };

/** The time in thin light. */
export function ClockFace({ now, height }: ClockFaceProps) {
  const time = clockOf(now);
  let width = -GAP;
  const glyphs = [...time].map((character, index) => {
    const x = width + GAP;
    width = x + GLYPHS[character].width;
    const strokeWidth = character === ':' ? 6 : 3;
    return (
      <Path
        key={index}
        d={GLYPHS[character].path}
        transform={`translate(${x} 0)`}
        strokeWidth={strokeWidth}
        stroke="url(#light)"
        fill="none"
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    );
  });
  const [frameWidth, frameHeight] = [width + 2 * MARGIN, 100 + 2 * MARGIN];
  return (
    <Svg
      role="img"
      aria-label={time}
      height={height}
      width={(height * frameWidth) / frameHeight}
      viewBox={`${-MARGIN} ${-MARGIN} ${frameWidth} ${frameHeight}`}
    >
      <Defs>
        <LinearGradient id="light" gradientUnits="userSpaceOnUse" x1={0} y1={0} x2={0} y2={100}>
          <Stop offset={0} stopColor="#FFFFFF" />
          <Stop offset={1} stopColor="#CDBBFF" />
        </LinearGradient>
      </Defs>
      {glyphs}
    </Svg>
  );
}
