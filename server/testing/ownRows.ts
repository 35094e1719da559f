import { ADVICE_IN_ENGLISH } from '../english/advice';
import { ANSWERS_IN_ENGLISH } from '../english/answers';
import { AROMA_IN_ENGLISH } from '../english/aroma';
import { EMERGENCIES_IN_ENGLISH } from '../english/emergencies';
import { EVOLUTION_IN_ENGLISH } from '../english/evolution';
import { EXAMINATIONS_IN_ENGLISH } from '../english/examinations';
import { GROUNDS_IN_ENGLISH } from '../english/grounds';
import { LISTENING_IN_ENGLISH } from '../english/listening';
import { MESSAGES_IN_ENGLISH } from '../english/messages';
import { MIRROR_IN_ENGLISH } from '../english/mirror';
import { MODEL_IN_ENGLISH } from '../english/model';
import { MUSIC_IN_ENGLISH } from '../english/music';
import { NOTICES_IN_ENGLISH } from '../english/notices';
import { OCCUPATIONS_IN_ENGLISH } from '../english/occupations';
import { PLANS_IN_ENGLISH } from '../english/plans';
import { POINTS_IN_ENGLISH } from '../english/points';
import { POISONS_IN_ENGLISH } from '../english/poisons';
import { TOGETHER_IN_ENGLISH } from '../english/together';
import { PULSE_IN_ENGLISH } from '../english/pulse';
import { QUESTIONS_IN_ENGLISH } from '../english/questions';
import { REFUSALS_IN_ENGLISH } from '../english/refusals';
import { REPORT_IN_ENGLISH } from '../english/report';
import { SHOP_IN_ENGLISH } from '../english/shop';
import { TYPES_IN_ENGLISH } from '../archive/temperaments/typesInEnglish';
import { isOfApp } from '../languages/ownTexts';

/** In the order in which somebody meets them. */
const TABLES = [
  QUESTIONS_IN_ENGLISH,
  REPORT_IN_ENGLISH,
  LISTENING_IN_ENGLISH,
  PULSE_IN_ENGLISH,
  PLANS_IN_ENGLISH,
  ADVICE_IN_ENGLISH,
  POINTS_IN_ENGLISH,
  TYPES_IN_ENGLISH,
  EVOLUTION_IN_ENGLISH,
  MIRROR_IN_ENGLISH,
  MESSAGES_IN_ENGLISH,
  NOTICES_IN_ENGLISH,
  MUSIC_IN_ENGLISH,
  AROMA_IN_ENGLISH,
  SHOP_IN_ENGLISH,
  EXAMINATIONS_IN_ENGLISH,
  OCCUPATIONS_IN_ENGLISH,
  REFUSALS_IN_ENGLISH,
  EMERGENCIES_IN_ENGLISH,
  ANSWERS_IN_ENGLISH,
  GROUNDS_IN_ENGLISH,
  POISONS_IN_ENGLISH,
  TOGETHER_IN_ENGLISH,
  MODEL_IN_ENGLISH,
];

const hasWords = (english: string) => /\p{L}/u.test(english.replace(/\{\w+\}/g, ''));

/** What each language needs of the service's texts, with their English: two of them where features differ. */
export function ownRows(): Record<string, string> {
  const rows = new Map<string, Set<string>>();
  for (const [text, english = ''] of TABLES.flatMap((table) => Object.entries(table))) {
    if (isOfApp(text, english) || !hasWords(english)) continue;
    rows.set(text, (rows.get(text) ?? new Set()).add(english));
  }
  return Object.fromEntries([...rows].map(([text, english]) => [text, [...english].join(' / ')]));
}
