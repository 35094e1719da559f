import { inSimplified } from '@/hearing/chinese/inSimplified';
import { isDailyAbroad } from '@/hearing/reminders/remindersAbroad';

import { spokenNumber, saysEveryDay } from './spokenTimes';

/** Any word for more than a day, for some days, for a pause or an end. It is heard rather too often: what is taken daily by mistake can kill. */
const NOT_DAILY = new RegExp(
  [
    '今[天早晚儿]|明[天早晚儿]|后[天晚]|待会|一会儿|下次|这次',
    '[每上下这本]?[一二两三四五六七八九十半几\\d]{0,4}个?(?:(?<![肩牙])周(?![围身到])|星期|礼拜)(?:[一二三四五六日天末](?!次)(?:[、和,，]?(?:周|星期|礼拜)?[一二三四五六日]){0,6})?',
    '(?:[每上下这本单双半几\\d一二两三四五六七八九十]个?)月(?:\\d+[号日])?|月[初中底末]|月经|例假|经期|季度|[每一两几半]年|年[初底]|逢',
    '(?<![\\d一二三四五六七八九十])(?!1\\s*[天日])(?:\\d+|[一二三四五六七八九]?十[一二三四五六七八九]?|[两二三四五六七八九几半])\\s*个?(?:[天日]|晚(?![\\d一二三四五六七八九十点])|早上|晚上)',
    '第[一二三四五六七八九十\\d]+[天日]|头[一两二三几\\d]+[天日]|\\d{1,4}[号日]|初[一二三四五六七八九十]',
    '隔(?!壁|[^，。；]{0,4}小时)[一\\d]?[天日早晚]?|[单双奇偶][日号数天]|交替|轮[流换]|间歇',
    '(?<![\\d一二三四五六七八九十])[一1二2][、,，和]?[三3四4][、,，和]?[五5六6](?![\\d点时:：])',
    '工作日|上班日?|上学日?|休息日|节假日|假期|放假',
    '(?:2[5-9]|[3-9]\\d|\\d{3,5}|[二三四五六七八九]十[一二三四五六七八九]?)\\s*个?(?:小时|钟头)',
    '停(?!下|车)|(?:休息?|歇|空|断)[一1][天日]|疗程|为止|直到|截止|除了|除外|[吃喝用服打]完|[只仅][吃喝用服打在有]|一次性|就一次|必要时|需要时|[疼痛]时|[疼痛]的时候|发作|发[烧热]|如果|要是|那[天日]|的日子|才[吃喝用服打贴]',
    '生日|纪念日|除夕|跨年|元旦|春节|年初|元宵|清明|端午|中秋|重阳|国庆|圣诞|平安夜',
    '[\\d一二两三四五六七八九十半]{1,5}个?(?:分钟|小时)(?:以?后|之后)(?:叫|提醒|通知|喊)',
    // These are taken once a week; every day they kill, or burn the gullet.
    '[甲氨]{2}蝶呤|阿仑膦酸|meth?otrexat|\\bmtx\\b|alendron|метотрексат|алендрон',
    'メトトレキ|アレンドロン|ميثوتر[ي]?كسات|메토트렉|알렌드론|เม[โท]+[ธท]?[โเ]ทร[กค]',
  ].join('|'),
  'i',
);
/** The same in English. Other languages write some of it too: "mon" is French for "my". */
const NOT_DAILY_IN_ENGLISH = new RegExp(
  [
    '\\b(?:tomorrow|tonight|today|birthday|christmas|new year|alternate|alternating|except|unless|until|till|only|pause|as needed|if needed|when needed|qod|qw|biw|tiw|prn|q\\d+d|if|days|\\d+(?:st|nd|rd|th))\\b',
    '\\b(?:every |next |on |once a |twice a )?(?:(?:mon|tues|wednes|thurs|fri|satur|sun)days?|(?:mon|tues?|wed|thur?s?|fri)\\b)',
    '\\b(?:(?:every|each|next|per|once|twice|once a|twice a|a) )?(?:bi-?)?(?:week|fortnight|month|year)(?:ly|days?|ends?|s)?\\b',
    '\\b(?:every )?(?:other|second|third|fourth|fifth|sixth|seventh|odd|even|few|several|\\d+(?:st|nd|rd|th)?|two|three|four|five|six|seven|eight|nine|ten|twelve|fourteen)[ -](?:days?|dates?|nights?|mornings?|evenings?)\\b',
    '\\b(?:once|twice|thrice|(?:two|three|four|five|six|\\d+) times)\\b(?! (?:(?:a|each|every|per) day|daily))',
    '\\b(?:2[5-9]|[3-9]\\d|\\d{3,})[ -]?h(?:ou)?rs?\\b|\\bin \\w+ (?:minutes?|hours?)\\b|\\b(?:then|and) stop\\b|\\bstop (?:after|taking|on)\\b',
    '\\b(?:when(?! I (?:wake|get up|go to (?:bed|sleep)))|whenever|while|in case|for now|sometimes|occasionally|now and then|so often|required|necessary|finished|run out|end of the)\\b',
    '\\b(?:pains?|hurts?|fever|period|dialysis|work(?:ing )?days?|holidays?|this (?:morning|afternoon|evening)|m[, /]+w[, /]+f)\\b',
  ].join('|'),
  'i',
);
/** From when on something is due every day. */
const BEGINS = /从?(?:明天|今天|今晚)(?:起|开始)|(?:starting|from) (?:today|tomorrow|tonight)/gi;

