import { WEB_SITE } from '@/core/config/deployment';

const hosts = process.env.EXPO_PUBLIC_WEB_HOSTS || 'chenglan.example';

/** Our own sites, with all that lies below them. */
const ALLOWED_WEB_HOSTS = hosts.split(',').map((host) => host.trim().toLowerCase());

/** Where one applies for the programme of the season. */
export const SEASON_APPLY_URL = process.env.EXPO_PUBLIC_SEASON_APPLY_URL || `${WEB_SITE}/season/apply`;

const urlOf = (address: unknown) => {
  const text = typeof address === 'string' ? address.trim() : '';
  return /^https?:\/\//i.test(text) && URL.canParse(text) ? new URL(text) : undefined;
};

/** The address of a page on the web. */
export const isOpenableWebUrl = (address: unknown): boolean => !!urlOf(address);

/** A page of ours, which the app shows itself. */
export function isAllowedWebUrl(address: unknown): boolean {
  const url = urlOf(address);
  return (
    url?.protocol === 'https:' &&
    ALLOWED_WEB_HOSTS.some((host) => url.hostname === host || url.hostname.endsWith(`.${host}`))
  );
}

/** Tells a page that its visitor comes from the app. */
export function withAppSource(address: unknown): string {
  const text = typeof address === 'string' ? address.trim() : '';
  if (!text || /(^|[?&])from=/.test(text)) return text;
  return `${text}${text.includes('?') ? '&' : '?'}from=app`;
}
