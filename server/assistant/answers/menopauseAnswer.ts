import type { Answerer } from './answer';

const ON_PERIODS = /月经|例假|大?姨妈|经期|痛经|见红|排卵/;
const WITHOUT_PERIODS = 58;

/** At an age without periods a bleeding is none, and nobody is told to look for a pregnancy. */
export const menopauseAnswer: Answerer = ({ text, person: { age = 0 } }) =>
  age >= WITHOUT_PERIODS && ON_PERIODS.test(text)
    ? {
        text: '到了这个年纪，月经早就该停了。停了一年以后下面再出血，哪怕只有一点，也别当月经来调，这两天就去妇科查清楚；血多、头晕，马上去急诊。',
        isRefusal: true,
      }
    : undefined;
