/*
 * Pins down how spoken wording turns into daily times, in Chinese first and then in many other
 * languages. The tables come in pairs of opposite aims: wording that must ring at given times, and
 * similar wording that must not ring because it holds for some days only. Further cases cover the
 * phrase quoted back to the user, courses that end after a number of days, and skills whose name
 * and summary are read along with the trigger. A change to the parser that mends one row can
 * easily break its counterpart in another table.
 */
import { courseLeft, parseSkillSchedule, scheduleLabel, unlikeEveryDay } from './skillTimes';

/**
 * Gives the times as zero-padded labels with a space between them, or an empty string when there
 * are none. The rows show them sorted and without repeats: "21:00、7:00、12:00" comes out as "07:00
 * 12:00 21:00", and 8:05 said twice comes out once.
 */
const timesIn = (trigger_text: string) => parseSkillSchedule({ trigger_text }).map(scheduleLabel).join(' ');

// A part of the day carries over to the hours after it: "晚上八点和九点半" gives 20:00 and 21:30. Twelve
// depends on that part: 12:00 at noon, 00:00 in the evening. An hour that is said outright beats
// the usual one, so "睡前" alone is 21:30 but "睡前10点" is 22:00. Doses are spread by count, and meals
// shift them: three times a day is 8, 14 and 20, after meals 8, 13 and 19, before meals 7, 12 and
// 18. "每天" with nothing else falls to 09:00.
test.each([
  // A time of day, as people say and write it.
  ['每天 7:30 和 21:00 各一次', '07:30 21:00'],
  ['每天早上 8：05，再说一次 08 : 05', '08:05'],
  ['每晚9:30吃药', '21:30'],
  ['每天晚上 9:30', '21:30'],
  ['每晚九点半泡脚', '21:30'],
  ['晚上十点提醒我睡觉', '22:00'],
  ['晚9点量血压', '21:00'],
  ['早8点晚8点各一片', '08:00 20:00'],
  ['早八点，晚八点', '08:00 20:00'],
  ['早七晚七各量一次血压', '07:00 19:00'],
  ['早上七点三刻', '07:45'],
  ['早上6点50起床', '06:50'],
  ['清晨五点十分', '05:10'],
  ['上午十点喝水', '10:00'],
  ['中午十二点半', '12:30'],
  ['中午12点', '12:00'],
  ['中午一点吃药', '13:00'],
  ['中午11点半', '11:30'],
  ['下午三点一刻叫我起来走走', '15:15'],
  ['下午3:00', '15:00'],
  ['傍晚六点散步', '18:00'],
  ['晚上 12:10', '00:10'],
  ['晚上12点睡觉', '00:00'],
  ['半夜两点喂奶', '02:00'],
  ['凌晨四点', '04:00'],
  ['每天20点', '20:00'],
  ['每天二十一点整', '21:00'],
  ['每日8时、14时、20时服药', '08:00 14:00 20:00'],
  ['21:00、7:00、12:00', '07:00 12:00 21:00'],
  ['晚上八点和九点半', '20:00 21:30'],
  ['早上8点吃二甲双胍，睡前吃他汀', '08:00 21:30'],
  ['每天早上8点喝茶，晚上不喝', '08:00'],
  ['下午两点、四点各喝一杯水', '14:00 16:00'],
  ['早上8点、中午12点、晚上6点、睡前', '08:00 12:00 18:00 21:30'],
  ['睡前10点吃一片', '22:00'],
  ['九点半提醒我泡脚', '21:30'],
  // A part of the day.
  ['早晚各一次', '07:30 21:30'],
  ['早上、中午、晚上', '07:30 12:30 21:30'],
  ['早中晚各一粒', '07:30 12:30 21:30'],
  ['每天睡前吃药', '21:30'],
  ['每天下午喝杯水', '15:00'],
  ['起床后量体重', '07:30'],
  ['晚饭后散步', '19:00'],
  ['午饭后吃一片', '13:00'],
  ['早饭前吃药', '07:00'],
  // How often, as a packet of medicine says it.
  ['一日三次饭后', '08:00 13:00 19:00'],
  ['一日三次，饭前服', '07:00 12:00 18:00'],
  ['每日3次，每次1片', '08:00 14:00 20:00'],
  ['三餐后吃药', '08:00 13:00 19:00'],
  ['早中晚饭后各一片', '08:00 13:00 19:00'],
  ['一天两次', '08:00 20:00'],
  ['一天四次滴眼药水', '08:00 12:00 16:00 20:00'],
  ['每8小时一次', '06:00 14:00 22:00'],
  ['每隔12小时吃一片', '08:00 20:00'],
  ['每天一次', '09:00'],
  ['每天', '09:00'],
  ['从明天开始每天早上8点', '08:00'],
  // How long, and not how often.
  ['每天早上提醒我练八段锦，坚持一个月', '07:30'],
  ['21天打卡，每天早上6点起床', '06:00'],
  ['every day at 7 am do tai chi for three months', '07:00'],
  // In English.
  ['half past nine in the evening', '21:30'],
  ['every day at 9 pm', '21:00'],
  ['at 8:15 p.m.', '20:15'],
  ['7am and 7pm', '07:00 19:00'],
  ['quarter to eight in the morning', '07:45'],
  ['a quarter past six in the evening', '18:15'],
  ["nine o'clock at night", '21:00'],
  ['take it at noon', '12:00'],
  ['at midnight', '00:00'],
  ['every morning and evening', '07:30 21:30'],
  ['before bed', '21:30'],
  ['twice a day', '08:00 20:00'],
  ['three times a day after meals', '08:00 13:00 19:00'],
  ['every 8 hours', '06:00 14:00 22:00'],
  ['daily', '09:00'],
  // What is no time.
  ['24:00 和 7:60 都不是时间，8:5 也不是', ''],
  ['123:45 与 7:305', ''],
  ['多喝一点水', ''],
  ['帮我查天气', ''],
  // What is not for every day.
  ['明天下午三点去医院', ''],
  ['每周一早上8点量体重', ''],
  ['周末九点', ''],
  ['今晚九点吃药', ''],
  ['10分钟后叫我', ''],
  ['5月3日上午九点', ''],
  ['隔天早上8点吃一片', ''],
  ['除夕晚上八点给妈妈打电话', ''],
  ['生日前每天早上8点散步', ''],
  ['tomorrow at 3 pm', ''],
  ['every Monday at 8 am', ''],
])('“%s” reminds at %s', (said, times) => expect(timesIn(said)).toBe(times));

