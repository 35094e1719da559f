import { WEB_SITE } from '@/core/config/deployment';

/** A ready-made question under the life card. */
export type QuickQuestion = {
  id: number;
  text: string;
  /** Where it leads instead of the conversation. */
  route?: string;
};

export type ServerQuestion = string | { text?: unknown; route?: unknown };

/** No question leads to another domain. */
const OWN_DOMAIN = new URL(WEB_SITE).hostname;

const FIRST_LOCAL_ID = 1000;
const MOST_QUESTIONS = 6;

export const localQuestionsOf = (texts: readonly string[]): QuickQuestion[] =>
  texts.map((text, index) => ({ id: FIRST_LOCAL_ID + index, text }));

/** The server's questions in front of the local ones, each text once. */
export function mergeServerQuestions(
  current: readonly QuickQuestion[],
  items: readonly ServerQuestion[],
): QuickQuestion[] {
  const seen = new Set(current.map(({ text }) => text));
  let id = Math.max(0, ...current.map((question) => question.id));
  const added: QuickQuestion[] = [];
  for (const item of items) {
    const { text, route } = typeof item === 'string' ? { text: item } : (item ?? {});
    if (typeof text !== 'string' || !text || seen.has(text)) continue;
    seen.add(text);
    added.push({ id: ++id, text, route: safeRouteOf(route) });
  }
  return [...added, ...current].slice(0, MOST_QUESTIONS);
}

/** Only a path of the app or an https address of our own domain, which names no port. */
export function safeRouteOf(route: unknown, domain = OWN_DOMAIN): string | undefined {
  if (typeof route !== 'string') return undefined;
  if (/^\/(?!\/)[A-Za-z0-9_/-]+$/.test(route)) return route;
  // A host that is all of this and ends here can hide neither a user name nor another host.
  const host = /^https:\/\/([a-z0-9.-]+)(?:\/|$)/i.exec(route)?.[1].toLowerCase();
  return host === domain || host?.endsWith(`.${domain}`) ? route : undefined;
}
