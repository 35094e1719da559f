/*
 * Supplies Japanese pattern sources for a reminder's time and repetition.
 */
import type { ReminderWords } from '../reminders/reminderWords';

/**
 * 8時に gives a clock time, while 8時間 is a duration and fails the lookahead. notDaily contains 日, as
 * does 毎日, so the daily phrase must be gone before it is tested.
 */
export const JAPANESE_REMINDERS: ReminderWords = {
  writing: 'together',
  before: '',
  // Chinese writes it so too; behind a Japanese hour there are Japanese letters.
  unit: '(?:時(?!間)|(?<=:\\d{2}))(?=[^]*[ぁ-ゖァ-ヺ])',
  half: '半',
  after: '(?:ごろ|頃)?に',
  early: '朝|午前|昼|正午',
  late: '夜|晩|午後|夕方',
  daily: '毎[日朝晩夕] ?に?|日々',
  notDaily:
    '週|月|年|[火水木金土日]曜|曜日|除|以外|間(?!食)|まで|おき|隔日|一日だけ|だけ|なら|とき|時は|場合|今日|明日|偶数|奇数|休|やめ|ない|日|必要|痛' +
    '|回(?!復)|熱|つらい|辛い|生理|頓服|きり|たまに|時々|ときどき|交互|なくな|終わ|・|たら|れば|切[るっ]' +
    '|置き|しばらく|当分|[一二三四五六七八九十][晩朝夜]|症状',
  wish: 'リマインド|(?:お知らせ|通知|アラーム)(?:して|を)|思い出させて',
  asks: 'リマインド(?:して)?|(?:教えて|知らせて|思い出させて)(?:ください)?|お願い(?:します)?|ように?|よう',
};
