/*
 * Finds the times of day in free text and cuts a sentence up around them. A text is first
 * rewritten into a few plain forms, then one large pattern collects clock times and parts of the
 * day with their positions. Phrases of frequency such as "一日三次" are read where no clock time is
 * named. spokenTimes returns sorted times without repeats, while saidAtTimes and withoutTimes use
 * the positions to cut the rewritten text, not the one that came in.
 */
import { asLength } from '@/almanac/clock';
import { inSimplified } from '@/hearing/chinese/inSimplified';
import { withClocksAbroad } from '@/hearing/reminders/remindersAbroad';
import { allMatches } from '@/i18n/allMatches';

/** A time of every day, on the device's clock. */
export interface SkillReminderTime {
  /**
   * From 0 to 23: "24点" is stored as 0.
   */
  hour: number;
  minute: number;
}

const at = (hour: number, minute = 0): SkillReminderTime => ({ hour, minute });

/** Parts of the day with the time that they mean alone. Where two hold each other, the longer comes first. */
const PARTS: readonly (readonly [name: string, time: SkillReminderTime])[] = [
  ['早[饭餐]前|before breakfast', at(7)],
  ['早[饭餐]后|after breakfast', at(8)],
  ['[午中][饭餐]前|before lunch', at(12)],
  ['[午中][饭餐]后|after lunch', at(13)],
  ['晚[饭餐]前|before dinner', at(18)],
  ['晚[饭餐]后|after dinner', at(19)],
  ['睡前|睡觉|临睡|上床|早一?点睡|(?:before|at|to) bed|bedtime', at(21, 30)],
  ['凌晨|半夜|midnight', at(0)],
  ['中午|正午|午休|午[饭餐]|lunch|noon', at(12, 30)],
  ['下午|午后|afternoon', at(15)],
  ['傍晚', at(18)],
  ['早上|早晨|清晨|上午|晨|起床|早[饭餐]|早(?!一?点)|morning|breakfast|wake', at(7, 30)],
  ['晚上|夜里|夜|晚(?!一?点)|evening|night|dinner', at(21, 30)],
];
/**
 * A pattern tries its alternatives from left to right, so the order of PARTS decides: "早饭前" has to
 * be tried before "早饭", or it would be read as 7:30 instead of 7:00.
 */
const PART = PARTS.map(([name]) => name).join('|');
/**
 * Tests the whole word against each entry, so a short name cannot answer for a longer one. A word
 * that fits none is taken as 9:00.
 */
const partAlone = (part: string) =>
  PARTS.find(([name]) => new RegExp(`^(?:${name})$`, 'i').test(part))?.[1] ?? at(9);

const SPOKEN = '[零一二三四五六七八九十两]';
/**
 * Two forms: "9:30", and an hour with 点 or 时. The lookbehinds keep a match from starting inside a
 * longer number, and 时间 and 时候 are no hours. A single digit counts as minutes only before 分:
 * "八点五分" is 8:05, but "八点五" is read as 8:00.
 */
const CLOCK = [
  `(?<![\\d:：])(?<hours>\\d{1,2})\\s*[:：]\\s*(?<minutes>\\d{2})(?!\\d)`,
  `(?<![\\d:：])(?<hour>\\d{1,2}|${SPOKEN}{1,3})[点时](?![间候])(?<full>钟|整)?` +
    `(?:(?<half>半)|(?<quarter>[一三])刻|(?<spoken>${SPOKEN}{2,3}|\\d{2}(?!\\d)|(?:${SPOKEN}|\\d)(?=分))分?)?`,
].join('|');
/**
 * A part of the day together with a clock is tried first, so "晚上九点" is one match; only a part
 * without a clock lands in `alone`.
 */
const TIME = new RegExp(`(?:(?<part>${PART})[的\\s]*)?(?:${CLOCK})|(?<alone>${PART})`, 'gi');

const DIGITS = '零一二三四五六七八九';

