/*
 * Supplies Korean pattern sources for a reminder's time and repetition.
 */
import type { ReminderWords } from '../reminders/reminderWords';

/**
 * 8시 is a time, 8시간 a duration; after 8:30 the unit is empty, but Hangul must follow.
 */
export const KOREAN_REMINDERS: ReminderWords = {
  before: '',
  unit: '시(?!간)|(?<=:\\d{2})(?=[^]*\\p{Script=Hangul})',
  half: '반',
  after: '에(?= )',
  early: '아침|오전|정오|낮',
  late: '오후|저녁|밤',
  daily: '매일(?:에(?= ))?|날마다|(?:매일 )?(?:아침|저녁|밤)마다',
  notDaily:
    '(?:매|이번|다음|한|두|세|\\d) ?주(?!세|시)|주일|주말|격주|개월|달(?!라)|월요|화요|수요|목요|금요|토요|일요|제외|빼고|없이|동안|까지|격일|이틀|사흘|하루 걸러|한 번만|만약|[ 을를]때|만 |오늘|내일|짝수|홀수|쉬|중단|말고|않|일간|필요|평일|공휴',
  asks: '알려 ?(?:줘|주세요)|알림|(?:하|먹으|마시)라고|리마인드',
};
