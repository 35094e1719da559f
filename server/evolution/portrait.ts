import { doubleHourOf } from '@/almanac/doubleHours';
import { entryIn } from '@/almanac/entryIn';
import { fieldsOf, numberOf, textOf, type Fields } from '@/core/requests/replyFields';

/** A moment that the app has told of, as it is kept. */
export type SeenSignal = { type: string; payload: unknown; created_at: string };

export const DIMENSIONS = {
  tian: { label: '天时', color: '#B79CFF' },
  di: { label: '地气', color: '#7FC8E8' },
  ren: { label: '人和', color: '#F2A65A' },
  constitution: { label: '体质', color: '#8FD3A8' },
  symptoms: { label: '身体在意', color: '#F08A8A' },
  emotions: { label: '情绪', color: '#F3A6C8' },
  lifestyle: { label: '起居', color: '#9DB4FF' },
  preferences: { label: '偏好', color: '#A8D672' },
  adherence: { label: '践行', color: '#E8C877' },
  habits: { label: '习惯', color: '#6FD6C6' },
} as const;

type Dimension = keyof typeof DIMENSIONS;
type Trace = readonly [Dimension, tag: string];
export type Portrait = Record<Dimension, { tag: string; score: number }[]>;

/** What people ask about, by the words they use for it. */
const TOPICS: readonly (readonly [Dimension, tag: string, words: RegExp])[] = [
  ['symptoms', '睡不踏实', /睡|失眠|多梦|醒/],
  ['symptoms', '容易疲乏', /累|乏|犯困|没精神|没力气/],
  ['symptoms', '肠胃敏感', /胃|肚子|消化|胀|便/],
  ['symptoms', '肩颈发紧', /肩|颈|脖子/],
  ['symptoms', '腰膝怕冷', /腰|膝|怕冷|手脚凉/],
  ['symptoms', '换季咳嗽', /咳|嗓子|鼻/],
  ['emotions', '思虑多', /想太多|心绪|焦虑|担心|安神/],
  ['emotions', '容易着急', /急|烦|生气|发火/],
  ['emotions', '偶尔低落', /低落|难过|没兴致|想哭/],
  ['lifestyle', '晚睡', /熬夜|晚睡|加班/],
  ['lifestyle', '久坐', /久坐|办公|电脑/],
  ['lifestyle', '爱喝咖啡', /咖啡|奶茶/],
  ['preferences', '食疗', /吃什么|喝什么|汤|粥|茶|食/],
  ['preferences', '穴位按揉', /穴|按揉|艾灸/],
  ['preferences', '舒展导引', /八段锦|太极|拉伸|运动|走路/],
];

/** What stands in the signals themselves. */
const READ: Record<string, (payload: Fields, at: Date) => Trace[]> = {
  chat_message: ({ text }) =>
    TOPICS.filter(([, , words]) => words.test(textOf(text))).map(([dimension, tag]) => [dimension, tag]),
  active_time: ({ hour }, at) => [['habits', habitAt(numberOf(hour) ?? at.getHours())]],
  inquiry_done: ({ constitution, syndrome }) => [
    ['constitution', textOf(constitution)],
    ['symptoms', textOf(syndrome)],
  ],
  scan_done: ({ syndrome }) => [['symptoms', textOf(syndrome)]],
  life_state: ({ jieqi, moonPhase, weatherKey, emotionTop, constitution, ...state }) => [
    ['tian', textOf(jieqi)],
    ['tian', textOf(moonPhase)],
    ['di', textOf(weatherKey)],
    ['emotions', textOf(emotionTop)],
    ['constitution', textOf(constitution)],
    ['ren', lowestOf(state)],
  ],
  calendar_add: ({ taskName, section }) => [
    ['adherence', '愿意排进日程'],
    ['preferences', textOf(taskName) || textOf(section)],
  ],
  quick_feature: ({ label }) => [['preferences', textOf(label)]],
  report_view: () => [['adherence', '常回看报告']],
  report_share: () => [['adherence', '会把报告给家人看']],
  answer_feedback: ({ verdict }) => (verdict === 'liked' ? [['adherence', '愿意给回应']] : []),
};

const habitAt = (hour: number) => `${doubleHourOf(hour).name}常来`;

const PARTS = { jing: '精', qi: '气', shen: '神' };

function lowestOf(state: Fields): string {
  const known = Object.entries(PARTS).flatMap(([key, name]) => {
    const value = numberOf(state[key]);
    return value === null ? [] : [{ name, value }];
  });
  const lowest = known.sort((a, b) => a.value - b.value).at(0);
  return lowest ? `${lowest.name}分先见低` : '';
}

const DAY_MS = 86_400_000;
/** After so many days a signal counts half. */
const HALF_LIFE_DAYS = 21;
const MOST_TAGS = 4;
/** A tag of so much weight is as good as certain. */
const CERTAIN = 6;

/** What the signals come to: the newer and the more often, the more it counts. */
export function portraitOf(signals: readonly SeenSignal[], now: Date): Portrait {
  const weights = new Map<string, number>();
  for (const { type, payload, created_at } of signals) {
    const at = new Date(created_at);
    const weight = 0.5 ** ((now.getTime() - at.getTime()) / DAY_MS / HALF_LIFE_DAYS);
    for (const [dimension, tag] of entryIn(READ, type)?.(fieldsOf(payload), at) ?? []) {
      const key = `${dimension}/${tag}`;
      if (tag) weights.set(key, (weights.get(key) ?? 0) + weight);
    }
  }
  const tagsOf = (dimension: string) =>
    [...weights]
      .filter(([key]) => key.startsWith(`${dimension}/`))
      .map(([key, weight]) => ({
        tag: key.slice(dimension.length + 1),
        score: Math.round((1 - Math.exp((-2 * weight) / CERTAIN)) * 100) / 100,
      }))
      .sort((a, b) => b.score - a.score)
      .slice(0, MOST_TAGS);
  return Object.fromEntries(Object.keys(DIMENSIONS).map((key) => [key, tagsOf(key)])) as Portrait;
}
