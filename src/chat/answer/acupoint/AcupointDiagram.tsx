import Svg, { Circle, Line, Path, Rect, Text } from 'react-native-svg';

import type { AcupointData } from '@/chat/conversation/chatMessage';

import { bodyViewOf, placeOnView } from './bodyViews';

type AcupointDiagramProps = {
  data: AcupointData;
  /** "#" and six digits: the drawing makes it fainter by two more. */
  accent: string;
  ground: string;
  circles: string;
};

/** Where a point lies on a simple view of the body. */
export function AcupointDiagram({ data, accent, ground, circles }: AcupointDiagramProps) {
  const { code = '', view, point } = data;
  const { outline, details } = bodyViewOf(view);
  const { x, y } = placeOnView(point);
  const guide = { stroke: `${accent}80`, strokeWidth: 0.9, strokeDasharray: '3 4' };
  return (
    <Svg viewBox="0 0 200 200" width="100%" height="100%" role="img" aria-label={`${code} 示意定位`}>
      <Rect width={200} height={200} rx={14} fill={ground} />
      <Circle {...AROUND} r={88} stroke={circles} strokeDasharray="3 6" />
      <Circle {...AROUND} r={70} stroke={circles} strokeDasharray="2 8" />
      <Path d={outline} fill={`${accent}0C`} stroke={`${accent}66`} strokeWidth={1.6} />
      <Path d={details} fill="none" stroke={`${accent}3D`} strokeWidth={1.1} strokeLinecap="round" />
      <Line x1={x} y1={10} x2={x} y2={Math.max(10, y - 22)} {...guide} />
      <Line x1={10} y1={y} x2={Math.max(10, x - 22)} y2={y} {...guide} />
      <Circle cx={x} cy={y} r={22} fill={`${accent}14`} />
      <Circle cx={x} cy={y} r={13} fill={`${accent}26`} stroke={`${accent}99`} strokeWidth={1} />
      <Circle cx={x} cy={y} r={6.5} fill={accent} />
      <Circle cx={x} cy={y} r={2.4} fill="#FFFFFF" />
      <Text x={Math.min(172, x + 18)} y={Math.max(16, y - 14)} fontSize={10} fontWeight="bold" fill={accent}>
        {code}
      </Text>
    </Svg>
  );
}

const AROUND = { cx: 100, cy: 100, fill: 'none', strokeWidth: 0.6 };
