import type { Matter } from '@/hearing/unfit/untold';
import { mayExpect } from '@/store/report/model/ageOfLife';
import type { BankQuestion } from './questionBank';

/** A question of the inquiry and what was said to it. */
export type Answer = { q: string; a: string };

const NONE = '都没有';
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

/** They say nothing of a constitution. */
export const isOnCaution = ({ q }: Answer): boolean => CAUTIONS.some(({ text }) => text === q);

export const cautionsIn = (answers: readonly Answer[]): string[] =>
  answers
    .filter(isOnCaution)
    .flatMap(({ a }) => a.split('；'))
    .filter((a) => a !== NONE && !OTHERS.includes(a));

type Customer = Parameters<typeof mayExpect>[0];

const cautionsFor = (customer: Customer) =>
  CAUTIONS.filter(({ isForWomen }) => !isForWomen || mayExpect(customer));

export const cautionQuestionsFor = (customer: Customer) =>
  cautionsFor(customer).map(({ matter: _, isForWomen: __, ...question }) => ({
    ...question,
    english: englishOf(question),
  }));

const englishOf = ({ text, hint, options }: BankQuestion): Record<string, string> =>
  Object.fromEntries([text, hint, ...options].map((said) => [said, IN_ENGLISH[said]]));

/** Whoever passes a question has not said "none". */
export const untoldIn = (answers: readonly Answer[], customer: Customer): Matter[] =>
  cautionsFor(customer)
    .filter(
      ({ text }) => !answers.some(({ q, a }) => q === text && !OTHERS.some((other) => a.includes(other))),
    )
    .map(({ matter }) => matter);
