import { asksForMore, wishesIn } from './asksWhether';
import { cannotCompare } from './refusals';
import type { Rules } from './rulesFor';

/** Whoever wants to prevent something or to understand it complains of nothing. */
const ONLY_ASKS = /预防|避免|为什么|是什么|什么意思|会不会得/;

/**
 * What somebody with a serious illness hears in place of the general text: how they may have or do what they ask for, or
 * that nobody has compared it; and what their complaint may mean.
 */
export function knownFor(
  text: string,
  { allowed, signs, watched, own }: Rules,
  { isAsked }: { /** Nothing has refused it yet. */ isAsked: boolean },
): string[] {
  const wishes = isAsked ? wishesIn(text) : [];
  const how = allowed.find(([words]) => wishes.some((wish) => words.test(wish)))?.[1];
  const isOpen = !how && isAsked && watched.names.length > 0 && asksForMore(text, own);
  // "哮喘" alone is no "喘".
  const complaint = ONLY_ASKS.test(text) ? '' : text.replace(own, '');
  const sign = signs.find(([words]) => words.test(complaint))?.[1];
  return [how, isOpen ? cannotCompare(watched) : undefined, sign].filter((said) => said !== undefined);
}
