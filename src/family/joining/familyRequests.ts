import { callServer } from '@/core/requests/callServer';
import { markStale, ownResource } from '@/core/requests/resource';

/** Somebody who would become a relative of a child of the user's family. */
export type FamilyRequest = {
  id: string;
  childId: string;
  childName: string;
  name: string;
  /** What they say they are to the child, where it is the child's family that they join. */
  relation: string;
};

const PATH = '/life-archive/family/requests';

export const FAMILY_REQUESTS = ownResource(['life-archive', 'family', 'requests'], () =>
  callServer<FamilyRequest[]>(PATH),
);

export async function answerFamilyRequest({ id, childId }: FamilyRequest, answer: 'yes' | 'no') {
  await callServer(`${PATH}/${encodeURIComponent(id)}`, { method: 'PUT', body: { childId, answer } });
  await markStale(['life-archive']);
}
