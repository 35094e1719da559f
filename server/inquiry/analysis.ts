/*
 * Turns one inquiry record into the texts, scores and lists of a report. The leading constitution
 * from judge comes first, for the care texts, the cause, the ratings and the matching grounds all
 * depend on it; the second one shows only where judge calls the case mixed. Weight advice and
 * warnings to see a doctor are then added to the care text. Differences between people come from
 * hashes of the record and not from chance, so the same record gets the same scores again, and the
 * time passed in reaches only the seasonal text.
 */
import { entryIn } from '@/almanac/entryIn';
import type { ObservedSign, StoreInquiryReport } from '@/store/customers/archive/visit';
import { CONSTITUTIONS_25 } from '@/almanac/constitutions25';
import { ELEMENT_ORGAN } from '@/almanac/fiveElements';
import type { NineType } from '@/almanac/nineTypes';
import { currentTerm, seasonalSkyText } from '@/almanac/solarTerms';
import { isChild } from '@/store/report/model/ageOfLife';
import { weightedLife } from '@/store/report/model/metrics';
import { buildSign, weightAdvice } from './bodyWeight';
import { CARE, COMPLAINTS, usualCause } from './care';
import type { InquiryRecord } from './inquiryRecord';
import { inSentence } from './inSentence';
import { distinct, groundsFor, isWell, judge, pick, seedOf, told } from './judge';

type Analysis = Omit<StoreInquiryReport, 'findings'>;

/** Puts photos, answers and birth chart together, with what to do about it. */
export function analyze(record: InquiryRecord, now: Date): Analysis {
  const { first, second, isMixed } = judge(record);
  const care = CARE[first];
  const cause = usualCause(first, { ofChild: isChild(record) });
  const [chief, wish] = complaintOf(record, first);
  // From here on this name hides the imported told: here it holds the grounds in the answers for
  // the leading type, and its length lowers the ratings.
  const told = answersFor(first, record);
  const besides = tellingOf(first, record).map(inSentence);
  const weight = weightAdvice(record);
  // The more of it a person feels, the lower the ratings.
  const ease = first === '平和质' ? 0 : 9 - 4 * told.length;
  // Three grounds give an ease of 9 - 12 = -3, so a base rating of 66 becomes 63, and shade then
  // moves it to somewhere from 59 to 67.
  const [jing, qi, shen] = care.ratings.map((rating, index) => shade(rating + ease, record, index));
  const [yin, yang, state, advice] = care.yinYang;
  // The lists of CARE are spread into new arrays, so adding to a report's lists leaves the shared
  // table as it is. The copies are shallow: the acupoint objects are still those of the table.
  return {
    chief,
    // A report tells the usual cause next to this.
    intro: `这次${wish}。${besides.length > 0 ? `平时${besides.join('，')}。` : cause}`,
    advice: care.advice + (weight?.advice ?? '') + forDoctor(record, care.advice),
    suggestions: [...(weight ? [weight.care] : []), ...care.suggestions],
    syndromeMain: care.main,
    syndromeMinor: isMixed ? CARE[second].minor : '无明显兼证',
    syndromeDetails: (isMixed ? [first, second] : [first]).map((type) => ({
      title: CARE[type].reason,
      evidence: answersFor(type, record).map(inSentence),
      dataBasis: groundsFor(type, [...distinct(record.signs), ...buildSign(record)]),
    })),
    constitution: first,
    constitution25Key: currentTypeOf(record, first),
    threeTalent: { tian: innateText(record), ren: cause, link: linkText(record, first, now) },
    jing: { score: jing, note: noteOf('精', jing, '睡得早是补精最省力的办法。') },
    qi: { score: qi, note: noteOf('气', qi, '三餐定时、饭后走一走。') },
    shen: { score: shen, note: noteOf('神', shen, '睡前给自己十分钟安静。') },
    lifeIndex: weightedLife({ jing, qi, shen }),
    // Both alike, so that the state still tells which is the stronger.
    yinYang: { yin: shade(yin, record, 3), yang: shade(yang, record, 3), state, advice },
    faceSigns: signsOf('face', record),
    tongueSigns: signsOf('tongue', record),
    handSigns: signsOf('hand', record),
    wellness: {
      acupoint: [...care.acupoint],
      living: [...care.living, ...(weight ? [weight.care] : [])],
      diet: { yi: [...care.yi], ji: [...care.ji], recipes: [...care.recipes] },
      exercise: [...care.exercise],
    },
    avoid: [...care.avoid],
    meta: { answeredCount: record.answers.length },
  };
}

const answersFor = (type: NineType, { answers }: InquiryRecord) => groundsFor(type, told(answers));

/** All that somebody complains of, whether or not it fits the verdict; of a balanced person also what is well. */
function tellingOf(type: NineType, { answers }: InquiryRecord): string[] {
  // The chief complaint is left out because the intro already opens with it. Words that nobody
  // here understands count as not well and stay in.
  const complaints = answers.filter((answer) => !isChief(answer) && !isWell(answer)).map(({ a }) => a);
  const isHealthy = type === '平和质' || !complaints.length;
  return [...(isHealthy ? groundsFor('平和质', told(answers)) : []), ...complaints];
}

