import { API } from '@/core/config/deployment';
import { openEnvelope } from '@/core/requests/envelope';
import { exchange, NoReplyError, type Reply } from '@/core/requests/exchange';
import { createFormDataFile } from '@/core/requests/formDataFile';
import { queryClient } from '@/core/requests/queryClient';
import { fieldsOf, numberOf, recordsOf, textOf, textsOf, type Fields } from '@/core/requests/replyFields';
import { currentSession } from '@/store/account/storeLogin';
import type {
  ObservedSign,
  RingReading,
  StoreInquiryReport,
  VisionFinding,
} from '@/store/customers/archive/visit';
import { completeInquiry } from '@/store/report/model/completeInquiry';

import type { StoreInquiryProfile } from './inquiryProfile';
import type { VisionSlot } from './visionSlots';

export interface InterviewQuestion {
  id: string;
  text: string;
  hint: string;
  options: string[];
  /** Any number of the options can be so. */
  isMultiple?: boolean;
  /** Of these the one that says that none of the others is so. */
  none?: string;
  /** Of each of these texts, where somebody who reads no Chinese must not miss the question. */
  english?: Record<string, string>;
}

export interface InterviewAnswer {
  q: string;
  a: string;
}

export interface InterviewRound {
  /** None when the service has nothing left to ask. */
  questions: InterviewQuestion[];
  /** The topics that it has dealt with. */
  covered: string[];
  /** How sure it is, in percent. */
  confidence: number;
}

export type RingVitals = Omit<RingReading, 'sleep'>;

/** Its message is meant for the staff. */
export class InquiryError extends Error {
  override name = 'InquiryError';
  /** Nothing will work until the staff have logged the mirror in. */
  readonly needsLogin: boolean;
  /** There was no answer in time. */
  readonly isLate: boolean;

  constructor(hint: string, { needsLogin = false, isLate = false, cause }: Circumstances = {}) {
    super(hint, { cause });
    this.needsLogin = needsLogin;
    this.isLate = isLate;
  }
}

type Circumstances = { needsLogin?: boolean; isLate?: boolean; cause?: unknown };

type Inquiry = {
  /** A record is sent as JSON; without a body the request is a GET. */
  body?: Fields | FormData;
  timeoutMs: number;
  /** What the staff read when there is no reply in time, and when there is no connection. */
  tooLate?: string;
  unreachable?: string;
};

/** Asks the service that accompanies a customer's session. It knows the store by the mirror's login. */
async function ask(path: string, { body, ...limits }: Inquiry): Promise<Fields> {
  const login = await currentSession();
  if (!login) throw new InquiryError('未登录门店账号，请先在「商家登录」里登录。', { needsLogin: true });
  const { timeoutMs, unreachable = '连不上门店服务，请检查网络。', tooLate = unreachable } = limits;
  const reply = await exchange(`${API}/store-inquiry${path}`, {
    headers: { 'x-store-session': login.session },
    body,
    timeoutMs,
  }).catch((cause) => {
    const isLate = cause instanceof NoReplyError && cause.isLate;
    throw new InquiryError(isLate ? tooLate : unreachable, { isLate, cause });
  });
  return unwrap(reply);
}

function unwrap(reply: Reply): Fields {
  const { status } = reply;
  const { isRefused, reason, data } = openEnvelope(reply);
  if (status === 401) throw new InquiryError('门店登录已过期，请重新登录。', { needsLogin: true });
  if (isRefused) throw new InquiryError(reason ?? `请求失败（${status}）`);
  if (data === undefined) throw new InquiryError('服务端返回格式异常。');
  return fieldsOf(data);
}

const SLOW = { tooLate: '这一步算得太久了，请稍后重试。' };

const CONTEXT_FRESH_MS = 600_000;

/** Lets the service look up the time and the place of a session; it alone reads what it finds. */
export const fetchEnvContext = (place: string): Promise<unknown> =>
  queryClient.fetchQuery({
    queryKey: ['store-inquiry', 'context', place],
    queryFn: () => ask(`/context${place && `?place=${encodeURIComponent(place)}`}`, { timeoutMs: 12_000 }),
    staleTime: CONTEXT_FRESH_MS,
    retry: false,
  });

