import { Circle, G, Line, Path, Rect, Text } from 'react-native-svg';

import { PAPER } from './chartPaper';
import { polar, readable, type RingPoint } from './ringGeometry';

export type RingLine = {
  text: string;
  /** How far below the point its baseline lies. */
  offset: number;
  size: number;
  weight?: number;
  color?: string;
};

type RingTextProps = { point: RingPoint; /** Degrees. */ turn?: number; lines: readonly RingLine[] };

export const RingText = ({ point: { x, y }, turn = 0, lines }: RingTextProps) => (
  <G transform={`rotate(${readable(turn)} ${x} ${y})`}>
    {lines.map(({ text, offset, size, weight = 600, color = PAPER.ink }) => (
      <Text
        key={text}
        x={x}
        y={y + offset + size * 0.35}
        textAnchor="middle"
        fontFamily="serif"
        fontSize={size}
        fontWeight={weight}
        fill={color}
      >
        {text}
      </Text>
    ))}
  </G>
);

type SealProps = { point: RingPoint; turn: number; text: string; size: number };

export function Seal({ point: { x, y }, turn, text, size }: SealProps) {
  const width = text.length * size * 1.02 + 0.8 * size;
  const height = 1.5 * size;
  return (
    <G transform={`rotate(${readable(turn)} ${x} ${y})`}>
      <Rect
        x={x - width / 2}
        y={y - height / 2}
        width={width}
        height={height}
        rx={0.16 * size}
        fill={PAPER.seal}
      />
      <Text
        x={x}
        y={y + 0.34 * size}
        textAnchor="middle"
        fontFamily="serif"
        fontSize={size}
        fontWeight={800}
        fill={PAPER.sealText}
      >
        {text}
      </Text>
    </G>
  );
}

/** The eight solar terms that divide the year, summer above and winter below. */
const TERMS = ['夏至', '立秋', '秋分', '立冬', '冬至', '立春', '春分', '立夏'];

type YearRimProps = {
  size: number;
  font: number;
  /** The first days of the steps, with the angles at which they begin. */
  dates: readonly { text: string; angle: number }[];
};

/** What stands around the rings: when each step begins, and where in the year that is. */
export const YearRim = ({ size, font, dates }: YearRimProps) => (
  <>
    <Circle cx={size / 2} cy={size / 2} r={0.457 * size} fill="none" stroke={PAPER.rim} strokeWidth={0.6} />
    {dates.map(({ text, angle }) => {
      const [from, to] = [0.385, 0.397].map((share) => polar(size / 2, share * size, angle));
      return (
        <G key={text}>
          <Line x1={from.x} y1={from.y} x2={to.x} y2={to.y} stroke={PAPER.rim} strokeWidth={1} />
          <RingText
            point={polar(size / 2, 0.437 * size, angle)}
            turn={angle}
            lines={[{ text, offset: 0, size: 0.72 * font, color: PAPER.soft }]}
          />
        </G>
      );
    })}
    {TERMS.map((text, index) => (
      <RingText
        key={text}
        point={polar(size / 2, 0.476 * size, index * 45)}
        turn={index * 45}
        lines={[{ text, offset: 0, size: 0.82 * font }]}
      />
    ))}
  </>
);

type NowMarkProps = {
  size: number;
  path: string;
  /** Where the step in force begins. */ angle: number;
  font: number;
};

/** The step in force. It is drawn last, over everything else. */
export function NowMark({ size, path, angle, font }: NowMarkProps) {
  const { x, y } = polar(size / 2, 0.385 * size, angle);
  return (
    <>
      <Path d={path} fill="none" stroke={PAPER.seal} strokeWidth={2} strokeLinejoin="round" />
      <Circle cx={x} cy={y} r={0.3 * font} fill={PAPER.seal} />
    </>
  );
}
