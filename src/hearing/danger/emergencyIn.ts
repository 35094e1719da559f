import { chineseClauses } from '../chinese/clauses';
import { CHINESE_WORDS, type WordName } from '../chinese/danger';
import { inSimplified, shortened } from '../chinese/inSimplified';
import { englishClauses } from '../english/clauses';
import { ENGLISH_WORDS } from '../english/danger';
import { isExpecting } from '../expecting/isExpecting';
import { japaneseSentences } from '../japanese/clauses';
import { JAPANESE_WORDS } from '../japanese/danger';
import { isJapanese } from '../japanese/isJapanese';
import { dangerInJapanese } from '../japanese/signs';

import { dangerAmong, isGraveAmong, passagesOf } from './dangerAmong';
import type { EmergencyKind } from './emergencyKinds';
import { tellsGraveReading } from './readings';
import { measuredAbroad } from './readingsAbroad';
import { dangerAbroad, plainAbroad, saidAbroad } from './signsAbroad';
import { spokenByThemselves } from './spokenByThemselves';

/** What is known besides a sentence. */
export type Background = {
  /** What was said before it, the latest first. */
  before?: readonly string[];
  /** What the archive holds of the person: their medicines, a pregnancy. */
  health?: string;
};

type Hears = (name: WordName, text: string) => boolean;

/** Patterns are made when they are first asked for: the app starts without them. */
function listener(words: Partial<Record<WordName, string>>, begin = ''): Hears {
  const made = new Map<WordName, RegExp | undefined>();
  return (name, text) => {
    if (!made.has(name)) made.set(name, words[name] ? new RegExp(`${begin}(?:${words[name]})`) : undefined);
    return !!made.get(name)?.test(text);
  };
}

/** Every clause asks for it: what it takes is done once, and only when it is needed. */
function answered(ask: () => boolean): () => boolean {
  let answer: boolean | undefined;
  return () => (answer ??= ask());
}

const ALLERGIC = /对?[^，。；;,]{1,16}过敏|allergic to [^，。；;,]{1,24}/g;

const hearsChinese = listener(CHINESE_WORDS);
const hearsEnglish = listener(ENGLISH_WORDS, '(?<![a-z])');
const hearsJapanese = listener(JAPANESE_WORDS);

/** What is the matter when the words tell of danger to somebody's life or limbs. Better once too often than once too late. */
export function emergencyIn(
  message: string,
  { before = [], health = '' }: Background = {},
): EmergencyKind | undefined {
  const text = spokenByThemselves(message);
  const simple = inSimplified(text);
  // Whoever is allergic to a medicine does not take it.
  const all = [simple, ...before, health].join().toLowerCase().replace(ALLERGIC, '');
  /** These hold for somebody whatever their sentence is about. */
  const known = {
    expecting: answered(() => isExpecting(text, ...before, health)),
    thinner: answered(() => [hearsChinese, hearsEnglish].some((hears) => hears('thinner', all))),
  };
  const passagesIn = (clauses: readonly string[], hears: Hears) =>
    passagesOf(clauses, (name, clause) =>
      name === 'expecting'
        ? known.expecting()
        : (name === 'thinner' && known.thinner()) || hears(name, clause),
    );
  function among(clauses: readonly string[], hears: Hears): EmergencyKind | undefined {
    const passages = passagesIn(clauses, hears);
    const found = dangerAmong(passages);
    if (found && found !== 'acute') return found;
    // A value tells more than that somebody is in a bad state.
    if (tellsGraveReading(clauses.join('，'))) return 'reading';
    return found ?? (isGraveAmong(passages) ? 'acute' : undefined);
  }
  const abroad = shortened(text);
  if (isJapanese(text)) {
    const sentences = japaneseSentences(abroad);
    const background = [known.expecting() ? '妊娠中' : '', known.thinner() ? 'ワーファリン' : ''];
    const clauses = sentences.flatMap((sentence) => sentence.split('、'));
    return (
      dangerInJapanese([...sentences, ...background]) ??
      dangerAmong(passagesIn(clauses, hearsJapanese)) ??
      (tellsGraveReading(sentences.join('。')) ? 'reading' : undefined)
    );
  }
  if (/[\u4e00-\u9fff]/.test(text)) return among(chineseClauses(simple), hearsChinese);
  const inEnglish = among(englishClauses(plainAbroad(abroad)), hearsEnglish);
  if (inEnglish) return inEnglish;
  const byWords = saidAbroad(abroad).reduce<EmergencyKind | undefined>(
    (found, { clauses, hears }) => found ?? dangerAmong(passagesIn(clauses, hears)),
    undefined,
  );
  if (byWords && OF_ITS_OWN.includes(byWords)) return byWords;
  return (
    dangerAbroad(abroad) ?? byWords ?? (tellsGraveReading(measuredAbroad(abroad)) ? 'reading' : undefined)
  );
}

/** For these something else has to be done than for the poisoning or fainting that `dangerAbroad` takes them for. */
const OF_ITS_OWN: readonly EmergencyKind[] = [
  'snake',
  'swallowed',
  'electric',
  'drowning',
  'heat',
  'cold',
  'lowSugar',
];