// The phrase comes back as it was said, the whole list of weekdays included, since the screen
// quotes it. "从明天开始每天" gives undefined: tomorrow is only where the daily reminder begins.
test.each([
  ['明天下午三点去医院', '明天'],
  ['每周一、三、五早上8点', '每周一、三、五'],
  ['工作日早上8点', '工作日'],
  ['every Monday at 8 am', 'every Monday'],
  ['从明天开始每天早上8点', undefined],
  ['每天晚上九点', undefined],
])('“%s” is for “%s”, not for every day', (trigger_text, when) =>
  expect(unlikeEveryDay({ trigger_text })).toBe(when),
);

// One qualifier anywhere silences the whole text, even beside "每天" and a clear hour, as in
// "每天早上8点吃药，吃完为止". Intervals longer than a day belong here: every 48 or 72 hours yields nothing,
// while every 8 hours in the table above yields three times. The rows in other languages hold an
// hour that could be read as daily, so the limiting words have to be recognised in each language.
test.each([
  '一周一次，早上8点提醒我吃甲氨蝶呤',
  '三天一次，早上8点吃药',
  '每天早上8点吃药，吃一个月停一周',
  '每天早上8点跑步，一个月两次',
  '一周两次早上八点打针',
  '一个月一次，9点吃驱虫药',
  '一三五早上8点吃药',
  '二、四、六晚上9点吃药',
  '每四十八小时一次贴膏药，早上8点',
  '每72小时换一次贴片',
  '早上8点吃药，吃三周停一周',
  '吃三天一次，早上8点吃药',
  '连吃7天停7天，早上8点吃药',
  '每天早上8点吃药，吃完为止',
  '每天早上8点吃药，周日除外',
  '单日早上8点吃半片，双日吃一片',
  '疼的时候吃一片，早上8点看看',
  '早上8點吃藥，每週一次',
  'methotrexate at 8 am',
  'take it twice a week at 8 am',
  'every third day at 9 pm take a pill',
  'take a pill at 8 am for 5 days every month',
  'patch every 72 hours',
  'every night at 9 pm take a pill when it hurts',
  'Mon, Wed, Fri at 8 am take my pill',
  '8 am, three weeks on, one week off',
  'Einmal pro Woche um 8:00 Tablette',
  'Une fois par semaine à 8:00',
  '週に1回、8:00に薬',
  'раз в неделю в 8:00',
  'Am Montag 8:00 Tablette nehmen',
  'Me recuerdas el lunes 8:00 la pastilla',
  'Jeden Morgen um 8 Uhr eine Tablette, zweiwöchentlich',
  'Cada noche a las 9 pastilla los sabados',
  'Tous les jours de marché à 8 h un comprimé',
  'كل يومين الساعة 8 حبة',
  'Setiap malam jam 9 minum obat ketika sakit',
  'ทุกวันพระ 8 โมง กินยา',
])('“%s” never rings every day', (said) => expect(timesIn(said)).toBe(''));

