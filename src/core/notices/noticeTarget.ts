import type { NoticeTap } from './systemNotice';

export interface NoticeTarget {
  pathname: string;
  params?: { id: string };
}

/** The screen that a tapped notice names. */
export function resolveNotifTarget(data: unknown): NoticeTarget | undefined {
  const [route, id] = fieldsOf(data).map((field) => field.trim());
  const params = id ? { id } : undefined;
  if (route.startsWith('/')) return { pathname: route, params };
  return params && { pathname: '/notification-detail', params };
}

/** Tells one tap from another; undefined for a notice that says nothing of itself. */
export function keyOfTap({ id, at, data }: NoticeTap): string | undefined {
  if (id.trim()) return [id.trim(), at].filter(Boolean).join(' ');
  const [route, notifId] = fieldsOf(data);
  return route || notifId ? `fallback:${notifId}:${route}` : undefined;
}

function fieldsOf(data: unknown): [route: string, notifId: string] {
  const { route, notifId } = (data ?? {}) as Record<string, unknown>;
  return [textIn(route), textIn(notifId)];
}

const textIn = (value: unknown) => (typeof value === 'string' ? value : '');
