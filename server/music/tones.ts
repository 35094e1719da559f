import type { FiveElement } from '@/almanac/fiveElements';
import type { HealingTune, ToneNote } from '@/music/healingRecords';

type Tone = {
  note: ToneNote;
  /** The place in the scale that begins with 宫. */
  degree: number;
  organ: string;
  virtue: string;
  tune: Pick<HealingTune, 'key' | 'western' | 'desc'>;
};

/** Each element's note in the scale of five, with the organ that it enters. */
export const TONES: Record<FiveElement, Tone> = {
  木: {
    note: '角',
    degree: 2,
    organ: '肝',
    virtue: '舒展条达',
    tune: { key: 'jue', western: 'E 调', desc: '如春风拂柳，闷在胸口的气慢慢松开' },
  },
  火: {
    note: '徵',
    degree: 3,
    organ: '心',
    virtue: '明朗温暖',
    tune: { key: 'zhi', western: 'G 调', desc: '如日光照堂，提振心气而不躁' },
  },
  土: {
    note: '宫',
    degree: 0,
    organ: '脾',
    virtue: '平和沉淀',
    tune: { key: 'gong', western: 'C 调', desc: '如大地承物，让思绪落回身体里' },
  },
  金: {
    note: '商',
    degree: 1,
    organ: '肺',
    virtue: '清肃安宁',
    tune: { key: 'shang', western: 'D 调', desc: '如秋空高远，呼吸随之变深变长' },
  },
  水: {
    note: '羽',
    degree: 4,
    organ: '肾',
    virtue: '潜静归藏',
    tune: { key: 'yu', western: 'A 调', desc: '如夜里流水，引着心神往下沉' },
  },
};

export const toneOf = (element: FiveElement) => {
  const { note, organ, virtue } = TONES[element];
  return { note, organ, virtue };
};
