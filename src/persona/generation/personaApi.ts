import { API } from '@/core/config/deployment';
import { openEnvelope } from '@/core/requests/envelope';
import { openSseStream } from '@/core/requests/eventStream';
import type { ExchangeRequest } from '@/core/requests/exchange';
import { signedExchange } from '@/core/requests/signedExchange';
import { identityHeaders } from '@/core/session/identityHeaders';

/** One painted figure of the user. */
export type PersonaImage = {
  id: string;
  /** May be empty. */
  url: string;
  /** "ai" for one that was painted; only such a one can be set as the user's figure. */
  source: string;
  isActive: boolean;
};

/** A way of painting. Its label is a source text. */
export type PaintingStyle = { id: string; label: string };

export type PersonaMe = {
  constitution: {
    code: string;
    name: string;
    label: string;
    yinyang: string;
    oneLiner: string;
    /** "#" and six digits: two of opacity are appended. */
    color: string;
  } | null;
  /** The figure in use. */
  current: PersonaImage | null;
  presets: readonly { style: string; ready: boolean; image?: PersonaImage }[];
  styles?: readonly PaintingStyle[];
  gallery: readonly PersonaImage[];
  needInquiry: boolean;
};

/** Whom a story tells of beside the user: one of the official pairs, a fellow of the community, or a friend by their birth. */
export type StoryPartner = { code: string } | { profileId: string } | { birth: string; name?: string };

export type ComicStoryRequest = { partner: StoryPartner; theme: string; style: string; note: string };

export type StoryMatchOptions = {
  /** Missing until an inquiry has found the user's type. */
  self?: { code: string; name: string; constitutionLabel: string; color: string } | null;
  official?: readonly {
    role: string;
    code: string;
    name: string;
    element: string;
    reason: string;
    score: number | string;
  }[];
  people?: readonly {
    profileId: string;
    nickname: string;
    constitution: string;
    level: string;
    score: number | string;
  }[];
  themes?: readonly { id: string; label: string }[];
  styles?: readonly PaintingStyle[];
};

export type ComicStory = {
  id: string;
  title: string;
  subtitle?: string;
  logline?: string;
  coverUrl?: string;
  panels: readonly { index: number; url?: string; caption?: string; dialogue?: string }[];
  ending?: string;
  visibility: PersonaVisibility;
  /** Once it is in the community. */
  postId?: string;
};

export type ComicStorySummary = {
  id: string;
  title?: string;
  coverUrl?: string;
  partnerName?: string;
  panelCount: number;
  visibility: PersonaVisibility;
  postId?: string;
};

export type PersonaVisibility = 'public' | 'private';

/** What is heard while something is painted. Titles of stages are source texts. */
export type PersonaGenEvent =
  | { type: 'stages'; stages?: readonly { id: string; title: string }[] }
  | { type: 'log'; text?: string }
  | { type: 'progress'; percent?: number }
  | { type: 'error'; message?: string }
  /** `missing`: what was asked for and is not in the picture. */
  | { type: 'result'; image?: PersonaImage; story?: ComicStory; missing?: readonly string[] };

type Token = string | undefined;
type Listener = (event: PersonaGenEvent) => void;

/** A picture may be painted while its request waits. */
const TIMEOUT_MS = 120_000;

export const fetchPersonaMe = (token: Token) => getJson<PersonaMe>('/me', token);

/** Paints the user's type in one of the styles. Like every painting it resolves when the stream has ended, and never rejects. */
export const generatePresetImage = (
  request: { style: string },
  token: Token,
  onEvent: Listener,
  signal?: AbortSignal,
) => runSse('/preset/generate', request, token, onEvent, signal);

/** Paints the user as they describe themselves. */
export const generateMyPersona = (
  request: { style: string; note: string },
  token: Token,
  onEvent: Listener,
  signal?: AbortSignal,
) => runSse('/generate', request, token, onEvent, signal);

export const setActivePersona = (id: string, token: Token) =>
  send('POST', '/active', token, { id }, { isNewWish: true });

export const publishPersona = (request: { id: string; visibility: PersonaVisibility }, token: Token) =>
  postJson('/publish', token, request);

export const deletePersona = (id: string, token: Token) => remove(`/${encodeURIComponent(id)}`, token);

export const fetchStoryMatch = (token: Token) => getJson<StoryMatchOptions>('/story/match', token);

export const generateComicStory = (
  request: ComicStoryRequest,
  token: Token,
  onEvent: Listener,
  signal?: AbortSignal,
) => runSse('/story/generate', request, token, onEvent, signal);

export const fetchMyStories = async (token: Token): Promise<readonly ComicStorySummary[]> =>
  (await getJson<{ items?: readonly ComicStorySummary[] }>('/story', token)).items ?? [];

export const fetchStory = (id: string, token: Token) =>
  getJson<ComicStory>(`/story/${encodeURIComponent(id)}`, token);

export const publishStory = (id: string, visibility: PersonaVisibility, token: Token) =>
  postJson(`/story/${encodeURIComponent(id)}/publish`, token, { visibility });

export const deleteStory = (id: string, token: Token) => remove(`/story/${encodeURIComponent(id)}`, token);

const addressOf = (path: string) => `${API}/persona${path}`;

const authHeaders = (token: Token) => identityHeaders(token);

const getJson = <T>(path: string, token: Token) => send<T>('GET', path, token);
const postJson = (path: string, token: Token, body: object = {}) => send('POST', path, token, body);
const remove = (path: string, token: Token) => send('DELETE', path, token);

/** These replies bring their data without an envelope. */
async function send<T>(
  method: string,
  path: string,
  token: Token,
  body?: object,
  more: Pick<ExchangeRequest, 'isNewWish'> = {},
): Promise<T> {
  const request = { ...more, method, headers: await authHeaders(token), body, timeoutMs: TIMEOUT_MS };
  const reply = await signedExchange(addressOf(path), request);
  if (openEnvelope(reply).isRefused) throw new Error(`HTTP ${reply.status}`);
  return JSON.parse(reply.text) as T;
}

async function runSse(path: string, body: object, token: Token, onEvent: Listener, signal?: AbortSignal) {
  const onError = (error: Error) => onEvent({ type: 'error', message: error.message || String(error) });
  try {
    const headers = {
      ...(await authHeaders(token)),
      'Content-Type': 'application/json',
      Accept: 'text/event-stream',
    };
    const request = { method: 'POST', headers, body: JSON.stringify(body), signal };
    await openSseStream(addressOf(path), request, { onMessage: (data) => hand(data, onEvent), onError });
  } catch (error) {
    if (!signal?.aborted) onError(error as Error);
  }
}

/** What is no record is a closing mark; and one event that cannot be shown does not end the painting. */
function hand(data: string, onEvent: Listener) {
  try {
    onEvent(JSON.parse(data));
  } catch {
    // The next one counts.
  }
}
