/** How strongly a face or a tongue shows each sign of colour, from 0 to 1. */
export interface ColourFindings {
  red?: number;
  yellow?: number;
  pale?: number;
  dark?: number;
  /** Of a face. */
  luster?: number;
  /** Of a tongue. */
  purple?: number;
  coatThick?: number;
  coatYellow?: number;
}

/** At most three questions that the colours of a face or a tongue give rise to. */
export function askRules(face?: ColourFindings | null, tongue?: ColourFindings | null): string[] {
  const rules = [
    [tongue?.red || face?.red, '最近是否口干咽燥、夜里盗汗、手足心热？（阴虚有热方向）'],
    [tongue?.coatThick || face?.yellow, '胃口怎么样？饭后容易胀吗？大便是否黏滞？（脾虚湿困方向）'],
    [tongue?.pale || face?.pale, '平时怕冷吗？容易疲乏气短吗？（气血不足方向）'],
    [tongue?.purple || face?.dark, '身上有没有固定部位的胀痛或淤青？（血瘀方向）'],
  ] as const;
  const questions = rules.flatMap(([isSeen, question]) => (isSeen ? [question] : []));
  return questions.length ? questions.slice(0, 3) : ['最近睡眠、饮食、二便都还规律吗？'];
}
