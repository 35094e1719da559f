import { Lunar } from 'lunar-typescript';
import type { FiveElement } from '@/almanac/fiveElements';
import { currentTerm, type SolarTermName } from '@/almanac/solarTerms';
import type { HealingScene } from '@/music/healingRecords';
import { toneOf } from './tones';

/** What a piece is for. `beat` is how much faster the right ear's undertone swings than the left one's, in hertz. */
export type Scene = Pick<HealingScene, 'label' | 'category' | 'element'> & {
  description: string;
  /** Beats a minute. */
  tempo: number;
  beat: keyof typeof BEATS;
  ground?: 'rain' | 'stream';
};

export const BEATS = {
  delta: { hz: 2.5, label: 'δ 波 2.5Hz' },
  theta: { hz: 6, label: 'θ 波 6Hz' },
  alpha: { hz: 10, label: 'α 波 10Hz' },
  beta: { hz: 14, label: 'β 波 14Hz' },
} as const;

const ELEMENT_SCENES = {
  soothe: scene('木', '疏肝解郁', 60, 'alpha', '郁闷、胁肋发紧时听。旋律向上舒展，再轻轻落下。'),
  energy: scene('火', '振奋心神', 80, 'beta', '晨起或午后犯困时听。节奏轻快，音色明亮。'),
  meditate: scene('土', '静坐冥想', 50, 'theta', '静坐、站桩时听。音少而稳，留出呼吸的空处。'),
  focus: scene('金', '专注清心', 66, 'alpha', '读书、写字、做细活时听。清而不扰，收住散乱的心。'),
  sleep: scene('水', '安神助眠', 44, 'delta', '睡前半小时听。一句比一句慢，声音渐渐沉到水底。'),
};

const WELLNESS_SCENES = {
  teahouse: scene('土', '茶席', 58, 'alpha', '煮水、温杯、分茶，一盏茶的工夫里放慢手上的动作。'),
  taiji: scene('木', '太极', 56, 'alpha', '一吸一呼配一开一合，适合打拳、练八段锦时跟着走。'),
  calligraphy: scene('金', '书写', 60, 'alpha', '落笔前先听两句，气匀了再写，手腕自然松。'),
  'rain-sleep': scene('水', '听雨入眠', 42, 'delta', '细雨打在瓦上，琴声在雨声里时有时无。', 'rain'),
  'morning-qigong': scene(
    '木',
    '晨起导引',
    68,
    'alpha',
    '推窗、伸展、深呼吸，把夜里的沉滞送出去。',
    'stream',
  ),
  nap: scene('火', '午间小憩', 48, 'theta', '午时养心，闭目一刻钟，醒来不昏沉。'),
  incense: scene('金', '闻香', 50, 'theta', '点一支香，看烟直上，悲与累都可以慢慢呼出去。'),
  'moon-walk': scene('水', '月下散步', 62, 'theta', '饭后慢走时听，脚步不必跟拍，走着走着就静了。', 'stream'),
};

type SeasonRow = readonly [key: string, name: string, element: FiveElement, description: string];

const TERM_ROWS: readonly (readonly [string, SolarTermName, FiveElement, string])[] = [
  ['lichun', '立春', '木', '东风解冻。音往上走，像枝头第一点绿。'],
  ['yushui', '雨水', '木', '草木萌动。细雨般的短句，润而不滞。'],
  ['jingzhe', '惊蛰', '木', '一声轻雷之后，筋骨也想伸一伸。'],
  ['chunfen', '春分', '木', '昼夜均分，旋律左右相称，不偏不倚。'],
  ['qingming', '清明', '木', '天清地明，怀人也踏青，哀而不伤。'],
  ['guyu', '谷雨', '土', '雨生百谷，湿气渐重，用平稳的宫音健运脾胃。'],
  ['lixia', '立夏', '火', '万物并秀，心气渐旺，明亮里留一分清凉。'],
  ['xiaoman', '小满', '火', '小得盈满，曲到八分便收。'],
  ['mangzhong', '芒种', '火', '忙种忙收的时节，听一曲让手脚歇下来。'],
  ['xiazhi', '夏至', '火', '阳极阴生，白昼最长，午后宜静养心神。'],
  ['xiaoshu', '小暑', '火', '温风已至，竹影里听水声，心静自然凉。'],
  ['dashu', '大暑', '土', '湿热正盛，慢而稳的音让脾胃松一口气。'],
  ['liqiu', '立秋', '金', '一叶知秋，音色转清，呼吸跟着变深。'],
  ['chushu', '处暑', '金', '暑气将止，早晚添凉，宜收一收浮躁。'],
  ['bailu', '白露', '金', '露凝而白，句与句之间多留一点空。'],
  ['qiufen', '秋分', '金', '阴阳相半，不悲秋，只听风过稻田。'],
  ['hanlu', '寒露', '金', '寒意初重，温润的低音护住肺气。'],
  ['shuangjiang', '霜降', '土', '草木黄落，用厚实的宫音为过冬垫底。'],
  ['lidong', '立冬', '水', '水始冰，万物收藏，曲子也往里走。'],
  ['xiaoxue', '小雪', '水', '天地闭塞，围炉听琴，暖意从脚下来。'],
  ['daxue', '大雪', '水', '雪落无声，音少意长。'],
  ['dongzhi', '冬至', '水', '一阳来复，最深的夜里有一点微光。'],
  ['xiaohan', '小寒', '水', '寒气最盛，低沉的羽音养肾藏精。'],
  ['dahan', '大寒', '土', '岁末严寒，宫音居中，等春天回来。'],
];

