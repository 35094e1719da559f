import Svg, { G, Path } from 'react-native-svg';

import { POSE_OF_SLOT } from './poses';

const LIGHT = '#F4EFFF';
const GOLD = '#FFE2A0';
const SHADOW = '#1B0F3C';

/** The lines that the customer fits themselves into. */
export function PoseGuide({ slot }: { slot: string }) {
  const { pose, isTurned } = POSE_OF_SLOT[slot];
  const { outline, lines, mouth } = pose;
  return (
    <Svg aria-hidden width="100%" height="100%" viewBox="30 20 540 620">
      <G
        transform={isTurned && 'matrix(-1 0 0 1 600 0)'}
        fill="none"
        stroke={LIGHT}
        strokeLinecap="round"
        strokeLinejoin="round"
      >
        {/* Light lines need a shadow before a light face. */}
        <Path d={outline} stroke={SHADOW} strokeWidth={11} strokeOpacity={0.34} />
        <Path d={lines.join('')} stroke={SHADOW} strokeWidth={7} strokeOpacity={0.22} />
        <Path d={outline} strokeWidth={3.6} />
        <Path d={lines.join('')} strokeWidth={2.4} strokeOpacity={0.72} />
        {mouth && (
          <>
            <Path d={mouth.opening} fill="#2E1028" fillOpacity={0.6} stroke={GOLD} strokeWidth={2.4} />
            <Path d={mouth.tongue} fill="#E79CA6" fillOpacity={0.92} stroke={GOLD} strokeWidth={3} />
            <Path d={mouth.marks.join('')} stroke="#8A4A78" strokeWidth={4} strokeOpacity={0.8} />
          </>
        )}
      </G>
    </Svg>
  );
}