/** What a doctor should see first, whichever constitution somebody has. */
const FOR_DOCTOR: Readonly<Record<string, string>> = {
  '刺痛，总在一处': '总在一处的疼先去看医生',
  '胀痛，胸胁胀': '胸闷要先去看医生',
};

/**
 * An answer has to equal a key to bring its warning. The advice for 血瘀质 and 气郁质 already holds one
 * of these sentences word for word, and the includes test keeps it from being said twice; reword
 * one place and the other must follow.
 */
const forDoctor = ({ answers }: InquiryRecord, advice: string): string =>
  answers
    .flatMap(({ a }) => entryIn(FOR_DOCTOR, a) ?? [])
    .filter((text) => !advice.includes(text))
    .map((text) => `${text}。`)
    .join('');

const isChief = ({ a }: InquiryRecord['answers'][number]) => Object.hasOwn(COMPLAINTS, a);

function complaintOf({ answers }: InquiryRecord, type: NineType): readonly [string, string] {
  // The first answer that is a key of COMPLAINTS wins, whichever question it belongs to. Without
  // one the accompanying syndrome of the type stands in as the complaint.
  const named = answers.find(isChief);
  return named ? COMPLAINTS[named.a] : [CARE[type].minor, '没有特别说明想调理的地方'];
}

/** Two people of one constitution are still two people. */
function shade(rating: number, { customerId, answers, signs }: InquiryRecord, index: number): number {
  // The index gives each rating its own shift, and equal indexes give equal shifts, on which yin
  // and yang rely. Of the signs only their number counts, not their wording.
  const seed = seedOf(JSON.stringify([customerId, answers, signs.length, index]));
  return rating + (seed % 9) - 4;
}

/** The three notes stand side by side in a report. */
function noteOf(name: string, score: number, help: string): string {
  // From 75 up there is no tip; 60 to 74 reads 尚可 and 59 or less 偏低, both with the tip.
  if (score >= 75) return `${name}分充足。`;
  return `${name}分${score >= 60 ? '尚可' : '偏低'}，${help}`;
}

function currentTypeOf(record: InquiryRecord, type: NineType): string {
  const element = type === '平和质' ? (record.chart?.dominant ?? '土') : CARE[type].element;
  const family = CONSTITUTIONS_25.filter((one) => one.element === element);
  // Seeded by customer and constitution alone, so other answers that lead to the same type and
  // element keep the same key. The family must not be empty: a remainder by 0 is NaN and picks
  // nothing.
  return pick(family, seedOf(record.customerId + type)).key;
}

function innateText({ chart }: InquiryRecord): string {
  if (!chart) return '没有准确的出生时刻，先天部分这次不作判断。';
  const { dominant, weakest } = chart;
  const [strong, weak] = [dominant, weakest].map((element) => ELEMENT_ORGAN[element].split(' · ')[0]);
  return `八字${dominant}旺、${weakest}弱：先天${strong}有底气，${weak}要多照看。`;
}

function linkText({ chart }: InquiryRecord, type: NineType, now: Date): string {
  const { name } = currentTerm(now);
  const season = `眼下是${name}，${seasonalSkyText(name)}`;
  // Comes before the chart is looked at, so a balanced person reads nothing here about a weak
  // element.
  if (type === '平和质') return `${season}；你现在气血平和，顺着时令起居就好。`;
  if (!chart) return `${season}；${CARE[type].reason}，养护要顺着时令来。`;
  return `${season}；先天${chart.weakest}弱，再加上${CARE[type].reason}，这段时间的感觉会比平时明显。`;
}

const SIDES: Record<string, string> = {
  'face-left': '左',
  'face-right': '右',
  'hand-left': '左手',
  'hand-right': '右手',
};

/** Both sides of the face and both hands show the same aspects: what is alike is told once, the rest of its side. */
function signsOf(part: string, { signs }: InquiryRecord): ObservedSign[] {
  const seen = signs.filter(({ slot }) => slot.startsWith(part));
  // Groups the signs by aspect in order of first appearance, so a left and a right finding that
  // differ end up next to each other. If both sides say the same, one row without a side remains;
  // if not, each row gets its side in front.
  const own = distinct(seen).flatMap(({ k }) => seen.filter((sign) => sign.k === k));
  return own
    .filter(({ k, f }, i) => own.findIndex((sign) => sign.k === k && sign.f === f) === i)
    .map(({ slot, k, f, t }) => {
      const isOneSided = own.some((sign) => sign.k === k && sign.f !== f);
      const side = (isOneSided && entryIn(SIDES, slot.split('-').slice(0, 2).join('-'))) || '';
      return { k: side + k, f, t };
    });
}
