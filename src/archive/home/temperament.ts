import type { MemberOverview } from '@/core/profiles/lifeRecords';
import { digitalAvatarTitle } from '@/persona/avatarNames';

/** They name no type. */
const UNRATED = ['平和质', '待评估'];

/** The title of somebody's type; undefined until they have one. */
export function ratedTitleOf({ constitution }: Pick<MemberOverview, 'constitution'>): string | undefined {
  if (!constitution) return undefined;
  const name = constitution.elegantName?.trim() ?? '';
  const title = digitalAvatarTitle(constitution.key || name) ?? name;
  return title && !UNRATED.includes(title) ? title : undefined;
}