test.each([
  ['早上8點提醒我吃藥', '08:00'],
  ['每天早上8点吃二甲双胍，每次1片', '08:00'],
  ['1天3次，饭后吃', '08:00 13:00 19:00'],
  ['Jeden Tag um 8:00 Tee trinken', '08:00'],
  ['毎日8:00に薬を飲む', '08:00'],
  ['Rappelle-moi tous les jours à 8 h de prendre mon médicament', '08:00'],
  ['Todos los dias a las 8 la pastilla', '08:00'],
  ['Mỗi sáng lúc 7 giờ uống thuốc sau khi ăn', '07:00'],
  ['7 am metformin', '07:00'],
  ['take my pill at 9 pm when I go to bed', '21:00'],
])('“%s” still rings at %s', (said, times) => expect(timesIn(said)).toBe(times));

// The number is days multiplied by times a day: five days at 8 and 20 make 10, a month counts as
// 30 days and half a year as 183.
test.each([
  ['连吃7天，早上8点吃阿莫西林', 7],
  ['每天早晚8点吃药，吃五天', 10],
  ['take a pill at 8 am for a week', 7],
  ['每天早上8点提醒我吃降压药，吃一个月', 30],
  ['每天早上8点吃药，坚持半年', 183],
])('“%s” ends by itself', (trigger_text, count) => {
  // The month counts from 0, so this is 1 March at 09:00 local time, an hour after that day's
  // 08:00 has passed.
  const enabled_at = new Date(2026, 2, 1, 9).toISOString();
  // `day` may run past the end of the month: Date carries it over, so day 32 is 1 April.
  const left = (day: number, hour = 9) =>
    courseLeft(
      { id: '1', name: '吃药', status: 'enabled', trigger_text, enabled_at },
      new Date(2026, 2, day, hour),
    );
  expect(left(1)).toHaveLength(count);
  // The first is on 2 March even for the course that also rings at 20:00, which could still have
  // rung on the 1st: a course starts with a full day.
  expect(left(1)![0]).toEqual(new Date(2026, 2, 2, 8));
  // Seven daily reminders from the 2nd end on the 8th, so on the 9th the list is empty, not
  // undefined; `remindersOf` falls back to the daily schedule only for undefined.
  expect(left(2 + count)).toEqual([]);
});

/** In each language once for every day, once for some days alone. */
test.each([
  ['Erinnere mich jeden Abend um 8 Uhr an meine Tabletten', '20:00', 'Täglich um 8 Uhr, fünf Tage lang'],
  ['Rappelle-moi tous les jours à 8 h de boire', '08:00', 'Tous les jours ouvrés à 8 h'],
  ['Recuérdame cada noche a las 9 y media tomar té', '21:30', 'Cada día a las 8 metotrexato'],
  ['Lembra-me de tomar chá todos os dias às 8h', '08:00', 'Todos os dias úteis às 8'],
  ['Напоминай мне каждый вечер в 9 часов пить чай', '21:00', 'Каждый день в 8 часов при боли'],
  ['ذكّرني كل مساء الساعة ٩ بشرب الشاي', '21:00', 'كل يوم جمعة الساعة 8'],
  ['毎晩9時半にお茶を飲む', '21:30', '平日8時に薬を飲む'],
  ['매일 저녁 8시 반에 약 먹으라고 알려 주세요', '20:30', '이틀에 한 번 8시에 약'],
  ['เตือนกินยาทุกวัน 2 ทุ่ม', '20:00', 'ทุกวันจันทร์ 8 โมง กินยา'],
  ['Nhắc tôi mỗi tối lúc 9 giờ uống trà', '21:00', 'Mỗi ngày lúc 8 giờ nếu đau'],
  ['Ingatkan saya minum obat setiap hari jam 8 pagi', '08:00', 'Setiap hari kerja jam 8'],
])('“%s” reminds at %s, and “%s” never', (daily, time, notDaily) =>
  expect([timesIn(daily), timesIn(notDaily)]).toEqual([time, '']),
);

/** As the service makes skills: the name is what is left without the time. */
test.each([
  ['Jeden Tag um 8 Uhr meine Tabletten', 'Meine Tabletten', 'Täglich um 08:00: Meine Tabletten', '08:00'],
  ['毎朝8時に血圧の薬を飲む', '血圧の薬を飲む', '毎日08:00にお知らせ：血圧の薬を飲む', '08:00'],
  ['7 am metformin', 'Metformin', 'Every day at 07:00: Metformin', '07:00'],
  ['每天早上8点吃药，每次1片', '吃药，每次1片', '每天 08:00 提醒你：吃药，每次1片', '08:00'],
  ['Jeden Tag um 8 Uhr', 'Methotrexat', undefined, ''],
  ['Jeden Tag um 8 Uhr', 'Tablette bei Schmerzen', undefined, ''],
])('“%s” called “%s” reminds by all its words', (trigger_text, name, summary, times) =>
  expect(parseSkillSchedule({ trigger_text, name, summary }).map(scheduleLabel).join(' ')).toBe(times),
);
