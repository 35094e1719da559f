/** Where the answer's main figure stands in its text. */
export const FIGURE_MARK = '[[FIGURE]]';

const ANALYSIS_TITLE =
  /^\s*(舌象分析|舌面分析|面象分析|手象分析|体态分析|体象分析|形体分析|眼睛分析|眼象分析|目象分析|皮肤分析|肤象分析|皮象分析)(?:报告|辨识|解读)?[ \t]*(?:[:：][ \t]*)?(?:\r?\n|$)/;

/** Takes the name of an analysis off the answer's first line, where it stands alone. */
export function splitTitle(content: string): { title?: string; body: string } {
  const line = ANALYSIS_TITLE.exec(content);
  return line ? { title: line[1], body: content.slice(line[0].length) } : { body: content };
}

export function splitAtFigure(text: string): { lead: string; rest: string } {
  const [lead, ...rest] = text.split(FIGURE_MARK);
  return { lead: lead.trim(), rest: rest.join('').trim() };
}

/** The text of an answer for readers who see no figures in it. */
export const cleanMessageContent = (text: string): string =>
  text
    .replaceAll(FIGURE_MARK, '')
    .replace(/\n{3,}/g, '\n\n')
    .trim();
