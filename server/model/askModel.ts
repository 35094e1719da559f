import type OpenAI from 'openai';
import type { APIError } from 'openai';
import { HTTPException } from 'hono/http-exception';
import { dailyMeasure } from '../core/dailyMeasure';
import { inTurns } from '../core/inTurns';
import { modelSet } from '../core/modelSet';

export type Said = OpenAI.Chat.ChatCompletionMessageParam;

type Model = NonNullable<ReturnType<typeof modelSet>>;

/** So long somebody waits for the first words, less where they listen, later for more of them, and for the whole. */
export const PATIENCE = { firstWordsMs: 15_000, heardMs: 8000, silenceMs: 10_000, wholeMs: 120_000 };
/** In signs: a model that repeats itself would never end. */
const LONGEST = 6000;

/** The model did not answer, broke off, or may say no more at once. Whoever runs the service has been told. */
export class Unanswered extends Error {}

const BUSY = '请求过于频繁，请稍后再试';
const inTurn = inTurns({ places: 8, placesEach: 2, mostEach: 4, refusal: BUSY });
const countAsked = dailyMeasure(1000, BUSY);

type Options = {
  /** Ends with whoever asks. */
  leaving?: AbortSignal;
  longest?: number;
  /** It is heard and not read. */
  isCall?: boolean;
};

/** What the model says to these messages, as it comes; throws `Unanswered` where that is not all. */
export async function* askModel(
  messages: readonly Said[],
  { leaving, longest = LONGEST, isCall }: Options = {},
): AsyncGenerator<string, void, void> {
  const model = modelSet()!;
  const tooLong = new AbortController();
  const signal = AbortSignal.any([tooLong.signal, ...(leaving ? [leaving] : [])]);
  const whole = setTimeout(() => tooLong.abort(), PATIENCE.wholeMs);
  let timer = setTimeout(() => tooLong.abort(), isCall ? PATIENCE.heardMs : PATIENCE.firstWordsMs);
  let signs = 0;
  let end: string | undefined;
  try {
    countAsked(1);
    await placeUntil(signal);
    const withoutThoughts = thoughtsLeftOut();
    for await (const { choices } of await begin(model, messages, signal)) {
      const choice = choices?.at(0);
      end ??= choice?.finish_reason ?? undefined;
      const words = withoutThoughts(choice?.delta?.content ?? '');
      if (!words) continue;
      clearTimeout(timer);
      yield words;
      signs += words.length;
      if (signs > longest) end = 'length';
      if (end) break;
      timer = setTimeout(() => tooLong.abort(), PATIENCE.silenceMs);
    }
    if (!end) throw new NoReason();
  } catch (failure) {
    const isOurs = leaving?.aborted || failure instanceof HTTPException;
    if (!isOurs) tellFailure(model, tooLong.signal.aborted ? 'too slow' : whyFailed(failure));
    throw new Unanswered('The model does not answer', { cause: failure });
  } finally {
    clearTimeout(timer);
    clearTimeout(whole);
    // Also gives the place back.
    tooLong.abort();
  }
  if (end === 'length') throw new Unanswered('The model may say no more at once');
}

/** A whole answer says why it ends: it is finished, too long or refused. */
class NoReason extends Error {}

const whyFailed = (failure: unknown): string | number =>
  failure instanceof NoReason
    ? 'its stream ends without a finish_reason'
    : ((failure as APIError).status ?? 'no connection');

/** Waits for a turn, which is the caller's until the signal ends it. */
async function placeUntil(signal: AbortSignal) {
  const end = new Promise<void>((resolve) => signal.addEventListener('abort', () => resolve()));
  await new Promise<void>((begun, refused) => {
    inTurn(async () => {
      begun();
      if (!signal.aborted) await end;
    }).catch(refused);
    void end.then(begun);
  });
  signal.throwIfAborted();
}

/** Some models think for a minute before the first word unless they are told not to; others know no such wish. */
const thinkless = new Set<string>();

async function begin({ url, name, key }: Model, messages: readonly Said[], signal: AbortSignal) {
  const { OpenAI, BadRequestError } = await import('openai');
  const client = new OpenAI({ baseURL: url, apiKey: key, maxRetries: 1, logLevel: 'off' });
  const ask = (more: object) =>
    client.chat.completions.create(
      { model: name, messages: [...messages], stream: true, ...more },
      { signal },
    );
  if (thinkless.has(url + name)) return ask({});
  try {
    return await ask({ reasoning_effort: 'none' });
  } catch (failure) {
    if (!(failure instanceof BadRequestError)) throw failure;
    const answer = await ask({});
    thinkless.add(url + name);
    return answer;
  }
}

/** Takes out what a model thinks aloud before it answers. */
function thoughtsLeftOut(): (piece: string) => string {
  const [BEGIN, END] = ['<think>', '</think>'];
  let start: string | undefined = '';
  return (piece) => {
    if (start === undefined) return piece;
    start += piece;
    const said = start.trimStart();
    const end = said.indexOf(END);
    if (BEGIN.startsWith(said) || (said.startsWith(BEGIN) && end < 0)) return '';
    start = undefined;
    return said.startsWith(BEGIN) ? said.slice(end + END.length).trimStart() : said;
  };
}

const HOUR_MS = 3_600_000;
const told = new Map<string, number>();

/** Says that a model fails, once in an hour, and never what was asked, nor the key. */
function tellFailure({ url, name }: Model, why: string | number) {
  const host = URL.canParse(url) ? new URL(url).host : 'MODEL_URL';
  if (Date.now() - (told.get(host) ?? 0) < HOUR_MS) return;
  told.set(host, Date.now());
  console.error(`The model ${name} at ${host} fails (${why}). Written answers take its place.`);
}
