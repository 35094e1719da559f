export type AdviceCard = { title: string; body: string };

/** The part of an answer that tells what to do, with what stands before and after it. */
export type AdviceSection = {
  head: string;
  /** The heading line as it was written. */
  heading: string;
  intro: string;
  cards: readonly AdviceCard[];
  tail: string;
  /** Said once for all cards, wherever it was written. */
  disclaimer?: string;
};

/** An answer is written in either kind of characters. */
const HEADING = /^##\s*(养生建议|養生建議).*$/m;

export const hasAdviceSection = (text: string): boolean => HEADING.test(text);

const NEXT_SECTION = /^##\s(?!#)/m;
const CARD = /^###(?=\s)/m;
const DISCLAIMER = /本(内容为健康参考|內容為健康參考)[^。\n]*。?/g;

/** Finds the advice in an answer; a heading without any card below it is none. */
export function splitAdviceSection(text: string): AdviceSection | undefined {
  const heading = HEADING.exec(text);
  if (!heading) return undefined;
  const below = text.slice(heading.index + heading[0].length);
  const end = NEXT_SECTION.exec(below)?.index ?? below.length;
  const [intro, ...pieces] = below.slice(0, end).split(CARD);
  const cards = pieces.map(cardOf).filter(({ title }) => title);
  if (!cards.length) return undefined;

  const [disclaimer] = [intro, ...cards.map(({ body }) => body)].join('\n').match(DISCLAIMER) ?? [];
  return {
    head: text.slice(0, heading.index).trim(),
    heading: heading[0],
    intro: withoutDisclaimer(intro),
    cards: cards.map(({ title, body }) => ({ title, body: withoutDisclaimer(body) })),
    tail: withoutDisclaimer(below.slice(end)),
    disclaimer: disclaimer?.trim(),
  };
}

function cardOf(piece: string): AdviceCard {
  const [title, ...body] = piece.split('\n');
  return { title: title.trim(), body: body.join('\n').trim() };
}

const withoutDisclaimer = (text: string) => text.replace(DISCLAIMER, '').trim();

/** The text from which one card's tasks are taken. */
export const planTextOfCard = ({ title, body }: AdviceCard): string => `### ${title}\n${body}`;

/** The text from which the tasks of the whole advice are taken. */
export const planTextOf = ({ heading, intro, cards }: AdviceSection): string =>
  [heading, intro, ...cards.flatMap(({ title, body }) => [`### ${title}`, body])].filter(Boolean).join('\n');
