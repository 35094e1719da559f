/** An activity as a link of ours names it: `chenglan://activity?activityId=spring_1&ch=push`. */
export type ActivityDeepLink = { activityId: string; params: Record<string, string> };

const PREFIX = /^chenglan:\/\/activity\?/i;
const ACTIVITY_ID = /^[A-Za-z0-9_-]{1,48}$/;
const MOST_PARAMS = 32;
const LONGEST_VALUE = 512;

export function activityFromDeepLink(link: unknown): ActivityDeepLink | undefined {
  const text = typeof link === 'string' ? link.trim() : '';
  if (!PREFIX.test(text)) return undefined;
  let activityId = '';
  const params = new Map<string, string>();
  for (const piece of text.replace(PREFIX, '').split('#')[0].split('&')) {
    const [rawKey, ...rest] = piece.split('=');
    const [key, value] = [decoded(rawKey).trim(), decoded(rest.join('='))];
    // With a code a link invites an officer.
    if (!key || key === 'code') continue;
    if (key === 'activityId') activityId = value.trim();
    else if (params.size < MOST_PARAMS) params.set(key, value.slice(0, LONGEST_VALUE));
  }
  return ACTIVITY_ID.test(activityId) ? { activityId, params: Object.fromEntries(params) } : undefined;
}

/** What is no valid escape stays as it was written. */
function decoded(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}
