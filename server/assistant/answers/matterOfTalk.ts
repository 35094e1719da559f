import { groupNamed } from '../../person/person';
import { askedFor } from '../topics/askedFor';
import { findTopic, type FoundTopic } from '../topics/findTopic';
import type { Asked } from './answer';
import { smallTalkIn } from './smallTalkAnswer';

/** What a talk is about, and the sentence that began it. */
export type Matter = { found: FoundTopic; asked: Asked };

type Talk = {
  matter?: Matter;
  /** What was told of it, or before anybody knew what it was about. */
  told: string;
};

const OFFER = /你[想要]问的是[^。？]*/;

/** What an answer offers to choose from. */
export const offeredIn = (answer: string): string[] =>
  [...(OFFER.exec(answer)?.[0] ?? '').matchAll(/「([^」]+)」/g)].map(([, name]) => name);

const PLACE = /^(?:我(?:想问|说)的?是)?第?([一二三123])个?[吧的。.!！]*$/;
const YES = /^(?:是|对|嗯+|就是|没错|可以|好)(?:的|啊|呀|这个)?[。.!！]*$/;

/** The name that somebody takes of those that were offered: "第二个", or "对" where it was one. */
export function chosenBy({ text, offered = [] }: Pick<Asked, 'text' | 'offered'>): string | undefined {
  const place = PLACE.exec(text.trim())?.[1];
  if (place) return offered['123一二三'.indexOf(place) % 3];
  return offered.length === 1 && YES.test(text.trim()) ? offered[0] : undefined;
}

/** From this share on a complaint is meant for certain. */
const CERTAIN = 0.7;
/** Whoever says more says what it is about. */
export const isShort = ({ length }: string): boolean => length <= 8;

/** "褪黑素能吃吗" */
const isThing = (text: string, word: string) =>
  new RegExp(
    `[吃喝用贴抹打]点?${escaped(word)}|${escaped(word)}(?:能|可以|可不可以|行)[吃喝用贴抹打不]`,
  ).test(text);
const escaped = (word: string) => word.replace(/[+.()]/g, '\\$&');

/** Whether somebody speaks of another matter than the talk was about. What they eat and do is asked within it. */
export function leavesMatter(text: string, found: FoundTopic, matter: Matter): boolean {
  if (found.topic === matter.found.topic || found.share < CERTAIN) return false;
  const isNamed = text.toLowerCase().includes(found.word.toLowerCase());
  if (isNamed ? isThing(text, found.word) : askedFor(text)) return false;
  return !!found.isComplaint || found.shelf === 'firstAid' || found.shelf === 'ownApp' || !isShort(text);
}

/** "都不是" */
export const isNone = (text: string): boolean => /^(?:都|全)?不(?:是|对)[的呢啊。.!！]*$/.test(text.trim());

function after(talk: Talk, asked: Asked): Talk {
  const text = chosenBy(asked) ?? asked.text;
  if (isNone(text) || smallTalkIn(text)) return talk;
  const { matter, told } = talk;
  const group = groupNamed(text) ?? asked.person.group;
  const whole = [told, text].filter(Boolean).join('，');
  const found = findTopic(text, group) ?? (matter ? undefined : findTopic(whole, group));
  if (found && !(matter && !leavesMatter(text, found, matter)))
    return { matter: { found, asked }, told: matter ? text : whole };
  return { matter, told: matter && (!isShort(text) || askedFor(text)) ? told : whole };
}

/** What was asked before, the latest first, as one talk. */
export const talkOf = (earlier: readonly Asked[]): Talk => earlier.reduceRight(after, { told: '' });
