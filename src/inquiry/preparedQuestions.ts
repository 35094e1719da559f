/** One question of the AI inquiry, to be answered by a choice or in one's own words. */
export type InquiryQuestion = { id: string; text: string; hint: string; options: readonly string[] };

const MOST_QUESTIONS = 5;
const MOST_OPTIONS = 4;
const USUAL_OPTIONS = ['是，经常', '偶尔有', '没有', '不确定'];

const textOf = (value: unknown) => (value === null || value === undefined ? '' : String(value));

/** The questions that can be asked of what the server has sent. */
export function normalizeInquiryQuestions(list: unknown): InquiryQuestion[] {
  if (!Array.isArray(list)) return [];
  return list
    .map((question: Partial<Record<keyof InquiryQuestion, unknown>> | null, index) => {
      const options = Array.isArray(question?.options)
        ? question.options.map(textOf).filter((option) => option.trim())
        : [];
      return {
        id: textOf(question?.id) || `r1q${index + 1}`,
        text: textOf(question?.text).trim(),
        hint: textOf(question?.hint),
        options: options.length < 2 ? USUAL_OPTIONS : options.slice(0, MOST_OPTIONS),
      };
    })
    .filter(({ text }) => text)
    .slice(0, MOST_QUESTIONS);
}

const LIFETIME_MS = 20 * 60_000;
const MOST_ENTRIES = 40;

type Prepared = { at: number; questions: Promise<InquiryQuestion[] | null> };

/** First questions that were asked for while the user was still being photographed, by what was known then. */
const prepared = new Map<string, Prepared>();

function liveEntry(key: string): Prepared | undefined {
  const entry = prepared.get(key);
  if (entry && Date.now() - entry.at > LIFETIME_MS) prepared.delete(key);
  return prepared.get(key);
}

/** Has questions generated once for a key; null when that fails. `generate` gives what the server has sent. */
export function ensureInquiryQuestions(
  key: string,
  generate: () => Promise<unknown>,
): Promise<InquiryQuestion[] | null> {
  const known = liveEntry(key);
  if (known) return known.questions;
  const questions = generate().then(
    (list) => {
      const asked = normalizeInquiryQuestions(list);
      return asked.length ? asked : null;
    },
    () => {
      prepared.delete(key);
      return null;
    },
  );
  prepared.set(key, { at: Date.now(), questions });
  if (prepared.size > MOST_ENTRIES) prepared.delete(prepared.keys().next().value!);
  return questions;
}

/** Waits for questions that are still being generated; null when there are none. */
export const takeInquiryQuestions = async (key: string): Promise<InquiryQuestion[] | null> =>
  (await liveEntry(key)?.questions) ?? null;
