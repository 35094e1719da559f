import { allMatches } from '@/i18n/allMatches';

const CLAUSE_END = '，。；！？\\n';

/** "没有糖尿病、高血压", "既往无心脏病", "家族里有人中风", "会变成肺炎不". */
const DENIED_BEFORE = new RegExp(
  `(?:没有?|从未|无|否认|未见|未患|未发现|不是|并非|预防|排除了?|家族|遗传|会(?:不会)?(?:变成|转成|发展成|引起|得|是))(?:任何|什么|得|患|过|有|查出|发现|里|史|人|的)*(?:[^${CLAUSE_END}但却可只、和或及与跟]{1,12}[、和或及与跟]{1,2})*$`,
);
/** "肾功能正常", "糖尿病没有", "喘气也不费劲". */
const DENIED_AFTER = new RegExp(
  `^(?:病?史|检查|气)?(?:都|全|均|也|一切|目前|现在|已经?)*(?:是?正常|没问题|不费[劲力]|不吃力|阴性|排除|没有?(?=$|[${CLAUSE_END}]))`,
);

/** Whether a text says of somebody what the pattern finds, and does not deny it. */
export const isAffirmed = (text: string, words: RegExp): boolean =>
  allMatches(text, words).some(({ index, 0: found }) => {
    const before = text.slice(Math.max(0, index - 60), index);
    return !DENIED_BEFORE.test(before) && !DENIED_AFTER.test(text.slice(index + found.length));
  });
