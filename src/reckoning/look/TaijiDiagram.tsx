import { useId } from 'react';
import { Circle, ClipPath, Defs, G, LinearGradient, Path, Stop } from 'react-native-svg';

import { PAINT } from '@/core/theme/paints';

type TaijiDiagramProps = {
  /** Its diameter; it stands around the middle of the drawing. */
  size: number;
  light?: string;
  dark?: string;
  borderColor?: string;
};

/** Yin and yang, each with the other's eye. */
export function TaijiDiagram({
  size,
  light = PAINT.lilacWhite,
  dark = PAINT.dusk,
  borderColor = PAINT.honey,
}: TaijiDiagramProps) {
  const id = useId();
  const radius = size / 2;
  const half = radius / 2;
  const eye = Math.max(Math.round(size / 8), 4) / 2;
  return (
    <G>
      <Defs>
        <LinearGradient id={id} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={light} />
          <Stop offset="1" stopColor="#D9CCFF" />
        </LinearGradient>
        <ClipPath id={`${id}-disc`}>
          <Circle r={radius} />
        </ClipPath>
      </Defs>
      <G clipPath={`url(#${id}-disc)`}>
        <Circle r={radius} fill={`url(#${id})`} />
        <Path
          d={`M0 ${-radius}A${radius} ${radius} 0 0 1 0 ${radius}A${half} ${half} 0 0 0 0 0A${half} ${half} 0 0 1 0 ${-radius}Z`}
          fill={dark}
        />
        <Circle cy={-half} r={half} fill={dark} />
        <Circle cy={half} r={half} fill={`url(#${id})`} />
        <Circle cy={-half} r={eye} fill={light} />
        <Circle cy={half} r={eye} fill={dark} />
      </G>
      <Circle r={radius} fill="none" stroke={borderColor} strokeWidth={1.5} />
    </G>
  );
}