/** "二十五" is 25, and so is "25". */
export function spokenNumber(text: string): number {
  if (/^\d+$/.test(text)) return Number(text);
  const [tens, ones] = text.replace('两', '二').split('十');
  // Without 十 the digits are read by their place: "三零" is 30 and "零五" is 5. Empty text gives 0.
  if (ones === undefined) return [...tens].reduce((sum, digit) => sum * 10 + DIGITS.indexOf(digit), 0);
  // A missing side of 十 has a meaning of its own: "十五" is 15, "二十" is 20 and "十" alone is 10.
  return (tens ? DIGITS.indexOf(tens) : 1) * 10 + (ones ? DIGITS.indexOf(ones) : 0);
}

/** The hour of the 24-hour clock that is meant by "晚上九点"; after midnight the night goes on. */
function hourIn(part: string, hour: number): number {
  if (hour === 24) return 0;
  if (/凌晨|半夜/.test(part)) return hour % 12;
  if (/下午|午后|傍晚|afternoon/i.test(part)) return hour < 12 ? hour + 12 : hour;
  // Around noon, small hours belong to the afternoon: "中午一点" is 13, while 11 and 12 stay. 上午 also
  // contains 午 and must be kept out.
  if (/[午中]/.test(part) && !/上午/.test(part)) return hour < 11 ? hour + 12 : hour;
  if (!/[晚夜睡床]|evening|night|bed/i.test(part)) return hour;
  // From here on it is evening or night: 12 is midnight, 5 to 11 move to 17 to 23, and "晚上两点"
  // stays 2.
  if (hour === 12) return 0;
  return hour > 4 && hour < 12 ? hour + 12 : hour;
}

const NUMBERS = 'one two three four five six seven eight nine ten eleven twelve'.split(' ');
const ENGLISH = new RegExp(
  `\\b(?<at>at )?(?:(?<before>half|(?:a )?quarter) (?<side>past|to) )?(?<hour>\\d{1,2}|${NUMBERS.join('|')})(?:[:.](?<minutes>\\d{2}))?` +
    `(?<full> ?o['’]clock)?(?: ?(?<half>[ap])\\.?m\\b\\.?)?(?: (?:in the|at|every|each) (?<part>morning|afternoon|evening|night))?`,
  'gi',
);

/** "half past nine in the evening" becomes "21:30"; a number without any of these words stays one. */
const withEnglishTimes = (text: string): string =>
  text
    .replace(/\b(?:at )?(noon|midnight)\b/gi, (_, name: string) => (/noon/i.test(name) ? '12:00' : '0:00'))
    .replace(ENGLISH, (said, ...found) => {
      // The replacer gets the captures first, then the offset, the whole text and the named
      // groups, so the last three are taken whatever the number of captures.
      const [offset, whole, groups] = found.slice(-3) as [number, string, Partial<Record<string, string>>];
      const { at: isAt, before, side, hour, minutes, full, half, part } = groups;
      // "Look at two books" names no hour.
      const isEnd = /^(?:$|[,.;]| and | every )/i.test(whole.slice(offset + said.length));
      // A bare number needs a sign that it is a time: an offset, o'clock, am or pm, or a part of
      // the day. After "at", minutes or the end of the phrase are enough.
      if (!before && !full && !half && !part && !(isAt && (minutes || isEnd))) return said;
      const named = NUMBERS.indexOf(hour!.toLowerCase()) + 1 || Number(hour);
      // With am or pm, 12 counts as 0 first: 12 am gives 0 and 12 pm gives 12.
      const twelve = half ? (named % 12) + (/p/i.test(half) ? 12 : 0) : hourIn(part ?? '', named);
      const minute = !before ? Number(minutes ?? 0) : /half/i.test(before) ? 30 : side === 'to' ? -15 : 15;
      // A whole day is added before the remainder because "quarter to" can fall below zero:
      // "quarter to 12 am" is -15, which becomes 1425, or 23:45.
      const all = (twelve * 60 + minute + 24 * 60) % (24 * 60);
      return asLength(all);
    });

