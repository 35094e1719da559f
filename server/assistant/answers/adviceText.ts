import { CARE_TITLES, type CareKind } from '../../topics/topic';

export type Care = Partial<Record<CareKind, readonly string[]>>;

/** The app shows it once, below the advice. */
export const DISCLAIMER = '本内容为健康参考，不能代替面诊。';

type Advice = {
  /** Stands by itself. */
  opening: string;
  more?: readonly (string | undefined)[];
  care: Care;
  doctor?: string;
};

/** The app folds an advice only behind the mark of a figure, whether there is a figure or not. */
export function adviceText({ opening, more = [], care, doctor }: Advice): string {
  const cards = Object.entries(care).map(
    ([kind, items]) => `### ${CARE_TITLES[kind as CareKind]}\n${listOf(items)}`,
  );
  return [
    opening,
    ...more,
    cards.length > 0 && `[[FIGURE]]\n## 养生建议\n${cards.join('\n\n')}\n\n${DISCLAIMER}`,
    doctor && `## 什么时候该看医生\n${doctor}`,
  ]
    .filter(Boolean)
    .join('\n\n');
}

/** The name of each piece of advice stands out. */
export const listOf = (items: readonly string[]) =>
  items.map((item) => `- ${item.replace(/^([^：]+)：/, '**$1**：')}`).join('\n');
