import { ageAt } from '@/almanac/age';

/** Until this age somebody is a child: only relatives reach them. */
const GROWN_FROM = 14;

const DAY_MS = 86_400_000;
const MOST_KNOWN = 10_000;

let known = { day: 0, answers: new Map<string, number | null>() };

/** For SQL, which asks it of each row: null where the birth is not known. */
export function isYoung(birth: unknown): number | null {
  if (typeof birth !== 'string') return null;
  const day = Math.floor(Date.now() / DAY_MS);
  if (known.day !== day || known.answers.size >= MOST_KNOWN) known = { day, answers: new Map() };
  const told = known.answers.get(birth);
  if (told !== undefined) return told;
  const age = ageAt(birth, new Date());
  const answer = age === undefined ? null : Number(age < GROWN_FROM);
  known.answers.set(birth, answer);
  return answer;
}