/**
 * `from` and `to` are positions in the searched text, `to` being the first one after the words.
 * `part` is kept so that a later time in the same list can take it over.
 */
type Said = SkillReminderTime & { from: number; to: number; part: string; isClock: boolean };

/** "早晚八点" and "早上和晚上八点" are two times. */
const BOTH_ENDS = new RegExp(
  `早上?[和、]?晚上?各?((?:\\d{1,2}|${SPOKEN}{1,3})(?:点(?:半|[一三]刻)?|[:：]\\d{2}))`,
  'g',
);

/** "早七晚七", as shifts and pills are told. */
const EARLY_AND_LATE = new RegExp(
  `早(\\d{1,2}|${SPOKEN}{1,2})点?(半?)晚(\\d{1,2}|${SPOKEN}{1,2})点?(?![\\d:：])`,
  'g',
);

/**
 * Order matters: "早七晚七" becomes "早上七点、晚上七点" and "早晚八点" becomes "早八点、晚八点". "早中晚三餐" has to shrink to
 * 三餐 before the last step, which would otherwise spell out three parts of the day. Callers that
 * cut by position must cut this result.
 */
const simplified = (spoken: string): string =>
  withEnglishTimes(spoken)
    .replace(EARLY_AND_LATE, '早上$1点$2、晚上$3点')
    .replace(/早[中午]晚(?:三?餐|饭)/g, '三餐')
    .replace(/(?<=[明今昨后])晚(?!上)/g, '天晚上')
    .replace(BOTH_ENDS, '早$1、晚$1')
    .replace(/早[中午]晚/g, '早上、中午、晚上');

/**
 * Has to fit everything between two times, so any other word there ends the list.
 */
const LISTED = /^[\s、，,和与及跟]+$|^ and $/;

