import { cautionsFor } from '../medicines';
import type { Answerer } from './answer';

/** Whoever names a medicine that is dangerous for them hears that first, whatever they want it for. */
export const medicineAnswer: Answerer = (question) => {
  const caution = cautionsFor(question).find(({ medicine }) => medicine.words.test(question.text));
  if (!caution) return undefined;
  const { medicine, why } = caution;
  return {
    text: [
      `${medicine.name}${medicine.refusal ?? '先别自己吃'}：${why}。${medicine.instead}`,
      '## 什么时候该看医生\n已经吃了，又黑便、吐血、胃疼、尿少或身上青一块紫一块，马上停药，今天就去医院；喘或脸肿，打 120。',
    ].join('\n\n'),
  };
};
