import { entryIn } from '@/almanac/entryIn';
import type { AnnotatedImageBlock } from '@/chat/conversation/chatMessage';

/** Where a zone lies on its map, from 0 (left, top) to 1 (right, bottom), and what it tells of. */
type Zone = { x: number; y: number; label: string };
type ImageType = NonNullable<AnnotatedImageBlock['imageType']>;
type ZoneMap = { picture: string; caption: string; zones: Readonly<Record<string, Zone>> };

/** The maps on which findings are marked. */
const MAPS = {
  tongue: {
    picture: 'tongue-map.png',
    caption: '舌面分区标注图',
    zones: {
      tip: { x: 0.5, y: 0.42, label: '舌尖·心肺' },
      center: { x: 0.5, y: 0.57, label: '舌中·脾胃' },
      root: { x: 0.5, y: 0.76, label: '舌根·肾' },
      'side-left': { x: 0.28, y: 0.56, label: '舌左缘·肝胆' },
      'side-right': { x: 0.72, y: 0.56, label: '舌右缘·肝胆' },
      coating: { x: 0.58, y: 0.64, label: '舌苔·苔质' },
      'teeth-mark': { x: 0.26, y: 0.66, label: '舌缘·齿痕' },
      crack: { x: 0.44, y: 0.49, label: '舌面·裂纹' },
    },
  },
  face: {
    picture: 'face-map.png',
    caption: '面部反射区标注图',
    zones: {
      forehead: { x: 0.5, y: 0.2, label: '额头·心' },
      brow: { x: 0.5, y: 0.33, label: '眉心印堂·肺' },
      eyes: { x: 0.32, y: 0.38, label: '眼周·肝' },
      nose: { x: 0.5, y: 0.53, label: '鼻·脾胃' },
      'cheek-left': { x: 0.28, y: 0.46, label: '左颧·肝' },
      'cheek-right': { x: 0.72, y: 0.46, label: '右颧·肺' },
      lips: { x: 0.5, y: 0.65, label: '口唇·脾' },
      chin: { x: 0.5, y: 0.79, label: '下巴·肾' },
    },
  },
  hand: {
    picture: 'hand-map.png',
    caption: '手掌反射区标注图',
    zones: {
      fingers: { x: 0.49, y: 0.3, label: '指端·头面' },
      'palm-center': { x: 0.46, y: 0.55, label: '掌心·脾胃' },
      thenar: { x: 0.61, y: 0.61, label: '大鱼际·心肺' },
      hypothenar: { x: 0.38, y: 0.66, label: '小鱼际·肾泌尿' },
      wrist: { x: 0.48, y: 0.88, label: '腕部·肾生殖' },
      'life-line': { x: 0.55, y: 0.5, label: '生命线·元气' },
      'head-line': { x: 0.47, y: 0.46, label: '智慧线·心神' },
      'heart-line': { x: 0.48, y: 0.38, label: '感情线·情志' },
    },
  },
} satisfies Record<ImageType, ZoneMap>;

const LABELS = new Map(
  Object.values<ZoneMap>(MAPS).flatMap(({ zones }) =>
    Object.entries(zones).map(([key, { label }]) => [key, label]),
  ),
);

/** The tongue's, unless another is named. */
export const zoneMapOf = (imageType?: string): ZoneMap | undefined => entryIn(MAPS, imageType || 'tongue');

export const zoneOn = ({ zones }: ZoneMap, key: string): Zone | undefined => entryIn(zones, key);

/** A finding may name a zone of another map, or one that no map has. */
export const zoneLabelOf = (key: string): string => LABELS.get(key) ?? key;
