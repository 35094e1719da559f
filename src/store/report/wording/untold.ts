import type { ReportDoc } from '../model/reportDoc';

/** With fewer answers a verdict is a first impression. */
const ENOUGH_ANSWERS = 3;

type Unsure = Pick<ReportDoc, 'untold' | 'answered'> & {
  meta: Pick<ReportDoc['meta'], 'age'>;
  analysis: Pick<ReportDoc['analysis'], 'source'>;
};

export const isFirstImpression = ({ answered = 0 }: Pick<ReportDoc, 'answered'>): boolean =>
  answered > 0 && answered < ENOUGH_ANSWERS;

/** Said where the report begins: what nobody has told, and what that means for the plan. */
export const unsureNotes = ({ untold, answered, meta, analysis }: Unsure): string[] =>
  [
    analysis.source !== '实测' &&
      '这次没有问诊的回答，所以没有辨证：下面只有档案和测量能说明的。哪里不舒服，请直接去看医生；想知道体质，随时可以再来答几题。',
    isFirstImpression({ answered }) &&
      `这次只答了 ${answered} 个问题，证型和体质只是初步印象，多答几题会更准。`,
    meta.age === undefined &&
      '档案里没有生日，方案按成人编写：如果是给孩子看的，不能照搬，请先问过儿科或中医师。',
    untold.length > 0 &&
      `这次没有说清${untold.map((matter) => `「${matter}」`).join('')}，所以方案里只放人人都能吃、都能做的。告诉店员以后重新生成，会更合你。`,
  ].filter((note) => note !== false);
