import type { Matter } from '@/hearing/unfit/untold';
import { mayExpect } from '@/store/report/model/ageOfLife';
import type { BankQuestion } from './questionBank';

/** A question of the inquiry and what was said to it. */
export type Answer = { q: string; a: string };

const NONE = '都没有';
/** Of what was told at an earlier visit. */
const STILL = '还是这样';
const NO_MORE = '不是了：';
/** There is something, but nobody can tell what it rules out: then it is as if it had not been told. */
const OTHERS = ['别的过敏或忌口', '别的病或药'];

/**
 * What a store asks before it advises food, points or movements: of most customers it knows no more than a name.
 * The choices are words that `unfitFor` understands.
 */
const CAUTIONS: readonly (BankQuestion & { matter: Matter })[] = [
  {
    id: 'expecting',
    matter: '怀孕或哺乳',
    text: '你现在怀孕，或者在哺乳吗？',
    hint: '有些食物、穴位和动作要避开。不想说就先过，报告只放人人都能做的',
    options: [NONE, '已经怀孕', '可能怀孕', '正在哺乳'],
    isForWomen: true,
  },
  {
    id: 'foods',
    matter: '过敏和忌口',
    text: '有没有吃了会过敏，或者不吃的东西？',
    hint: '可以选几项，报告都会替你避开',
    isMultiple: true,
    none: NONE,
    options: [
      NONE,
      '对海鲜过敏',
      '对花生和坚果过敏',
      '对牛奶过敏',
      '对鸡蛋过敏',
      '对小麦过敏',
      '吃素',
      '不吃猪肉',
      '别的过敏或忌口',
    ],
  },
  {
    id: 'illness',
    matter: '病和用药',
    text: '有没有医生正在照看的病？',
    hint: '可以选几项。现在胸口疼、喘不上气或头晕得站不住，请马上告诉店员，或拨打 120',
    isMultiple: true,
    none: NONE,
    options: [
      NONE,
      '血压高',
      '血糖高',
      '有心脏病',
      '有肾病',
      '有痛风',
      '在吃抗凝药',
      '刚做过手术',
      '别的病或药',
    ],
  },
];

/** These questions protect also those who read no Chinese: below each text stands its English. */
const IN_ENGLISH: Readonly<Record<string, string>> = {
  '你现在怀孕，或者在哺乳吗？': 'Are you pregnant or breastfeeding?',
  '有些食物、穴位和动作要避开。不想说就先过，报告只放人人都能做的':
    'Some foods, pressure points and movements are best avoided then. If you would rather not say, skip this: the report will hold only what is good for everybody.',
  都没有: 'None of these',
  [STILL]: 'Still so',
  已经怀孕: 'Pregnant',
  可能怀孕: 'Possibly pregnant',
  正在哺乳: 'Breastfeeding',
  '有没有吃了会过敏，或者不吃的东西？': 'Is there anything you are allergic to or do not eat?',
  '可以选几项，报告都会替你避开': 'Choose all that apply. The report will leave them out.',
  对海鲜过敏: 'Allergic to seafood',
  对花生和坚果过敏: 'Allergic to peanuts and nuts',
  对牛奶过敏: 'Allergic to milk',
  对鸡蛋过敏: 'Allergic to eggs',
  对小麦过敏: 'Allergic to wheat',
  吃素: 'Vegetarian',
  不吃猪肉: 'No pork',
  别的过敏或忌口: 'Something else',
  '有没有医生正在照看的病？': 'Is a doctor treating you for anything?',
  '可以选几项。现在胸口疼、喘不上气或头晕得站不住，请马上告诉店员，或拨打 120':
    'Choose all that apply. If you have chest pain, cannot breathe well or are too dizzy to stand right now, tell the staff at once or call 120.',
  血压高: 'High blood pressure',
  血糖高: 'High blood sugar',
  有心脏病: 'Heart disease',
  有肾病: 'Kidney disease',
  有痛风: 'Gout',
  在吃抗凝药: 'Taking blood thinners',
  刚做过手术: 'Recent surgery',
  别的病或药: 'Another illness or medicine',
};

type Customer = Parameters<typeof mayExpect>[0] & {
  /** At earlier visits. */
  told?: readonly string[];
};

/** Whoever has told something before is asked whether it is still so. */
const cautionsFor = (customer: Customer) =>
  CAUTIONS.filter(({ isForWomen }) => !isForWomen || mayExpect(customer)).map((question) => {
    const known = question.options.filter((option) => customer.told?.includes(option));
    return known.length ? askedAgain(question, known) : { ...question, known, english: englishOf(question) };
  });

function askedAgain(question: (typeof CAUTIONS)[number], known: string[]) {
  const others = question.options.filter((option) => !known.includes(option));
  const ended = known.map((one) => NO_MORE + one);
  const text = `上次说${known.join('、')}，还是这样吗？`;
  const said = known.map((one) => IN_ENGLISH[one]).join(', ');
  return {
    ...question,
    known,
    text,
    none: undefined,
    options: question.isMultiple
      ? [STILL, ...ended, ...others.filter((other) => other !== NONE)]
      : [STILL, ...others],
    english: {
      ...englishOf(question),
      [STILL]: IN_ENGLISH[STILL],
      [text]: `Last time you said: ${said}. Is this still so?`,
      ...Object.fromEntries(known.map((one) => [NO_MORE + one, `No longer: ${IN_ENGLISH[one]}`])),
    },
  };
}

const englishOf = ({ text, hint, options }: BankQuestion): Record<string, string> =>
  Object.fromEntries([text, hint, ...options].map((said) => [said, IN_ENGLISH[said]]));

export const cautionQuestionsFor = (customer: Customer) =>
  cautionsFor(customer).map(({ matter: _, isForWomen: __, known: ___, ...question }) => question);

/** What a customer has told of their health, and what they have not; the other answers tell of a constitution. */
export function readCautions(answers: readonly Answer[], customer: Customer) {
  const asked = cautionsFor(customer).map((question) => {
    const answer = answers.find(({ q }) => q === question.text)?.a;
    return { ...question, told: toldIn(answer, question), isAnswered: answer !== undefined };
  });
  const told = asked.flatMap((question) => question.told);
  return {
    told,
    health: told.filter((one) => !OTHERS.includes(one)).join('；'),
    // Whoever passes a question has not said "none".
    untold: asked
      .filter(({ told, isAnswered }) =>
        told.length ? told.some((one) => OTHERS.includes(one)) : !isAnswered,
      )
      .map(({ matter }) => matter),
    answers: answers.filter(({ q }) => !asked.some(({ text }) => text === q)),
  };
}

/** What was told before holds until it is taken back. */
function toldIn(answer: string | undefined, { known, isMultiple }: ReturnType<typeof cautionsFor>[number]) {
  if (!answer) return known;
  const chosen = answer.split('；');
  // Whoever says both "still so" and "no longer" has not taken it back.
  const isStill = chosen.includes(STILL);
  const kept = known.filter((one) => isStill || (isMultiple && !chosen.includes(NO_MORE + one)));
  return [...kept, ...chosen.filter((one) => one !== NONE && one !== STILL && !one.startsWith(NO_MORE))];
}