/** Without "me" and "am", which others say too: "Am Montag 8:00" is for no other day. */
const IS_ENGLISH =
  /\b(?:the|at|every|day|daily|take|remind|my|morning|evening|night|noon|drink|before|after|and|pills?|tablets?|walk|times|hours)\b|\d ?[ap]\.?m\b(?! \p{L}*(?:tag|woch))/iu;
const IS_ABROAD =
  /[\p{Script=Hiragana}\p{Script=Katakana}\p{Script=Hangul}\p{Script=Cyrillic}\p{Script=Arabic}\p{Script=Thai}]/u;

/** Whether no language that we know says when something is due. */
function isForeign(said: string): boolean {
  const isKnown = /\p{Script=Han}/u.test(said) || IS_ENGLISH.test(said) || !/\p{L}/u.test(said);
  return !isKnown || IS_ABROAD.test(said);
}

const MEDICINE =
  /药|片|粒|胶囊|针|注射|贴|滴|\b(?:pills?|tablets?|medic\w+|dose|capsules?|inject\w*|patch)\b/i;
/** Where more is said of a medicine than its time, it is daily only if that is said too. */
const isDoubtfulMedicine = (said: string) =>
  MEDICINE.test(said) && /[，,；;。.](?=\s*[\p{L}])/u.test(said) && !saysEveryDay(said);

const DAYS = '(\\d{1,2}|[一二两三四五六七八九十]{1,2}|半)';
/** "连吃7天", "服用十天", "for a week"; not "吃三天一次". */
const COURSE = new RegExp(
  `(?<!每|第)(?:(?:连续?着?|坚持)[吃喝服用滴涂打练做]?用?|[吃喝服用滴涂])${DAYS}个?(天|周|星期|礼拜|月|年)(?![^，,。；]{0,4}[次回片粒针停歇])` +
    '|\\bfor (a|one|two|three|four|five|six|seven|eight|nine|ten|\\d{1,2}) (days?|weeks?|months?)\\b(?! (?:a|each|every|per)\\b)',
  'i',
);
const ENGLISH_DAYS = 'a two three four five six seven eight nine ten'.split(' ');
/** Nobody is to be reminded of one for longer without a look at it. */
const LONGEST_COURSE = 365;
const UNIT_DAYS: readonly [RegExp, number][] = [
  [/^天|^day/i, 1],
  [/^月|^month/i, 30],
  [/^年/, 365],
  [/^/, 7],
];

/** For how many days something is due, every day of them. */
export function courseDaysIn(spoken: string): number | undefined {
  const [, chinese, unit, english, englishUnit] = COURSE.exec(inSimplified(spoken)) ?? [];
  const named =
    english && (ENGLISH_DAYS.indexOf(english.toLowerCase().replace('one', 'a')) + 1 || Number(english));
  const count = chinese === '半' ? 0.5 : chinese ? spokenNumber(chinese) : named;
  const length = UNIT_DAYS.find(([name]) => name.test(unit ?? englishUnit))![1];
  return count ? Math.min(Math.ceil(count * length), LONGEST_COURSE) : undefined;
}

function withoutCourse(spoken: string): string {
  const simple = inSimplified(spoken).replace(BEGINS, '');
  return courseDaysIn(simple) ? simple.replace(COURSE, '每天') : simple;
}

const LENGTH =
  '(?:\\d{1,4}|[一二两三四五六七八九十百半]{1,5})个?(?:多月|月|天|日|周|星期|礼拜|年)(?![^，,。;；]{0,3}[次回])';
/** "每天练八段锦，坚持一个月": how long, and not how often. */
const HOW_LONG = new RegExp(
  `(?:坚持|连续|持续|为期|打卡)[^，,。;；]{0,4}?${LENGTH}|${LENGTH}(?:打卡|挑战|计划)|[，,]\\s*${LENGTH}(?=$|[，,。;；])` +
    '|\\bfor (?:a|one|two|three|four|five|six|\\d{1,3}) (?:days?|weeks?|months?|years?)\\b',
  'gi',
);

/**
 * The words by which something may be due once or on some days alone. All its texts are heard together: the name alone says
 * neither when it is due nor in which language.
 */
export function notDailyIn(texts: readonly string[]): string | undefined {
  const spoken = texts.join(' | ');
  // Of a medicine every word counts.
  const isHabit = saysEveryDay(inSimplified(spoken)) && !MEDICINE.test(spoken);
  const said = texts
    .map(withoutCourse)
    .map((text) => (isHabit ? text.replace(HOW_LONG, '') : text))
    .join(' | ');
  const isDaily = isDailyAbroad(spoken);
  const found = NOT_DAILY.exec(said) ?? (isDaily ? undefined : NOT_DAILY_IN_ENGLISH.exec(said));
  if (found || isDaily) return found?.[0].trim();
  return isDaily === false || isForeign(spoken) || isDoubtfulMedicine(said) ? texts[0].trim() : undefined;
}
