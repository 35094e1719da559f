import { callServer, ServerError } from '@/core/requests/callServer';
import { pause } from '@/core/requests/pause';
import { identityHeaders } from '@/core/session/identityHeaders';
import { normalizeInquiryQuestions, type InquiryQuestion } from '@/inquiry/preparedQuestions';

export type InquiryAnswer = { /** The question. */ q: string; /** The answer. */ a: string };

type Findings = {
  findings: readonly string[];
  voiceFindings: readonly string[];
  smellFindings: readonly string[];
  answers: readonly InquiryAnswer[];
  lang: string;
};

export type InquiryRoundRequest = Findings & {
  round: number;
  contextSummary: string;
  /** What has been asked about. */
  covered: readonly string[];
};

export type InquiryRoundReply = {
  questions: readonly InquiryQuestion[];
  roundSummary: string;
  shouldStop: boolean;
  covered: readonly string[];
};

export async function fetchRound(body: InquiryRoundRequest, signal: AbortSignal): Promise<InquiryRoundReply> {
  const reply = await patiently([800], () =>
    callServer<Partial<Record<keyof InquiryRoundReply, unknown>> | null>('/inquiry/questions', {
      body,
      signal,
      timeoutMs: 45_000,
    }),
  );
  const { questions, roundSummary, shouldStop, covered } = reply ?? {};
  return {
    questions: normalizeInquiryQuestions(questions),
    roundSummary: typeof roundSummary === 'string' ? roundSummary : '',
    shouldStop: shouldStop === true,
    covered: Array.isArray(covered) ? covered.map(String) : [],
  };
}

export type InquiryAnalyzeRequest = Findings & {
  visionNote: string;
  skippedVision: boolean;
  voiceNote: string;
  smellNote: string;
  realtimeVitals: object | null;
};

export type InquiryAnalysis = {
  id?: unknown;
  report: { reportComplete?: boolean };
  constitution?: { fullName?: string; name?: string; title?: string } | null;
};

const REPORT_LASTS_MS = 24 * 3_600_000;

/**
 * The same findings and answers bring the same report until it has arrived. Rejects with `SessionExpiredError` when
 * `token` is no longer good: the report would belong to nobody.
 */
export async function analyse(
  body: InquiryAnalyzeRequest,
  { token, signal }: { token?: string; signal: AbortSignal },
): Promise<InquiryAnalysis> {
  const { lang: _, ...told } = body;
  const once = { form: JSON.stringify(['report', told]), lastsMs: REPORT_LASTS_MS };
  const analysis = await patiently([1500, 3000], async () =>
    callServer<InquiryAnalysis | null>('/inquiry/analyze', {
      body,
      headers: await identityHeaders(token),
      once,
      signal,
      timeoutMs: 120_000,
    }),
  );
  if (!analysis?.report) throw new Error('The reply has no report.');
  return analysis;
}

/** Tries again, after each of the waits, what the server may manage later. */
async function patiently<T>(waitsMs: readonly number[], call: () => Promise<T>): Promise<T> {
  for (const wait of waitsMs) {
    try {
      return await call();
    } catch (error) {
      const isPassing =
        error instanceof ServerError && (error.status === 0 || error.status === 429 || error.status >= 500);
      if (!isPassing) throw error;
    }
    await pause(wait);
  }
  return call();
}