function saidIn(text: string): Said[] {
  const said: Said[] = [];
  for (const { index, 0: words, groups = {} } of allMatches(text, TIME)) {
    const place = { from: index, to: index + words.length };
    const last = said.at(-1);
    // "九点到十点" begins at nine.
    if (last?.isClock && /^\s*[到至~—–-]\s*$/.test(text.slice(last.to, place.from))) {
      // The range stays one time, but its end moves on, so that "十点" isn't left over in what
      // follows the time.
      last.to = place.to;
      continue;
    }
    const isListed = !!last && LISTED.test(text.slice(last.to, place.from));
    if (groups.alone) {
      said.push({ ...partAlone(groups.alone), ...place, part: groups.alone, isClock: false });
      continue;
    }
    const { hours, minutes, hour = '', full, half, quarter, spoken } = groups;
    // "多喝两点水" names no hour.
    const isAmount =
      /[多早晚快慢好有喝吃少加]$/.test(text.slice(0, index)) || /^[水儿钱]/.test(text.slice(place.to));
    // Only a bare 一 or 两 is doubted; a part of the day or 钟 or 整 settles that it is an hour.
    if (/^[一两]$/.test(hour) && !groups.part && !full && isAmount) continue;
    const isForNight = /^[^，。；]{0,6}(?:睡|泡脚|关灯)/.test(text.slice(place.to));
    const isEarly = spokenNumber(hour || '0') > 0 && spokenNumber(hour) < 6;
    // For hours with 点 or 时 only, an unsaid part is guessed: first from the list, so the second
    // time in "晚上八点和九点" is 21:00; then from sleep or a foot bath soon after; then 1 to 5 count as
    // afternoon. "3:00" stays as written.
    const part =
      groups.part ||
      (hour && ((isListed && last.part) || (isForNight && '晚上') || (isEarly && '下午'))) ||
      '';
    const minute = half
      ? 30
      : quarter
        ? quarter === '三'
          ? 45
          : 15
        : spokenNumber(minutes ?? spoken ?? '0');
    const time = at(hourIn(part, spokenNumber(hours ?? hour)), minute);
    // Checks the hour as it was told. "24点" passes, but "24:00" does not, and minutes from 60 on
    // drop the time.
    if (spokenNumber(hours ?? hour) < 24 + Number(!!hour) && minute < 60)
      said.push({ ...time, ...place, part, isClock: true });
  }
  const clocks = said.filter(({ isClock }) => isClock);
  if (!clocks.length) return said;
  const clauseEnds = [...allMatches(text, /[，。；,;]/g)].map(({ index }) => index);
  // "早上8点吃降压药，睡前吃他汀"
  const isDueItself = ({ from, to }: Said) => {
    // The clause runs between the nearest punctuation marks. A part of the day stands for itself
    // if it opens the clause, a word for taking or doing follows, and no clock time is in that
    // clause: 睡前 in the example above stays, as 21:30.
    const begin = clauseEnds.findLast((end) => end < from) ?? -1;
    const end = clauseEnds.find((end) => end >= to) ?? text.length;
    return (
      /^[\s每天再]*$/.test(text.slice(begin + 1, from)) &&
      /^(?:再|也|还|要)*[吃服喝打量测泡涂滴贴](?![饭完过])/.test(text.slice(to)) &&
      !clocks.some((clock) => clock.from > begin && clock.from < end)
    );
  };
  // "早上8点、睡前": else, beside clock times, a part of the day counts in their list alone.
  return said.filter(
    (one, index) =>
      isDueItself(one) ||
      [said[index - 1], said[index + 1]].some((other) => {
        if (one.isClock) return true;
        // At either end of the list `other` is undefined. Sorting puts undefined last without
        // calling the comparison, and the next line then answers false.
        const [first, second] = [one, other].sort((a, b) => a!.from - b!.from);
        return !!other?.isClock && LISTED.test(text.slice(first!.to, second!.from));
      }),
  );
}

const MEALS = { 前: [at(7), at(12), at(18)], 后: [at(8), at(13), at(19)] };
/**
 * Row `count - 1` holds the hours for that many times a day. A_DAY_SAID accepts counts from one to
 * six only, so a larger count needs a new row here too.
 */
const A_DAY = [[9], [8, 20], [8, 14, 20], [8, 12, 16, 20], [7, 10, 13, 16, 19], [7, 10, 13, 16, 19, 22]];
const COUNTS = new Map([
  ['once', 1],
  ['twice', 2],
  ['three', 3],
  ['four', 4],
]);

const A_DAY_SAID =
  /(?:[一每]?[日天])[吃服喝用滴涂]?\s*([一二两三四五六1-6])\s*次|\b(once|twice|three|four|[1-6])(?: times)? (?:a day|daily)/i;
const EVERY_HOURS =
  /每隔?\s*([一二两三四六八十\d]{1,2}|半)?个?小时(?:一次|[吃服喝]一[次片粒])?|every (\d{1,2}) hours/i;
const MEALS_SAID = /三餐([前后])?|(?:before|after) (?:each |every )?meals?/i;

