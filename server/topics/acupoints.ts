import type { AcupointData } from '@/chat/conversation/chatMessage';
import { NO_POINTS } from '@/hearing/expecting/noPoints';
import { pictureUrl } from '../core/pictureUrl';

type Acupoint = {
  name: string;
  meridian: string;
  region: string;
  location: string;
  method: string;
  /** Where there is more to heed than that nobody presses points who is expecting. */
  note?: string;
  /** Its place on the simple drawing of that part of the body, each from 0 to 1. */
  view: 'head' | 'torso' | 'limb' | 'foot';
  at: readonly [x: number, y: number];
};

/** By their international codes. */
export const ACUPOINTS = {
  st36: {
    name: '足三里',
    meridian: '足阳明胃经',
    region: '小腿外侧',
    location: '外膝眼下四横指，胫骨前缘外侧一横指处。',
    method: '按揉2-3分钟',
    view: 'limb',
    at: [0.58, 0.46],
  },
  st40: {
    name: '丰隆',
    meridian: '足阳明胃经',
    region: '小腿外侧',
    location: '外踝尖上八寸，膝与踝的正中间，胫骨前缘外侧两横指处。',
    method: '按揉2分钟',
    view: 'limb',
    at: [0.6, 0.62],
  },
  sp6: {
    name: '三阴交',
    meridian: '足太阴脾经',
    region: '小腿内侧',
    location: '内踝尖上四横指，胫骨内侧缘的后方。',
    method: '按揉2分钟',
    view: 'limb',
    at: [0.44, 0.82],
  },
  lr3: {
    name: '太冲',
    meridian: '足厥阴肝经',
    region: '足背',
    location: '足背第一、二跖骨之间，往脚踝方向推到推不动的凹陷处。',
    method: '按揉2分钟',
    view: 'foot',
    at: [0.4, 0.28],
  },
  ki1: {
    name: '涌泉',
    meridian: '足少阴肾经',
    region: '足底',
    location: '蜷足时足底前三分之一的凹陷处。',
    method: '搓擦100次',
    view: 'foot',
    at: [0.5, 0.34],
  },
  ki3: {
    name: '太溪',
    meridian: '足少阴肾经',
    region: '足踝内侧',
    location: '内踝尖与跟腱之间的凹陷处。',
    method: '按揉2分钟',
    view: 'limb',
    at: [0.42, 0.97],
  },
  sp10: {
    name: '血海',
    meridian: '足太阴脾经',
    region: '大腿内侧',
    location: '屈膝，髌骨内上角往上三横指，大腿内侧肌肉隆起处。',
    method: '按揉2分钟',
    view: 'limb',
    at: [0.4, 0.12],
  },
  gv20: {
    name: '百会',
    meridian: '督脉',
    region: '头顶',
    location: '两耳尖连线与头顶正中线的交点。',
    method: '叩击1分钟',
    view: 'head',
    at: [0.5, 0.05],
  },
  'ex-hn3': {
    name: '印堂',
    meridian: '经外奇穴',
    region: '面部',
    location: '两眉头的正中间。',
    method: '轻按1分钟',
    view: 'head',
    at: [0.5, 0.39],
  },
  'ex-hn5': {
    name: '太阳',
    meridian: '经外奇穴',
    region: '头侧',
    location: '眉梢与外眼角之间，向后一横指的凹陷处。',
    method: '轻按1分钟',
    view: 'head',
    at: [0.8, 0.43],
  },
  bl1: {
    name: '睛明',
    meridian: '足太阳膀胱经',
    region: '面部',
    location: '内眼角稍上方的凹陷处。',
    method: '轻按30秒',
    note: '用指腹，避开眼球',
    view: 'head',
    at: [0.43, 0.45],
  },
  li20: {
    name: '迎香',
    meridian: '手阳明大肠经',
    region: '面部',
    location: '鼻翼外缘的中点旁，法令纹里。',
    method: '按揉1分钟',
    view: 'head',
    at: [0.6, 0.58],
  },
  gb20: {
    name: '风池',
    meridian: '足少阳胆经',
    region: '颈后',
    location: '后脑骨下缘，颈后两条大筋外侧的凹陷处。',
    method: '点按1分钟',
    view: 'head',
    at: [0.65, 0.92],
  },
  gb21: {
    name: '肩井',
    meridian: '足少阳胆经',
    region: '肩部',
    location: '低头时颈后最高的骨头与肩峰连线的中点。',
    method: '拿按1分钟',
    view: 'torso',
    at: [0.3, 0.16],
  },
  pc6: {
    name: '内关',
    meridian: '手厥阴心包经',
    region: '前臂内侧',
    location: '腕横纹上三横指，两条筋之间。',
    method: '按揉1-2分钟',
    view: 'limb',
    at: [0.5, 0.8],
  },
  ht7: {
    name: '神门',
    meridian: '手少阴心经',
    region: '手腕',
    location: '腕横纹的小指一侧，筋内侧的凹陷处。',
    method: '按揉1分钟',
    view: 'limb',
    at: [0.42, 0.97],
  },
  ht8: {
    name: '少府',
    meridian: '手少阴心经',
    region: '手掌',
    location: '握拳时小指尖落到掌心的地方。',
    method: '按揉1分钟',
    view: 'limb',
    at: [0.44, 1],
  },
  lu7: {
    name: '列缺',
    meridian: '手太阴肺经',
    region: '手腕',
    location: '两手虎口交叉，食指尖压到腕上方骨缝的地方。',
    method: '按揉1分钟',
    view: 'limb',
    at: [0.6, 0.88],
  },
  lu9: {
    name: '太渊',
    meridian: '手太阴肺经',
    region: '手腕',
    location: '掌心朝上，腕横纹的拇指一侧，摸得到脉搏的凹陷处。',
    method: '轻按1分钟',
    note: `不要压住脉搏；${NO_POINTS}`,
    view: 'limb',
    at: [0.6, 0.97],
  },
  li11: {
    name: '曲池',
    meridian: '手阳明大肠经',
    region: '肘部',
    location: '屈肘成直角，肘横纹外侧的尽头与骨突之间的凹陷处。',
    method: '按揉1-2分钟',
    view: 'limb',
    at: [0.62, 0.12],
  },
  li4: {
    name: '合谷',
    meridian: '手阳明大肠经',
    region: '手背',
    location: '手背第一、二掌骨之间，靠近食指一侧的中点。',
    method: '按揉1-2分钟',
    view: 'limb',
    at: [0.6, 1],
  },
  cv17: {
    name: '膻中',
    meridian: '任脉',
    region: '胸部',
    location: '胸骨正中，两乳头连线的中点。',
    method: '掌揉2分钟',
    view: 'torso',
    at: [0.5, 0.38],
  },
  cv12: {
    name: '中脘',
    meridian: '任脉',
    region: '上腹',
    location: '肚脐与胸骨下端连线的中点。',
    method: '掌揉3分钟',
    note: `饭后一小时内不按；${NO_POINTS}`,
    view: 'torso',
    at: [0.5, 0.55],
  },
  cv6: {
    name: '气海',
    meridian: '任脉',
    region: '下腹',
    location: '肚脐正下方两横指处。',
    method: '掌揉或温和灸5分钟',
    view: 'torso',
    at: [0.5, 0.72],
  },
  cv4: {
    name: '关元',
    meridian: '任脉',
    region: '下腹',
    location: '肚脐正下方四横指处。',
    method: '掌揉或温和灸5分钟',
    view: 'torso',
    at: [0.5, 0.79],
  },
  bl13: {
    name: '肺俞',
    meridian: '足太阳膀胱经',
    region: '背部',
    location: '第三胸椎棘突下，旁开两横指。',
    method: '掌揉2分钟',
    view: 'torso',
    at: [0.41, 0.3],
  },
  bl20: {
    name: '脾俞',
    meridian: '足太阳膀胱经',
    region: '背部',
    location: '第十一胸椎棘突下，旁开两横指。',
    method: '掌揉2分钟',
    view: 'torso',
    at: [0.41, 0.57],
  },
  bl23: {
    name: '肾俞',
    meridian: '足太阳膀胱经',
    region: '腰部',
    location: '与肚脐同高的腰椎旁，旁开两横指。',
    method: '搓擦2分钟',
    view: 'torso',
    at: [0.41, 0.67],
  },
} as const satisfies Record<string, Acupoint>;