/** By the lunar calendar; the eve is the last day of the year, whichever that is. */
const FESTIVAL_ROWS: readonly (readonly [...SeasonRow, date: string])[] = [
  ['chunjie', '春节', '火', '灯火可亲，新岁开门第一曲。', '1-1'],
  ['yuanxiao', '元宵', '火', '月圆灯满，人影里轻快的小调。', '1-15'],
  ['duanwu', '端午', '木', '艾草悬门，江上鼓声远远传来。', '5-5'],
  ['qixi', '七夕', '水', '银河清浅，两支旋律隔水相和。', '7-7'],
  ['zhongqiu', '中秋', '金', '千里共月，一句问，一句答。', '8-15'],
  ['chongyang', '重阳', '金', '登高望远，菊香里的缓板。', '9-9'],
  ['laba', '腊八', '土', '一锅热粥慢慢熬，温中养脾。', '12-8'],
  ['chuxi', '除夕', '水', '守岁的夜，把一年轻轻放下。', 'eve'],
];

const seasonal = (
  prefix: string,
  rows: readonly (readonly [string, string, FiveElement, string, ...unknown[]])[],
) =>
  Object.fromEntries(
    rows.map(([key, label, element, description]) => [
      `${prefix}-${key}`,
      { ...scene(element, label, 56, 'theta', description), category: 'solar-term' as const },
    ]),
  );

export const SCENES: Record<string, Scene> = {
  ...ELEMENT_SCENES,
  ...Object.fromEntries(
    Object.entries(WELLNESS_SCENES).map(([key, row]) => [key, { ...row, category: 'wellness' as const }]),
  ),
  ...seasonal('st', TERM_ROWS),
  ...seasonal('fv', FESTIVAL_ROWS),
};

/** The scene that each element has of its own. */
export const SCENE_OF: Record<FiveElement, keyof typeof ELEMENT_SCENES> = {
  木: 'soothe',
  火: 'energy',
  土: 'meditate',
  金: 'focus',
  水: 'sleep',
};

/** What the conversation calls the moods that somebody asks music for. */
const MOODS: Record<string, string> = {
  peaceful: 'meditate',
  joyful: 'energy',
  sad: 'incense',
  calm: 'soothe',
  classic: 'teahouse',
};

/** The key of the scene that a wish names; an unknown wish gets the calmest. */
export const sceneKeyOf = (wish: string): string =>
  Object.hasOwn(SCENES, wish) ? wish : Object.hasOwn(MOODS, wish) ? MOODS[wish] : 'meditate';

export function catalogScenes(): HealingScene[] {
  return Object.entries(SCENES).map(([key, { label, category, element, description, beat }]) => ({
    key,
    label,
    category,
    element,
    tone: toneOf(element),
    beat: { label: BEATS[beat].label },
    description,
  }));
}

/** The scenes of the season and of a festival on a day. */
export function seasonOf(day: Date) {
  const term = currentTerm(day).name;
  const lunar = Lunar.fromDate(day);
  const date =
    lunar.next(1).getMonth() === 1 && lunar.next(1).getDay() === 1
      ? 'eve'
      : `${lunar.getMonth()}-${lunar.getDay()}`;
  const festival = FESTIVAL_ROWS.find(([, , , , when]) => when === date)?.[0];
  return {
    currentSolarTerm: `st-${TERM_ROWS.find(([, name]) => name === term)![0]}`,
    currentFestival: festival ? `fv-${festival}` : '',
  };
}

function scene(
  element: FiveElement,
  label: string,
  tempo: number,
  beat: Scene['beat'],
  description: string,
  ground?: Scene['ground'],
): Scene {
  return { category: 'wuxing', element, label, tempo, beat, description, ...(ground && { ground }) };
}
