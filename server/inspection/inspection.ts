import type { AnnotatedImageBlock } from '@/chat/conversation/chatMessage';
import type { NineType } from '@/almanac/nineTypes';
import { CHEEKS, FACE, PALM, TONGUE, type Aspects } from './signTables';

export type Inspected = {
  label: string;
  /** Words that name it, and what the camera calls it. */
  named: RegExp;
  aspects: Aspects;
  /** The app's map of it, with the place of each aspect. */
  map?: { type: NonNullable<AnnotatedImageBlock['imageType']>; zones: Readonly<Record<string, string>> };
};

const CARRIAGE: Aspects = {
  肩背: {
    平和质: ['两肩等高，背是直的', '气血通畅'],
    气虚质: ['肩背略塌', '站久了容易乏力'],
    气郁质: ['微微含胸', '心里绷着，肩也跟着收'],
    血瘀质: ['脖子前伸', '久坐，血走得慢'],
  },
  腰腹: {
    平和质: ['匀称', '脾胃运化正常'],
    痰湿质: ['偏松软', '湿气重，动得少'],
    阳虚质: ['偏凉，容易缩着', '腰腹怕冷'],
  },
};

/** The parts of the body that the app photographs. */
export const INSPECTED = {
  tongue: {
    label: '舌象',
    named: /舌|tongue/,
    aspects: TONGUE,
    map: { type: 'tongue', zones: { 舌质: 'tip', 舌体: 'teeth-mark', 舌苔: 'coating' } },
  },
  eye: { label: '眼象', named: /眼|eye/, aspects: { 眼神: FACE.眼神, 目周: CHEEKS.目周 } },
  hand: {
    label: '手象',
    named: /手|掌|hand/,
    aspects: PALM,
    map: { type: 'hand', zones: { 掌色: 'palm-center', 掌肉: 'thenar' } },
  },
  skin: { label: '肤象', named: /肤象|皮肤|skin/, aspects: { 颧颊: CHEEKS.颧颊, 面色: FACE.面色 } },
  posture: { label: '体态', named: /体态|站姿|身形|posture/, aspects: CARRIAGE },
  face: {
    label: '面象',
    named: /脸|面[色象相部诊容]|气色|face/,
    aspects: FACE,
    map: { type: 'face', zones: { 面色: 'forehead', 唇色: 'lips', 眼神: 'eyes' } },
  },
} as const satisfies Record<string, Inspected>;

export type InspectedPart = keyof typeof INSPECTED;

export const partNamed = (text: string): InspectedPart | undefined =>
  (Object.keys(INSPECTED) as InspectedPart[]).find((part) => INSPECTED[part].named.test(text));

/** Nobody can look at a picture here: this is what a constitution usually shows. */
export const usualSigns = (part: InspectedPart, type: NineType) =>
  Object.entries<Aspects[string]>(INSPECTED[part].aspects).map(([aspect, looks]) => {
    const [seen, hint] = looks[type] ?? looks.平和质;
    // "舌苔" and "苔薄白" make "舌苔薄白".
    const said = seen.startsWith(aspect.at(-1)!) ? aspect.slice(0, -1) + seen : aspect + seen;
    return { aspect, seen, said, hint, isNormal: type === '平和质' || !looks[type] };
  });
