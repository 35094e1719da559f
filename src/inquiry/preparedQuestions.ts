import { zh } from '@/i18n/zh';
/** One question of the AI inquiry, to be answered by a choice or in one's own words. */
export type InquiryQuestion = { id: string; text: string; hint: string; options: readonly string[] };

const MOST_QUESTIONS = 5;
const MOST_OPTIONS = 4;
const USUAL_OPTIONS = zh(['是，经常', '偶尔有', '没有', '不确定']);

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

/** What the first questions go by. The key below depends on the order of its fields. */
export type FirstRoundRequest = {
  round: 1;
  findings: readonly string[];
  answers: readonly [];
  contextSummary: string;
  covered: readonly [];
  voiceFindings: readonly string[];
  smellFindings: readonly string[];
  lang: string;
};

type FirstRoundParts = Partial<
  Pick<FirstRoundRequest, 'findings' | 'contextSummary' | 'voiceFindings' | 'smellFindings' | 'lang'>
>;

export const buildFirstRoundPayload = ({
  findings = [],
  contextSummary = '',
  voiceFindings = [],
  smellFindings = [],
  lang = 'zh-CN',
}: FirstRoundParts): FirstRoundRequest => ({
  round: 1,
  findings: findings.map(textOf),
  answers: [],
  contextSummary,
  covered: [],
  voiceFindings: voiceFindings.map(textOf),
  smellFindings: smellFindings.map(textOf),
  lang,
});

/** The same for the same request: FNV-1a over its text. */
export function inquiryQuestionKey(payload: FirstRoundRequest): string {
  const text = JSON.stringify(payload);
  let hash = 2_166_136_261;
  for (let index = 0; index < text.length; index += 1) {
    hash = Math.imul(hash ^ text.charCodeAt(index), 16_777_619);
  }
  return `inq1:${(hash >>> 0).toString(16).padStart(8, '0')}`;
}

const LIFETIME_MS = 20 * 60_000;
const MOST_ENTRIES = 40;
const ENTRIES_LEFT = 20;

type Questions = InquiryQuestion[] | null;
/** `pending` while they are being written, then `data`. */
type Prepared = { at: number; pending?: Promise<Questions>; data?: Questions };

/** First questions that were asked for while the user was still being examined, by what was known then. */
const prepared = new Map<string, Prepared>();
let activeKey = '';

function liveEntry(key: string): Prepared | undefined {
  const entry = prepared.get(key);
  if (entry && Date.now() - entry.at > LIFETIME_MS) prepared.delete(key);
  return prepared.get(key);
}

/**
 * Has questions written once for a key; null when that fails. `generate` gives what the server has sent: the list, or
 * a record with the list as `questions`.
 */
export function ensureInquiryQuestions(key: string, generate: () => Promise<unknown>): Promise<Questions> {
  const known = liveEntry(key);
  if (known) return known.pending ?? Promise.resolve(known.data ?? null);
  const pending = generate().then(
    (reply) => {
      const asked = normalizeInquiryQuestions(listIn(reply));
      const data = asked.length ? asked : null;
      prepared.set(key, { at: Date.now(), data });
      return data;
    },
    () => {
      prepared.delete(key);
      return null;
    },
  );
  prepared.set(key, { at: Date.now(), pending });
  if (prepared.size > MOST_ENTRIES) trim(key);
  return pending;
}

const listIn = (reply: unknown) =>
  Array.isArray(reply) ? reply : (reply as { questions?: unknown } | null | undefined)?.questions;

/** The oldest go first; what is still being written stays. */
function trim(newest: string) {
  for (const [key, { pending }] of prepared) {
    if (prepared.size <= ENTRIES_LEFT) return;
    if (key !== newest && !pending) prepared.delete(key);
  }
}

/** Waits for questions that are still being written; null when there are none. */
export async function takeInquiryQuestions(key: string): Promise<Questions> {
  const entry = liveEntry(key);
  return (entry?.pending ? await entry.pending : entry?.data) ?? null;
}

/** What is there at once; nothing while it is still being written. */
export const peekInquiryQuestions = (key: string): Questions | undefined => liveEntry(key)?.data;

/** Names the questions of the inquiry that is under way. */
export const setActiveInquiryKey = (key?: string | null): void => {
  activeKey = key ?? '';
};
export const getActiveInquiryKey = (): string => activeKey;

/** Forgets all questions, so that they are written anew. */
export function resetInquiryPreprocess(): void {
  prepared.clear();
  activeKey = '';
}
