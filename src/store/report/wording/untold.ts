import type { ReportDoc } from '../model/reportDoc';

/** Said where the report begins: a plan for somebody who has kept something to themselves is one for everybody. */
export const untoldNote = ({ untold }: Pick<ReportDoc, 'untold'>): string =>
  untold.length
    ? `这次没有说清${untold.map((matter) => `「${matter}」`).join('')}，所以方案里只放人人都能吃、都能做的。告诉店员以后重新生成，会更合你。`
    : '';
