import { currentTerm } from '@/almanac/solarTerms';
import { solarToLunar } from '@/almanac/lunarDates';
import { weightedLife } from '@/store/report/model/metrics';
import { judgedConstitution } from '../archive/inquiries';
import { lifeScores } from '../archive/scores/lifeScores';
import type { Signal } from '../api/evolution';
import { daysAgo, type Sample } from '../household/household';
import { SKIES } from '../regions/skies';
import { weatherAt } from '../regions/weatherAt';

const DAYS = 44;
const HANGZHOU = { latitude: 30.25, longitude: 120.16 };

const QUESTIONS = [
  '最近加班多，夜里总醒',
  '午后犯困，喝什么茶好',
  '久坐以后肩颈发紧，按哪个穴位',
  '睡前心绪多，怎样安神',
  '胃有点胀，晚饭吃什么',
  '膝盖怕冷要不要艾灸',
  '一天两杯咖啡会不会太多',
  '想太多睡不着怎么办',
  '八段锦早上练还是晚上练',
];
const PLANS = ['睡前泡脚', '小米山药粥', '三阴交按揉'];
const HOURS = [7, 14, 21, 22, 21];

const moonOn = (day: Date) => {
  const { day: age } = solarToLunar(day)!;
  return age <= 2 || age >= 29 ? '新月' : age <= 13 ? '上弦月' : age <= 17 ? '满月' : '下弦月';
};

/** Six weeks in which the assistant got to know her. */
const fill: Sample = ({ records, userId }) => {
  const own = records.of(userId);
  const signals = own.many<Signal>('signals');
  const scores = lifeScores(own);
  for (let days = DAYS; days >= 0; days--) {
    const hour = HOURS[days % HOURS.length];
    const at = daysAgo(days, `${hour}:12`);
    const day = new Date(at);
    const state = scores.on(day, day);
    const { weather_code, relative_humidity_2m: humidity } = weatherAt({ ...HANGZHOU, now: day });
    const add = (type: string, payload: object, minute: number) =>
      signals.put({ type, payload }, { at: at - (5 - minute) * 60_000 });
    add('active_time', { hour }, 0);
    if (days % 2) add('chat_message', { text: QUESTIONS[(days >> 1) % QUESTIONS.length] }, 1);
    if (days % 14 === 3) add('calendar_add', { taskName: PLANS[Math.floor(days / 14) % PLANS.length] }, 2);
    if (!state) continue;
    const sky = {
      jieqi: currentTerm(day).name,
      moonPhase: moonOn(day),
      weatherKey: SKIES[weather_code].text,
      humidity,
    };
    const constitution = judgedConstitution(own) ?? '';
    add('life_state', { ...state, lifeIndex: weightedLife(state), ...sky, emotionTop: '', constitution }, 3);
  }
};

export default fill;