export type PointCode = keyof typeof ACUPOINTS;

/** "晒太阳" names no temple, "太冲动" no foot, and "印堂发黑" is looked at, not pressed. */
const NO_POINT =
  /太冲[动了]|(?:说话|脾气|口气|态度|性子|味道?)[^，。]{0,3}太冲|印堂发|[晒见出大][^，。]{0,3}太阳|太阳(?=[能镜晒光下很好])|太阳穴?[^，。按揉点]{0,6}[疼痛胀跳]|[疼痛胀][^按揉点]{0,6}太阳穴?$/g;

/** The points that a text names, in the order of the table. */
export function pointsNamedIn(text: string): PointCode[] {
  const said = text.replace(NO_POINT, '');
  return (Object.keys(ACUPOINTS) as PointCode[]).filter((code) => said.includes(ACUPOINTS[code].name));
}

/** A point as the app's card shows it; its name by its sound for those who read no Chinese. */
export async function acupointCard(code: PointCode): Promise<AcupointData> {
  const { name, meridian, region, location, method, note = NO_POINTS, view, at }: Acupoint = ACUPOINTS[code];
  const { pinyin } = await import('pinyin-pro');
  const syllables = pinyin(name, { toneType: 'none', type: 'array' });
  return {
    code: code.toUpperCase(),
    name,
    pinyin: syllables.map((syllable) => syllable.charAt(0).toUpperCase() + syllable.slice(1)).join(' '),
    meridian,
    regionLabel: region,
    location,
    method,
    note,
    imageUrl: pictureUrl(`tcm/img/acupoint/acu_${code}.webp`),
    view,
    point: { x: at[0], y: at[1] },
  };
}
