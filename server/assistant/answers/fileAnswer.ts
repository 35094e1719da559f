import type { Answerer } from './answer';

const SHOWN = 120;

/** A file without a measured value in it. */
export const fileAnswer: Answerer = ({ file }) => {
  if (!file) return undefined;
  const start = file.text.replace(/\s+/g, ' ').trim().slice(0, SHOWN);
  if (!start) {
    return {
      text: `《${file.name}》收好了。本机服务读不了这种文件里的字，请把想问的那几行贴过来，或者拍下那一页，告诉我哪里看不懂。`,
    };
  }
  return {
    text: [
      `《${file.name}》我看了开头，没有找到血压、血糖这类能直接对照的数值。`,
      `> ${start}${file.text.length > SHOWN ? '……' : ''}`,
      '告诉我你最想弄明白哪一句，我按那一句来说。',
    ].join('\n\n'),
  };
};
