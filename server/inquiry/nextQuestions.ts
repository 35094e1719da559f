import { NINE_TYPES } from '@/almanac/nineTypes';
import { hasPeriods } from '@/store/report/model/ageOfLife';
import { isExpecting } from './bodyWeight';
import type { InquiryRecord } from './inquiryRecord';
import { groundsFor, isTelling, judge } from './judge';
import { QUESTION_BANK, type BankQuestion } from './questionBank';

/** Of each round; the last one only where the first two left a doubt. */
const QUESTIONS_OF_ROUND = [3, 3, 2];
const QUESTIONS_TO_CHECK = 2;
const CLEAR_LEAD = 35;
const SURE = 85;

type Asked = {
  record: InquiryRecord;
  round: number;
  covered: string[];
  isCheck: boolean;
  /** A phone shows four answers, a mirror all. */
  isOnPhone?: boolean;
};

/** What to ask next: first what everybody is asked, then what tells the two likeliest constitutions apart. */
export function nextQuestions({ record, round, covered, isCheck, isOnPhone }: Asked) {
  const { first, second, lead, evidenceCount } = judge(record);
  const confidence = isTelling(record)
    ? Math.min(96, 30 + evidenceCount * 2 + record.answers.length * 4 + Math.round(lead / 3))
    : 0;
  const isClear = isCheck ? lead >= CLEAR_LEAD : round > 2 && confidence >= SURE;
  const count = isCheck ? QUESTIONS_TO_CHECK : (QUESTIONS_OF_ROUND[round - 1] ?? 0);

  const answered = record.answers.map(({ q }) => q);
  const isWoman = record.gender === '女' && hasPeriods({ ...record, isExpecting: isExpecting(record) });
  const open = QUESTION_BANK.filter(
    ({ id, text, isForWomen }) =>
      !covered.includes(id) && !answered.includes(text) && (!isForWomen || isWoman),
  );
  const telling = (question: BankQuestion) =>
    typesIn(question).filter((type) => type === first || type === second).length;
  if (round > 1 || isCheck) open.sort((a, b) => telling(b) - telling(a));
  const questions = isClear ? [] : open.slice(0, count);
  return {
    questions: questions.map(({ id, text, hint, options, fewOptions }) => ({
      ...{ id, text, hint },
      options: (isOnPhone && fewOptions) || options,
    })),
    covered: questions.map(({ id }) => id),
    shouldStop: questions.length === 0,
    confidence,
    roundSummary: round > 1 ? `目前看偏向${first}，再核对${second}。` : '先了解整体情况。',
  };
}

const typesIn = ({ options }: BankQuestion) =>
  NINE_TYPES.filter(
    (type) =>
      groundsFor(
        type,
        options.map((f) => ({ f })),
      ).length > 0,
  );
