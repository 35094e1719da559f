import type { FiveElement } from '@/almanac/fiveElements';
import type { InstrumentKey, StyleKey } from './options';

type Classic = {
  title: string;
  element: FiveElement;
  artist: string;
  /** Beats a minute. */
  tempo: number;
  story: string;
  tags: readonly string[];
  synth: {
    scene: string;
    instrument: InstrumentKey;
    style: StyleKey;
    secondaryElement?: FiveElement;
    tempoScale?: number;
  };
};

/** Famous pieces, and how new music is made in their spirit. */
export const CLASSICS: Record<string, Classic> = {
  'gaoshan-liushui': {
    title: '高山流水',
    element: '木',
    artist: '古琴名曲',
    tempo: 58,
    story: '伯牙鼓琴，子期听出巍巍高山、洋洋流水。知音难得，心里的话有人懂，郁结自然就散了。',
    tags: ['知音', '舒怀', '解郁'],
    synth: { scene: 'soothe', instrument: 'guqin', style: 'nature', secondaryElement: '水' },
  },
  'yangchun-baixue': {
    title: '阳春白雪',
    element: '木',
    artist: '琵琶名曲',
    tempo: 92,
    story: '冰雪初融，万物知春。轻快的轮指像檐下滴水，一滴一滴把冬天的沉滞敲开。',
    tags: ['生发', '轻快', '提神'],
    synth: {
      scene: 'morning-qigong',
      instrument: 'pipa',
      style: 'classic',
      secondaryElement: '火',
      tempoScale: 1.2,
    },
  },
  'pingsha-luoyan': {
    title: '平沙落雁',
    element: '金',
    artist: '古琴名曲',
    tempo: 54,
    story: '秋江沙平，雁群盘旋顾盼，一只只落下。听到最后，胸中的起伏也跟着落了地。',
    tags: ['清远', '收心', '悠然'],
    synth: { scene: 'focus', instrument: 'guqin', style: 'zen', secondaryElement: '水', tempoScale: 0.9 },
  },
  'meihua-sannong': {
    title: '梅花三弄',
    element: '金',
    artist: '笛曲，后入琴谱',
    tempo: 60,
    story: '同一段旋律在高低三处重现，像梅枝在风里三次抬头。越冷，越有精神。',
    tags: ['清雅', '坚韧', '静气'],
    synth: { scene: 'calligraphy', instrument: 'dizi', style: 'classic' },
  },
  'yuqiao-wenda': {
    title: '渔樵问答',
    element: '水',
    artist: '古琴名曲',
    tempo: 56,
    story: '一个打鱼，一个砍柴，一问一答之间，名利都成了山水。适合放不下工作的夜晚。',
    tags: ['淡泊', '放下', '安闲'],
    synth: { scene: 'moon-walk', instrument: 'guqin', style: 'nature', secondaryElement: '木' },
  },
  'shimian-maifu': {
    title: '十面埋伏',
    element: '火',
    artist: '琵琶大曲',
    tempo: 108,
    story: '垓下之战，金鼓齐鸣。提不起劲的时候，借它的锋芒把心气点燃；临睡前不宜。',
    tags: ['激昂', '振作', '果断'],
    synth: { scene: 'energy', instrument: 'pipa', style: 'classic', secondaryElement: '金', tempoScale: 1.3 },
  },
  'chunjiang-huayueye': {
    title: '春江花月夜',
    element: '水',
    artist: '琵琶古曲，后作丝竹合奏',
    tempo: 52,
    story: '江潮连海，明月共生。旋律如水波一层推着一层，推着人慢慢沉入夜色。',
    tags: ['宁静', '柔和', '助眠'],
    synth: { scene: 'sleep', instrument: 'guzheng', style: 'nature', secondaryElement: '金' },
  },
  'erquan-yingyue': {
    title: '二泉映月',
    element: '金',
    artist: '二胡名曲',
    tempo: 50,
    story: '泉边月下，弦上是半生悲欢。让眼泪有处可去，悲伤才不会留在肺里。',
    tags: ['宣泄', '悲而不伤', '释怀'],
    synth: { scene: 'incense', instrument: 'erhu', style: 'ethereal', secondaryElement: '火' },
  },
  liangzhu: {
    title: '梁祝',
    element: '火',
    artist: '取意民间传说',
    tempo: 62,
    story: '同窗共读，十八相送，最后化作双蝶。想起一个人时听，暖意比遗憾多一点。',
    tags: ['深情', '温暖', '思念'],
    synth: { scene: 'fv-qixi', instrument: 'erhu', style: 'classic', secondaryElement: '木' },
  },
  'yi-jiangnan': {
    title: '忆江南',
    element: '土',
    artist: '词牌入曲',
    tempo: 64,
    story: '日出江花红胜火，春来江水绿如蓝。一方水土养一方人，听着听着胃口也回来了。',
    tags: ['平和', '思乡', '养脾'],
    synth: { scene: 'teahouse', instrument: 'xiao', style: 'nature', secondaryElement: '木' },
  },
};
