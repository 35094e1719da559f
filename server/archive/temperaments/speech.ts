import { CONSTITUTIONS_25 } from '@/almanac/constitutions25';
import { entryIn } from '@/almanac/entryIn';
import { CONSTITUTIONS_EN } from '@/i18n/dictionaries/en/constitutions';
import { TEMPERAMENT_TYPES_EN } from '@/i18n/dictionaries/en/temperamentTypes';
import { TRAITS_EN } from '@/i18n/dictionaries/en/traits';
import type { AvatarNames } from '@/persona/avatarNames';
import type { Call } from '../../core/area';
import { speakerOf } from '../../core/speaker';
import { codeOf, PAIRS_IN_CHINESE, type PairSpeech } from '../officialPairs';
import { TYPE_TEXTS } from './types';
import { PAIR_WORDS, PORTRAITS, TYPE_WORDS } from '../../english/types';

/** How a reader is told of the types. Their names and verses are the same for everybody. */
export type Speech = PairSpeech & {
  list: (texts: readonly string[]) => string;
  /** Somebody, and what there is to say of them. */
  clause: (who: string, what: string) => string;
  title: (title: string, text: string) => string;
  /** Parts of one sentence. */
  sentence: (parts: readonly string[]) => string;
  /** Whole sentences, one after the other. */
  passage: (sentences: readonly string[]) => string;
};

export const CHINESE: Speech = {
  ...PAIRS_IN_CHINESE,
  list: (texts) => texts.join('、'),
  clause: (who, what) => `${who}，${what}`,
  title: (title, text) => `${title}：${text}`,
  sentence: (parts) => `${parts.join('；')}。`,
  passage: (sentences) => sentences.join(''),
};

const OF_TYPES = Object.fromEntries(
  CONSTITUTIONS_25.flatMap((type) => {
    const code = codeOf(type) as AvatarNames['code'];
    return [[TYPE_TEXTS[code].portrait, PORTRAITS[code]]];
  }),
);
const WORDS: Readonly<Record<string, string | undefined>> = {
  ...TRAITS_EN,
  ...CONSTITUTIONS_EN,
  ...TEMPERAMENT_TYPES_EN,
  ...TYPE_WORDS,
  ...PAIR_WORDS,
  ...OF_TYPES,
};

const capitalized = (text: string) => text[0].toUpperCase() + text.slice(1);

const ENGLISH: Speech = {
  say: (text) => entryIn(WORDS, text) ?? text,
  each: (a, b) => (a === b ? `each of you ${a}` : `one ${a}, the other ${b}`),
  explain: (image, reason) => `${image}: ${reason}.`,
  list: (texts) => texts.join(', '),
  clause: (who, what) => `${who}: ${what}`,
  title: (title, text) => `${title}: ${text}`,
  sentence: (parts) => `${capitalized(parts.join('; '))}.`,
  passage: (sentences) => sentences.join(' '),
};

export const speechFor = (call: Pick<Call, 'header'>): Speech =>
  speakerOf(call).readsChinese ? CHINESE : ENGLISH;
