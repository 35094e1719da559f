import { callServer } from '@/core/requests/callServer';
import { openResource } from '@/core/requests/resource';

export type OccupationNode = { code: string; name: string; children?: OccupationNode[] };

/** All occupations: major categories, the middle ones in them, and what can be picked. */
export const OCCUPATIONS = openResource(['occupations'], async () => {
  const reply = await callServer<unknown>('/occupations', { isAnonymous: true });
  return Array.isArray(reply) ? (reply as OccupationNode[]) : [];
});