/** Has a photo read. The service keeps it with the customer, and as long as them at most. */
export async function observeSlot(
  { key, part, label }: VisionSlot,
  { uri, customerId }: { uri: string; customerId: string },
): Promise<VisionFinding> {
  const form = new FormData();
  form.append('customer', customerId);
  form.append('slot', key);
  form.append('file', await photoOf(uri));
  const found = await ask('/observe', {
    body: form,
    timeoutMs: 60_000,
    tooLate: '这张识别超时了，请重拍一次。',
    unreachable: '照片上传失败，请检查网络。',
  });
  const { distance } = found;
  return {
    valid: found.valid === true,
    slot: key,
    part,
    label: textOf(found.label) || label,
    observation: textOf(found.observation),
    signs: recordsOf(found.signs).map(({ k, f, t }): ObservedSign => ({
      k: textOf(k),
      f: textOf(f),
      t: textOf(t),
    })),
    quality: textOf(found.quality),
    ...((distance === 'too_far' || distance === 'too_close') && { distance }),
    ...(textOf(found.imageUrl) && { imageUrl: textOf(found.imageUrl) }),
    ...(textOf(found.imageKey) && { imageKey: textOf(found.imageKey) }),
  };
}

function photoOf(uri: string) {
  // A browser's camera gives the picture itself instead of its address.
  const name = (!uri.startsWith('data:') && uri.split('/').at(-1)) || 'shot.jpg';
  const isPng = /^data:image\/png|\.png$/i.test(uri);
  return createFormDataFile(uri, name, isPng ? 'image/png' : 'image/jpeg');
}

/** What is known of the customer so far. */
export interface InquiryRecord {
  profile: StoreInquiryProfile;
  findings: VisionFinding[];
  answers: InterviewAnswer[];
}

const recordOf = ({ profile, findings, answers }: InquiryRecord) => ({
  profile,
  findings: findings.map(({ slot, label, valid, observation, signs }) => ({
    slot,
    label,
    valid,
    observation,
    signs,
  })),
  answers,
});

const textsIn = (table: unknown): Record<string, string> =>
  Object.fromEntries(Object.entries(fieldsOf(table)).map(([key, text]) => [key, textOf(text)]));

type RoundRequest = InquiryRecord & {
  round: number;
  covered: string[];
  /** A first result that the questions shall test. */
  summary?: string;
};

export async function askQuestions({
  round,
  covered,
  summary,
  ...record
}: RoundRequest): Promise<InterviewRound> {
  const body = { round, ...recordOf(record), covered, summary };
  const reply = await ask('/questions', { body, timeoutMs: 75_000, ...SLOW });
  const questions = recordsOf(reply.questions).map(
    ({ id, text, hint, options, isMultiple, none, english }) => ({
      id: textOf(id),
      text: textOf(text),
      hint: textOf(hint),
      options: textsOf(options),
      ...(isMultiple === true && { isMultiple }),
      ...(textOf(none) && { none: textOf(none) }),
      ...(english !== undefined && { english: textsIn(english) }),
    }),
  );
  return {
    // Answers are tapped: what has none to tap would only hold the customer up.
    questions: questions.filter(({ text, options }) => text && options.length > 0),
    covered: textsOf(reply.covered),
    confidence: numberOf(reply.confidence) ?? 0,
  };
}

/** Puts everything together. The report comes with the findings on which it rests. */
export async function analyzeInquiry(
  record: InquiryRecord,
  ring: RingVitals | null,
): Promise<StoreInquiryReport> {
  const body = { ...recordOf(record), voiceNote: '', ring };
  const { report } = await ask('/analyze', { body, timeoutMs: 180_000, ...SLOW });
  if (!report) throw new InquiryError('服务端返回格式异常。');
  return { ...completeInquiry(report), findings: [...record.findings] };
}

/** A voice that does not answer is left alone for a while: the subtitles go on without it. */
const SILENCE_MS = 300_000;
let silentUntil = 0;

/** The address of a clip in which the text is spoken. */
export async function speakInquiryText(text: string): Promise<string> {
  const url = Date.now() < silentUntil ? '' : await synthesize(text.slice(0, 200));
  if (!url) throw new InquiryError('语音引导暂时不可用，字幕仍会正常显示。');
  return url;
}

async function synthesize(text: string): Promise<string> {
  try {
    return textOf((await ask('/tts', { body: { text }, timeoutMs: 30_000, ...SLOW })).audioUrl);
  } catch (error) {
    if (error instanceof InquiryError && error.isLate) silentUntil = Date.now() + SILENCE_MS;
    throw error;
  }
}