/** "一日三次饭后" and "每8小时一次", as a packet of medicine says it. */
function timesADay(text: string): readonly SkillReminderTime[] {
  const [, chinese, english] = A_DAY_SAID.exec(text) ?? [];
  const count = chinese
    ? spokenNumber(chinese)
    : (COUNTS.get(english?.toLowerCase()) ?? Number(english ?? 0));
  const meal = /[饭餐]前|before (?:each |every )?meals?/i.test(text) ? '前' : '后';
  const isByMeals = /[饭餐][前后]|meals?/i.test(text) || MEALS_SAID.test(text);
  // Three times, or all meals without a count, uses each meal; after the meal is assumed unless
  // before is said, so "一日三次饭后" gives 8:00, 13:00 and 19:00. Twice leaves out lunch.
  if (isByMeals && (count === 3 || (!count && MEALS_SAID.test(text)))) return MEALS[meal];
  if (isByMeals && count === 2) return [MEALS[meal][0], MEALS[meal][2]];
  if (count) return A_DAY[count - 1].map((hour) => at(hour));
  const [said, spoken, digits] = EVERY_HOURS.exec(text) ?? [];
  if (!said) return [];
  // Half an hour is treated as one hour, and zero is raised to one, which keeps the division below
  // finite.
  const hours = Math.max(1, spokenNumber(digits ?? (spoken && spoken !== '半' ? spoken : '1')));
  // What is due more than four times a day leaves the night alone.
  const [first, end] = hours >= 12 ? [8, 24] : hours >= 6 ? [6, 30] : [8, 23];
  // The end is exclusive and may lie past midnight: every 8 hours runs from 6 to 30 and gives 6,
  // 14 and 22; every 4 hours runs from 8 to 23 and gives 8, 12, 16 and 20.
  return Array.from({ length: Math.ceil((end - first) / hours) }, (_, index) =>
    at((first + index * hours) % 24),
  );
}

const EVERY_DAY = /每[日天晚早]|天天|按日|日日|\bevery ?day\b|\bdaily\b/i;

const minuteOf = ({ hour, minute }: SkillReminderTime) => hour * 60 + minute;

/** Whether a text says itself that something is due every day. */
export const saysEveryDay = (text: string): boolean => EVERY_DAY.test(text) || timesADay(text).length > 0;

/** The times of day that somebody names, the earliest first. */
export function spokenTimes(spoken: string): SkillReminderTime[] {
  const text = simplified(inSimplified(withClocksAbroad(spoken)));
  const said = saidIn(text);
  const often = said.some(({ isClock }) => isClock) ? [] : timesADay(text);
  // The more exact wording wins: clock times, then a frequency, then parts of the day. A mere "每天"
  // gives 9:00, and a text with none of these gives an empty list.
  const times = often.length ? often : said.length ? said : EVERY_DAY.test(text) ? [at(9)] : [];
  // Keyed by the minute of the day, so a time named twice is kept once; `at` drops the positions.
  const different = new Map(times.map(({ hour, minute }) => [minuteOf({ hour, minute }), at(hour, minute)]));
  return [...different.values()].sort((a, b) => minuteOf(a) - minuteOf(b));
}

/** Each time of a sentence, as it is told, with what follows it until the next one. */
export function saidAtTimes(spoken: string): { before: string; times: (SkillReminderTime & TimeTold)[] } {
  const text = simplified(withClocksAbroad(spoken));
  // The search runs on simplified characters, but the cuts are made in `text`, so the user's own
  // characters survive. This relies on both having the same length.
  const said = saidIn(inSimplified(text));
  return {
    before: text.slice(0, said[0]?.from),
    times: said.map(({ hour, minute, from, to }, index) => {
      // Undefined after the last time, which makes the slices run to the end of the text.
      const end = said[index + 1]?.from;
      return { hour, minute, told: text.slice(from, end), then: text.slice(to, end) };
    }),
  };
}

type TimeTold = { told: string; then: string };

/** What is left of a sentence without its clock times and how often it is due. */
export function withoutTimes(spoken: string): string {
  // Cuts from the last time to the first, so that earlier positions stay valid. Parts of the day
  // without a clock remain for the caller. In "每晚9:30" the match takes 晚 along, and the 每 left
  // before the gap is removed afterwards.
  const text = simplified(withClocksAbroad(spoken));
  return saidIn(text)
    .filter(({ isClock }) => isClock)
    .reduceRight((rest, { from, to }) => `${rest.slice(0, from)} ${rest.slice(to)}`, text)
    .replace(/每(?=\s)/g, '')
    .replace(A_DAY_SAID, '')
    .replace(EVERY_HOURS, '');
}
