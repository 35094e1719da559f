import type { WordName } from '../chinese/danger';

import { DANGERS, GRAVE, STATES } from './dangers';
import type { EmergencyKind } from './emergencyKinds';

/** One of these words. */
type Term = readonly WordName[];
type Rule = {
  kind: EmergencyKind;
  /** Each of these is said somewhere; the terms of one stand in the same clause. */
  said: readonly (readonly Term[])[];
  unsaid: Term;
};

const termOf = (names: string) => names.split('|') as WordName[];

const RULES: readonly Rule[] = DANGERS.flatMap(([kind, ...rules]) =>
  rules.map((rule) => {
    const [said, ...unsaid] = rule.split(' -');
    return {
      kind,
      said: said.split(', ').map((part) => part.split(' ').map(termOf)),
      unsaid: unsaid as WordName[],
    };
  }),
);
const WEIGHTS = STATES.map(([weight, names]) => [weight, termOf(names)] as const);

/** Long stories are read a few clauses at a time: what is far apart does not belong together. */
const TOGETHER = 8;

/** Whether a clause holds a word of a vocabulary. */
type Has = (name: WordName) => boolean;
/** Clauses that stand together. */
export type Passage = readonly Has[];

/** Each vocabulary is looked for once in a clause, and only when a rule asks for it. */
export function passagesOf(
  clauses: readonly string[],
  hears: (name: WordName, clause: string) => boolean,
): readonly Passage[] {
  const heard = clauses.map((clause): Has => {
    const known = new Map<WordName, boolean>();
    return (name) => {
      const has = known.get(name) ?? hears(name, clause);
      known.set(name, has);
      return has;
    };
  });
  const passages = [heard.slice(0, TOGETHER)];
  for (let from = TOGETHER / 2; from + TOGETHER / 2 < heard.length; from += TOGETHER / 2)
    passages.push(heard.slice(from, from + TOGETHER));
  return passages;
}

const holds = (passage: Passage, term: Term) => passage.some((has) => term.some(has));

/** The first rule that a passage meets. */
export function dangerAmong(passages: readonly Passage[]): EmergencyKind | undefined {
  // Most rules want a word that is said nowhere.
  const known = new Map<WordName, boolean>();
  const isSaid = (name: WordName) => {
    const is = known.get(name) ?? passages.some((passage) => passage.some((has) => has(name)));
    known.set(name, is);
    return is;
  };
  return RULES.find(
    ({ said, unsaid }) =>
      said.every((terms) => terms.every((term) => term.some(isSaid))) &&
      passages.some(
        (passage) =>
          said.every((terms) => passage.some((has) => terms.every((term) => term.some(has)))) &&
          !holds(passage, unsaid),
      ),
  )?.kind;
}

/** Whether somebody is in a grave state that no rule knows. */
export const isGraveAmong = (passages: readonly Passage[]): boolean =>
  passages.some(
    (passage) =>
      WEIGHTS.reduce((sum, [weight, term]) => (holds(passage, term) ? sum + weight : sum), 0) >= GRAVE,
  );
